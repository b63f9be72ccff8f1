/*
 * Checks that pages whose requests fail offer a retry, and that a tap on it loads them. A table
 * pairs routes and their params with a text that only loaded data brings, and each group in it
 * becomes one test under one account. That test walks through its pages in a single session: cut
 * the requests, open the page, see the failure, restore the requests, tap, see the text, go back.
 * Ids come mostly from the backend's records at run time. The last test does the same for the
 * start of the app and two of its tabs.
 */
import type { Page } from '@playwright/test';
import type { Records } from '../backend/records.ts';
import type { RouteName, RouteParams } from '../src/core/routes.ts';
import { expect, test } from './app.ts';

/**
 * Indexing the mapped type by its own keys gives a union with one tuple for each route, so a route
 * name is accepted only with its own params. A tuple of RouteName and the union of all params
 * would let mismatched pairs compile. Partial lets an entry give only what the page needs here.
 */
type PageCase = {
  [Name in RouteName]: [route: Name, params: Partial<RouteParams[Name]>, content: string | RegExp];
}[RouteName];

/**
 * The cast hides that an empty list gives undefined. The callers read a property of the result at
 * once, so a missing record stops the test with a TypeError while its table is being built, before
 * the first page is cut off.
 */
const first = <Item>([item]: Item[]) => item as Item;

