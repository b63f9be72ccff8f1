/*
 * Lists the customer pages to open in phone tests, grouped by role, with params taken from test
 * records. Each entry is a page name, followed by its params if it needs them.
 */
import { findOwn, first, subscriptionParams } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { customerPages } from './pages';

/**
 * Stands in for callbacks that the selection pages require.
 */
const ignore = () => undefined;

testPages(customerPages, {
  // Records are picked by their agent, so that the pages open with data belonging to the user.
  agent: ({ customers, visitors, reports, takeLooks, subscriptions }) => {
    const id = findOwn(customers, ({ agent }) => agent).id;
    const reportId = findOwn(reports, ({ agent }) => agent).id;
    // A visit has no agent of its own here; it is reached through its report. A subscription goes
    // one step further, through its visit.
    const takeLook = findOwn(takeLooks, ({ report }) => report.agent);
    const subscription = findOwn(subscriptions, (entry) => entry.takeLook.report.agent);
    return [
      ['AddCustomer'],
      ['AddCustomersDemand', { custom: {} }],
      ['CustomerDetail', { id }],
      ['BasicMoreInfo', { id, data: {} }],
      ['AddFollow', { customId: id }],
      ['CustomFollow', { customId: id }],
      ['CustomerInvalid', { customId: id }],
      [
        'SelectMoreView',
        { title: '装修', data: [{ key: 1, value: '毛坯' }], Type: 'x', morecallBack: ignore },
      ],
      [
        'SelectMoreHouseView',
        { seeHouseCallBack: ignore, cityAreaId: '', countryAreaId: '', tradeAreaIds: [] },
      ],
      ['VisitorManager'],
      ['VisitorManagerDetail', { id: findOwn(visitors, ({ agent }) => agent).id }],
      ['CustomerReportDetail', { reportId }],
      ['CustomerTakeLookDetail', { id: takeLook.id, reportId: takeLook.report.id }],
      ['CustomeSubscribeDetail', subscriptionParams(subscription)],
    ];
  },
  // The pool detail needs a customer without an agent, hence the filter.
  shopkeeper: ({ customers }) => [
    ['CustomerPool'],
    ['CustomerPoolDetail', { id: first(customers.filter(({ agent }) => !agent)).id }],
    ['CustomerAgent', {}],
  ],
});
