/*
 * Shows the sign-in streak as a row of day cells above a button that signs in for today. What is
 * drawn comes from the `signIn` prop, and the panel keeps no state, so after a sign-in it changes
 * when its parent passes new data. The link in its head opens the rules page with the rule text as
 * a parameter, which spares that page a request.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import type { SignIn } from '@/data/pointsActivity/types';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { FestiveButton } from './modals/FestiveButton';
import { signIn } from './signIn';

/**
 * The day whose cell shows a treasure box in place of the coin and its points. It is compared with
 * the day's number, not with its position in the list.
 */
const TREASURE_DAY = 7;

/** The days of a sign-in streak (签到), each with its reward. */
export function SignInPanel({ signIn: state }: { signIn: SignIn }) {
  // The prop is renamed to `state` in the parameters because `signIn` in this module is the
  // imported function that the button calls; using the prop's own name would shadow it.
  const { signInContinueDay, signInDayList, signInRule, isTodaySignIn } = state;
  // A missing streak counts as 0, so the title shows 0 and day 1 onwards is drawn as not signed.
  const signedDays = signInContinueDay ?? 0;
  // The button is disabled once today's sign-in is done, and its label changes with it, so a
  // second press can't send another one. A missing rule is passed on as an empty string.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View>
          <Text style={styles.title}>
            已连续签到<Text style={styles.days}>{` ${signedDays} `}</Text>天
          </Text>
          <Text style={styles.hint}>连续签到将获得额外签到奖励</Text>
        </View>
        <Touchable
          accessibilityRole="link"
          hitSlop={12}
          onPress={() =>
            NavigationService.goPage({ title: '签到规则', content: signInRule ?? '' }, 'ActivityRuleDetail')
          }
        >
          <Text style={styles.rule}>签到规则</Text>
        </Touchable>
      </View>
      <View style={styles.row}>
        {signInDayList?.map(({ day, point }, index) => {
          // Converts the day once, so that the comparisons below are numeric: `===` with
          // `TREASURE_DAY` would fail for the string "7".
          const number = Number(day ?? 0);
          // With a streak of 3, days 1 to 3 are marked as signed and day 4 onwards is not. The
          // result colours both the cell and its dot; the check icon is drawn in either case.
          const isSigned = number <= signedDays;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: the days have a fixed order
            <View key={index} style={[styles.day, isSigned && styles.signedDay]}>
              <Text style={styles.dayText} numberOfLines={1}>{`第${number}天`}</Text>
              {number === TREASURE_DAY ? (
                <Image source={AppImages.signInPointTreasureBox} style={styles.picture} />
              ) : (
                <>
                  <Image source={AppImages.luckWheelCoin} style={styles.coin} />
                  <Text style={styles.point}>{`+${point ?? 0}`}</Text>
                </>
              )}
              <View style={[styles.dot, isSigned && styles.signedDot]}>
                <Image source={AppImages.signInPointCheckIcon} style={styles.check} />
              </View>
            </View>
          );
        })}
      </View>
      <FestiveButton
        text={isTodaySignIn ? '今日已签到' : '签到领积分 积分兑黄金'}
        disabled={!!isTodaySignIn}
        onPress={signIn}
      />
    </View>
  );
}

/**
 * `day` uses `flex: 1`, so the cells share the width equally however many days arrive. `dot` is
 * placed from the cell's bottom, which keeps the dots in one line although the treasure box and
 * the coin with its points differ in height. `signedDay` and `signedDot` follow their base styles
 * in the arrays, so their colours win.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    padding: scaleSize(24),
    borderRadius: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  head: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_17_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  days: { color: THEME_COLOR },
  hint: { marginTop: scaleSize(8), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  rule: {
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    lineHeight: scaleSize(48),
    color: THEME_COLOR,
    textDecorationLine: 'underline',
  },
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: scaleSize(8),
    marginTop: scaleSize(24),
    marginBottom: scaleSize(32),
  },
  day: {
    flex: 1,
    height: scaleSize(184),
    alignItems: 'center',
    paddingTop: scaleSize(12),
    borderRadius: scaleSize(12),
    backgroundColor: '#FFF5EC',
  },
  signedDay: { backgroundColor: '#FFE3CC' },
  dayText: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: '#A8530B' },
  picture: { width: scaleSize(76), height: scaleSize(76), marginTop: scaleSize(8) },
  coin: { width: scaleSize(48), height: scaleSize(48), marginTop: scaleSize(8) },
  point: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: 'bold', color: '#E8590C' },
  dot: {
    position: 'absolute',
    bottom: scaleSize(12),
    width: scaleSize(32),
    height: scaleSize(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(16),
    backgroundColor: '#CCCCCC',
  },
  signedDot: { backgroundColor: THEME_COLOR },
  check: { width: scaleSize(22), height: scaleSize(22) },
});
