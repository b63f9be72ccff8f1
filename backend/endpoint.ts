import type { AuthorityKey } from '../src/utils/authority.ts';
import type { Account } from './accounts.ts';
import type { Records } from './records.ts';

export interface Call {
  records: Records;
  /** The logged-in account. An `OpenEndpoint` must not use it, as it may be undefined. */
  account: Account;
  token: string;
  // biome-ignore lint/suspicious/noExplicitAny: bodies differ by endpoint
  body: any;
  query: Record<string, string>;
  headers: Record<string, string | string[] | undefined>;
  /** This backend's origin as the caller sees it. */
  origin: string;
}

/** A response with a file instead of JSON. */
export class FileAnswer {
  readonly type: string;
  readonly bytes: Buffer;
  constructor(type: string, bytes: Buffer) {
    this.type = type;
    this.bytes = bytes;
  }
}

export type Answer = (call: Call) => unknown;

/** An endpoint that needs no login. */
export interface OpenEndpoint {
  open: Answer;
}

/** Endpoints by method and path. A path ending in "*" serves everything below it. */
export type EndpointTable = Record<string, Answer | OpenEndpoint>;

/** Ends a request with a result code and a message for the user. */
export class ApiError extends Error {
  readonly code: number;
  constructor(message: string, code = -1) {
    super(message);
    this.code = code;
  }
}

export const open = (answer: Answer): OpenEndpoint => ({ open: answer });

export function requireGrant({ account }: Call, key: AuthorityKey) {
  if (!account.grants.has(key)) throw new ApiError('暂无权限，请联系管理员');
}

/** One page of a list, as paged endpoints return it. `replyOf` converts only the rows of this page. */
export function paginate<Row, Reply = Row>(
  rows: Row[],
  { page = 1, size = 10 }: { page?: number; size?: number },
  replyOf = (row: Row) => row as unknown as Reply,
) {
  return {
    data: rows.slice((page - 1) * size, page * size).map(replyOf),
    page: Number(page),
    totalPages: Math.ceil(rows.length / size),
    totalRecords: rows.length,
  };
}
