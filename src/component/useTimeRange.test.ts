/*
 * Tests how taps on days build a range, how a range is marked in the calendar, and how
 * `useTimeRange` moves between preset and custom periods. The hook tests run on a fake clock,
 * because the presets depend on the current day and `useToday` waits for midnight with a timer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { markRange, pickDay } from '@/utils/dayRange';
import { useTimeRange } from './useTimeRange';

// Columns are the range so far, the tapped day and the next range. An earlier second day moves to
// the front, the same day twice stays a single day, and a tap on a finished range starts a new
// one.
test.each([
  [[], '2024-01-05', ['2024-01-05']],
  [['2024-01-05'], '2024-01-03', ['2024-01-03', '2024-01-05']],
  [['2024-01-05'], '2024-01-05', ['2024-01-05']],
  [['2023-12-31'], '2024-01-01', ['2023-12-31', '2024-01-01']],
  [['2024-01-03', '2024-01-05'], '2024-01-04', ['2024-01-04']],
])('%j and a tap on %s', (range, day, next) => {
  expect(pickDay(range, day)).toEqual(next);
});

// 2024 is a leap year, so 29 February lies between the two ends and gets the colours without a
// rounded-end flag.
test('a marked range has a start and an end, a single day only a start', () => {
  const look = { color: '#FFECE3', textColor: '#FF6010' };
  expect(markRange(['2024-02-28', '2024-03-01'])).toEqual({
    '2024-02-28': { ...look, startingDay: true },
    '2024-02-29': look,
    '2024-03-01': { ...look, endingDay: true },
  });
  expect(markRange(['2024-01-03'])).toEqual({ '2024-01-03': { ...look, startingDay: true } });
});

describe('periods', () => {
  beforeEach(() => {
    // A Sunday at noon in UTC+8, exactly 12 hours before midnight there. The expected dates and
    // the midnight test count on that local time zone.
    jest.useFakeTimers({ now: new Date('2024-01-14T12:00:00+08:00') });
  });
  afterEach(() => {
    jest.useRealTimers();
  });

  const statistics = { start: 2 } as const;
  // With two types, index 0 is the week, 1 the month and 2 the custom period; the default types
  // put custom at 3.
  const kanban = { types: [2, 3], start: 0, secondTap: 'ignore' } as const;
  const ledger = { start: 1, emptyConfirm: 'keep' } as const;
  const custom = ['2024-01-03'];

  // Steps: an array confirms these days in the calendar, a number taps the button at this index.
  test.each([
    ['a Sunday belongs to the week before it', statistics, [1], 1, '2024-01-08', '2024-01-14', 1],
    ['a second tap returns to the month', statistics, [1, 1], 2, '2024-01-01', '2024-01-31', 2],
    ['a second tap may do nothing', kanban, [0], 0, '2024-01-08', '2024-01-14', 0],
    ['one day is a period', statistics, [custom], 3, '2024-01-03', '2024-01-03', 1],
    ['a preset drops the custom period', statistics, [custom, 0], 0, '2024-01-14', '2024-01-14', 2],
    ['no day returns to the month', kanban, [custom, []], 1, '2024-01-01', '2024-01-31', 2],
    ['the figures follow the button', kanban, [[]], 1, '2024-01-01', '2024-01-31', 1],
    ['no day changes nothing in the month', statistics, [[]], 2, '2024-01-01', '2024-01-31', 0],
    ['no day may keep the period', ledger, [custom, []], 3, '2024-01-03', '2024-01-03', 1],
  ])('%s', async (_, options, steps, index, startTime, endTime, loads) => {
    const onChange = jest.fn();
    const { result } = await renderHook(() => useTimeRange({ ...options, onChange }));
    // Each step gets its own `act`, so the next one reads `result.current` after the re-render. In
    // one `act`, a second tap would still be compared with the old index.
    for (const step of steps) {
      await act(async () => {
        if (typeof step === 'number') result.current.buttons.buttonClickFunc(step);
        else result.current.calendar.confirmDate([...step]);
      });
    }
    // The last column counts `onChange` calls. The first render makes none, so the steps `[1, 1]`
    // give 2: one for the week and one for the return to the month.
    expect(result.current.range).toMatchObject({ currentSeletedIndex: index, startTime, endTime });
    expect(onChange).toHaveBeenCalledTimes(loads);
  });

  test('a page open past midnight shows the new today, but keeps chosen days', async () => {
    const onChange = jest.fn();
    const { result } = await renderHook(() => useTimeRange({ ...statistics, onChange }));
    const shown = () => [result.current.range.startTime, result.current.range.endTime];
    await act(async () => result.current.buttons.buttonClickFunc(0));
    // Noon plus 12 hours reaches midnight, where the preset moves on to the 15th.
    await act(async () => jest.advanceTimersByTime(12 * 3600_000));
    expect(shown()).toEqual(['2024-01-15', '2024-01-15']);
    expect(onChange).toHaveBeenLastCalledWith(result.current.range);
    await act(async () => result.current.calendar.confirmDate(custom));
    // Passes another midnight, but a custom period isn't renewed.
    await act(async () => jest.advanceTimersByTime(24 * 3600_000));
    expect(shown()).toEqual(['2024-01-03', '2024-01-03']);
  });
});
