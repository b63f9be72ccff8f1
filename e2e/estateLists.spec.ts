/*
 * Checks the estate and contract lists: filters, search, follow-up notes, endless scrolling, and
 * what a list remembers when the user leaves it. The filter tests compare the last request sent to
 * a list's path with what the page shows, and read from the colour of 筛选 whether a filter is
 * active. Several lists can be on one page with the same texts, so many lookups are limited to one
 * tab panel.
 */
import { type App, expect, test } from './app.ts';

const LIST = '/buildingManage/buildingList';
const RELEASES = '/house/new/manage/page';

const filter = (app: App) => app.page.getByRole('button', { name: '筛选' });
const panel = (app: App, title: string) => app.page.getByRole('tabpanel', { name: title });
/**
 * The colour of 筛选 while a filter is active. GREY is its colour without one.
 */
const ORANGE = 'rgb(255, 96, 16)';
const GREY = 'rgb(51, 51, 51)';

test('auditors find the contracts that wait for them', async ({ app, page }) => {
  await app.open('auditor');
  await app.text('合同审核').click();
  await expect(page.getByRole('heading', { name: '合同楼盘' })).toBeVisible();
  await expect(page.getByText('项目共')).toHaveCount(0);
  await expect(app.text('驳回').first()).toBeVisible();
  await expect(app.text('驳回原因：合同缺少骑缝章，请补盖后重新上传。').first()).toBeVisible();

  await filter(app).click();
  await page.getByRole('radio', { name: '待审核' }).click();
  await app.text('确定').click();
  await expect(app.text('驳回')).toHaveCount(0);
  await expect(app.text('待审核').first()).toBeVisible();
  await expect(app.text('筛选')).toHaveCSS('color', ORANGE);
  expect(app.requestsTo(LIST).at(-1)).toMatchObject({ type: 1, page: 1, auditStatus: 1, status: 0 });

  // A choice without "确定" is dropped when the panel opens again.
  await filter(app).click();
  await app.text('审核驳回').click();
  // This second tap closes the panel without confirming. The next one opens it again, and 确定 must
  // then send the earlier choice, auditStatus 1.
  await filter(app).click();
  await expect(app.text('审核驳回')).toBeHidden();
  await filter(app).click();
  await app.text('确定').click();
  await expect.poll(() => app.requestsTo(LIST).at(-1)).toMatchObject({ auditStatus: 1 });
});

test('four lists stand side by side, each with its own search and filters', async ({ app, page }) => {
  await app.open('operator');
  await app.goTo('Estate');
  await expect(panel(app, '楼盘待办').getByText('上传合同').first()).toBeVisible();
  await expect(panel(app, '楼盘待办').getByText('待维护详细信息')).toHaveCount(0);

  await page.getByRole('tab', { name: '新房楼盘' }).click();
  await expect(page.getByText(/^项目共[1-9]\d*个$/)).toBeVisible();
  // This list starts with a filter already on. Tapping 外网呈现 takes it off, after which showState is
  // missing from the request.
  await expect(app.text('筛选')).toHaveCSS('color', ORANGE);
  await filter(app).click();
  await app.text('外网呈现').click();
  await app.text('确定').click();
  await expect(app.text('筛选')).toHaveCSS('color', GREY);
  expect(app.requestsTo('/newHouse/houseList/es').at(-1)).not.toHaveProperty('showState');

  // The panel's choices load first; if that fails, the panel stays closed.
  const lift = app.backend.intercept('/login/getHouseTag', {
    code: 500,
    message: '标签正在维护',
    times: Infinity,
  });
  await filter(app).click();
  await expect(app.toast()).toHaveText('标签正在维护');
  await expect(app.text('楼盘等级')).toBeHidden();
  await app.clearToast();
  await lift();

  await page.getByRole('tab', { name: '待上架楼盘' }).click();
  await page.getByRole('button', { name: '搜索' }).click();
  const search = page.getByPlaceholder('请输入楼盘名称、区域');
  await search.fill('太湖');
  await search.press('Enter');
  await expect(panel(app, '待上架楼盘').getByText('吴江区-太湖新城').first()).toBeVisible();
  // Matches a district whose area does not begin with 太湖: 吴中区-越溪 would be found, 吴江区-太湖新城 is not.
  await expect(panel(app, '待上架楼盘').getByText(/区-(?!太湖)/)).toHaveCount(0);
  await page.getByRole('tab', { name: '楼盘待办' }).click();
  await page.getByRole('button', { name: '搜索' }).click();
  // The search typed in the other list must not carry over to this one.
  await expect(search).toHaveValue('');
});

