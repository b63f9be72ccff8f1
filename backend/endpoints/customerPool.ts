/*
 * Lets a store hand customers who have no agent to one of its agents. The pool isn't stored:
 * `pooled` derives it from the customers on each request, so a customer leaves it as soon as an
 * agent is set. The list, the detail and the assignment all read it through that function, which
 * also checks the grant.
 */
import { customerLike, isOwn, storesOf } from '../access.ts';
import { customerDetail } from '../customerResponses.ts';
import { customerPage } from '../customerSearch.ts';
import { handCustomersTo } from '../departures.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { type Customer, isSamePerson } from '../records/customers.ts';
import { agentsOf } from '../statistics.ts';

function pooled(call: Call) {
  requireGrant(call, 'customerPoolBtn');
  return call.records.customers.filter(
    (customer) => !customer.agent && !customer.invalidation && isOwn(call.account, customer),
  );
}

/** A store's customers without an agent. */
export const customerPoolEndpoints: EndpointTable = {
  'POST /customPool/list': (call) => customerPage(call.records, pooled(call), call.body),
  'POST /customPool/detail': (call) => {
    // Searches the pool and not all customers, so one who was assigned after the list was loaded
    // can no longer be opened here.
    const customer = pooled(call).find(({ id }) => id === call.body.id);
    if (!customer) throw new ApiError('该客源已不在客源池');
    return customerDetail(call.records, call.account, customer);
  },

  'POST /agent/page/list': (call) => {
    const { name = '', storeId } = call.body;
    const stores = storesOf(call.records, call.account).filter(({ id }) => !storeId || id === storeId);
    // Names and logins are matched regardless of case, as the search text is put in upper case and
    // so are logins. Without a text, all agents of the chosen stores are listed.
    const agents = agentsOf(call.records, stores).filter((agent) =>
      [agent.name, agent.phone, agent.login.toUpperCase()].some((text) => text.includes(name.toUpperCase())),
    );
    return paginate(agents, call.body, (agent) => ({
      id: agent.personId,
      agentId: agent.userId,
      agentName: agent.name,
      phone: agent.phone,
      userCode: agent.login.toUpperCase(),
    }));
  },
  'POST /replace/agent/custom': (call) => {
    requireGrant(call, 'customerPoolDistribution');
    const ids: string[] = call.body.customIds ?? [];
    const customers = pooled(call).filter(({ id }) => ids.includes(id));
    const agent = call.records.accounts.find(({ userId }) => userId === call.body.agentId);
    if (ids.length === 0) throw new ApiError('请选择客源');
    // Fewer matches than ids means that a picked customer has left the pool. The whole request is
    // then refused, before anything is assigned.
    if (customers.length < ids.length) throw new ApiError('所选客源已被分配，请刷新后重试');
    // One customer from another store is enough to refuse the request.
    if (!agent || customers.some(({ store }) => store.id !== agent.storeId))
      throw new ApiError('只能分配给客源所属门店的经纪人');
    const others: Customer[] = [];
    const known: string[] = [];
    // Separates the customers to hand over from those the agent already has. If A, B and a second
    // record of A are picked, A and B go to `others`, and the second A is reported as known.
    for (const customer of customers) {
      const present =
        customerLike(call.records, agent, customer) ??
        // The picked customers may include the same person twice, left behind by two agents.
        others.find((other) => isSamePerson(other, customer));
      if (present) known.push(`${customer.name}已是${agent.name}的客源（${present.name}）`);
      else others.push(customer);
    }
    if (others.length > 0) handCustomersTo(call.records, others, agent, call.account);
    // Thrown after the handover, so it can accompany a partial success. With three picked and one
    // already known, two are handed over, and the message names the third and says that the others
    // were assigned.
    if (known.length > 0)
      throw new ApiError([...known, ...(others.length > 0 ? ['其他客源已分配'] : [])].join('，'));
  },
};
