/*
 * Shows an estate's newest entries as a small timeline, with a dot for each and a line joining it
 * to the next. The house state supplies the array, whose first two entries are taken in the order
 * given, without sorting. The number in the title is a separate field of the state, so it can be
 * larger than the number of items shown.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NavigationService } from '@/core/NavigationService';
import type { HouseState } from '@/data/house/reducer';
import type { EstateNewsItem } from '@/data/house/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { Section } from './Section';

/**
 * Labels by an item's `tag`, which is used as the index, so the order matters. Tag 3 gives 调价通知. A
 * missing tag falls back to index 0, the empty label, and a number beyond the end gives undefined,
 * which renders as no text.
 */
const kinds = ['', '资料更新', '最新活动', '调价通知', '开盘加推'];

/** The latest two news items; another page lists all. */
export const News = ({ house }: { house: HouseState }) => (
  <Section
    title={`楼盘动态(${house.houseDynamicCount})`}
    onMore={() => NavigationService.goPage({ id: house.houseId }, 'RealEstateTrends')}
  >
    <View style={styles.items}>
      {house.houseDynamicArray.slice(0, 2).map((item, index, shown) => (
        <Item key={item.id} item={item} isLast={index === shown.length - 1} />
      ))}
    </View>
  </Section>
);

/**
 * `isLast` refers to the shown entries, not to the full array: with five items, the second one is
 * last and gets no line below its dot. Title and content are joined by a colon, and
 * `filter(Boolean)` drops an empty one first, so a title alone has no colon after it.
 */
const Item = ({ item: { date, tag, title, content }, isLast }: { item: EstateNewsItem; isLast: boolean }) => (
  <View style={styles.item}>
    <View style={styles.rail}>
      <View style={styles.dot} />
      {!isLast && <View style={styles.line} />}
    </View>
    <View style={styles.body}>
      <View style={styles.head}>
        <Text style={styles.date}>{date}</Text>
        <Text style={styles.kind}>{kinds[tag ?? 0]}</Text>
      </View>
      <Text style={styles.text} numberOfLines={3}>
        {[title, content].filter(Boolean).join('：')}
      </Text>
    </View>
  </View>
);

/**
 * The line's negative bottom margin equals the rail's top padding of 12. It lets the line run on
 * through the next item's padding until it meets that item's dot; change the two together.
 */
const styles = StyleSheet.create({
  items: { paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(8) },
  item: { flexDirection: 'row' },
  rail: { width: scaleSize(16), alignItems: 'center', paddingTop: scaleSize(12) },
  dot: {
    width: scaleSize(16),
    height: scaleSize(16),
    borderRadius: scaleSize(8),
    backgroundColor: THEME_COLOR,
  },
  line: {
    flex: 1,
    width: scaleSize(2),
    marginBottom: -scaleSize(12),
    backgroundColor: LINE_COLOR.LINE_EEEEEE,
  },
  body: { flex: 1, marginLeft: scaleSize(20), paddingBottom: scaleSize(24) },
  head: { minHeight: scaleSize(40), flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  date: {
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  kind: {
    paddingHorizontal: scaleSize(10),
    lineHeight: scaleSize(34),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: THEME_COLOR,
    backgroundColor: '#FFF1E9',
    borderRadius: scaleSize(4),
    overflow: 'hidden',
  },
  text: {
    marginTop: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
