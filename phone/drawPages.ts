import { act } from '@testing-library/react-native';
import type { Pages, RouteName, RouteParams } from '@/core/routes';
import type { Records } from '../backend/records.ts';
import { faultsOnScreen, login, logout, settle, start } from './app';

/** A page and what it is opened with. */
type Opening = {
  [Name in RouteName]: undefined extends RouteParams[Name]
    ? [name: Name, params?: RouteParams[Name]]
    : [name: Name, params: RouteParams[Name]];
}[RouteName];

/** The pages that somebody opens, by the account's login. */
type Openings = Record<string, (records: Records) => Opening[]>;

/** Notes what goes wrong while pages are drawn. */
export function watchPages() {
  const faults = new Set<string>();
  let current = 'start';
  const { reportError } = jest.requireMock('@/platform/uncaughtErrors');
  reportError.mockImplementation((error: unknown) => faults.add(`${current}: ${error}`));
  return {
    faults,
    async look(page: string, open: () => Promise<void>) {
      current = page;
      await open();
      await settle();
      for (const fault of faultsOnScreen()) faults.add(`${page}: ${fault}`);
    },
  };
}

/** Opens each page of a feature with a real login, and tells which of them can't be drawn. */
export function drawPages(pages: Pages, openings: Openings) {
  test('every page can be drawn', async () => {
    const { NavigationService, navigationRef } = require('@/core/NavigationService');
    const { faults, look } = watchPages();
    const unopened = new Set(Object.keys(pages));

    await start();
    for (const [account, openingsOf] of Object.entries(openings)) {
      await login(account);
      for (const [name, params = {}] of openingsOf(backend.records)) {
        unopened.delete(name);
        await look(name, () => act(async () => NavigationService.pushPage(params, name)));
        if (navigationRef.getCurrentRoute()?.name !== name) faults.add(`${name}: doesn't open`);
        await act(async () => NavigationService.goBack());
      }
      await logout();
    }
    for (const name of unopened) faults.add(`${name}: this test doesn't open it`);
    expect([...faults]).toEqual([]);
  });
}
