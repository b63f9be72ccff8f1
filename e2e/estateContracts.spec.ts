/*
 * Drives the app in a browser against a test backend through the life of an estate's contract:
 * upload, audit, rejection and resubmission. The tests take estates from the backend's records,
 * act through the pages, and then check what the user sees, what was sent or what the records now
 * hold. Single replies are replaced to test refusals and failed loads. The later tests write
 * contracts straight into the records, so that many mixtures of files can be resubmitted without
 * uploading them first.
 */
import { readFileSync } from 'node:fs';
import { type ContractFile, fileType } from '../backend/records/estateAudits.ts';
import { type App, expect, test } from './app.ts';

const picture = {
  name: 'contract.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};
/**
 * The bytes come from a backend file, found relative to this module, so the working directory
 * doesn't matter. The name is what the app shows and sends, and the assertions below look for it.
 */
const document = {
  name: '补充协议.pdf',
  mimeType: 'application/pdf',
  buffer: readFileSync(new URL('../backend/files/notes.pdf', import.meta.url)),
};

/** Opens the first contract with this status in the list. */
async function openContract(app: App, state: string) {
  await app.text('合同审核').click();
  const contracts = app.page.getByRole('tabpanel', { name: '合同楼盘' });
  // The exact match matters for 驳回: without it, a line such as 驳回原因：… would match too.
  await app.tap(contracts.getByText(state, { exact: true }).first());
  await expect(app.page.getByRole('heading', { name: '楼盘信息' })).toBeVisible();
}

/**
 * Playwright matches this name as a substring, so a visible 重新提交 button is found as well. A count
 * of zero therefore means that neither button is on show.
 */
const submit = (app: App) => app.page.getByRole('button', { name: '提交' });

test('an auditor passes one contract and rejects another with a reason', async ({ app, page }) => {
  await app.open('auditor');
  await openContract(app, '待审核');
  await page.getByRole('button', { name: '审核通过' }).click();
  await expect(app.toast()).toHaveText('审核通过成功');
  await expect(page.getByRole('heading', { name: '合同楼盘' })).toBeVisible();
  await expect(app.text('审核通过').first()).toBeInViewport();
  await app.back();

  await openContract(app, '待审核');
  await page.getByRole('button', { name: '驳回' }).click();
  await page.getByPlaceholder('请输入驳回原因').fill('第三页缺少签字');
  await submit(app).click();
  await expect(app.toast()).toHaveText('驳回成功');
  await expect(app.text('驳回原因：第三页缺少签字')).toBeVisible();
  // The whole list is compared, so an additional or repeated audit request fails the test. Status
  // 2 passes a contract and 3 rejects it; only the rejection carries a remark.
  expect(app.requestsTo('/buildingManage/check')).toEqual([
    { houseId: expect.any(String), status: 2, type: 1, contractType: 1 },
    { houseId: expect.any(String), status: 3, type: 1, contractType: 1, remark: '第三页缺少签字' },
  ]);
});

test('an operator resubmits a rejected contract', async ({ app, page, backend }) => {
  await app.open('operator');
  await openContract(app, '驳回');
  await page.getByRole('button', { name: '历史驳回' }).click();
  await expect(page.getByRole('heading', { name: '历史驳回原因' })).toBeVisible();
  await expect(app.text('合同缺少骑缝章，请补盖后重新上传。').last()).toBeVisible();
  await app.back();

  await app.text('合作协议.pdf').click();
  await expect(page.getByRole('heading', { name: '合作协议.pdf' })).toBeVisible();
  await expect(page.getByRole('img', { name: '第1页' })).toBeVisible();
  await app.back();

  await page.getByRole('button', { name: '重新提交' }).click();
  await expect(page.getByRole('radio', { name: '楼盘合作协议' })).toBeChecked();
  await expect(page.getByRole('radio', { name: '上传合同pdf' })).toBeChecked();
  await app.button('删除合作协议.pdf').click();
  // The request checked at the end still holds one presaleImages entry that this test never adds.
  // Such a picture alone is thus not enough to submit.
  await expect(submit(app)).toBeDisabled();
  // The wait starts before the click, because a chooser that opens earlier than the wait would be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: /点击上传合同pdf/ }).click();
  await (await chooser).setFiles(document);
  await app.expectToast('上传成功');
  const asked = () => app.requestsTo('/buildingManage/detailInfo/pact').length;
  // Counted just before submitting, so that the loads made by opening the contract and the form
  // stay out of the difference.
  const before = asked();
  await submit(app).click();
  await expect(app.toast()).toHaveText('上传成功');
  await expect(submit(app)).toHaveCount(0);
  // The new file on the page shows that the contract has been loaded again. The count after this
  // is read once, without retrying, so it has to come later.
  await expect(page.getByRole('button', { name: /补充协议\.pdf/ })).toBeVisible();
  // Submitting loads the contract twice: before the upload and after it.
  expect(asked()).toBe(before + 2);
  await expect(page.getByRole('button', { name: '重新提交' })).toHaveCount(0);
  // Counting includes hidden elements, hence the filter for visible ones.
  await expect(app.text('待审核').filter({ visible: true })).toHaveCount(1);
  // Arrays must match in length even with toMatchObject: exactly one presale picture, no teamwork
  // pictures and one PDF.
  expect(backend.calls.findLast(({ path }) => path === '/buildingManage/uploadPact')?.body).toMatchObject({
    agreementType: 1,
    contractType: 1,
    presaleImages: [expect.any(String)],
    teamworkImages: [],
    pdfFiles: [{ name: '补充协议.pdf', imgType: 4 }],
  });
});

test('an estate without a contract gets an entry letter', async ({ app, page }) => {
  await app.open('operator');
  await app.goTo('Estate');
  const todo = page.getByRole('tabpanel', { name: '楼盘待办' });
  const first = todo.getByText(/^地址：/).first();
  // The text keeps its 地址： prefix, which the exact matches further down rely on. This first
  // address and the first 上传合同 button have to belong to the same estate.
  const address = (await first.textContent()) ?? '';
  await todo.getByRole('button', { name: '上传合同' }).first().click();
  await expect(submit(app)).toBeDisabled();

  // Tapping 相册 is what opens the file chooser, so the wait starts between the two taps.
  const addPicture = async () => {
    await page.getByRole('button', { name: '上传图片' }).last().click();
    const chooser = page.waitForEvent('filechooser');
    await app.text('相册').click();
    await (await chooser).setFiles(picture);
  };
  await addPicture();
  await expect(submit(app)).toBeEnabled();
  // Each kind of document has its own pictures.
  await page.getByRole('radio', { name: '楼盘进场函' }).click();
  await expect(page.getByRole('radio', { name: '上传合同pdf' })).toHaveCount(0);
  await expect(submit(app)).toBeDisabled();
  await addPicture();

  // Replaces one reply only: the second submit below succeeds without anything being lifted. The
  // form must keep its picture after the refusal, or its button would not be enabled again.
  app.backend.intercept('/buildingManage/uploadPact', { code: -29001 });
  await submit(app).click();
  await expect(app.text('账号暂无系统登录权限，等待平台人事分配账号权限')).toBeVisible();
  await app.text('确定').click();
  await expect(submit(app)).toBeEnabled();
  await app.wait(3000);
  await submit(app).click();
  await app.expectToast('上传成功');
  // A submitted estate moves from the one list to the other, where the same address finds it.
  await expect(todo.getByText(address, { exact: true })).toHaveCount(0);
  await page.getByRole('tab', { name: '合同楼盘' }).click();
  await app.tap(page.getByRole('tabpanel', { name: '合同楼盘' }).getByText(address, { exact: true }));
  await expect(page.getByRole('button', { name: '楼盘进场函1' })).toBeVisible();
  // The agreement picture that was added first must not be sent along with the letter.
  await expect(app.text('楼盘合作协议：暂无图片')).toBeVisible();
});

test('an estate that is not yet in the catalogue shows all its details', async ({ app, page, backend }) => {
  const estate = backend.records.estates.find(({ release }) => release.status === 1);
  await app.open('auditor');
  const open = () => app.goTo('EstateDetail', { id: estate?.id ?? '', type: 2 });
  // Set before the page opens, so that its first load of the details fails and the reload gets the
  // real ones.
  backend.intercept('/buildingManage/detailInfo/detail', { status: 500 });
  await open();
  await page.getByRole('tab', { name: '详细信息' }).click();
  await app.text('加载失败，点击重新加载').click();
  await expect(app.text('规划信息')).toBeVisible();
  await expect(app.text('D新房总监')).toBeVisible();
  const director = estate?.staff.find(({ role }) => role === 'A232')?.people[0]?.account;
  await expect(app.text(director?.name ?? '')).toBeVisible();
  // A count of zero also holds on a page that is still loading. The name is checked first, so the
  // staff are already shown when the phone number is found missing.
  await expect(app.text(director?.phone ?? '')).toHaveCount(0);
});

test('a PDF is saved as the kind of document that it is', async ({ app, page, backend }) => {
  const estate = backend.records.estates.find(({ contract }) => contract.status === 0);
  const open = (type: number) => app.goTo('EstateDetail', { id: estate?.id ?? '', type });
  await app.open('operator');
  await open(0);
  await page.getByRole('button', { name: '上传合同' }).click();
  // The PDF option has to be chosen before the entry letter: the test above shows that the letter,
  // once selected, no longer offers it.
  await page.getByRole('radio', { name: '上传合同pdf' }).click();
  await page.getByRole('radio', { name: '楼盘进场函' }).click();
  const chooser = page.waitForEvent('filechooser');
  await app.text(/^点击上传合同pdf/).click();
  await (await chooser).setFiles(document);
  await app.expectToast('上传成功');
  await submit(app).click();
  await expect(submit(app)).toBeHidden();
  await expect(app.text('写跟进')).toBeVisible();
  await expect(page.getByRole('button', { name: '上传合同' })).toHaveCount(0);

  const paths = ['/buildingManage/detailInfo/pact', '/buildingManage/detailInfo/base'];
  for (const path of paths) backend.intercept(path, { status: 500 });
  await page.goBack();
  // These waits start before the page opens again, so neither failed response can slip past.
  const failures = paths.map((path) => page.waitForResponse((response) => response.url().includes(path)));
  await open(1);
  // Both replaced replies must be used up before the tap below, or the reload itself could run
  // into one of them.
  await Promise.all(failures);
  await app.settle();
  // One tap reloads the whole page.
  await app.text('加载失败，点击重新加载').first().click();
  // The PDF was submitted as an entry letter, so the agreement must stay without pictures.
  await expect(app.text('楼盘合作协议：暂无图片')).toBeVisible();
  await expect(app.text(estate?.name ?? '').last()).toBeVisible();
  await expect(app.text('补充协议.pdf')).toBeVisible();
  await page.getByRole('tab', { name: '基本信息' }).click();
  await expect(app.text('地址信息')).toBeVisible();
});

const { agreement, permit, entryLetter, pdf } = fileType;
/**
 * Name, address and id all derive from the type, so a test can work out what to expect: type 4
 * gives 4.pdf at /img/files/4.
 */
const contractFile = (imgType: ContractFile['imgType']) => ({
  name: `${imgType}.pdf`,
  imgType,
  imgUrl: `/img/files/${imgType}`,
  // Unknown to the app, which must send it back.
  fileId: imgType,
});

/** All subsets of these numbers, including the empty one. */
const setsOf = <Type extends number>([first, ...others]: Type[]): Type[][] =>
  first === undefined ? [[]] : setsOf(others).flatMap((set) => [set, [first, ...set]]);

test('a rejected contract is resubmitted with all its documents', async ({ app, backend }) => {
  // Triples the timeout, since the form is opened and submitted once for each of 22 cases.
  test.slow();
  const contract = backend.records.estates.find((estate) => estate.contract.status === 3)?.contract;
  const { id = '' } = backend.records.estates.find((estate) => estate.contract === contract) ?? {};
  // Four types have 16 subsets. The empty one and the permit alone drop out, which leaves 14.
  const single = setsOf([agreement, pdf, entryLetter, permit]).filter((types) =>
    types.some((type) => type !== permit),
  );
  // Three types have 8 subsets. The empty one and the letter alone drop out, and the other 6 each
  // get a permit.
  const collections = setsOf([agreement, pdf, entryLetter])
    .filter((types) => types.some((type) => type !== entryLetter))
    .map((types) => [...types, permit]);
  const cases = [
    ...single.map((types) => ({ kind: 1 as const, types, agreementType: undefined })),
    ...collections.map((types) => ({ kind: 2 as const, types, agreementType: 3 })),
    // Entry letters that were submitted as a PDF.
    ...[[pdf], [pdf, permit]].map((types) => ({ kind: 1 as const, types, agreementType: 2 })),
  ];
  await app.open('operator');
  const estate = backend.records.estates.find((entry) => entry.id === id);
  if (!estate) throw new Error('no rejected contract');
  for (const { kind, types, agreementType } of cases) {
    // The round before has left the contract at status 1, so it is put back to 3. An undefined
    // agreementType overwrites the value of the previous contract instead of keeping it.
    estate.contract = { ...estate.contract, status: 3, kind, agreementType, files: types.map(contractFile) };
    await app.goTo('EstateUploadContract', { id, isEdit: true });
    await submit(app).click();
    await app.expectToast('上传成功');
    // The form has to be gone before the record is read and the next round opens it again.
    await expect(submit(app)).toHaveCount(0);
    // Keeps just the path, so it makes no difference whether an address was stored with its host.
    const held = estate.contract.files.map(({ imgType, imgUrl }) => [
      imgType,
      new URL(imgUrl, backend.url).pathname,
    ]);
    // Both sides are sorted, so the order of the files is not checked. The message names the
    // failing case.
    expect(held.sort(), `${kind}: ${types}`).toEqual(
      types.map((type) => [type, `/img/files/${type}`]).sort(),
    );
    // Without an agreementType the spread adds nothing, and the stored one is not checked.
    expect(estate.contract).toMatchObject({ status: 1, kind, ...(agreementType && { agreementType }) });
  }
});

test('of several files of a contract, only the deleted one is missing from the new submission', async ({
  app,
  backend,
}) => {
  const estate = backend.records.estates.find(({ contract }) => contract.status === 3);
  if (!estate) throw new Error('no rejected contract');
  await app.open('operator');
  for (const { imgType, agreementType, deletion } of [
    { imgType: pdf, agreementType: 1, deletion: '删除first.pdf' },
    { imgType: entryLetter, agreementType: 2, deletion: '删除图片1' },
  ]) {
    // Both files share type and fileId. Only name and address tell them apart, so a deletion that
    // went by fileId would remove both.
    const files = ['first', 'second'].map((name) => ({
      ...contractFile(imgType),
      name: `${name}.pdf`,
      imgUrl: `/img/files/${name}`,
    }));
    estate.contract = { ...estate.contract, status: 3, kind: 1, agreementType, files };
    await app.goTo('EstateUploadContract', { id: estate.id, isEdit: true });
    await app.button(deletion).click();
    await submit(app).click();
    await app.expectToast('上传成功');
    await expect(submit(app)).toHaveCount(0);
    // Searching the whole request as text works for both rounds, whichever field holds the files.
    // The slash ties the match to the address, as the names contain none.
    const sent = JSON.stringify(app.requestsTo('/buildingManage/uploadPact').at(-1));
    expect([sent.includes('/first'), sent.includes('/second')]).toEqual([false, true]);
  }
});

test('of a contract with photos, a PDF and a letter one paper is removed, and the auditor sees the others', async ({
  app,
  backend,
}) => {
  const estate = backend.records.estates.find(({ contract }) => contract.status === 3);
  if (!estate) throw new Error('no rejected contract');
  estate.contract.files = [agreement, pdf, entryLetter].map(contractFile);
  await app.open('operator');
  await app.goTo('EstateUploadContract', { id: estate.id, isEdit: true });
  await expect(app.text('楼盘进场函')).toBeVisible();
  // The PDF's delete button bears its file name, so the last one called 删除图片 belongs to the entry
  // letter.
  await app.page.getByRole('button', { name: '删除图片' }).last().click();
  await submit(app).click();
  await app.expectToast('上传成功');
  // The array must have exactly these two entries in this order, and the PDF must have kept its
  // fileId.
  expect(estate.contract.files).toMatchObject([{ imgType: agreement }, { imgType: pdf, fileId: pdf }]);

  await app.changeUser('auditor');
  await app.goTo('EstateDetail', { id: estate.id, type: 1 });
  await expect(app.button('楼盘合作协议1')).toBeVisible();
  await expect(app.text(`${pdf}.pdf`)).toBeVisible();
  await expect(app.text('楼盘进场函：暂无图片')).toBeVisible();
});
