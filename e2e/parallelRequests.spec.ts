/*
 * Opens three pages that each need two answers and holds back the first one. The other request
 * must be sent all the same, which shows that neither waits for the other.
 */
import { expect, test } from './app.ts';

test('independent requests are sent at the same time', async ({ app }) => {
  await app.open('manager');
  const id = 'estate-1';
  for (const [open, first, other] of [
    [
      () => app.goTo('EditHouseDetail', { id }),
      '/management/getAddressInfo',
      '/houseManage/unRelease/detail',
    ],
    [
      () => app.goTo('EditEstateDetail', { id, isEdit: true }),
      '/management/getAddressInfo',
      '/buildingManage/editInfo',
    ],
    [
      () => app.goTo('ParameterOrientation'),
      '/report/newHouseParameterHeader',
      '/report/newHouseParameterData/v2',
    ],
  ] as const) {
    const answer = app.backend.intercept(first, { isHeld: true });
    await open();
    // If this request waited for the held answer, the count would stay at 0 and the poll would
    // time out.
    await expect.poll(() => app.requestsTo(other).length).toBe(1);
    await app.releaseResponse(answer);
  }
});
