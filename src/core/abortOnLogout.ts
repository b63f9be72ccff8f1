import { listen } from './events';
import { SessionEndedError } from './requestErrors';

/**
 * Runs a transfer that concerns nobody but the user who has asked for it: it ends with his session. Where the phone
 * itself transfers the file it can't be stopped, and isn't waited for any more.
 */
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
