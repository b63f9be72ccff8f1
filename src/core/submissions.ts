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

// When a submission gets no answer, nobody knows whether it was accepted. Whoever then submits one more `recordKey` the same
// is asked first, and so is whoever creates one more on the same open page: with a corrected name it is still the same.
// What was answered, however late, and what still waits for its answer lead to no question.

const DAY_MS = 24 * 3600_000;

/**
 * What was sent and not answered, by its key. It is noted at sending, since the app may be closed before the answer
 * comes, and in the storage, since the user may log in again before he tries once more.
 */
const unanswered = () =>
  Object.entries(AppStorage.get('unanswered') ?? {}).filter(([, { time }]) => Date.now() - time < DAY_MS);

const keep = (sent: [string, Unanswered][]) => AppStorage.save('unanswered', Object.fromEntries(sent));

/** What waits for its answer, by its key, with the page from which it was sent. */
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

/** The user has been told that it may have been accepted. The next one needs no question. */
export function forgetUnconfirmed(submission: Submission) {
  const isKnown = isLost(marksOf(submission));
  keep(unanswered().filter((sent) => !isKnown(sent)));
}

/**
 * Sends what changes records of that kind. Pages that show such records learn of it. `send` is given a key by which the
 * backend knows the submission if a connection that breaks has it sent again.
 */
export function submit<Result>(
  kind: RecordKind,
  submission: Submission,
  send: (key: string) => Promise<Result>,
): Promise<Result> {
  const { content, excludes } = submission;
  const page = currentRouteKey();
  for (const running of pending.values()) {
    // Two taps in one go are one deed. Whoever has left the page since wants another one.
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
    // A refusal may mean that somebody else has changed the record first, so pages load it anew.
    if (isUnconfirmed || !(failure instanceof NoResponseError || error instanceof SessionEndedError))
      notifyRecordsChanged(kind);
    throw error;
  } finally {
    pending.delete(key);
  }
}

/** For what was submitted: when the answer gets lost, `look` says whether it was accepted, and with what result. */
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

/** Tells pages which records have changed, together and only after the user has been told how his submission ended. */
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
