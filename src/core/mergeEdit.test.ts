/*
 * Checks how one user's edit is merged with somebody else's changes to the same record, and which
 * keys are reported as conflicts.
 */
import { mergeEdit } from './mergeEdit';

const opened = { bank: 'a', remark: 'r', photos: [1] };

test.each([
  [
    'both changed something else',
    { remark: 'mine' },
    { bank: 'b' },
    { bank: 'b', remark: 'mine', photos: [1] },
    [],
  ],
  ['both changed the same', { bank: 'mine' }, { bank: 'b' }, { ...opened, bank: 'mine' }, ['bank']],
  ['both changed it alike', { bank: 'b' }, { bank: 'b' }, { ...opened, bank: 'b' }, []],
  ['one emptied what the other left', { remark: '' }, {}, { ...opened, remark: '' }, []],
  [
    'a list counts as one value',
    { photos: [1, 2] },
    { photos: [] },
    { ...opened, photos: [1, 2] },
    ['photos'],
  ],
])('%s', (_, mine, theirs, merged, conflicts) => {
  // Both sides are spread over `opened`, so a row names only the keys that each side changed.
  expect(mergeEdit(opened, { ...opened, ...mine }, { ...opened, ...theirs })).toEqual({ merged, conflicts });
});
