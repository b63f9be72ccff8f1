/*
 * Shows a start and an end time side by side and opens a time picker when one is pressed. The
 * picked time is paired with the other end, put in order by `change` and reported to the parent,
 * which holds both values.
 */
import { Keyboard, StyleSheet, Text } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { timeWheels } from '@/utils/selectLists';
import { Icon } from '../Icon';
import { AppImages } from '../images';
import { TimePickerShow } from '../pickers/WheelPicker';
import { Touchable } from '../Touchable';
import { FormRow, formText, type RowProps } from './FormRow';

type Time = string | null | undefined;

interface TimeRangeCellProps extends RowProps {
  /** Start and end, such as "09:00". */
  value: readonly [Time, Time];
  onChange: (start: string, end: string) => void;
}

/** A row for a time range within a day. Start and end are swapped if the start's hour is later. */
export function TimeRangeCell({ value, onChange, ...row }: TimeRangeCellProps) {
  // A missing time becomes '', and is reported as '' while only the other end has been picked.
  const [start, end] = [value[0] ?? '', value[1] ?? ''];
  const change = (from: string, to: string) => {
    // Compares the hours as texts, which needs two digits: "18:30" and "09:00" are swapped because
    // "18" sorts after "09". Nothing is swapped while one end is empty.
    const isTurned = from && to && from.slice(0, 2) > to.slice(0, 2);
    onChange(isTurned ? to : from, isTurned ? from : to);
  };
  const side = (time: string, placeholder: string, onPick: (time: string) => void) => (
    <Touchable
      style={styles.side}
      accessibilityRole="button"
      accessibilityLabel={`${row.title}${placeholder}${time}`}
      disabled={row.isReadOnly}
      onPress={() => {
        Keyboard.dismiss();
        // Each wheel takes one part: "09:30" is split into "09" and "30", and the picked texts are
        // joined again. An empty end opens at 09:00 but stays empty until a time is picked.
        TimePickerShow(timeWheels(), '', (time || '09:00').split(':'), (_, texts) => onPick(texts.join(':')));
      }}
    >
      <Text style={[formText.value, !time && formText.hint]}>{time || placeholder}</Text>
    </Touchable>
  );
  return (
    <FormRow {...row}>
      {side(start, '开始时间', (time) => change(time, end))}
      <Text style={[formText.hint, styles.dash]}>—</Text>
      {side(end, '结束时间', (time) => change(start, time))}
      <Icon source={AppImages.commonClockIcon} size={scaleSize(36)} />
    </FormRow>
  );
}

const styles = StyleSheet.create({
  side: { flex: 1, height: scaleSize(94), justifyContent: 'center' },
  dash: { marginHorizontal: scaleSize(16) },
});
