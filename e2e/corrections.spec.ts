/*
 * Covers reports about wrong estate data, from the agent's form through the list and its filters
 * to the handler's answer. The tests open pages directly by route, then compare what is on screen
 * with the backend's records and with the requests that were sent. Intercepted answers stand for
 * failures and slow replies, and most request counts guard against something being sent twice or
 * too early. Two tests deal with taps that hit the page just as a sheet closes over it.
 */
import { type App, expect, test } from './app.ts';

/**
 * These paths serve both to intercept an answer and to count or inspect the requests made, so they
 * must match what the app calls.
 */
const ADD = '/correct/addHouseCorrect';
const LIST = '/correct/getCorrectListByPage';
const DETAIL = '/correct/getNewHouseCorrectDetail';
const DEAL = '/correct/handleCorrectResult';

/**
 * A part's checkbox and its text field share one name and differ only in role, hence the two
 * helpers.
 */
const part = ({ page }: App, name: string) => page.getByRole('checkbox', { name });
const text = ({ page }: App, name: string) => page.getByRole('textbox', { name });

const openList = (app: App, title: string) => app.goTo('ErrorCorrectionList', { title });

/**
 * The form gets the estate through route parameters, not from a page opened before it. The estate
 * is returned so that a test can compare its id with the request.
 */
async function openForm(app: App) {
  const estate = app.backend.records.estates[0];
  if (!estate) throw new Error('no estate');
  const { id: houseId, name: houseName, address: buildingAdress } = estate;
  await app.goTo('AddErrorCorrection', {
    houseId,
    houseName,
    buildingAdress,
  });
  await expect(app.heading('项目纠错')).toBeVisible();
  return estate;
}

test('an agent reports what is wrong with an estate', async ({ app }) => {
  await app.open('agent');
  const estate = await openForm(app);
  await expect(app.page.getByRole('button', { name: '提交' })).toBeDisabled();
  await part(app, '佣金政策').click();
  await app.text('展开').click();
  // Fifty characters are the limit. `End` puts the caret behind them, and a 51st is then typed as
  // a key press. It is a different character, so it would show wherever it got in.
  await text(app, '佣金政策').fill('比'.repeat(50));
  await text(app, '佣金政策').press('End');
  await text(app, '佣金政策').pressSequentially('例');
  await expect(text(app, '佣金政策')).toHaveValue('比'.repeat(50));
  await part(app, '角色信息').click();
  // Unticking a part keeps its text in the form, but the text isn't sent.
  await part(app, '楼盘相册').click();
  await app.text('展开').first().click();
  await text(app, '楼盘相册').fill('旧图');
  await part(app, '楼盘相册').click();
  await expect(text(app, '楼盘相册')).toHaveValue('旧图');

  app.backend.intercept(ADD, { code: 500, message: '系统繁忙' });
  await app.text('提交').click();
  await app.expectToast('系统繁忙');
  // The delay keeps the request open while the second click of the double click arrives. Two
  // requests in all are right: the failed one and this one. A third would mean that the double
  // click had submitted twice.
  app.backend.intercept(ADD, { delay: 300 });
  await app.text('提交').dblclick();
  await expect(app.heading('项目纠错')).toBeHidden();
  expect(app.requestsTo(ADD)).toHaveLength(2);
  // Index 1 is the request after the failure. 角色信息 was ticked without a text and is still sent,
  // with empty content, whereas the unticked 楼盘相册 is missing.
  expect(app.requestsTo(ADD)[1]).toEqual({
    houseId: estate.id,
    correctChannel: 1,
    correctOptionsList: [
      {
        correctTypeName: '佣金政策',
        correctType: 2,
        correctContent: '比'.repeat(50),
        correctAttachmentList: [],
      },
      { correctTypeName: '角色信息', correctType: 11, correctContent: '', correctAttachmentList: [] },
    ],
  });

  await openList(app, '我的纠错');
  await app.text(app.backend.records.corrections[0]?.number ?? '').click();
  // The reporter sees the sales office but no button to handle the report. The operator's test
  // further down expects the reverse.
  await expect(app.text('新房案场：')).toBeVisible();
  await expect(app.text('待处理').last()).toBeVisible();
  await expect(app.text('处理纠纷')).toBeHidden();
});

