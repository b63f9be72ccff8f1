import type { Page } from '@playwright/test';
import { startSession } from '../backend/endpoints/account.ts';
import type { Backend } from '../backend/server.ts';

/**
 * What the app stored in `localStorage` at earlier logins. Tests use it to start logged in. `own` lists the
 * values that each test replaces, such as the token.
 */
const kept = new Map<string, { stored: Record<string, string>; own: string[] }>();

/** Whether the app caches a list of cities under this key, such as `AllCityData_`. */
const isOfPages = (key: string) => key.endsWith('_');

const find = (backend: Backend, login: string) => {
  const account = backend.records.accounts.find((entry) => entry.login === login);
  if (!account) throw new Error(`No account ${login}`);
  const { userId, personId, certification, grants, joinedStoreAt: _, ...others } = account;
  // A test may change an account before the login. The changed account needs a new session.
  const state = JSON.stringify([others, certification.status, certification.toBindStore, [...grants]]);
  return { account, state, ids: [userId, personId, certification.id, backend.url] };
};

/** Keeps the session of the user who has just logged in, for the next tests. */
export async function keepSession(page: Page, backend: Backend, login: string) {
  const { state, ids } = find(backend, login);
  const entries = await page.evaluate(() => Object.entries({ ...localStorage }));
  const stored = Object.fromEntries(entries.filter(([key]) => !isOfPages(key)));
  // A user who isn't fully certified must log in each time, so that the app asks for the certification.
  if (stored.certification !== 'true')
    // The token comes first, as it may contain the user's id.
    kept.set(state, { stored, own: [JSON.parse(stored.userToken ?? ''), ...ids] });
}

/** Returns `localStorage` entries that log the user in, or undefined if none were kept. */
export function storedSession(backend: Backend, login: string): Record<string, string> | undefined {
  const { account, state, ids } = find(backend, login);
  const session = kept.get(state);
  if (!session) return undefined;
  const own = [startSession(backend.records, account), ...ids];
  const text = session.own.reduce(
    (former, value, index) => former.replaceAll(value, own[index] ?? ''),
    JSON.stringify(session.stored),
  );
  return JSON.parse(text);
}
