import { AppStorage } from './AppStorage';
import { emit, listen, type RecordKind } from './events';
import { NoAnswer, SentBefore, SessionOver, type Submission } from './failures';

/** What is being submitted, by its content. Whoever submits it once more waits for the same answer. */
const underWay = new Map<string, Promise<unknown>>();

/** What was submitted without an answer, and may have been accepted: the content by what it was about. */
const unanswered = new Map<string, string>();

listen('sessionEnd', () => unanswered.clear());

/** Steps that name no more than records: they are known beyond the session, and after a restart. */
const kept = () => AppStorage.get('unanswered') ?? [];

/** Sends what changes records of that kind. Pages that show such records learn of it. */
export function submit<Result>(kind: RecordKind, submission: Submission, send: () => Promise<Result>) {
  const { content, about } = submission;
  const running = underWay.get(content) as Promise<Result> | undefined;
  if (running) return running;
  if (unanswered.has(about) || kept().includes(about))
    return Promise.reject(new SentBefore(submission, unanswered.get(about) === content));
  const answer = follow(kind, submission, send);
  underWay.set(content, answer);
  return answer;
}

async function follow<Result>(kind: RecordKind, submission: Submission, send: () => Promise<Result>) {
  try {
    const result = await send();
    tellChange(kind);
    return result;
  } catch (error) {
    if (error instanceof NoAnswer && error.mayHaveArrived) error.submission = submission;
    // A refusal may mean that somebody else has changed the record first, so pages load it anew.
    if (!(error instanceof SessionOver) && !(error instanceof NoAnswer && !error.mayHaveArrived))
      tellChange(kind);
    throw error;
  } finally {
    underWay.delete(submission.content);
  }
}

/** Until it is forgotten, nothing more about the same is sent. */
export function rememberUnanswered({ about, content }: Submission) {
  unanswered.set(about, content);
  if (about !== content) AppStorage.save('unanswered', [...kept(), about]);
}

export function forgetUnanswered({ about }: Submission) {
  unanswered.delete(about);
  AppStorage.save(
    'unanswered',
    kept().filter((other) => other !== about),
  );
}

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