/** Pages that load something, each with a text that appears once it has loaded. */
const groups: [what: string, account: string, pages: (records: Records) => PageCase[]][] = [
  [
    'the catalogue, customers and the account',
    'agent',
    ({ recommendPosters, operatePositions }) => [
      ['SearchPage', undefined, '精选热盘'],
      ['SearchList', undefined, /元\/m²$/],
      ['FindHouseMap', undefined, /^姑苏区/],
      ['FindMap', undefined, /^姑苏区/],
      ['OperateDetail', { operateList: { id: first(operatePositions).id } }, /元\/m²$/],
      ['HouseDetail', { id: 'estate-1' }, '楼盘时间轴'],
      ['ImageDetailView', { title: '楼盘相册', data: 'estate-1' }, /^全部\(\d+\)$/],
      ['HouseTypeList', { title: '户型介绍', data: 'estate-1' }, /^全部\(\d+\)$/],
      ['HouseTypeDetails', { houseTypeItem: { id: 'estate-1-type-1' }, houseId: 'estate-1' }, '面积(m²)'],
      ['FloorInformation', { houseId: 'estate-1' }, '查看预售证图片'],
      ['RealeSellingPoint', { houseId: 'estate-1', estateSellings: [] }, '双地铁'],
      ['RealEstateTrends', { id: 'estate-1' }, '楼盘相册已更新'],
      ['RecommendPosterDetail', { locationId: recommendPosters[0]?.id, newHouseId: 'estate-1' }, '下载海报'],
      ['ShareNewHouse', { cardId: 'estate-2', cardData: {} }, '本地保存'],
      ['PublicityPosterList', undefined, '早安问候'],
      ['CityLocalization', undefined, '无锡市'],
      ['CityRegister', undefined, '无锡市'],
      ['CityList', {}, '无锡市'],
      ['AutonymAuth', { personDetail: {} }, '认证成功'],
      ['StoreInformation', { scanData: { parm: { storeId: 'store-1' } } }, '公司名称'],
      ['CustomerDetail', { id: 'customer-1' }, '需求详情'],
      ['CustomFollow', { customId: 'customer-1' }, '陈晓明'],
      ['SelectMoreHouseView', { tradeAreaIds: [] }, '澄砚雅苑'],
      ['VisitorManager', undefined, '打电话'],
    ],
  ],
  [
    'orders and statements',
    'manager',
    (records) => {
      const { subscriptions, draftSignings, sales, revisits, visitors, customers } = records;
      const subscription = first(subscriptions.filter(({ status }) => status === 'passed'));
      // The viewing and the report are reached from the subscription, so the ids below belong to
      // one and the same deal. Ids picked separately could describe orders that have nothing to do
      // with each other.
      const { takeLook } = subscription;
      // The key id changes its meaning between these objects: in order it is the subscription's,
      // in visit the viewing's. The third object has none, so each entry that spreads it adds the
      // id of a draft signing or a sale.
      const order = { id: subscription.id, takeLookId: takeLook.id, reportId: takeLook.report.id };
      const visit = { id: takeLook.id, reportId: order.reportId };
      const signed = { reportId: order.reportId, subscribeId: order.id };
      return [
        ['ChooseRole', undefined, '经纪人'],
        ['ReportStoreKanbanDetail', undefined, '经纪人：陈晓明'],
        ['VisitorManagerDetail', { id: first(visitors).id }, '录入客源'],
        ['CustomerPool', undefined, '批量分配'],
        ['CustomerPoolDetail', { id: first(customers.filter(({ agent }) => !agent)).id }, '需求详情'],
        ['CustomerAgent', { storeId: 'store-1', customers: [] }, '陈晓明'],
        ['CustomerReportDetail', order, '报备单号：'],
        ['CustomerTakeLookDetail', visit, '报备单号：'],
        ['CustomeSubscribeDetail', order, '认购编号：'],
        ['EstateOperation', {}, /^BB/],
        ['ReportEstateList', {}, '澄砚雅苑'],
        ['ReportCustomerList', { houseIds: ['estate-1'] }, '新房'],
        ['EstateReportDetail', order, '报备单号：'],
        ['EstateTakeLookPage', visit, '报备单号：'],
        ['EstateSubscribeDetail', order, '认购编号：'],
        ['EstateSubscribeDetail', { ...order, isAgent: true }, '认购编号：'],
        ['EstateDraftDetail', { ...signed, id: first(draftSignings).id, type: 0 }, '建筑面积：'],
        ['EstateDraftDetail', { ...signed, id: first(sales).id, type: 1 }, '建筑面积：'],
        ['EstateSubscribeEdit', order, '报备单号：'],
        ['EstateSubscribeLog', { subscribeId: order.id }, /暂无数据$/],
        ['AddFollowupForm', { id: takeLook.id }, '楼盘名称：'],
        ['EstateTakeLookAgainPage', { id: first(revisits).takeLook.id, takeLookAgainInfo: {} }, '楼盘名称：'],
        ['ChooseHouseUserList', { userType: 'A240' }, '顾知夏'],
        ['ChooseNewHouseList', {}, '采薇大厦'],
        ['StateMent', { isShop: false }, '结佣单号：'],
        ['StateMent', { isShop: true }, '本次总计可结：'],
        ['CreateStateMent', undefined, '成销时间：'],
        ['StateMentDetail', { settlementId: first(records.houseStatements).id }, /^[¥￥]/],
        ['StateMentRejectReason', { settlementNo: first(records.houseStatements).number }, /暂无数据$/],
        ['StateMentShopDetail', { combinationId: first(records.shopStatements).id }, /^[¥￥]/],
        ['StateMentSelectList', undefined, /^[¥￥]/],
      ];
    },
  ],
  [
    'estates under work and changes',
    'manager',
    (records) => {
      const { corrections, estateDictionary, reconciliationChanges, sellingChanges, sales } = records;
      const id = 'estate-1';
      const correctId = first(corrections).id;
      const change = first(reconciliationChanges);
      // Taken from a statement inside the same change, so that the changeId and settlementNo
      // passed to ReconciliationChangeReasonList fit together.
      const settlementNo = first(change.statements).statement.number;
      const added = first(sellingChanges.filter(({ type }) => type === 1));
      return [
        ['Estate', { verify: true }, /^地址：/],
        ['Estate', {}, '上传合同'],
        ['EstateRevision', {}, /^待维护/],
        ['EstateDetail', { id, type: 0 }, '楼盘名称：'],
        ['EstateDetail', { id, type: 1 }, /pdf$/],
        ['EstateUploadContract', { id, isEdit: true }, '提交'],
        ['EditEstateDetail', { id, isEdit: true }, '保存'],
        ['EstateRejectRecordsList', { id, type: 1 }, /暂无数据$/],
        ['HouseOperationLogList', { id }, '李静'],
        ['ErrorCorrectionList', { title: '项目纠错' }, '待处理'],
        ['ErrorCorrectionDetail', { correctId, enterIsMy: false }, '楼盘名称：'],
        ['EditHouseDetail', { id }, '保存'],
        ['EditHouseDetail', { dictionaryId: first(estateDictionary).id, isEdit: false }, '保存'],
        ['EstateDetailRevision', { id, type: 2 }, '楼盘名称：'],
        ['EstateDetailFullInfoRevision', { id, type: 2 }, '楼盘名称：'],
        ['ReconciliationChangeTabList', undefined, /暂无数据$/],
        ['ReconciliationChangeDetail', { id: change.id }, '楼盘名称：'],
        ['ReconciliationChangeReasonList', { changeId: change.id, settlementNo }, /暂无数据$/],
        ['SellingChangeTabList', {}, '认购编号：'],
        ['SellingChangeDetail', { id: added.id, tabIndex: 0 }, '成销信息'],
        ['SellingChangeDetail', { selectedIdList: [first(sales).id], tabIndex: 0 }, '成销信息'],
        ['SellingChangeSelectList', { tabIndex: 0, tabText: '佣金追加' }, '认购编号：'],
      ];
    },
  ],
  [
    'companies, stores and agencies',
    'operator',
    ({ companies, stores }) => {
      const { id: companyId } = first(companies);
      // The store needs at least one rejection, because the RejectReason page is expected to show
      // a reason.
      const { id: storeId } = first(stores.filter(({ rejections }) => rejections.length > 0));
      return [
        ['StoreMain', undefined, '王建国'],
        ['CompanyDetail', { companyId }, '发票抬头：'],
        ['StoreDetail', { storeId }, '门店名称：'],
        ['RejectReason', { storeId, reasonType: 2 }, '营业执照照片不清晰，请重新拍摄后上传'],
        ['ChannelSpecialist', { storeId, cityCode: '320500' }, '窦佩瑶'],
        ['StoreChangeLog', { id: companyId, enterFromCompany: true }, '【吴磊】'],
        ['AddStoreCompany', { companyId }, '王建国'],
        ['CompanyBindExecutives', { id: companyId, currentItem: {} }, '云立群'],
        ['CooperativeCompany', undefined, '拾光营销策划'],
        ['CooperativeCompanyDetail', { id: 'agency-1' }, '代理商名称：'],
        ['CooperativeCompanyChange', { newHouseId: 'estate-1', currentCoopId: null }, '拾光营销策划'],
      ];
    },
  ],
];

