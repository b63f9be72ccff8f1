import { uuid } from 'expo';
import { hashText } from '@/utils/hashText';
import { AppStorage, type Unanswered } from './AppStorage';
import { emit, type RecordKind } from './events';
import { currentRouteKey } from './openPages';
import {
  NoResponseError,
  PendingChangeError,
  PossibleDuplicateError,
  SessionEndedError,
  type Submission,
} from './requestErrors';

// A submission without a response may have been accepted, so the user must confirm a similar one:
// - one with the same `recordKey`, or
// - one with the same `creates` from the same open page, as it may be the same record with a corrected name.
// While a submission is still pending, similar ones need no confirmation.

const DAY_MS = 24 * 3600_000;

/**
 * Submissions of the last day without a response, by idempotency key. They are stored before they are sent,
 * so that they outlast a closed app and a new login.
 */
const unanswered = () =>
  Object.entries(AppStorage.get('unanswered') ?? {}).filter(([, { time }]) => Date.now() - time < DAY_MS);

const keep = (sent: [string, Unanswered][]) => AppStorage.save('unanswered', Object.fromEntries(sent));

/** Pending submissions by idempotency key, with the page that sent them. */
const pending = new Map<
  string,
  Pick<Submission, 'content' | 'excludes'> & { page: string | undefined; answer: Promise<unknown> }
>();

function marksOf({ recordKey, creates }: Submission) {
  const page = creates && currentRouteKey();
  return [recordKey, page && `${page} ${creates}`].flatMap((text) => (text ? hashText(text) : []));
}

const isLost =
  (marks: string[]) =>
  ([key, sent]: [string, Unanswered]) =>
    !pending.has(key) && sent.marks.some((mark) => marks.includes(mark));

/** Forgets that this submission got no response: the user has confirmed a retry, or the outcome is known. */
export function forgetUnconfirmed(submission: Submission) {
  const isKnown = isLost(marksOf(submission));
  keep(unanswered().filter((sent) => !isKnown(sent)));
}

/**
 * Sends a request that changes records of this kind, and makes the pages that show them reload. `send` gets a
 * key by which the backend recognises a request that the HTTP client itself has resent.
 */
export function submit<Result>(
  kind: RecordKind,
  submission: Submission,
  send: (key: string) => Promise<Result>,
): Promise<Result> {
  const { content, excludes } = submission;
  const page = currentRouteKey();
  for (const running of pending.values()) {
    // The same content from the same page is a double tap; from another page it is new.
    if (running.content === content && running.page === page) return running.answer as Promise<Result>;
    if (excludes && running.excludes === excludes) return Promise.reject(new PendingChangeError());
  }
  const marks = marksOf(submission);
  if (unanswered().some(isLost(marks))) return Promise.reject(new PossibleDuplicateError(submission));
  const key = uuid.v4();
  if (marks.length > 0) keep([...unanswered(), [key, { marks, time: Date.now() }]]);
  const answer = follow(kind, submission, key, send);
  pending.set(key, { content, excludes, page, answer });
  return answer;
}

async function follow<Result>(
  kind: RecordKind,
  submission: Submission,
  key: string,
  send: (key: string) => Promise<Result>,
) {
  const forget = () => keep(unanswered().filter(([other]) => other !== key));
  try {
    const result = await send(key);
    forget();
    notifyRecordsChanged(kind);
    return result;
  } catch (error) {
    const failure = error instanceof SessionEndedError ? error.cause : error;
    const isUnconfirmed = failure instanceof NoResponseError && failure.mayHaveArrived;
    if (isUnconfirmed) failure.submission = submission;
    else forget();
    // A refusal may mean that another user has changed the record first, so pages reload it.
    if (isUnconfirmed || !(failure instanceof NoResponseError || error instanceof SessionEndedError))
      notifyRecordsChanged(kind);
    throw error;
  } finally {
    pending.delete(key);
  }
}

/**
 * Awaits a submission. If the response is lost, `look` asks the backend for the result. If `look` finds none,
 * the submission fails.
 */
export const withOutcomeCheck = async <Answer>(
  request: Promise<Answer>,
  look: () => Promise<Answer | undefined>,
): Promise<Answer> => {
  try {
    return await request;
  } catch (failure) {
    const submission =
      failure instanceof NoResponseError || failure instanceof PossibleDuplicateError
        ? failure.submission
        : undefined;
    const found = submission && (await look().catch(() => undefined));
    if (!submission || found === undefined) throw failure;
    forgetUnconfirmed(submission);
    return found;
  }
};

const changed = new Set<RecordKind>();

/**
 * Makes pages reload records of these kinds, but only in the next task: a submission's outcome is shown
 * first, and several calls cause one reload.
 */
export function notifyRecordsChanged(...kinds: readonly RecordKind[]) {
  const isTold = changed.size > 0;
  for (const kind of kinds) changed.add(kind);
  if (isTold) return;
  setTimeout(() => {
    const all = [...changed];
    changed.clear();
    emit('recordsChanged', all);
  });
}
