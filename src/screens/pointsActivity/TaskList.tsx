/*
 * Renders the card of tasks through which the user earns points. The sign-in task is built here
 * from `detail` and put ahead of the tasks that `orderTasks` returns, then each one is drawn by
 * `Task` with a separator below it. Whether today's sign-in is done decides both the text of that
 * button and whether it can be pressed. Without tasks the card is left out altogether.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import type { PointsActivityDetail } from '@/data/pointsActivity/types';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Heading } from './Heading';
import { signIn } from './signIn';
import { orderTasks, type PointsTask } from './tasks';

export function TaskList({ detail }: { detail: PointsActivityDetail }) {
  const { isAbleSignIn, signInVO } = detail;
  // A missing `signInVO` counts as not signed in, so the button stays active.
  const isSigned = !!signInVO?.isTodaySignIn;
  // With `coinNum` at 0, `Task` leaves out the coin and the "+" text. The list below finds this
  // task by object identity, so it must enter `tasks` uncopied, or a finished sign-in would look
  // open.
  const signInTask: PointsTask = {
    content: '每日签到',
    coinNum: 0,
    btnIcon: 'pointActivitySignInTaskIcon',
    btnText: isSigned ? '已签到' : '去签到',
    onPress: signIn,
  };
  // `content` serves as the React key, so it must differ between tasks.
  const tasks = [...(isAbleSignIn ? [signInTask] : []), ...orderTasks(detail)];
  if (tasks.length === 0) return null;
  return (
    <View style={styles.card}>
      <Heading text="积分攻略" />
      {tasks.map((task) => (
        <View key={task.content}>
          <Task {...task} isDone={task === signInTask && isSigned} />
          <SeparatorLine />
        </View>
      ))}
    </View>
  );
}

/**
 * `isDone` both disables the press and turns the gradient grey. A `coinNum` of 5 shows "+5".
 */
const Task = ({ content, coinNum, btnIcon, btnText, onPress, isDone }: PointsTask & { isDone: boolean }) => (
  <View style={styles.task}>
    <Image source={AppImages[btnIcon]} style={styles.icon} />
    <Text style={styles.content}>{content}</Text>
    <View style={styles.end}>
      {coinNum > 0 && (
        <View style={styles.gain}>
          <Image source={AppImages.luckWheelCoin} style={styles.coin} />
          <Text style={styles.point}>{`+${coinNum}`}</Text>
        </View>
      )}
      <PressableThrottle disabled={isDone} onPress={onPress} hitSlop={10}>
        <LinearGradient
          colors={isDone ? ['#CCCCCC', '#CCCCCC'] : ['#FF3E00', '#FF8E00']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.button}
        >
          <Text style={styles.buttonText}>{btnText}</Text>
        </LinearGradient>
      </PressableThrottle>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(8),
    borderRadius: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  task: { minHeight: scaleSize(136), flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  icon: { width: scaleSize(72), height: scaleSize(72) },
  content: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  end: { alignItems: 'center', gap: scaleSize(8) },
  gain: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(4) },
  coin: { width: scaleSize(32), height: scaleSize(32) },
  point: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, fontWeight: 'bold', color: '#E8590C' },
  button: {
    width: scaleSize(140),
    height: scaleSize(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(28),
  },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: '#FFFFFF' },
});
