/*
 * Runs `uploadPageViews` on an in-memory table and a backend that refuses the second request, then
 * checks that the rest follows once and in order.
 */
import { AppApi } from '@/core/AppApi';
import { BuriedPointDB, type BuriedPointRow } from '@/core/BuriedPointDB';
import { uploadPageViews } from './tracking';

test('after a long outage page visits are uploaded in batches, and accepted ones are not sent again', async () => {
  let waiting = Array.from({ length: 700 }, (_, id) => ({ id: `${id}`, scene: `${id}` }) as BuriedPointRow);
  jest.spyOn(BuriedPointDB, 'getInfoFromTable').mockImplementation(async () => waiting);
  jest.spyOn(BuriedPointDB, 'deleteRows').mockImplementation(async (_, ids) => {
    waiting = waiting.filter(({ id }) => !ids.includes(id));
  });
  const sent: { scene: string; lastScene?: string }[] = [];
  const submit = jest.spyOn(AppApi, 'submitBuriedPoint').mockImplementation(async ({ dataList }) => {
    // The running call is already counted, so the second request fails, as would any batch above
    // 500 rows.
    if (dataList.length > 500 || submit.mock.calls.length === 2) throw new Error('too slow');
    sent.push(...(dataList as typeof sent));
  });
  await expect(uploadPageViews()).rejects.toThrow('too slow');
  // With batches of 300, one was accepted and deleted before the failure: `length` is 300, and 400
  // rows still wait.
  const { length } = sent;
  expect(length).toBeGreaterThan(0);
  // Both calls must share one upload; separate ones would read the same 400 rows and send them
  // twice.
  await Promise.all([uploadPageViews(), uploadPageViews()]);
  expect(waiting).toEqual([]);
  expect(sent.map(({ scene }) => Number(scene))).toEqual([...Array(700).keys()]);
  // Only the first page visit of each upload has no `lastScene`. The second upload starts at `length`.
  expect(sent.flatMap(({ lastScene }, index) => (lastScene === undefined ? index : []))).toEqual([0, length]);
});
