/*
 * Uses a fake clock and a mocked request to check when districts come from storage and when they
 * are requested again.
 */
import { AppStorage } from '@/core/AppStorage';
import { CommonApi } from '@/core/CommonApi';
import { RegionDataCache } from './RegionDataCache';

const DAY = 86400000;
const request = jest.spyOn(CommonApi, 'getRegionCityAreaList');
const answer = (label: string) => request.mockResolvedValueOnce([{ label, value: label }]);
const labels = async (cityId: string) =>
  (await RegionDataCache.getAreaTradeData(cityId)).map(({ label }) => label);

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  // The cache lives in `AppStorage`, so districts left by one test would answer in the next.
  AppStorage.clear();
  request.mockReset();
});

test('districts are loaded once a day, and again for another city', async () => {
  answer('姑苏区');
  expect(await labels('320500')).toEqual(['姑苏区']);
  // The tree stored at 0 expires at `DAY`, and that very millisecond still counts as fresh.
  jest.setSystemTime(DAY);
  expect(await labels('320500')).toEqual(['姑苏区']);
  expect(request).toHaveBeenCalledTimes(1);

  answer('梁溪区');
  expect(await labels('320200')).toEqual(['梁溪区']);
  // This tree was stored at `DAY` and expires at `2 * DAY`, so it is one millisecond too old.
  jest.setSystemTime(2 * DAY + 1);
  answer('滨湖区');
  expect(await labels('320200')).toEqual(['滨湖区']);

  // The phone's date was ahead, and has been corrected.
  jest.setSystemTime(DAY);
  answer('新吴区');
  expect(await labels('320200')).toEqual(['新吴区']);
});

test('the stored districts stay when the request fails', async () => {
  answer('姑苏区');
  await labels('320500');
  // A null answer makes `refresh` throw before it saves, so the districts of 320500 aren't
  // overwritten.
  request.mockResolvedValueOnce(null as never);
  await expect(RegionDataCache.saveAreaTradeData('320200')).rejects.toBeDefined();
  expect(await labels('320500')).toEqual(['姑苏区']);
});
