/*
 * Lists the visitors of an agent's shared pages, shows their visits, counts calls and turns
 * visitors into customers. Each request starts from ownVisitors, so it reaches only visitors that
 * the account may see. Two notions of "entered" are at work: enteredFor looks at the customer
 * linked to the visitor, while customerOf also accepts a customer of the agent with the same phone
 * number.
 */
import type { VisitorRecord } from '../../src/data/customer/VisitorApi.ts';
import { roleMap } from '../../src/utils/authority.ts';
import { customerLike, isOwn } from '../access.ts';
import { customerDetail } from '../customerResponses.ts';
import { ApiError, type Call, type EndpointTable, paginate } from '../endpoint.ts';
import type { Visitor } from '../records/visitors.ts';
import { addCustomer } from './customers.ts';

/** The user's visitors, unless another agent looks after them now. Super managers see all visitors. */
const ownVisitors = ({ records, account }: Call) =>
  records.visitors.filter(
    ({ agent, customer }) =>
      account.role === roleMap.superManager || (agent === account && (!customer || isOwn(account, customer))),
  );

/**
 * A visitor outside the account's own list gives the same error as an unknown id.
 */
function findVisitor(call: Call, visitorId: string) {
  const visitor = ownVisitors(call).find(({ id }) => id === visitorId);
  if (!visitor) throw new ApiError('访客不存在');
  return visitor;
}

/** The customer entered for the visitor; null if invalid, so that the visitor can be entered again. */
const enteredFor = ({ customer }: Visitor) => (customer?.invalidation ? null : customer);

/** The customer entered for the visitor, or else the agent's customer with the same number. */
const customerOf = ({ records }: Call, visitor: Visitor) =>
  enteredFor(visitor) ?? customerLike(records, visitor.agent, { phones: [visitor.phone] });

/**
 * isEnter is 1 or 0 and goes by customerOf, so it is also 1 when the agent already has a customer
 * with this number but none was entered for the visitor.
 */
const visitorItem = (call: Call, visitor: Visitor): VisitorRecord => ({
  id: visitor.id,
  phone: visitor.phone,
  callNum: visitor.calls,
  isEnter: Number(Boolean(customerOf(call, visitor))),
  scene: visitor.scene,
});

/** People who opened an agent's shared pages. */
export const visitorEndpoints: EndpointTable = {
  'POST /visitors/customer/page': (call) =>
    paginate(
      ownVisitors(call).filter((visitor) => Boolean(enteredFor(visitor)) === (call.body.type === 1)),
      call.body,
      (visitor) => ({
        ...visitorItem(call, visitor),
        nickname: visitor.nickname,
        nickPhoto: visitor.photo,
      }),
    ),
  'POST /visitors/customer/detail': (call) => {
    const visitor = findVisitor(call, call.body.id);
    // Adds up all visits: 3 and 5 minutes show as 8, and no visits as 0.
    const minutes = visitor.visits.reduce((sum, visit) => sum + visit.minutes, 0);
    return {
      ...visitorItem(call, visitor),
      nickName: visitor.nickname,
      shareOpenNumber: visitor.scans,
      scanTime: `${minutes}分钟`,
    };
  },
  'POST /visitors/customer/detailHouse': (call) =>
    paginate(findVisitor(call, call.body.accId).visits, call.body, ({ id, estate, type, time, minutes }) => ({
      id,
      houseId: estate.id,
      houseName: estate.name,
      houseModel: type ? ` ${type.layout}` : '',
      houseArea: type ? ` ${type.area}m²` : '',
      houseMoney: estate.unitPrice > 0 ? ` ${estate.unitPrice}元/m²` : '',
      visitTime: time,
      duration: `${minutes}分钟`,
    })),
  'POST /visitors/customer/user/updateCallNum': (call) => {
    // The lookup returns the stored record, not a copy, so the count is raised in the records
    // themselves.
    findVisitor(call, call.body.id).calls += 1;
  },
  'POST /visitors/customer/add': (call) => {
    const visitor = findVisitor(call, call.body.sourceId);
    // Checks only the linked customer, so a visitor whose customer was invalidated can be entered
    // again, and the new link replaces the old one.
    if (enteredFor(visitor)) throw new ApiError('该访客已录入，可在【已录入】列表查看');
    // The link is set only once addCustomer has returned; if it throws, the visitor stays as
    // before.
    visitor.customer = addCustomer(call);
  },
  'POST /visitors/customer/record/detail': (call) => {
    const customer = customerOf(call, findVisitor(call, call.body.id));
    if (!customer) throw new ApiError('该访客尚未录入');
    return customerDetail(call.records, call.account, customer);
  },
};
