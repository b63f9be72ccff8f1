/*
 * Draws one estate as a record card: the name as title, a status tag, a row with property type and
 * price, then one row for each place line. It names only the props it interprets and passes the
 * rest, such as `stamp`, `actions` and `onPress`, straight to `RecordCard`. It navigates nowhere
 * itself, so the cards built on it decide what a tap does.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RecordCard } from '@/component/records/RecordCard';
import { Tag, tagColors } from '@/component/records/Tag';
import { useEnum } from '@/core/useEnum';
import { estateStatuses } from '@/data/estate/estateStatuses';
import { checkIsEmptyString } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

type Code = string | number | null;

/**
 * Taking these props from `RecordCard` by type keeps the two in step when their types change
 * there.
 */
interface EstateCardProps extends Pick<Parameters<typeof RecordCard>[0], 'stamp' | 'actions' | 'onPress'> {
  name?: string | null;
  status?: number;
  /**
   * Leaves out the status tag altogether, for lists where the status says nothing.
   */
  hidesStatus?: boolean;
  /** Whether the name and the price are struck out. */
  isStruck?: boolean;
  propertyType?: Code;
  price?: Code;
  /** Address and areas, one line each. */
  places: string[];
  /**
   * An empty reason is turned into undefined below, so it counts as no reason.
   */
  reason?: string | null;
}

/** An estate in the lists of estate management. */
export function EstateCard(props: EstateCardProps) {
  // A missing status counts as 0 and so gets the tag of the first entry in `estateStatuses`. Set
  // `hidesStatus` where no tag is wanted.
  const { name, status = 0, hidesStatus, isStruck, propertyType, price, places, reason, ...card } = props;
  const kindOf = useEnum('houseKeeperType');
  // Decides both the text and the colour of the price, so the unit never follows an empty value.
  const hasPrice = !checkIsEmptyString(price);
  // The text of each place line is also its React key, so the lines of one card must differ from
  // each other.
  return (
    <RecordCard
      {...card}
      title={name}
      tag={hidesStatus ? undefined : estateStatuses[status]}
      muted={isStruck && 'struck'}
      rejectReason={reason || undefined}
      rows={[
        <View key="price" style={styles.line}>
          <Tag text={kindOf(propertyType)?.value || '暂无'} {...tagColors.plain} />
          <Text style={[styles.price, !hasPrice && styles.none, isStruck && styles.struck]} numberOfLines={1}>
            {hasPrice ? `${price}元/m²` : '暂无数据'}
          </Text>
        </View>,
        ...places.map((place) => (
          <Text key={place} style={styles.place} numberOfLines={1}>
            {place}
          </Text>
        )),
      ]}
    />
  );
}

/**
 * Later styles win in the price's style array: `none` and `struck` both replace the theme colour,
 * and `struck` adds the line. The price may shrink, so a long one is cut off instead of pushing
 * the property type out of the row.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
  },
  price: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: THEME_COLOR },
  none: { color: TEXT_COLOR.TEXT_VVIII_COLOR },
  struck: { color: TEXT_COLOR.TEXT_VVIII_COLOR, textDecorationLine: 'line-through' },
  place: {
    paddingHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
});
