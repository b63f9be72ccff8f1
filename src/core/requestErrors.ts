import type { ResponseEnvelope } from './httpRequest';

export const NETWORK_ERROR_TEXT = '网络连接异常';
const PENDING_TEXT = '上次操作仍在处理中，请稍候';
/** Shown after a submission without a response: it may have been accepted. */
export const UNCONFIRMED_TEXT = '网络异常，请先确认是否已提交';

// The errors with which a request rejects. Any other error is a bug in the app.

/**
 * The backend refused the request. Its reason was shown, unless the request was silent or in the background.
 */
export class ApiError extends Error implements ResponseEnvelope {
  readonly code?: number | null;
  readonly errorMsg?: string | null;

  constructor(answer: ResponseEnvelope, reason?: string | null) {
    super(reason ?? answer.errorMsg ?? answer.Msg ?? '');
    Object.assign(this, answer);
  }
}

export interface Submission {
  /** The whole request, to recognise double taps. */
  content: string;
  /** Identifies what a retry would change or duplicate. Undefined if a retry needs no confirmation. */
  recordKey?: string;
  /** The Chinese name of what a resend would duplicate, for the confirmation dialog. */
  creates?: string;
  /** Identifies what is changed. Of submissions with the same value, only one may be pending. */
  excludes?: string;
}

/**
 * No valid response came, and no message was shown. The backend may still have received the request, unless
 * the phone was `offline`.
 */
export class NoResponseError extends Error {
  /** The submission that got no response. Only set if the backend may have accepted it. */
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

/** Not sent, as it may be a duplicate: an earlier submission got no response. */
export class PossibleDuplicateError extends Error {
  constructor(readonly submission: Submission) {
    super('sent before');
  }
}

/** Not sent: another request that changes the same thing is still pending. */
export class PendingChangeError extends Error {
  constructor() {
    super(PENDING_TEXT);
  }
}

/** The session has ended or the user has switched cities, so the response is obsolete. */
export class SessionEndedError extends Error {}

/** Returns the message that the failed request has already shown, if any. */
export const shownErrorMessage = (failure: unknown) =>
  failure instanceof ApiError || failure instanceof SessionEndedError
    ? failure.message || undefined
    : undefined;

/** Whether the caller cancelled the request. */
export const isStopped = (failure: unknown) =>
  failure instanceof NoResponseError && failure.reason === 'stopped';

export const isTimeout = (failure: unknown) =>
  failure instanceof NoResponseError && failure.reason === 'timeout';

/** Whether the failed request is a submission that may have been accepted. */
export const isUnconfirmed = (failure: unknown) =>
  failure instanceof NoResponseError && failure.submission !== undefined;
