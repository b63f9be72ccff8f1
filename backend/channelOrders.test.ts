/*
 * Checks that the channel pages agree with each other: an agent's counts must equal the lengths of
 * the order lists behind them, an order in a list must open with the same status, and a status
 * filter must find the right orders. The first two checks run for both the inner and the outer
 * channel.
 */
import { testBackend } from './testBackend.ts';
import { DAY, day } from './time.ts';

interface Row {
  id: string;
  status: number;
  statusString: string;
}
interface Rows<Entry = Row> {
  data: Entry[];
  totalRecords: number;
}

/**
 * The key plus "Count" is the field in the agent's row, the value is the end of the list's path.
 * They differ for visits: `takeLookCount` belongs to the path `takelook`.
 */
const paths = { report: 'report', takeLook: 'takelook', subscribe: 'subscribe', sign: 'sign', sell: 'sell' };

describe.each(['inner', 'outer'])('the orders of the %s channel', (channel) => {
  const { as } = testBackend();
  // Counts and lists are asked for the same 60 days, otherwise they could not match.
  const period = { startTime: day(Date.now() - 60 * DAY), endTime: day(Date.now()), size: 500 };
  const ask = <Reply>(path: string, more = {}) =>
    as(channel)<Reply>(`POST /${channel}Canal/data/${path}`, { ...period, ...more });

  test('match the counts of each agent', () => {
    const agents = ask<Rows<Record<string, unknown>>>('user', { storeId: 'store-1' }).data;
    // Guards against an empty list, with which the loop below would check nothing.
    expect(agents.length).toBeGreaterThan(1);
    for (const agent of agents)
      for (const [stage, path] of Object.entries(paths))
        expect(ask<Rows>(path, { storeId: 'store-1', agentId: agent.agentId }).totalRecords).toBe(
          agent[`${stage}Count`],
        );
  });

  test('can be opened', () => {
    const [agent] = ask<Rows<Record<string, unknown>>>('user', { storeId: 'store-1' }).data;
    const [report] = ask<Rows>('report', { storeId: 'store-1', agentId: agent?.agentId }).data;
    const detail = as(channel)<Row>('GET /report/detail/v2', { reportId: report?.id });
    expect(detail.statusString).toBe(report?.statusString);
  });
});

// A code has its own meaning in each list: 1 finds approved visits but rejected subscriptions, and
// 2 the reverse.
test.each([
  ['takelook', 1, ['审核通过']],
  ['takelook', 2, ['驳回']],
  ['subscribe', 1, ['驳回']],
  ['subscribe', 2, ['审核通过']],
  ['subscribe', 8, ['退单中']],
  ['sign', 9, ['已退单']],
  ['sell', 8, ['退单中']],
])('the %s filter finds orders by code %i', (path, code, texts) => {
  const { records, as } = testBackend();
  const agent = records.accounts.find(({ login }) => login === 'agent');
  const { data } = as('inner')<Rows>(`POST /innerCanal/data/${path}`, {
    agentId: agent?.userId,
    storeId: agent?.storeId,
    statusList: [code],
    size: 500,
  });
  // The set reduces the rows to their distinct texts. An empty result fails as well, so the agent
  // needs at least one order with each of these codes.
  expect([...new Set(data.map(({ statusString }) => statusString))]).toEqual(texts);
});
