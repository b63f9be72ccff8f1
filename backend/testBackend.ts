import type { Call } from './endpoint.ts';
import { services } from './endpoints/index.ts';
import { createRecords, type Records } from './records.ts';

/** A page of a list as this backend writes it. */
export interface Page<Row> {
  data: Row[];
  totalPages: number;
  totalRecords: number;
}

/** The business endpoints on records that are there: `callsOn(records)('agent')('POST /customer/list', {…})`. */
export const callsOn =
  (records: Records) =>
  (login: string) =>
  <Reply>(name: string, sent: object = {}): Reply => {
    const account = records.accounts.find((entry) => entry.login === login);
    const endpoint = services['/fetch/zvnh']?.[name];
    const answer = (typeof endpoint === 'object' ? endpoint.open : endpoint) as (
      call: Partial<Call>,
    ) => Reply;
    return answer({ records, account, body: sent, query: sent as Call['query'], headers: {} });
  };

/** The same without a server. */
export function testBackend(now?: number) {
  const records = createRecords(now);
  return { records, as: callsOn(records) };
}
