/*
 * Renders two tabs below the wheel: tasks taken from the store, and the user's latest wins fetched
 * from the backend. The task rows are shown just while their tab is selected, whereas the wins
 * stay mounted and are merely hidden, so their loading doesn't depend on switching tabs. The
 * selected position, together with the list of tab titles, decides which of the two is visible.
 * The wins block handles its own failure, loading and empty states, and links to the full history
 * when there are more wins than fit here.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { Touchable } from '@/component/zvComponent/Touchable';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { useReloadOnChange } from '@/core/visibility';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import { Image } from '@/platform/Image';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { orderTasks } from '../tasks';

/**
 * Used for the request size, the cut of the rows and the test for the link, so changing it here
 * keeps the three in step.
 */
const SHOWN_WINS = 2;

/** Below the wheel: tasks that earn points, and the latest wins. */
export function WheelPanel() {
  // Read on each render, so a change to the stored detail can add or remove the task tab while the
  // panel is open.
  const tasks = orderTasks(useSlice('pointsActivity').pointsActivityDetail);
  // Without tasks there is nothing to explain, so the wins become the sole tab and move from
  // position 1 to position 0.
  const tabs = tasks.length > 0 ? ['抽奖攻略', '中奖记录'] : ['中奖记录'];
  // A position, not a title. Position 0 means the tasks when there are some, and the wins
  // otherwise, so tasks that arrive after the first render come to the front by themselves.
  const [selected, select] = useState(0);
  // Compares the title because the same position can stand for either tab. With one tab, position
  // 0 gives '中奖记录', so the wins are shown.
  const showsTasks = tabs[selected] === '抽奖攻略';
  return (
    <View style={styles.panel}>
      <View style={styles.tabs} role="tablist">
        {tabs.map((title, index) => (
          <Pressable
            key={title}
            role="tab"
            aria-selected={index === selected}
            onPress={() => select(index)}
            style={styles.tab}
          >
            <Image
              source={index === selected ? AppImages.luckWheelTaskRed : AppImages.luckWheelTask}
              style={StyleSheet.absoluteFill}
              contentFit="fill"
            />
            <Text style={[styles.tabText, index === selected && styles.selectedText]}>{title}</Text>
          </Pressable>
        ))}
      </View>
      <View style={styles.body}>
        {showsTasks &&
          tasks.map(({ content, coinNum, btnText, onPress }) => (
            <View key={content} style={styles.row}>
              <Text style={styles.text} numberOfLines={1} adjustsFontSizeToFit>
                {`${content}(${coinNum}积分)`}
              </Text>
              <PressableThrottle onPress={onPress} hitSlop={10} style={styles.button}>
                <Text style={styles.buttonText}>{btnText}</Text>
              </PressableThrottle>
            </View>
          ))}
        {/* Always mounted: if it loaded while the wheel turns, it would show the prize. */}
        <View style={showsTasks && styles.hidden}>
          <LatestWins />
        </View>
      </View>
    </View>
  );
}

/**
 * Goes through its states in order: failure, nothing loaded yet, no wins, then the rows. Each
 * state returns early, so the code at the end can rely on at least one win.
 */
function LatestWins() {
  const { record, hasFailed, reload } = useRecord({
    id: AppStorage.get('userId') ?? '',
    once: true,
    // Loads one win more than it shows, to know whether there are others.
    request: (userId) =>
      PointsActivityApi.pointActivityTurnPlateList({ page: 1, size: SHOWN_WINS + 1, userId }),
  });
  // Listens for changed points, which is how a new win gets into the list without leaving the
  // page. The subscription survives tab switches because the parent hides this component instead
  // of unmounting it.
  useReloadOnChange(['points'], reload, { onlyShown: true });
  // Tested before the record, so a failure shows the retry line even if a record is there too.
  if (hasFailed) return <RetryLine what="中奖记录" onRetry={reload} />;
  if (!record) return null;
  // A response without data counts as no wins and ends in the empty picture, not in an error.
  const wins = record.data ?? [];
  if (wins.length === 0) {
    return (
      <View style={styles.empty}>
        <Image source={AppImages.luckWheelHistoryEmpty} style={styles.emptyPicture} contentFit="contain" />
        <Text style={styles.more}>暂无中奖记录</Text>
      </View>
    );
  }
  // With three wins loaded, two become rows and 3 > 2 adds the link; with exactly two, the link is
  // left out. The row key joins id and time, so rows that share an id but not a time still differ.
  return (
    <>
      {wins.slice(0, SHOWN_WINS).map(({ id, activityName, point, operateTime }) => (
        <View key={`${id} ${operateTime}`} style={styles.row}>
          <Text style={styles.text} numberOfLines={1}>
            {activityName}
          </Text>
          <Text style={styles.point}>{`${point ?? 0}积分`}</Text>
          <Text style={styles.time}>{operateTime}</Text>
        </View>
      ))}
      {wins.length > SHOWN_WINS && (
        <Touchable
          accessibilityRole="link"
          style={styles.all}
          onPress={() => NavigationService.goPage({}, 'LuckWheelHistoryList')}
        >
          <Text style={styles.more}>{'查看全部 >'}</Text>
        </Touchable>
      )}
    </>
  );
}

/**
 * The `hidden` style uses `display: 'none'`, which takes the wins out of the layout while their
 * component keeps its state. The minimum height of `body` keeps the box from collapsing while the
 * wins have nothing to render.
 */
const styles = StyleSheet.create({
  panel: { alignSelf: 'stretch', marginHorizontal: scaleSize(32) },
  tabs: { flexDirection: 'row', justifyContent: 'center' },
  tab: {
    flex: 1,
    maxWidth: scaleSize(340),
    height: scaleSize(88),
    alignItems: 'center',
    justifyContent: 'center',
  },
  tabText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: '#B8230F' },
  selectedText: { fontWeight: 'bold', color: '#FFFFFF' },
  body: {
    minHeight: scaleSize(320),
    justifyContent: 'center',
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(28),
    borderRadius: scaleSize(24),
    borderWidth: scaleSize(6),
    borderColor: '#FFD9C7',
    backgroundColor: '#FFFFFF',
  },
  hidden: { display: 'none' },
  row: { minHeight: scaleSize(96), flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  button: {
    width: scaleSize(132),
    height: scaleSize(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(28),
    backgroundColor: '#FE3E65',
  },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: '#FFFFFF' },
  point: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: 'bold', color: '#FE3E65' },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  all: { height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  more: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  empty: { alignItems: 'center', paddingBottom: scaleSize(16) },
  emptyPicture: { width: scaleSize(240), height: scaleSize(220) },
});
