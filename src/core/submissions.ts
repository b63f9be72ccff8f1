import { emit, listen, type RecordKind } from './events';
import { NoAnswer, SentBefore, SessionOver } from './failures';

/** What is being submitted, by its content. Whoever submits it once more waits for the same answer. */
const underWay = new Map<string, Promise<unknown>>();

/** What was submitted without an answer, and may have been accepted. */
const unanswered = new Set<string>();

listen('sessionEnd', () => unanswered.clear());

/** Sends what changes records of that kind. Pages that show such records learn of it. */
export function submit<Result>(kind: RecordKind, content: string, send: () => Promise<Result>) {
  const running = underWay.get(content) as Promise<Result> | undefined;
  if (running) return running;
  if (unanswered.has(content)) return Promise.reject(new SentBefore(content));
  const answer = follow(kind, content, send);
  underWay.set(content, answer);
  return answer;
}

async function follow<Result>(kind: RecordKind, content: string, send: () => Promise<Result>) {
  try {
    const result = await send();
    tellChange(kind);
    return result;
  } catch (error) {
    if (error instanceof NoAnswer && error.mayHaveArrived) error.submission = content;
    // A refusal may mean that somebody else has changed the record first, so pages load it anew.
    if (!(error instanceof SessionOver) && !(error instanceof NoAnswer && !error.mayHaveArrived))
      tellChange(kind);
    throw error;
  } finally {
    underWay.delete(content);
  }
}

/** Until it is forgotten, the same content isn't sent again. */
export const rememberUnanswered = (content: string) => unanswered.add(content);

export const forgetUnanswered = (content: string) => unanswered.delete(content);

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