/**
 * Aborted calls fail like a broken connection, not like an error answer from the backend. Only
 * addresses with a fetch segment are affected, so the app's own document can still be reloaded
 * while the data is cut off.
 */
const cut = (page: Page) => page.route('**/fetch/**', (call) => call.abort());
/**
 * Called without a handler, unroute removes every handler registered for this pattern. The pattern
 * must therefore stay the same as the one used for cutting.
 */
const restore = (page: Page) => page.unroute('**/fetch/**');
/**
 * Keeps only visible matches, since a hidden page may have a failure button too, and an action on
 * a locator with two matches throws.
 */
const failureOn = (page: Page) => page.getByRole('button', { name: /^加载失败/ }).locator('visible=true');

for (const [what, account, pagesOf] of groups) {
  test(`${what}: pages that failed to load say so, and a tap reloads them`, async ({ app, page }) => {
    // Opens dozens of pages one after the other.
    test.slow();
    await app.open(account);
    const failure = failureOn(page);
    for (const [route, params, content] of pagesOf(app.backend.records)) {
      // Must come before the page is opened, as the page starts loading right away.
      await cut(page);
      // The callback runs in the browser and can't see the variables of this test. The route and
      // its params are therefore handed over as an argument, which has to be serializable.
      await page.evaluate(
        ([name, given]) => {
          // Just after a scroll, no page opens. This ends that pause.
          zvhm.NavigationService.enablePushAction();
          // Once name and params are separate variables, TypeScript no longer knows that they
          // belong to the same route, hence the cast.
          zvhm.NavigationService.pushPage(given as never, name);
        },
        [route, params] as const,
      );
      // A locator is only a description and is evaluated anew at each expectation, so it can be
      // built before the text exists.
      const loaded = app.text(content).locator('visible=true').last();
      // The failure is awaited first. Right after opening, the content is hidden in any case, so
      // the next check would prove nothing by itself. The route serves as the message, which tells
      // which of the many pages failed.
      await expect(failure, route).toBeVisible();
      await expect(loaded, route).toBeHidden();
      // The tap sends the requests again, so they have to get through by then.
      await restore(page);
      await failure.click();
      await expect(loaded, route).toBeVisible();
      await page.evaluate(() => zvhm.NavigationService.goBack());
    }
  });
}

test('the app can be started without a network, and its tabs load once there is one', async ({
  app,
  page,
}) => {
  await app.open('agent');
  await cut(page);
  // The app was opened with a network before, and now has to start again while its data requests
  // fail.
  await page.reload();
  const retry = page.getByRole('button', { name: '点击重新加载' });
  await expect(retry).toBeVisible();
  await restore(page);
  await retry.click();
  await expect(app.text('我的作业')).toBeVisible();

  for (const [tab, content] of [
    ['房源', '澄砚雅苑'],
    ['客源', '赵伟'],
  ] as const) {
    // Cut again for each tab, after the start has succeeded, so the failure comes from what the
    // tab itself loads when it is opened.
    await cut(page);
    await app.tab(tab).click();
    await expect(failureOn(page), tab).toBeVisible();
    await restore(page);
    await failureOn(page).click();
    await expect(app.text(content).locator('visible=true').last(), tab).toBeVisible();
  }
});