test('a slow double tap that closes a sheet presses nothing beneath', async ({ app }) => {
  await app.open('agent');
  await openForm(app);
  await part(app, '佣金政策').click();
  await app.text('展开').click();
  // The form has to be ready to submit. Otherwise a tap on 提交 would send nothing anyway and the
  // test would prove nothing.
  await text(app, '佣金政策').fill('比例有误');
  await app.button('上传图片').first().click();
  const cancel = app.button('取消');
  // A trial click waits until the button is visible, has stopped moving and can be hit, but
  // doesn't press it. The sheet has thus finished sliding in before any tap.
  await cancel.click({ trial: true });
  const submit = (await app.button('提交').boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // Both taps go to the middle of 提交, which lies beneath the sheet. The first closes the sheet,
  // and the second must not get through to the button.
  const place = { x: submit.x + submit.width / 2, y: submit.y + submit.height / 2 };
  await app.tapTwice(place, place, 170);
  await expect(cancel).toBeHidden();
  expect(app.requestsTo(ADD)).toHaveLength(0);
});

test('a tap elsewhere just after a sheet has closed counts', async ({ app }) => {
  await app.open('agent');
  await openForm(app);
  await part(app, '佣金政策').click();
  await app.text('展开').click();
  // Measured before the sheet opens and covers the page.
  const box = (await part(app, '佣金政策').boundingBox()) ?? { x: 0, y: 0 };
  await app.button('上传图片').first().click();
  const cancel = app.button('取消');
  await cancel.click({ trial: true });
  const { x, y } = (await cancel.boundingBox()) ?? { x: 0, y: 0 };
  // The counterpart to the test above: the second tap is at another place, so it is meant and has
  // to count. It hits the part that was ticked earlier, which must end up unticked.
  await app.tapTwice({ x: x + 60, y: y + 20 }, { x: box.x + 10, y: box.y + 10 }, 170);
  await expect(cancel).toBeHidden();
  await expect(part(app, '佣金政策')).not.toBeChecked();
});

test('the handler settles a report', async ({ app, page }) => {
  await app.open('operator');
  const [report] = app.backend.records.corrections;
  await openList(app, '项目纠错');
  await app.text(report?.number ?? '').click();
  await expect(app.text('提交时间：')).toBeVisible();
  await expect(app.text('新房案场：')).toBeHidden();
  await app.text('处理纠纷').click();
  // Completing without a result is refused in the app itself. The single request counted at the
  // end confirms that this attempt sent nothing.
  await app.text('完成').click();
  await app.expectToast('请输入处理结果');
  await page.goBack();

  await app.text('处理纠纷').click();
  await text(app, '处理结果').fill('已更正');
  await app.text('完成').click();
  await expect(app.heading('处理纠错')).toBeHidden();
  await expect(app.text('处理完成')).toBeVisible();
  await expect(app.text('已更正')).toBeVisible();
  await expect(app.text('处理纠纷')).toBeHidden();
  expect(app.requestsTo(DEAL)).toHaveLength(1);
});

test('the list matches the keyword and the filters', async ({ app, page }) => {
  await app.open('operator');
  // Only the first load fails, so pressing the error text is enough to bring up the list.
  app.backend.intercept(LIST, { status: 500 });
  await openList(app, '项目纠错');
  await app.text('加载失败，暂无获取相关数据').click();
  await expect(app.text('待处理').first()).toBeVisible();
  // The very first request shows the defaults: page 1 with ten entries, and `null` for a filter
  // that isn't set.
  expect(app.requestsTo(LIST)[0]).toEqual({
    page: 1,
    size: 10,
    isMyCorrect: false,
    search: '',
    correctStatus: null,
    correctType: null,
  });

  const filter = page.getByRole('button', { name: '筛选' });
  await filter.click();
  await app.text('处理完成').last().click();
  await app.text('确定').click();
  await expect(filter.getByText('筛选')).toHaveCSS('color', 'rgb(255, 96, 16)');
  // Counts visible texts only, because the same words may still exist in hidden parts of the app.
  await expect(app.text('待处理').filter({ visible: true })).toHaveCount(0);
  // Applying a filter starts again at page 1, and 处理完成 is sent as status 2.
  expect(app.requestsTo(LIST).at(-1)).toMatchObject({ page: 1, correctStatus: 2 });

  // The filter for settled reports stays on during the search, so the number must belong to a
  // report that has a result. Any other would find nothing.
  const settled = app.backend.records.corrections.find(({ result }) => result);
  await page.getByRole('button', { name: '搜索' }).click();
  await page.getByPlaceholder('楼盘名称、楼盘地址、纠错编号').fill(settled?.number ?? '');
  await page.keyboard.press('Enter');
  await expect(app.text(/^JC/)).toHaveCount(1);
  await expect(app.text('已加载全部数据')).toBeVisible();
});

test('a report that fails to load can be reloaded', async ({ app, page }) => {
  await app.open('manager');
  const report = app.backend.records.corrections[4];
  app.backend.intercept(DETAIL, { status: 500 });
  await app.goTo('ErrorCorrectionDetail', { correctId: report?.id ?? '', enterIsMy: false });
  await app.text('加载失败，点击重新加载').click();
  await expect(app.text('ZV管家')).toBeVisible();
  await expect(app.text('苏州市').last()).toBeVisible();
  await page.getByRole('button', { name: '查看图片3' }).click();
  // The third of five pictures was pressed, so the viewer must open at 3/5 and not at the first
  // one.
  await expect(app.text('3/5')).toBeVisible();
});

test('the list keeps its scroll position when the user returns from a report', async ({ app, page }) => {
  await app.open('operator');
  await openList(app, '项目纠错');
  // The ninth report is still within the first ten that are loaded, but far enough down to need
  // scrolling.
  const report = app.text(app.backend.records.corrections[8]?.number ?? '');
  await expect(app.text('待处理').first()).toBeVisible();
  // Wheel events go to whatever is under the pointer, so it has to be over the list first.
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 900);
  await expect(report).toBeInViewport();
  await app.tap(report);
  await expect(app.heading('纠错详情')).toBeVisible();
  await page.goBack();
  await expect(app.heading('纠错详情')).toBeHidden();
  // Checked only once scrolling has ended, since a position that is still changing could pass by
  // chance.
  await app.waitForScrollEnd();
  await expect(report).toBeInViewport();
});

test('a pull-to-refresh keeps the corrections, even if it fails', async ({ app }) => {
  await app.open('operator');
  await openList(app, '项目纠错');
  const first = app.visibleText('待处理').first();
  await expect(first).toBeVisible();
  // Holding the answer back allows a look at the list during the refresh. The same entry is
  // checked again after the failure, so neither waiting nor an error may empty the list.
  const answer = app.backend.intercept(LIST, { isHeld: true, code: 500, message: '系统繁忙' });
  await app.drag([180, 300], [180, 600]);
  // One request from opening the list and one from the pull.
  await expect.poll(() => app.requestsTo(LIST).length).toBe(2);
  await expect(first).toBeVisible();
  await app.releaseResponse(answer);
  await app.expectToast('系统繁忙');
  await expect(first).toBeVisible();
});
