import type { Call } from './endpoint.ts';
import { services } from './endpoints/index.ts';
import { createRecords } from './records.ts';

/** The business endpoints without a server: `as('agent')('POST /customer/list', {…})`. */
export function testBackend(now?: number) {
  const records = createRecords(now);
  const as =
    (login: string) =>
    <Reply>(name: string, sent: object = {}): Reply => {
      const account = records.accounts.find((entry) => entry.login === login);
      const answer = services['/fetch/zvnh']?.[name] as (call: Partial<Call>) => Reply;
      return answer({ records, account, body: sent, query: sent as Call['query'] });
    };
  return { records, as };
}
