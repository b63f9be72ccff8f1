import { AppStorage } from './AppStorage';
import { emit, listen, type RecordKind } from './events';
import { NoAnswer, SentBefore, SessionOver, type Submission } from './failures';

/** What is being submitted, by its content. Whoever submits it once more waits for the same answer. */
const underWay = new Map<string, Promise<unknown>>();

/** What was submitted without an answer, and may have been accepted: the content by what it was about. */
const unanswered = new Map<string, string>();

listen('sessionEnd', () => unanswered.clear());

const DAY_MS = 24 * 3600_000;

/**
 * Steps that name no more than records, by the time at which they were sent. They are noted while they wait for their
 * answer, so that they are known beyond the session and after a restart.
 */
const noted = () =>
  Object.fromEntries(
    Object.entries(AppStorage.get('unanswered') ?? {}).filter(([, time]) => Date.now() - time < DAY_MS),
  );

const isNoted = ({ about, content }: Submission) => about !== content;

/** Sends what changes records of that kind. Pages that show such records learn of it. */
export function submit<Result>(kind: RecordKind, submission: Submission, send: () => Promise<Result>) {
  const { content, about } = submission;
  const running = underWay.get(content) as Promise<Result> | undefined;
  if (running) return running;
  if (unanswered.has(about) || about in noted())
    return Promise.reject(new SentBefore(submission, unanswered.get(about) === content));
  const answer = follow(kind, submission, send);
  underWay.set(content, answer);
  return answer;
}

async function follow<Result>(kind: RecordKind, submission: Submission, send: () => Promise<Result>) {
  if (isNoted(submission)) AppStorage.save('unanswered', { ...noted(), [submission.about]: Date.now() });
  try {
    const result = await send();
    forgetUnanswered(submission);
    tellChange(kind);
    return result;
  } catch (error) {
    if (error instanceof NoAnswer && error.mayHaveArrived) error.submission = submission;
    // Whoever has left the session meanwhile doesn't learn either what has become of it.
    else if (!(error instanceof SessionOver && !error.message)) forgetUnanswered(submission);
    // A refusal may mean that somebody else has changed the record first, so pages load it anew.
    if (!(error instanceof SessionOver) && !(error instanceof NoAnswer && !error.mayHaveArrived))
      tellChange(kind);
    throw error;
  } finally {
    underWay.delete(submission.content);
  }
}

/** Until it is forgotten, nothing more about the same is sent. */
export const rememberUnanswered = ({ about, content }: Submission) => unanswered.set(about, content);

export function forgetUnanswered(submission: Submission) {
  unanswered.delete(submission.about);
  if (!isNoted(submission)) return;
  const { [submission.about]: _, ...others } = noted();
  AppStorage.save('unanswered', others);
}

/** For what was submitted: when the answer gets lost, `look` says whether it was accepted, and with what result. */
export const orLook = async <Answer>(
  request: Promise<Answer>,
  look: () => Promise<Answer | undefined>,
): Promise<Answer> => {
  try {
    return await request;
  } catch (failure) {
    const submission = failure instanceof NoAnswer ? failure.submission : undefined;
    const found = submission && (await look().catch(() => undefined));
    if (!submission || found === undefined) throw failure;
    forgetUnanswered(submission);
    return found;
  }
};

const changed = new Set<RecordKind>();

/** Tells pages which records have changed, together and only after the user has been told how his submission ended. */
export function tellChange(...kinds: readonly RecordKind[]) {
  const isTold = changed.size > 0;
  for (const kind of kinds) changed.add(kind);
  if (isTold) return;
  setTimeout(() => {
    const all = [...changed];
    changed.clear();
    emit('recordsChanged', all);
  });
}
