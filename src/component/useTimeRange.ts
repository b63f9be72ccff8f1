import { useEffect, useEffectEvent, useState } from 'react';
import { DateRangeUtil } from '@/utils/DateUtil';
import { rangeText, type TimeRange } from '@/utils/dayRange';
import { useToday } from './useToday';

const WEEK = 2;
const MONTH = 3;
const titles: Record<number, string> = { 1: '今日', [WEEK]: '本周', [MONTH]: '本月' };

const presets = [1, WEEK, MONTH];

/** Returns a preset period, by default this month. `index` picks one of `types`. */
export function presetRange(types: readonly number[] = presets, index = types.indexOf(MONTH)): TimeRange {
  const type = types[index] ?? WEEK;
  return {
    currentSeletedIndex: index,
    startTime: DateRangeUtil.timeTypeToStartTime(type),
    endTime: DateRangeUtil.timeTypeToEndTime(type),
    usedListDateRange: [],
  };
}

interface TimeRangeOptions {
  /** The preset periods: 1 today, 2 this week, 3 this month. The button for a custom period follows them. */
  types?: readonly number[];
  /** Index of the initially selected button. */
  start?: number;
  /** A tap on the selected preset returns to "本月", or does nothing. */
  secondTap?: 'month' | 'ignore';
  /** "确定" without any day returns to "本月", or keeps the period. */
  emptyConfirm?: 'default' | 'keep';
  /** Writes a custom period as "24/05/01 ~ 24/05/31". */
  shortDates?: boolean;
  /** The period. Only set by screens that keep it in their own state. */
  value?: TimeRange;
  /** Also runs when a new day changes a preset period. */
  onChange: (range: TimeRange) => void;
  /** Should close the screen's other panels. */
  onOpenCalendar?: () => void;
}

/** Keeps a screen's period. Returns it with the props for `TimeRangeButtons` and `CalendarRangeModal`. */
export function useTimeRange(options: TimeRangeOptions) {
  const { types = presets, secondTap = 'month', emptyConfirm = 'default', onChange } = options;
  const month = types.indexOf(MONTH);
  const custom = types.length;
  const [held, setHeld] = useState(() => presetRange(types, options.start ?? month));
  const [calendarOpen, setCalendarOpen] = useState(false);
  const range = options.value ?? held;
  const days = range.usedListDateRange;
  const shown = options.shortDates && days.length > 1 ? days.map(shortDate) : days;

  const closeCalendar = () => setCalendarOpen(false);
  const change = (next: TimeRange) => {
    setHeld(next);
    onChange(next);
  };

  /** Updates the dates of a period such as "本周", which depend on the current day. */
  const renew = useEffectEvent(() => {
    if (range.currentSeletedIndex === custom) return;
    const now = presetRange(types, range.currentSeletedIndex);
    if (now.startTime !== range.startTime || now.endTime !== range.endTime)
      change({ ...now, usedListDateRange: days });
  });
  const today = useToday();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs on every new day
  useEffect(() => renew(), [today]);

  const press = (index: number) => {
    if (index === custom) {
      if (!calendarOpen) options.onOpenCalendar?.();
      return setCalendarOpen(!calendarOpen);
    }
    const isSecondTap = index === range.currentSeletedIndex;
    if (isSecondTap && secondTap === 'ignore') return;
    closeCalendar();
    change(presetRange(types, isSecondTap ? month : index));
  };

  const confirm = (picked: string[]) => {
    closeCalendar();
    const [startTime, endTime = startTime] = picked;
    if (startTime && endTime) {
      change({ currentSeletedIndex: custom, startTime, endTime, usedListDateRange: picked });
    } else if (emptyConfirm === 'default' && (range.currentSeletedIndex !== month || days.length > 0)) {
      change(presetRange(types, month));
    }
  };

  return {
    range,
    closeCalendar,
    buttons: {
      titleArr: [...types.map((type) => titles[type] ?? ''), rangeText(shown) || '自定义'],
      currentSeletedIndex: range.currentSeletedIndex,
      buttonClickFunc: press,
    },
    calendar: {
      dateModalVisible: calendarOpen,
      defalutDateRange: days,
      confirmDate: confirm,
      onClosed: closeCalendar,
    },
  };
}

const shortDate = (day: string) => day.slice(2).replaceAll('-', '/');
