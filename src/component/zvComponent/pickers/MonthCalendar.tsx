/*
 * Shows one month at a time, with Chinese names and a header of its own, and reports the tapped
 * day. It holds no selection itself: the marks are worked out from `range` on each render, then
 * given spoken labels, and a tap only reaches the parent, which has to pass a new `range` to
 * change them. Loading the module also sets the names in the library's default locale, before the
 * first calendar renders.
 */
import { StyleSheet, Text, View } from 'react-native';
// The library's index would add far more code to the app than these two subpaths.
import Calendar from 'react-native-calendars/src/calendar';
import { getDefaultLocale } from 'react-native-calendars/src/services';
import { type MarkedDates, markRange } from '@/utils/dayRange';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages } from '../images';
import { useKeptFocus } from '../overlays/useKeptFocus';
import { PressableIcon } from '../PressableIcon';

/**
 * The last two names have two characters each, which `split('')` would tear apart, so they are
 * added afterwards.
 */
const months = '一二三四五六七八九十'
  .split('')
  .concat('十一', '十二')
  .map((month) => `${month}月`);
/**
 * Starts with Sunday, as the library's locale expects. `Header` moves it to the end to match
 * `firstDay={1}`, so change those two together.
 */
const days = '日一二三四五六'.split('').map((day) => `周${day}`);
// Changes the library's shared locale object in place: entries not listed here stay, and other
// calendars that use the default locale get these names, too.
Object.assign(getDefaultLocale(), {
  monthNames: months,
  monthNamesShort: months,
  dayNames: days,
  dayNamesShort: days,
  today: '今日',
  formatAccessibilityLabel: "yyyy'年'M'月'd'日' dddd",
});

interface MonthCalendarProps {
  /** The first and last marked day, a single day, or empty. */
  range: readonly string[];
  onPress: (day: string) => void;
}

/** A month calendar with a marked range. Load it on demand: its library is large. */
export default function MonthCalendar({ range, onPress }: MonthCalendarProps) {
  // `Header` is defined outside the component because a function created here would be a new
  // component type on each render, and React would mount the header anew.
  return (
    <View ref={useKeptFocus()}>
      <Calendar
        testID="calendar"
        markingType="period"
        markedDates={withNames(markRange(range))}
        onDayPress={({ dateString }) => onPress(dateString)}
        firstDay={1}
        customHeader={Header}
        theme={theme}
      />
    </View>
  );
}

interface HeaderProps {
  month: { toString: (format: string) => string };
  addMonth: (count: number) => void;
}

/** Replaces the library's header, which hides its arrows from screen readers. */
const Header = ({ month, addMonth }: HeaderProps) => (
  <>
    <View style={styles.header}>
      <PressableIcon icon={AppImages.leftArrow} label="上个月" size={ARROW} onPress={() => addMonth(-1)} />
      <Text style={styles.month} role="heading">
        {month.toString('yyyy年M月')}
      </Text>
      <PressableIcon
        icon={AppImages.leftArrow}
        label="下个月"
        size={ARROW}
        iconStyle={styles.right}
        onPress={() => addMonth(1)}
      />
    </View>
    <View style={styles.week} aria-hidden>
      {[...days.slice(1), ...days.slice(0, 1)].map((day) => (
        <Text key={day} style={styles.day}>
          {day}
        </Text>
      ))}
    </View>
  </>
);

/** Adds what screen readers say after a marked day's date. */
const withNames = (marks: MarkedDates) =>
  Object.fromEntries(
    Object.entries(marks).map(([day, mark]) => {
      // The start is tested first, so a day marked as both start and end is announced as "开始".
      const accessibilityLabel = mark.startingDay ? '开始' : mark.endingDay ? '结束' : '已选';
      return [day, { ...mark, accessibilityLabel }];
    }),
  );

const theme = {
  textDayFontSize: setSpText(26),
  dayTextColor: TEXT_COLOR.TEXT_VVI_COLOR,
  todayTextColor: TEXT_COLOR.TEXT_ORANGE_COLOR,
  textDisabledColor: TEXT_COLOR.TEXT_X_COLOR,
  weekVerticalMargin: scaleSize(8),
};

/**
 * Both arrows get the same size, which keeps the month centred between them.
 */
const ARROW = scaleSize(40);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: scaleSize(12),
    paddingHorizontal: scaleSize(40),
  },
  month: {
    margin: scaleSize(20),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '600',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  right: { transform: [{ scaleX: -1 }] },
  week: { flexDirection: 'row', marginVertical: scaleSize(16) },
  day: {
    flex: 1,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
