import { emit, listen, type RecordKind } from './events';
import { NoAnswer, SentBefore, SessionOver, type Submission } from './failures';

/** What is being submitted, by its content. Whoever submits it once more waits for the same answer. */
const underWay = new Map<string, Promise<unknown>>();

/** What was submitted without an answer, and may have been accepted: the content by what it was about. */
const unanswered = new Map<string, string>();

listen('sessionEnd', () => unanswered.clear());

/** Sends what changes records of that kind. Pages that show such records learn of it. */
export function submit<Result>(
  kind: RecordKind,
  content: string,
  send: () => Promise<Result>,
  about = content,
) {
  const running = underWay.get(content) as Promise<Result> | undefined;
  if (running) return running;
  const submission = { content, about };
  const before = unanswered.get(about);
  if (before !== undefined) return Promise.reject(new SentBefore(submission, before === content));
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
export const rememberUnanswered = ({ about, content }: Submission) => unanswered.set(about, content);

export const forgetUnanswered = ({ about }: Submission) => unanswered.delete(about);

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
