import type { ResponseEnvelope } from './httpRequest';

export const NETWORK_ERROR_TEXT = '网络连接异常';
const PENDING_TEXT = '上次操作仍在处理中，请稍候';
/** Said when something was submitted and nothing came back: it may have been accepted. */
export const UNCONFIRMED_TEXT = '网络异常，请先确认是否已提交';

// Why a request has not succeeded. Whatever else is thrown is a fault of the app.

/** The backend has said no, and the user has read why. It has the fields of the answer. */
export class ApiError extends Error implements ResponseEnvelope {
  readonly code?: number | null;
  readonly errorMsg?: string | null;

  constructor(answer: ResponseEnvelope, reason?: string | null) {
    super(reason ?? answer.errorMsg ?? answer.Msg ?? '');
    Object.assign(this, answer);
  }
}

export interface Submission {
  /** What was sent, to the letter. */
  content: string;
  /** The record, or the new thing, of which the user may not want one more. Missing where sending twice does no harm. */
  recordKey?: string;
  /** What is there twice if it is accepted twice, in the user's word. */
  creates?: string;
  /** What is changed. Until the answer comes nothing else changes the same. */
  excludes?: string;
}

/**
 * Nothing has come back, and the user hasn't been told. Unless the phone was `offline`, nobody knows whether the request
 * has arrived.
 */
export class NoResponseError extends Error {
  /** What was submitted, if that is what got no answer. */
  submission?: Submission;

  constructor(
    readonly reason: 'timeout' | 'stopped' | 'network' | 'offline',
    cause: unknown,
  ) {
    super(String(cause), { cause });
  }

  get mayHaveArrived() {
    return this.reason === 'timeout' || this.reason === 'network';
  }
}

/** Nothing was sent: an answer to the last submission about the same has failed to come. */
export class PossibleDuplicateError extends Error {
  constructor(readonly submission: Submission) {
    super('sent before');
  }
}

/** Nothing was sent: something else that changes the same still waits for its answer. */
export class PendingChangeError extends Error {
  constructor() {
    super(PENDING_TEXT);
  }
}

/** The session has ended, or its user has gone to another city. What was asked before concerns nobody any more. */
export class SessionEndedError extends Error {}

/** What the user was told, if anything. */
export const shownErrorMessage = (failure: unknown) =>
  failure instanceof ApiError || failure instanceof SessionEndedError
    ? failure.message || undefined
    : undefined;

/** Nobody waits for the answer any more. */
export const isStopped = (failure: unknown) =>
  failure instanceof NoResponseError && failure.reason === 'stopped';

export const isTimeout = (failure: unknown) =>
  failure instanceof NoResponseError && failure.reason === 'timeout';

/** Something was submitted, and may have been accepted. */
export const isUnconfirmed = (failure: unknown) =>
  failure instanceof NoResponseError && failure.submission !== undefined;
