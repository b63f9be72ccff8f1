/*
 * Checks how room numbers are brought into one form, both for display and for comparing homes, and
 * two smaller rules: a rejected viewing protects no buyer, and an estate closed to reports can't
 * be chosen for one. The tests read the records of one shared backend and change only copies of
 * them, so they don't rely on each other's order.
 */
import { roomText } from './orderResponses.ts';
import { takeLookProtectedUntil } from './orderRules.ts';
import { isSameHome } from './records/orders.ts';
import { testBackend } from './testBackend.ts';

const { records, as } = testBackend();

test.each([
  ['2', '01', '3幢1单元201室'],
  ['2', '201', '3幢1单元201室'],
  ['12', '1201', '3幢1单元1201室'],
  ['2', '21', '3幢1单元221室'],
  ['1', '12', '3幢1单元112室'],
  ['11', '2', '3幢1单元1102室'],
  ['8', '0802', '3幢1单元802室'],
])('floor %s, room %s', (floor, roomNumber, text) => {
  const [subscription] = records.subscriptions;
  if (!subscription) throw new Error('no subscription');
  expect(roomText({ ...subscription, room: { block: '3', blockCell: '1', floor, roomNumber } })).toBe(text);
});

test.each([
  ['3-1-2-01', '3-1-2-1', true],
  ['3-1-2-01', '3-1-2-201', true],
  ['3-1-8-02', '03-01-08-0802', true],
  ['3-1-2-01A', '3-1-2-201a', true],
  ['3-1-1-12', '3-1-11-2', false],
  ['3-1-1-1112', '3-1-11-12', false],
  ['3-1-2-1', '3-1-2-10', false],
  ['3-1-2-1', '3-2-2-1', false],
])('%s and %s are the same home: %s', (one, other, isSame) => {
  const room = (text: string) => {
    // '3-1-2-01' becomes block 3, cell 1, floor 2 and room 01.
    const [block = '', blockCell = '', floor = '', roomNumber = ''] = text.split('-');
    return { block, blockCell, floor, roomNumber };
  };
  expect(isSameHome(room(one), room(other))).toBe(isSame);
});

test('a rejected viewing gives no protection', () => {
  const takeLook = records.takeLooks.find((entry) => takeLookProtectedUntil(entry));
  if (!takeLook) throw new Error('no take-look');
  // The viewing was picked because it has a protection end, so the changed status alone makes the
  // result null.
  expect(takeLookProtectedUntil({ ...takeLook, status: 'rejected' })).toBeNull();
});

test('only estates that accept reports can be chosen for one', () => {
  const listed = (path: string) =>
    as('agent')<{ data: { houseId: string }[] }>(path, { size: 500, showState: 1 }).data.map(
      ({ houseId }) => houseId,
    );
  const closed = records.estates.filter(({ isShown, takesReports }) => isShown && !takesReports);
  expect(closed.length).toBeGreaterThan(0);
  // The first list still has the estate, so takesReports, not isShown, keeps it out of the second.
  expect(listed('POST /newHouse/houseList/es')).toContain(closed[0]?.id);
  for (const { id } of closed) expect(listed('POST /newHouse/houseList')).not.toContain(id);
});
