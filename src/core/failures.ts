import type { ResponseEnvelope } from './httpRequest';

export const NETWORK_ERROR_TEXT = '网络连接异常';
export const TIMEOUT_TEXT = '网络超时，请先确认是否已提交';

// Why a request has not succeeded. Whatever else is thrown is a fault of the app.

/** The backend has said no, and the user has read why. It has the fields of the answer. */
export class Refusal extends Error implements ResponseEnvelope {
  readonly code?: number | null;
  readonly errorMsg?: string | null;

  constructor(answer: ResponseEnvelope, reason?: string | null) {
    super(reason ?? answer.errorMsg ?? answer.Msg ?? '');
    Object.assign(this, answer);
  }
}

/** Nothing has come back. Nobody knows whether the request has arrived; the user hasn't been told. */
export class NoAnswer extends Error {
  constructor(
    readonly reason: 'timeout' | 'stopped' | 'network',
    cause: unknown,
  ) {
    super(String(cause), { cause });
  }
}

/** The session has ended. What was asked in it concerns nobody any more. */
export class SessionOver extends Error {}

/** What the user was told, if anything. */
export const messageOf = (failure: unknown) =>
  failure instanceof Refusal || failure instanceof SessionOver ? failure.message || undefined : undefined;

export const isTimeout = (failure: unknown) => failure instanceof NoAnswer && failure.reason === 'timeout';
