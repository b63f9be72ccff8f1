import { Dialog } from '@/component/zvComponent/layers/Dialog';
import { Toast } from '@/component/zvComponent/layers/Toast';
import {
  messageOf,
  NETWORK_ERROR_TEXT,
  READ_BY_CALLER,
  type ResponseEnvelope,
  SessionOver,
} from './httpRequest';
import { NavigationService, navigationRef } from './NavigationService';

export interface Action<Result> {
  /** Each with the text that the user reads when its condition is true; the first one counts. */
  checks?: [failed: unknown, text: string][];
  /** Asked before anything is sent. */
  question?: string;
  /** The button that answers it with yes. */
  confirmText?: string;
  /** Shown while the request runs. */
  loading?: string;
  request: () => Promise<Result>;
  success?: string;
  /** Shown when there is no answer, or a refusal without a reason. */
  failure?: string;
  /** Brings up to date what the success has changed. It runs at once, wherever the user is by then. */
  refresh?: (result: Answered<Result>) => void;
  /**
   * Goes on after a success, once its text could be read for `delay` milliseconds. If the user has left the page
   * meanwhile, this stays undone.
   */
  next?: (result: Answered<Result>) => void;
  delay?: number;
  /** Learns of every refusal, after the user has been told its reason. */
  onRefused?: (answer: ResponseEnvelope) => void;
}

type Answered<Result> = Exclude<Result, undefined>;

let isRunning = false;

/**
 * Runs what a user submits: checks, question, one request, its outcome. Until the next step is done nothing else can
 * be submitted. Only what the backend has accepted counts as a success; every refusal leaves the page as it is.
 */
export function runAction<Result>(action: Action<Result>) {
  if (isRunning) return;
  const failed = action.checks?.find(([condition]) => condition);
  if (failed) {
    Toast.show(failed[1]);
    return;
  }
  if (!action.question) {
    send(action);
    return;
  }
  Dialog.show({
    type: 'confirm',
    title: '提示',
    content: action.question,
    rightText: action.confirmText,
    onConfirm: () => {
      Dialog.hide();
      send(action);
    },
  });
}

const pageInFront = () =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute() as { key: string } | undefined)?.key : undefined;

async function send<Result>(action: Action<Result>) {
  if (isRunning) return;
  isRunning = true;
  const page = pageInFront();
  let goOn: (() => void) | undefined;
  try {
    const answer = await answerTo(action);
    if (!answer) return;
    const { success, refresh, next, delay = 1000 } = action;
    if (success) Toast.success(success);
    refresh?.(answer.result);
    if (!next) return;
    if (success && delay) await new Promise((resolve) => setTimeout(resolve, delay));
    goOn = () => next(answer.result);
  } finally {
    isRunning = false;
  }
  if (!goOn || page !== pageInFront()) return;
  NavigationService.enablePushAction();
  // What follows may submit something itself.
  goOn();
}

/** What the backend has accepted. Of anything else the user has been told. */
async function answerTo<Result>(action: Action<Result>) {
  const hideLoading = Toast.zvLoading(action.loading);
  try {
    const result = await action.request();
    if (result === undefined) return undefined;
    if (!isRefusal(result)) return { result: result as Answered<Result> };
    Toast.show(result.errorMsg || NETWORK_ERROR_TEXT);
    action.onRefused?.(result);
  } catch (error) {
    tellFailure(error, action);
  } finally {
    hideLoading();
  }
  return undefined;
}

function tellFailure<Result>(error: unknown, { failure, onRefused }: Action<Result>) {
  if (error instanceof SessionOver) return;
  // A refusal has been told by the request; a failed transport has not.
  if (failure && !messageOf(error)) Toast.fail(failure);
  else if (!isEnvelope(error)) Toast.show(NETWORK_ERROR_TEXT);
  if (isEnvelope(error)) onRefused?.(error);
}

const isEnvelope = (value: unknown): value is ResponseEnvelope =>
  typeof value === 'object' && value !== null && ('code' in value || 'Success' in value);

const isRefusal = (value: unknown): value is ResponseEnvelope =>
  isEnvelope(value) && value.code === READ_BY_CALLER;
