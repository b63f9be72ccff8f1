import { listen } from './events';
import { SessionEndedError } from './requestErrors';

/** Runs a transfer. On logout, the promise rejects at once, even if the transfer can't be cancelled. */
export async function abortOnLogout<Result>(transfer: (signal: AbortSignal) => Promise<Result>) {
  const session = new AbortController();
  let unfollow: (() => void) | undefined;
  const ended = new Promise<never>((_, reject) => {
    unfollow = listen('sessionEnd', () => {
      session.abort();
      reject(new SessionEndedError());
    });
  });
  try {
    return await Promise.race([ended, transfer(session.signal)]);
  } finally {
    unfollow?.();
  }
}
