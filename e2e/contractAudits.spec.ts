/*
 * Takes one estate through a whole contract audit, with an operator and an auditor signed in side
 * by side on the same backend. The contract's status goes from 2 to 1 when its file is replaced,
 * to 3 when it is rejected, back to 1 with another file, and to 2 when it is approved. Every stage
 * builds on the one before, and the estate is reopened from the home page so that a user sees what
 * the other has just done.
 */
import { type App, expect, test } from './app.ts';
import { choosePdf, pdf, save } from './formSteps.ts';
import { goHome, person, tapUntilVisible } from './people.ts';

/** Opens an estate from the home page, so that its list and page load again. */
async function openEstate(app: App, list: '楼盘管理' | '合同审核', estate: string) {
  await goHome(app);
  await app.visibleText(list).first().click();
  await tapUntilVisible(app.visibleText(estate).first(), app.heading('楼盘信息'));
}

/**
 * Steps from the label up to its parent, which also contains the value.
 */
const state = (app: App) => app.text('状态').locator('xpath=..');

/**
 * Needs a contract with a single PDF, since the delete button has to be unique. The upload must be
 * reported as finished before saving, or the new file might not be part of the save.
 */
async function replaceContract(app: App, name: string) {
  await app.button('编辑').click();
  await app.page.getByRole('button', { name: /^删除.*\.pdf$/ }).click();
  await choosePdf(app, { ...pdf, name });
  await app.expectToast('上传成功');
  await save(app);
  await app.expectToast('保存成功');
}

test('a rejected contract stays rejected until its files change, and is then audited again', async ({
  browser,
  backend,
}) => {
  test.setTimeout(180_000);
  const estate = backend.records.estates.find(
    ({ contract, release }) => contract.status === 2 && release.status === 3,
  );
  if (!estate) throw new Error('no estate');
  const { name } = estate;
  const operator = await person(browser, backend, 'operator', '首页');
  const auditor = await person(browser, backend, 'auditor', '首页');

  await openEstate(operator, '楼盘管理', name);
  await replaceContract(operator, '新合同.pdf');
  await expect(state(operator)).toContainText('待审核');
  expect(estate.contract.status).toBe(1);

  await openEstate(auditor, '合同审核', name);
  await expect(auditor.text('新合同.pdf')).toBeVisible();
  await auditor.button('驳回').click();
  await auditor.page.getByPlaceholder('请输入驳回原因').fill('第三页缺少签字');
  await auditor.button('提交').click();
  await auditor.expectToast('驳回成功');

  await openEstate(operator, '楼盘管理', name);
  await operator.button('编辑').click();
  await save(operator);
  await operator.expectToast('保存成功');
  // The page reads 待审核 with contract status 1 and 3 alike, so only the record shows that saving
  // without a new file has left the rejection in place.
  await expect(state(operator)).toContainText('待审核');
  expect(estate.contract.status).toBe(3);

  await openEstate(auditor, '楼盘管理', name);
  await auditor.button('通过').click();
  // The estate can't be approved while its contract is rejected. The same button succeeds at the
  // end, once the contract has passed.
  await auditor.expectToast('合同已被驳回，请先重新提交合同');

  await replaceContract(operator, '已签字.pdf');
  expect(estate.contract.status).toBe(1);

  await openEstate(auditor, '合同审核', name);
  await expect(auditor.text('已签字.pdf')).toBeVisible();
  await auditor.button('审核通过').click();
  await auditor.expectToast('审核通过成功');
  await openEstate(auditor, '楼盘管理', name);
  await auditor.button('通过').click();
  await auditor.expectToast('审核通过成功');
  expect(estate).toMatchObject({ isShown: true, contract: { status: 2 }, release: { status: 2 } });
});
