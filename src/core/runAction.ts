import { pause } from '@/utils/pause';
import { emit } from './events';
import { type ResponseEnvelope, requestFor } from './httpRequest';
import { NavigationService, navigationRef } from './NavigationService';
import { notices } from './notices';
import { currentRouteKey, pagesAbove } from './openPages';
import { warnOfPendingUpload } from './pendingUploads';
import { closingPages, forgetReloads, reloadedAfterChange } from './reloads';
import {
  ApiError,
  isStopped,
  isUnconfirmed,
  NETWORK_ERROR_TEXT,
  PendingChangeError,
  PossibleDuplicateError,
  SessionEndedError,
  shownErrorMessage,
  UNCONFIRMED_TEXT,
} from './requestErrors';
import type { RouteName } from './routes';
import { sessionKey } from './session';
import { forgetUnconfirmed } from './submissions';
import { throttleResets } from './throttleResets';

export interface Action<Result> {
  /** Conditions that prevent the request, with their messages. Only the first true one shows its message. */
  checks?: [failed: unknown, text: string][];
  /** Asked in a confirmation dialog before sending. */
  question?: string;
  /** The text of the confirmation dialog's right button. */
  confirmText?: string;
  /** The text of the loading toast. False if the page itself shows the progress. */
  loading?: string | false;
  request: () => Promise<Result>;
  /** Whether the request only reads, so that it needn't wait for pending uploads. */
  changesNothing?: boolean;
  success?: string;
  /** The error message if the backend sends none. Not shown if the submission may still have succeeded. */
  failure?: string;
  /** Updates the app after a success: at once, even if the user has left the page. */
  onSuccess?: (result: Answered<Result>) => void;
  /**
   * Runs after a success, once `success` was shown for `delay` milliseconds and the pages beneath have had
   * time to reload. Skipped if the user has left the page.
   */
  next?: (result: Answered<Result>) => void;
  delay?: number;
  /**
   * The page to return to after a success. The pages above it close without reloading. If `next` is given, it
   * must open this page itself.
   */
  returnsTo?: RouteName;
  /** Set this if the page stays open after a success. `next` then doesn't wait for other pages to reload. */
  staysOnPage?: boolean;
  /** Runs `next` even if the user has left the page meanwhile, as long as the session lasts. */
  outlivesPage?: boolean;
  /** Runs after a refusal by the backend, once its reason is shown. */
  onApiError?: (answer: ResponseEnvelope) => void;
}

type Answered<Result> = Exclude<Result, undefined>;

const busyPages = new Set<string | undefined>();

/**
 * Checks a submission, sends it (after a confirmation if there is a `question`) and shows the outcome. Until
 * that is done, nothing else can be submitted on the same page. After a refusal the page stays open and its
 * records reload.
 */
export function runAction<Result>(action: Action<Result>) {
  if (busyPages.has(currentRouteKey()) || (!action.changesNothing && warnOfPendingUpload()))
    return throttleResets.note();
  const failed = action.checks?.find(([condition]) => condition);
  if (failed) notices.toast.show(failed[1]);
  else if (action.question) ask(action.question, action.confirmText, () => send(action));
  else return void send(action);
  throttleResets.note();
}

const ask = (question: string, confirmText: string | undefined, onConfirm: () => void) =>
  notices.dialog.show({
    type: 'confirm',
    title: '提示',
    content: question,
    rightText: confirmText,
    onConfirm: () => {
      notices.dialog.hide();
      onConfirm();
    },
  });

async function send<Result>(action: Action<Result>) {
  const page = currentRouteKey();
  if (busyPages.has(page)) return;
  busyPages.add(page);
  const hideLoading = action.loading === false ? undefined : showLoading(action.loading);
  let goOn: (() => void) | undefined;
  let closing: string[] = [];
  // This submission needn't wait for reloads that an earlier one has caused.
  forgetReloads();
  try {
    const answer = await answerTo(action);
    if (!answer) return throttleResets.note();
    const { success, delay, outlivesPage, returnsTo } = action;
    const { next = returnsTo && (() => NavigationService.goPage({}, returnsTo)) } = action;
    const leaves = !action.changesNothing && !action.staysOnPage;
    if (success) notices.toast.success(success);
    action.onSuccess?.(answer.result);
    if (!next) return;
    const session = sessionKey();
    if (leaves) closing = pagesAbove(returnsTo);
    for (const key of closing) closingPages.add(key);
    await Promise.all([success && delay && pause(delay), leaves && reloadedAfterChange()]);
    const isWanted = outlivesPage ? session === sessionKey() : page === currentRouteKey();
    if (isWanted) goOn = () => next(answer.result);
  } finally {
    hideLoading?.();
    for (const key of closing) closingPages.delete(key);
    busyPages.delete(page);
  }
  if (goOn) {
    NavigationService.enablePushAction();
    // The page no longer counts as busy, so `next` may submit something itself.
    goOn();
  }
  emit('submissionSettled');
}

/** Returns the result of a success. Handles any other outcome and returns undefined. */
async function answerTo<Result>(action: Action<Result>) {
  try {
    const result = await (action.changesNothing
      ? action.request()
      : requestFor('submission', action.request));
    if (result !== undefined) return { result: result as Answered<Result> };
  } catch (error) {
    failed(action, error);
  }
  return undefined;
}

/** Shows the loading toast. Hides it when the user leaves the page, as it would block the next one. */
function showLoading(text?: string) {
  const hide = notices.toast.zvLoading(text);
  const page = currentRouteKey();
  const unfollow = navigationRef.addListener('state', () => {
    if (page !== currentRouteKey()) hide();
  });
  return () => {
    unfollow();
    hide();
  };
}

function failed<Result>(action: Action<Result>, error: unknown) {
  const { failure, onApiError } = action;
  if (error instanceof SessionEndedError || isStopped(error)) return;
  if (error instanceof PossibleDuplicateError) return askAgain(action, error);
  if (error instanceof PendingChangeError) return notices.toast.show(error.message);
  if (isUnconfirmed(error)) return notices.toast.show(UNCONFIRMED_TEXT);
  if (error instanceof ApiError) {
    // The request has already shown the reason, if any.
    if (failure && !shownErrorMessage(error)) notices.toast.fail(failure);
    return onApiError?.(error);
  }
  if (failure) notices.toast.fail(failure);
  else notices.toast.show(NETWORK_ERROR_TEXT);
}

const askAgain = <Result>(action: Action<Result>, { submission }: PossibleDuplicateError) =>
  ask(
    submission.creates
      ? `上次提交的${submission.creates}未收到回复，可能已经存在。确认再次提交？`
      : '上次操作未收到回复，可能已经成功。请核对当前状态，确认继续？',
    action.confirmText,
    () => {
      forgetUnconfirmed(submission);
      send(action);
    },
  );
