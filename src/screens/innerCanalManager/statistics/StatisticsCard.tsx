/*
 * Draws one row of a statistics list: a title bar with an optional call button, optional label
 * rows, and a grid with five counts and a link. The whole card reacts to a tap through `onPress`,
 * while the count cells are nested touchables that react separately once `onCount` is given. Names
 * and values of the counts come from two parallel arrays, `COUNTS` and `keys`, joined by index.
 * `CardTitle` is exported so that a page header can show the same title bar without the rest of
 * the card.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RecordRows, type RecordRowsProps } from '@/component/records/RecordRows';
import { offerCall } from '@/component/useCall';
import { cardAccessibility } from '@/component/zvComponent/cardAccessibility';
import { AppImages } from '@/component/zvComponent/images';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { OrderCounts } from '@/data/innerCanalManager/statistics/types';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import {
  BACKGROUND_COLOR,
  FONT_WEIGHT,
  LINE_COLOR,
  TEXT_COLOR,
  TEXT_FONTSIZE,
  THEME_COLOR,
} from '@/utils/ThemeTokens';
import { COUNTS } from './sorts';

/**
 * Must stay in the order of `COUNTS`, because the card looks up the value of a cell by the index
 * of its name. Index 2, for example, pairs the label 认购 with `subscribeCount`. A count added to
 * one array and not to the other would shift or lose values without a type error, since the lookup
 * casts the key.
 */
const keys = ['reportCount', 'takeLookCount', 'subscribeCount', 'signCount', 'sellCount'] as const;

/**
 * `Partial` makes the props of `RecordRows` optional here. The card itself reads `rows` and
 * renders no `RecordRows` when it is undefined.
 */
interface StatisticsCardProps extends Partial<RecordRowsProps> {
  title: string;
  /**
   * If undefined or empty, the title bar has no call button.
   */
  phone?: string;
  /**
   * May be a larger object, such as a whole store row, as the card reads the five fields named in
   * `keys` and nothing else.
   */
  counts: OrderCounts;
  /** Says what a tap on the card opens, such as 查看门店. */
  link: string;
  /**
   * Runs for a tap on the card outside an enabled count cell. The link in the last cell has no
   * handler of its own and relies on this one.
   */
  onPress: () => void;
  /** Opens the orders behind a count. */
  onCount?: (index: number) => void;
}

/** A store or a person, with their order counts in a period. */
export const StatisticsCard = (props: StatisticsCardProps) => {
  const { title, phone, rows, counts, link, onPress, onCount } = props;
  return (
    <Touchable {...cardAccessibility.card} style={styles.card} onPress={onPress}>
      <CardTitle title={title} phone={phone} />
      {rows && <RecordRows rows={rows} />}
      <View style={styles.counts}>
        {COUNTS.map((count, index) => (
          <Touchable
            key={count}
            disabled={!onCount}
            accessibilityRole={onCount && 'button'}
            style={styles.cell}
            onPress={() => onCount?.(index)}
          >
            <Text style={styles.label}>{count}</Text>
            <Text style={[styles.count, !!onCount && styles.blue]}>
              {counts[keys[index] as keyof OrderCounts]}
            </Text>
          </Touchable>
        ))}
        <View style={[styles.cell, styles.link]}>
          <View {...cardAccessibility.title} accessibilityLabel={`${title}，${link}`}>
            <Text style={styles.linkText}>{link}</Text>
          </View>
          <Image source={AppImages.innerCanalBlueArrow} style={styles.arrow} />
        </View>
      </View>
    </Touchable>
  );
};

/**
 * The title shrinks and is cut to one line, so a long name leaves room for the call button. The
 * `!!` matters: an empty `phone` would otherwise be rendered as a bare string inside a `View`,
 * which React Native rejects.
 */
export const CardTitle = ({ title, phone }: { title: string; phone?: string }) => (
  <View style={styles.head}>
    <View style={styles.bar} />
    <Text style={styles.title} numberOfLines={1}>
      {title}
    </Text>
    {!!phone && (
      <PressableIcon
        icon={AppImages.phoneIcon}
        label={`拨打${title}`}
        size={scaleSize(40)}
        onPress={() => offerCall(phone)}
      />
    )}
  </View>
);

/**
 * Cells are a third of the width and wrap, so five counts and the link fill two rows of three.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(16),
    marginHorizontal: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  head: {
    minHeight: scaleSize(88),
    paddingHorizontal: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
  },
  bar: {
    width: scaleSize(6),
    height: scaleSize(28),
    borderRadius: scaleSize(3),
    backgroundColor: THEME_COLOR,
  },
  title: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  counts: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: '33.33%',
    minHeight: scaleTextHeight(100),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(4),
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
  },
  label: {
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(34),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  count: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(40),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  blue: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  link: { flexDirection: 'row' },
  linkText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  arrow: { width: scaleSize(28), height: scaleSize(28) },
});
