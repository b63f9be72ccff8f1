/*
 * Two rows that pick a date, or a date with a time, from wheels. Both split the value text into
 * its numbers for `PickerCell` and join the picked texts into one text for `onChange`. Clearing
 * reports an empty text and is offered only with `canClear`.
 */
import dayjs from 'dayjs';
import { dateLists, momentWheels } from '@/utils/selectLists';
import { AppImages } from '../images';
import { DatePickerShow } from '../pickers/WheelPicker';
import { PickerCell } from './PickerCell';
import type { ValueCellProps } from './ValueCell';

interface DateProps extends Omit<ValueCellProps, 'onPress' | 'onClear'> {
  onChange: (value: string) => void;
  canClear?: boolean;
}

interface DateCellProps extends DateProps {
  /** The range of days to pick from. `onChange` gets "2026-01-05" for `AroundDateZero`, else "2026-1-5". */
  days?: keyof typeof dateLists;
}

/** A row for a date, shown as "2026-01-05". A time in the value is ignored. */
export function DateCell({ value, onChange, canClear, days = 'AroundDateZero', ...row }: DateCellProps) {
  // `slice` drops the hour and minute. `format` pads for display only: "2026", "1", "5" is shown
  // as "2026-01-05".
  return (
    <PickerCell
      icon={AppImages.calendarGrayIcon}
      {...row}
      wheels={dateLists[days]}
      show={DatePickerShow}
      value={partsOf(value).slice(0, 3)}
      start={() => partsOf(dayjs().format(DAY))}
      format={(texts) => texts.map((text) => text.padStart(2, '0')).join('-')}
      onChange={(texts) => onChange(texts.join('-'))}
      onClear={canClear ? () => onChange('') : undefined}
    />
  );
}

interface DateTimeCellProps extends DateProps {
  /** Offers no past times. */
  isFuture?: boolean;
}

/** A row for a date and time such as "2026-01-05 09:30". */
export function DateTimeCell({ value, onChange, canClear, isFuture, ...row }: DateTimeCellProps) {
  // A function, so "now" is read when the wheels are built and not when the row renders. Without
  // `isFuture`, the range during 2026 runs from the start of 2016 to the end of 2035.
  const wheels = () =>
    momentWheels(
      isFuture ? dayjs() : dayjs().subtract(10, 'year').startOf('year'),
      dayjs().add(9, 'year').endOf('year'),
    );
  return (
    <PickerCell
      icon={AppImages.calendarGrayIcon}
      {...row}
      wheels={wheels}
      show={DatePickerShow}
      value={partsOf(value)}
      start={() => partsOf(dayjs().format(MINUTE))}
      format={momentText}
      onChange={(texts) => onChange(momentText(texts))}
      onClear={canClear ? () => onChange('') : undefined}
    />
  );
}

const DAY = 'YYYY-MM-DD';
const MINUTE = 'YYYY-MM-DD HH:mm';

/**
 * "2026-01-05 09:30" gives "2026", "01", "05", "09", "30". Null, undefined or a text without
 * digits gives an empty list.
 */
const partsOf = (moment: string | null | undefined) => moment?.match(/\d+/g) ?? [];

/**
 * Needs all five texts, already padded: it adds no zeros, and a missing one would appear as
 * "undefined".
 */
const momentText = ([year, month, day, hour, minute]: readonly string[]) =>
  `${year}-${month}-${day} ${hour}:${minute}`;
