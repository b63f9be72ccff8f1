import { globSync, readFileSync } from 'node:fs';
import { fireEvent } from '@testing-library/react-native';
import { login, logout, settle, start, tabs } from './app';
import { watchPages } from './testPages';

const accounts = ['agent', 'shopkeeper', 'operator', 'auditor', 'finance', 'inner', 'outer', 'manager'];

test('every main tab renders without faults', async () => {
  const { faults, look } = watchPages();
  await start();
  for (const account of accounts) {
    await login(account);
    for (const [index, tab] of tabs().entries()) {
      await fireEvent.press(tab);
      await settle();
      await look(`tab ${index + 1} of ${account}`);
    }
    await logout();
  }
  expect(faults()).toEqual([]);
});

test('each feature with a finished page tests its pages', () => {
  const missing = globSync('src/screens/*/pages.ts')
    .filter((file) => readFileSync(file, 'utf8').includes('=> import('))
    .map((file) => file.replace(/ts$/, 'phoneTest.ts'))
    .filter((file) => globSync(file).length === 0);
  expect(missing).toEqual([]);
});
