/*
 * Shows a contract's start and end and lets the user choose them on year, month and day wheels.
 * The component keeps no state: each choice goes to onChange as a complete pair, and the parent
 * passes the new pair back in. Choosing a start clears the end, so an old end can't remain before
 * a new start. The end's wheels are built from the chosen start.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { formText } from '@/component/zvComponent/forms/FormRow';
import { AppImages } from '@/component/zvComponent/images';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { namedPicker } from '@/component/zvComponent/pickers/WheelPicker';
import { Touchable } from '@/component/zvComponent/Touchable';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { dateLists, dateWheels, padded } from '@/utils/selectLists';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import type { WheelPickerData } from '@/utils/wheels';

/**
 * Null means that the day isn't chosen yet.
 */
type Day = string | null;

interface ContractPeriodProps {
  /** Such as "2026-12-25". */
  start: Day;
  end: Day;
  /** Whether the submitted contract has expired. */
  isOver?: boolean;
  onChange: (start: Day, end: Day) => void;
}

/** A contract's period. The start is chosen first, and the end can't precede it. */
export function ContractPeriod({ start, end, isOver, onChange }: ContractPeriodProps) {
  // Splits "2026-12-25" into "2026", "12" and "25", one text for each wheel, and joins the picked
  // texts with hyphens again. The texts are joined unchanged, so the wheels' texts decide the
  // format of the stored day.
  const choose = (days: WheelPickerData, shown: string, onPick: (day: string) => void) =>
    namedPicker('年', '月', '日')(days, '', shown.split('-'), (_, texts) => onPick(texts.join('-')));
  // Offers past years, too: the contract may have begun long ago.
  const chooseStart = () =>
    choose(dateLists.AroundDateZero(), start ?? dayjs().format('YYYY-MM-DD'), (day) => onChange(day, null));
  const chooseEnd = () => {
    // Without a start there is no lower limit for the end, so the end and the calendar icon both
    // open the start's wheels first.
    if (!start) return chooseStart();
    const first = dayjs(start);
    // For a start of 2026-12-25, the limits are that day and 2045-12-31.
    const days = dateWheels(first, first.add(19, 'year').endOf('year'), padded);
    // Suggests a period of one full year, counting both its first and last day: 2026-12-25 leads
    // to 2027-12-24. An end that was chosen before takes precedence.
    const afterOneYear = first.add(1, 'year').subtract(1, 'day').format('YYYY-MM-DD');
    choose(days, end ?? afterOneYear, (day) => onChange(start, day));
  };

  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Text style={styles.title}>合作周期</Text>
        {isOver && <Text style={styles.warning}>已到期，请重新上传合同</Text>}
      </View>
      <View style={styles.frame}>
        <Side day={start} placeholder="开始时间" onPress={chooseStart} />
        <Text style={formText.hint}>—</Text>
        <Side day={end} placeholder="结束时间" onPress={chooseEnd} />
        {(start || end) && (
          <PressableIcon
            icon={AppImages.commonClearImage}
            label="清空合作周期"
            size={ICON}
            onPress={() => onChange(null, null)}
          />
        )}
        <PressableIcon icon={AppImages.calendarGrayIcon} label="选择日期" size={ICON} onPress={chooseEnd} />
      </View>
    </View>
  );
}

const Side = ({ day, placeholder, onPress }: { day: Day; placeholder: string; onPress: () => void }) => (
  <Touchable accessibilityRole="button" style={styles.side} onPress={onPress}>
    <Text style={[formText.value, !day && formText.hint]}>{day || placeholder}</Text>
  </Touchable>
);

/**
 * Declared below the components that use it, which works because they read it when rendering,
 * after the module has been evaluated.
 */
const ICON = scaleSize(36);

const styles = StyleSheet.create({
  block: { paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(32), backgroundColor: '#FFFFFF' },
  heading: {
    minHeight: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  warning: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    borderWidth: pixelRatio(1),
    borderColor: '#DDDDDD',
    borderRadius: scaleSize(8),
  },
  side: { flex: 1, height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
});