test('a follow-up is noted, and its text not kept when the backend refuses it', async ({ app, page }) => {
  await app.open('operator');
  await app.goTo('Estate');
  await panel(app, '楼盘待办').getByText('写跟进').first().click();
  const text = page.getByPlaceholder('此跟进信息不会对经纪人展示');
  await text.fill('已约开发商周五见面');
  app.backend.intercept('/buildingManage/addFollowUp', { code: 500, message: '跟进正在维护' });
  await app.text('提交').click();
  await expect(app.toast()).toHaveText('跟进正在维护');
  // The form closes even though the note was refused. The next estate's form must then open empty.
  await expect(text).toBeHidden();
  await app.clearToast();
  await panel(app, '楼盘待办').getByText('写跟进').nth(1).click();
  await expect(text).toHaveValue('');
  await app.text('取消').click();
  await app.wait(3000);
  await panel(app, '楼盘待办').getByText('写跟进').first().click();
  await text.fill('已约开发商周五见面');
  await app.text('提交').click();
  await expect(app.toast()).toHaveText('提交成功');
  await expect(text).toBeHidden();
  await app.clearToast();

  // Opens the first estate, the one whose note was accepted, so its details must list that note.
  await app.tap(
    panel(app, '楼盘待办')
      .getByText(/^地址：/)
      .first(),
  );
  await expect(page.getByRole('heading', { name: '楼盘信息' })).toBeVisible();
  await page.getByRole('tab', { name: '跟进信息' }).click();
  await expect(app.text('今天').first()).toBeVisible();
  await expect(app.text('已约开发商周五见面')).toBeVisible();
});

test('managers narrow the estates on their way into the catalogue, and start clean next time', async ({
  app,
  page,
}) => {
  await app.open('operator');
  await app.text('楼盘管理').click();
  await expect(app.text('待维护详细信息').first()).toBeVisible();
  await filter(app).click();
  await app.text('100万以下').click();
  await app.text('6室以上').click();
  await app.text('确定').click();
  await expect(app.text('筛选')).toHaveCSS('color', ORANGE);
  // 100万以下 becomes the range 0 to 100, and 6室以上 becomes room 6.
  expect(app.requestsTo(RELEASES).at(-1)).toMatchObject({ priceStart: 0, priceEnd: 100, room: 6, status: 0 });
  await expect(app.text('空空如也，暂无数据')).toBeVisible();

  await app.back();
  await app.text('楼盘管理').click();
  // Leaving the page drops the filters, unlike switching them off in the panel, which takes a 确定.
  await expect(app.text('筛选')).toHaveCSS('color', GREY);
  await expect(app.text('待维护详细信息').first()).toBeVisible();
  // Wheel events go to whatever is under the mouse, so it must be over the list first.
  await page.mouse.move(180, 500);
  // One turn of the wheel may only bring in more entries, so it is repeated until the end of the
  // list shows. The short timeout keeps the scrolling going.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(app.text('已加载全部数据')).toBeInViewport({ timeout: 300 });
  }).toPass();
});

test('a list keeps its scroll position when the user returns from an estate, and shows what was changed', async ({
  app,
  page,
}) => {
  await app.open('operator');
  await app.goTo('EstateRevision');
  const card = app.text('待审核').filter({ visible: true }).last();
  await card.scrollIntoViewIfNeeded();
  // The position is measured only after scrolling has stopped, or the comparison after the return
  // would use a passing value.
  await app.waitForScrollEnd();
  const place = await card.boundingBox();
  // An estate without any data yet.
  const nothing = { baseInfo: null, adressInfo: null, status: null };
  app.backend.intercept('/buildingManage/detailInfo/base', { data: nothing });
  // With all three parts null, the page must still show its labels instead of failing.
  await app.goTo('EstateDetail', { id: 'estate-1', type: 0 });
  await expect(app.text('楼盘名称：')).toBeVisible();
  await app.back();
  await expect(card).toBeVisible();
  expect(await card.boundingBox()).toEqual(place);
  await app.back();

  await app.goTo('Estate');
  const todo = panel(app, '楼盘待办');
  await todo
    .getByText(/^地址：/)
    .first()
    .click();
  await app.text('编辑').click();
  await page.getByRole('textbox', { name: '楼盘价格' }).fill('12345');
  await app.text('保存').click();
  await app.expectToast('修改成功');
  await app.back();
  // The list was not opened anew: the changed price has to appear in the entry that was already
  // there.
  await expect(todo.getByText('12345元/m²')).toBeVisible();
});

test('notes that two people add to an estate in the same second are both shown', async ({ app }) => {
  const estate = app.backend.records.estates.find(({ id }) => id === 'estate-1');
  const time = '2026-01-05 10:00:00';
  // The two notes share their time and differ in text and user, so a list that told notes apart by
  // time alone would confuse them. They are added before the page loads them.
  estate?.followUps.push(
    { time, memo: '开发商确认了开盘时间', surveyUserId: 'one' },
    { time, memo: '沙盘已更新', surveyUserId: 'two' },
  );
  await app.open('operator');
  await app.goTo('EstateDetail', { id: 'estate-1', type: 0 });
  await app.pageTab('跟进信息').click();
  await expect(app.text('沙盘已更新')).toBeVisible();
  await expect(app.text('开发商确认了开盘时间')).toBeVisible();
});
