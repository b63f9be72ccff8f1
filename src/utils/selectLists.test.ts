import dayjs from 'dayjs';
import { dateLists, momentWheels, WHEELLIST } from './selectLists';
import { alignWheels, chosenTexts, type WheelPickerData } from './wheels';

type Days = Record<string, Record<string, (string | number)[]>[]>;

/** Every date that the wheels offer, in their order. */
const datesOf = (data: WheelPickerData = []) =>
  (data as unknown as Days[]).flatMap((entry) =>
    Object.entries(entry).flatMap(([year, months]) =>
      months.flatMap((month) =>
        Object.entries(month).flatMap(([name, days]) => days.map((day) => `${year}-${name}-${day}`)),
      ),
    ),
  );

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-12-17', 'Date', '2026-12-17', '2035-12-31', 3302],
  ['2028-02-10', 'Date', '2028-2-10', '2037-12-31', 3613],
  ['2026-12-17', 'AroundDate', '2016-1-1', '2035-12-31', 7305],
  ['2026-12-17', 'AroundDateZero', '2006-01-01', '2045-12-31', 14610],
  ['2026-12-17', 'BirthdayDate', '1926-1-1', '2026-12-17', 36876],
  ['2028-02-29', 'BirthdayDate', '1928-1-1', '2028-2-29', 36585],
] as const)('on %s the list %s runs without a gap from %s to %s', (today, type, first, last, count) => {
  jest.useFakeTimers({ now: new Date(`${today}T23:30:00`) });
  const dates = datesOf(dateLists[type]());
  expect([dates[0], dates.at(-1), dates.length]).toEqual([first, last, count]);
});

test('only the first day begins at the given minute', () => {
  const wheels = momentWheels(dayjs('2026-12-31T22:58:30'), dayjs('2028-01-01'));
  const open = (...wanted: string[]) => alignWheels(wheels, wanted).map(({ texts }) => texts[0]);
  expect(open()).toEqual(['2026', '12', '31', '22', '58']);
  expect(open('2026', '12', '31', '23')).toEqual(['2026', '12', '31', '22', '00']);
  expect(open('2027')).toEqual(['2026', '01', '01', '00', '00']);
});

test.each([
  ['a stored choice', WHEELLIST.marriageInfo, ['已婚', '子女已工作'], [], '已婚,子女已工作'],
  ['nothing chosen', WHEELLIST.marriageInfo, ['请选择'], [], '未婚,无子女'],
  ['a second choice that the first no longer allows', WHEELLIST.rooms, ['3居', '1居'], [2, 0], '3居,3居'],
  ['a day that the month lacks', [{ 2: [1, 2, 3] }], ['2', '31'], [0, 30], '2,3'],
  ['a padded number', [{ 1990: [{ 1: [4, 5] }] }], ['1990', '01', '05'], [], '1990,1,5'],
  ['an empty text', ['0', '1'], [''], [1], '1'],
] as const)('wheels open on %s', (_, data, wanted, positions, expected) => {
  const wheels = alignWheels(data as unknown as WheelPickerData, wanted, [...positions]);
  expect(chosenTexts(wheels).join()).toBe(expected);
});

test('of two entries with the same text the wheel keeps the selected one', () => {
  expect(alignWheels(['请选择', '城南', '城南'], ['城南'], [2])[0]?.position).toBe(2);
});
