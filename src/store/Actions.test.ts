import { readdirSync } from 'node:fs';
import { Actions } from './Actions';

test('the map holds every creator of every feature, and none hides another of the same name', () => {
  const names = readdirSync('src/state').flatMap((feature) => {
    const files = readdirSync(`src/state/${feature}`);
    return files.includes('actions.ts') ? Object.keys(require(`@/state/${feature}/actions`)) : [];
  });
  expect(Object.keys(Actions).sort()).toEqual(names.sort());
});
