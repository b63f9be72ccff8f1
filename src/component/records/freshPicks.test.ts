/*
 * Checks which picks survive a reload of their list, with rows written in a short notation.
 */
import { freshPicks } from './freshPicks';

/**
 * 'a:1 b' gives a with the amount '1' and b with none. Splitting '' yields one empty part, which
 * the filter removes, so '' means no rows.
 */
const rowsOf = (text: string) =>
  text
    .split(' ')
    .filter(Boolean)
    .map((part) => {
      const [id = '', amount] = part.split(':');
      return { id, amount };
    });

type Row = ReturnType<typeof rowsOf>[number];

// In the second case, c stands behind b in the former rows and is still present, so b counts as
// gone although the list isn't whole.
test.each([
  ['nothing happened', 'a c', 'a b c', 'a b c', false, undefined],
  ['somebody settled one', 'a b', 'a b c', 'a c', false, 'a'],
  ['the last one was settled', 'a c', 'a b c', 'a b', true, 'a'],
  ['a new row moved the last one to the next page', 'a c', 'a b c', 'n a b', false, undefined],
  ['an amount was changed', 'a:1 b:2', 'a:1 b:2', 'a:1 b:3', true, 'a:1 b:3'],
  ['the user has edited one, and more rows were loaded', 'a:9', 'a:1', 'a:1 b:2', false, undefined],
  ['picked under another search', 'x a', 'a b', 'b', true, 'x'],
  ['all are gone', 'a', 'a', '', true, ''],
])('%s', (_, picked, former, present, isWhole, wanted) => {
  const fresh = freshPicks(rowsOf(picked), rowsOf(former), rowsOf(present), {
    keyOf: ({ id }) => id,
    isWhole,
    keepsOrder: true,
  });
  expect(fresh?.picked).toEqual(wanted === undefined ? undefined : rowsOf(wanted));
});

test('where rows pass each other, one that is out of sight stays picked', () => {
  const [picked, former, present] = ['b', 'a b c d', 'd a'].map(rowsOf) as [Row[], Row[], Row[]];
  const keyOf = ({ id }: Row) => id;
  // Without `keepsOrder`, the d that is still there proves nothing about b; only a whole list
  // does.
  expect(freshPicks(picked, former, present, { keyOf, isWhole: false })).toBeUndefined();
  expect(freshPicks(picked, former, present, { keyOf, isWhole: true })?.picked).toEqual([]);
});
