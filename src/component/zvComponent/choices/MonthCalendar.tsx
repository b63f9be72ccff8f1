import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import Calendar from 'react-native-calendars/src/calendar';
import { getDefaultLocale } from 'react-native-calendars/src/services';
import { type MarkedDates, markRange } from '@/utils/dayRange';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages } from '../images';

const months = '一二三四五六七八九十'
  .split('')
  .concat('十一', '十二')
  .map((month) => `${month}月`);
const days = '日一二三四五六'.split('').map((day) => `周${day}`);
// By their own paths: the package's front page brings five times as much.
Object.assign(getDefaultLocale(), {
  monthNames: months,
  monthNamesShort: months,
  dayNames: days,
  dayNamesShort: days,
  today: '今日',
  formatAccessibilityLabel: "yyyy'年'M'月'd'日' dddd",
});

interface MonthCalendarProps {
  /** The marked days: none, one or two. */
  range: readonly string[];
  onPress: (day: string) => void;
}

/** A month with a range of days marked in it. Load it on demand: it brings a large library. */
export default function MonthCalendar({ range, onPress }: MonthCalendarProps) {
  return (
    <Calendar
      testID="calendar"
      markingType="period"
      markedDates={withNames(markRange(range))}
      onDayPress={({ dateString }) => onPress(dateString)}
      firstDay={1}
      monthFormat="yyyy年M月"
      renderArrow={(direction) => (
        <Image
          source={AppImages.leftArrow}
          accessible
          accessibilityLabel={direction === 'right' ? '下个月' : '上个月'}
          style={[styles.arrow, direction === 'right' && styles.right]}
        />
      )}
      theme={theme}
    />
  );
}

/** What a screen reader says after a marked day's date. */
const withNames = (marks: MarkedDates) =>
  Object.fromEntries(
    Object.entries(marks).map(([day, mark]) => {
      const accessibilityLabel = mark.startingDay ? '开始' : mark.endingDay ? '结束' : '已选';
      return [day, { ...mark, accessibilityLabel }];
    }),
  );

const theme = {
  textDayFontSize: setSpText(26),
  textMonthFontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
  textMonthFontWeight: '600',
  textDayHeaderFontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
  textSectionTitleColor: TEXT_COLOR.TEXT_VVIII_COLOR,
  monthTextColor: TEXT_COLOR.TEXT_VVI_COLOR,
  dayTextColor: TEXT_COLOR.TEXT_VVI_COLOR,
  todayTextColor: TEXT_COLOR.TEXT_ORANGE_COLOR,
  textDisabledColor: TEXT_COLOR.TEXT_X_COLOR,
  weekVerticalMargin: scaleSize(8),
} as const;

const styles = StyleSheet.create({
  arrow: { width: scaleSize(40), height: scaleSize(40) },
  right: { transform: [{ scaleX: -1 }] },
});
