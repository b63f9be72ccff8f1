import { Dialog } from '@/component/zvComponent/layers/Dialog';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { messageOf, NETWORK_ERROR_TEXT, READ_BY_CALLER, type ResponseEnvelope } from './httpRequest';

interface Action<Result> {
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
  /** What follows a success, after `delay` milliseconds in which its text can be read. */
  next?: (result: Exclude<Result, undefined>) => void;
  delay?: number;
  /** Takes over a refusal that the request leaves to its caller. */
  onRefused?: (answer: ResponseEnvelope) => void;
}

let isRunning = false;

/**
 * Runs what a user submits: checks, question, one request, its outcome. While it runs nothing else can be
 * submitted. Only what the backend has accepted counts as a success; every refusal leaves the page as it is.
 */
export function runAction<Result>(action: Action<Result>) {
  if (isRunning) return;
  const failed = action.checks?.find(([condition]) => condition);
  if (failed) return Toast.show(failed[1]);
  if (!action.question) return send(action);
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

async function send<Result>(action: Action<Result>) {
  if (isRunning) return;
  const { loading, request, success, failure, next, delay = 1000, onRefused } = action;
  isRunning = true;
  Toast.zvLoading(loading);
  try {
    const result = await request();
    // Without a login right there is no answer; the request has told the user.
    if (result === undefined) return;
    if (isRefusal(result)) {
      Toast.clear();
      if (onRefused) onRefused(result);
      else Toast.show(result.errorMsg || NETWORK_ERROR_TEXT);
      return;
    }
    if (success) Toast.success(success);
    else Toast.clear();
    if (next) setTimeout(() => next(result as Exclude<Result, undefined>), success ? delay : 0);
  } catch (error) {
    // A refusal has been told by the request; a failed transport has not.
    if (failure && !messageOf(error)) Toast.fail(failure);
    else if (!isEnvelope(error)) Toast.show(NETWORK_ERROR_TEXT);
  } finally {
    isRunning = false;
  }
}

const isEnvelope = (value: unknown): value is ResponseEnvelope =>
  typeof value === 'object' && value !== null && ('code' in value || 'Success' in value);

const isRefusal = (value: unknown): value is ResponseEnvelope =>
  isEnvelope(value) && value.code === READ_BY_CALLER;
