import type { Call } from './endpoint.ts';
import { services } from './endpoints/index.ts';
import { createRecords, type Records } from './records.ts';

/** A list page in this backend's responses. */
export interface Page<Row> {
  data: Row[];
  totalPages: number;
  totalRecords: number;
}

/**
 * Calls the business endpoints with given records: `callsOn(records)('agent')('POST /customer/list', {…})`.
 */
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

/** A backend without a server. */
export function testBackend(now?: number) {
  const records = createRecords(now);
  return { records, as: callsOn(records) };
}
