/*
 * Supplies the home page: banners, promoted estates and posters for a city, and the figures on the
 * performance boards. Both boards use `achievements`, which is given a set of stores and
 * optionally one agent, so an agent's board and a manager's rows are counted by the same rules.
 * The promotion endpoints filter at the moment of the request, so an estate or poster that has
 * been withdrawn disappears without further bookkeeping.
 */
import type { Achievements } from '../../src/data/home/HomeApi.ts';
import { storesOf } from '../access.ts';
import type { Account } from '../accounts.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { estateCard } from '../estateResponses.ts';
import { picture } from '../pictures.ts';
import { isAdvertised, posterCard } from '../posterResponses.ts';
import type { Store } from '../records/stores.ts';
import { countStages, daysOf, ordersWithin, peopleOf, type StageOrder } from '../statistics.ts';
import { isBetween } from '../time.ts';

const POSITION_GONE = -20001;

/** Counts the customers and passed orders of these stores, or of one agent. */
function achievements(call: Call, stores: Store[], agent?: Account): Achievements {
  const { records } = call;
  const days = daysOf(call);
  // Used for both the stage counts and the commission sum, so the two cover the same orders.
  // Without `agent`, orders by anyone in the stores count.
  const isOwn = (entry: StageOrder) =>
    entry.order.status === 'passed' &&
    stores.includes(entry.report.store) &&
    (!agent || entry.order.agent === agent);
  const orders = ordersWithin(records, days);
  const { reportCount, takeLookCount, subscribeCount } = countStages(orders, isOwn);
  // Customers with no agent or with an invalidation are left out of both customer figures.
  const customers = records.customers.filter(
    (customer) =>
      customer.agent &&
      !customer.invalidation &&
      stores.includes(customer.store) &&
      (!agent || customer.agent === agent),
  );
  // `totalCustomerNum` ignores the chosen period, unlike the other figures: with 10 customers, 3
  // of them created in the period, the result is 3 added and 10 in total.
  return {
    addCustomerNum: customers.filter(({ createdAt }) => isBetween(createdAt, days.from, days.to)).length,
    totalCustomerNum: customers.length,
    reportNum: reportCount,
    takeLookNum: takeLookCount,
    subscribeNum: subscribeCount,
    subscribeCommission: orders.subscribe
      .filter(isOwn)
      .reduce((sum, { subscription }) => sum + (subscription?.commission ?? 0), 0),
  };
}

export const homeEndpoints: EndpointTable = {
  'POST /login/banner': ({ records, body }) =>
    records.banners
      .filter(({ cityCode }) => cityCode === body.cityCode)
      .map(({ image }) => ({ path: image })),

  'GET /operate/location/index': ({ records, query }) =>
    records.operatePositions
      .filter(({ cityCode }) => cityCode === query.cityCode)
      .map((position) => ({
        id: position.id,
        locationTitle: position.title,
        locationDes: position.description,
        locationIndexImageUrl: position.image,
        locationDetailImageUrl: position.detailImage,
        locationDetailUrl: position.detailUrl,
      })),

  'POST /operate/location/house': ({ records, body }) => {
    const position = records.operatePositions.find(({ id }) => id === body.locationLocationId);
    if (!position) throw new ApiError('该专题已下线', POSITION_GONE);
    // Hidden estates are dropped before paging, so they don't leave gaps in a page.
    return paginate(position.estates.filter(({ isShown }) => isShown).map(estateCard), body);
  },

  'POST /recommend/location/home/list': ({ records, body }) =>
    records.recommendPosters
      .filter((poster) => poster.cityCode === body.cityCode && isAdvertised(poster))
      .map(({ id, estate }) => ({
        locationId: id,
        newHouseId: estate?.id,
        imgUrl: picture('strip', estate?.look ?? 0),
      })),

  'POST /recommend/location/home/detail': ({ records, body }) => {
    const poster = records.recommendPosters.find(({ id }) => id === body.locationId);
    // Checked again here because a poster may have stopped being advertised since the list was
    // loaded.
    if (!poster || !isAdvertised(poster)) throw new ApiError('该推荐已下线');
    return posterCard(poster);
  },

  'POST /dataBoard/store/agent/kanban': (call) =>
    achievements(call, storesOf(call.records, call.account), call.account),

  'POST /dataBoard/store/manager/kanban': (call) => {
    requireGrant(call, 'homeShowManagerReportKanban');
    const { records, account } = call;
    const stores = storesOf(records, account);
    // The totals cover all the manager's stores. Each person's row then runs the whole count
    // again, narrowed to that agent.
    return {
      ...achievements(call, stores),
      agentWorkFlowVOS: peopleOf(records, stores, ordersWithin(records, daysOf(call))).map((agent) => ({
        userName: agent.name,
        ...achievements(call, stores, agent),
      })),
    };
  },
};
