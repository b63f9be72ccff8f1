import type { Pages, RouteName, RouteParams } from '@/core/routes';
import type { Records } from '../backend/records.ts';
import { faultsOnScreen, login, logout, start } from './app';
import { layoutFaults } from './layout/look';
import { lookAround } from './layout/press';

type Opening = {
  [Name in RouteName]: undefined extends RouteParams[Name]
    ? [name: Name, params?: RouteParams[Name]]
    : [name: Name, params: RouteParams[Name]];
}[RouteName];

/** The pages that each account opens, by its login. */
type Openings = Record<string, (records: Records) => Opening[]>;

/** Collects the faults of rendered pages, each with the page where it first occurs. */
export function watchPages() {
  const pages = new Map<string, string>();
  let current = 'start';
  const note = (fault: string) => pages.has(fault) || pages.set(fault, current);
  const { reportError } = jest.requireMock('@/platform/uncaughtErrors');
  reportError.mockImplementation((error: unknown) => note(`${error}`));
  return {
    note,
    faults: () => Array.from(pages, ([fault, page]) => `${page}: ${fault}`),
    /** Checks the visible page. */
    async look(page: string) {
      current = page;
      for (const fault of [...faultsOnScreen(), ...(await layoutFaults(page))]) note(fault);
    },
  };
}

export type Watch = ReturnType<typeof watchPages>;

/**
 * Opens each page of a feature after a real login, and reports what a user would find wrong. Pages in
 * `others` may stay unopened: another test file opens them.
 */
export function testPages(pages: Pages, openings: Openings, others: RouteName[] = []) {
  test('every page renders without faults', async () => {
    const watch = watchPages();
    const unopened = new Set(Object.keys(pages).filter((name) => !others.includes(name as RouteName)));

    await start();
    for (const [account, openingsOf] of Object.entries(openings)) {
      await login(account);
      for (const [name, params = {}] of openingsOf(backend.records)) {
        unopened.delete(name);
        await lookAround(account, name, params, watch);
      }
      await logout();
    }
    const missing = Array.from(unopened, (name) => `${name}: this test doesn't open it`);
    expect([...missing, ...watch.faults()]).toEqual([]);
  });
}
