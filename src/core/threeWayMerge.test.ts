/*
 * Runs `threeWayMerge` on small records and checks which side each field comes from and which keys
 * are reported. Most cases spread the user's and the others' edits over a common opened record.
 * The later ones add grouped keys, a second known version, and values that come back in another
 * notation.
 */
import { threeWayMerge } from './threeWayMerge';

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
  // `toMatchObject` leaves `unseen` unchecked: in the first row it would hold `bank`.
  expect(threeWayMerge([opened], { ...opened, ...mine }, { ...opened, ...theirs })).toMatchObject({
    merged,
    conflicts,
  });
});

test('an edit from 2026.1 to 2026.10 counts as a change', () => {
  const [january, october] = [{ opensIn: '2026.1' }, { opensIn: '2026.10' }];
  // Read as numbers, both texts would be 2026.1 and the edit would be lost, so the user's changes
  // are compared as exact text.
  expect(threeWayMerge([january], october, january).merged).toEqual(october);
});

test('fields that belong together come from one version', () => {
  const together = [['area', 'tradeArea']] as const;
  const place = { area: 'north', tradeArea: 'n1', name: 'a' };
  const moved = { ...place, area: 'south', tradeArea: 's1' };
  // The user changed only `tradeArea`, yet `area` stays 'north' with it: taking 'south' from
  // `moved` would pair it with 'n2'.
  expect(threeWayMerge([place], { ...place, tradeArea: 'n2' }, moved, together)).toEqual({
    merged: { ...place, tradeArea: 'n2' },
    conflicts: ['area', 'tradeArea'],
    unseen: [],
  });
  expect(threeWayMerge([place], { ...place, name: 'b' }, moved, together)).toEqual({
    merged: { ...moved, name: 'b' },
    conflicts: [],
    unseen: ['area', 'tradeArea'],
  });
});

test.each([
  ['arrived, and is taken back', 'a', 'b', 'a', []],
  ['arrived, and is sent again', 'b', 'b', 'b', []],
  ['got lost, and is sent again', 'b', 'a', 'b', []],
  ['arrived, and somebody else has changed it', 'b', 'c', 'b', ['bank']],
])('a value sent without a response %s', (_, bank, nowBank, merged, conflicts) => {
  // The second version may or may not have been stored. `bank` counts as changed by others only if
  // it differs from both: 'b' matches the second, 'c' matches neither.
  const known = [opened, { ...opened, bank: 'b' }];
  const now = { ...opened, bank: nowBank, remark: 'theirs' };
  expect(threeWayMerge(known, { ...opened, bank }, now)).toEqual({
    merged: { ...now, bank: merged },
    conflicts,
    unseen: ['remark'],
  });
});

test.each([
  ['3500.50', '3500.5', true],
  ['26000.50', 26000.5, true],
  [' 已结清 ', '已结清', true],
  ['100', '1', false],
  ['02', '2', false],
  ['1.05', '1.5', false],
])('a value sent as "%s" and stored as "%s" is the user\'s own: %s', (sent, now, isOwn) => {
  // Going back to 'a' differs from the sent text, so 'a' wins in each row. Only the conflict
  // depends on whether `now` is recognised as the sent value.
  const { merged, conflicts } = threeWayMerge([{ text: 'a' }, { text: sent }], { text: 'a' }, { text: now });
  expect({ merged, conflicts }).toEqual({ merged: { text: 'a' }, conflicts: isOwn ? [] : ['text'] });
});
