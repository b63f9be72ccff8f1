/*
 * Draws one customer as a pressable card: name and wish stars, budget, latest follow-up, creation
 * time and visit count. Callers adapt it through slots for a leading element, a note and labels,
 * and through a list of buttons at the bottom. The card holds no state; missing values are
 * replaced by fallback texts while it renders.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CardButton, type CardButtonProps } from '@/component/records/CardButton';
import { Tag } from '@/component/records/Tag';
import { cardAccessibility } from '@/component/zvComponent/cardAccessibility';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { CustomerListItem } from '@/data/customer/types';
import { Image } from '@/platform/Image';
import { replaceEmpty, splitStrings } from '@/utils/format';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { statusColors } from '@/utils/statusColors';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { budgetText, takeLookText } from '../customerTexts';

/**
 * What a list passes in for one card. Only the customer and the press handler are required.
 */
interface CustomerCardProps {
  /**
   * Name, wishes, budget, follow-up, creation time and visit count are all read from this record.
   */
  customer: CustomerListItem;
  /** Shown before the name, such as a checkbox. */
  leading?: ReactNode;
  /** Shown at the end of the name's line. */
  note?: string | null;
  /** Shown below the name. */
  labels?: ReactNode;
  /**
   * Buttons in the bottom bar. Their texts serve as React keys, so they must differ within one
   * card.
   */
  actions?: CardButtonProps[];
  /**
   * Runs when the card itself is pressed; the buttons bring their own props.
   */
  onPress: () => void;
}

/**
 * `actions` defaults to an empty list, which leaves out the button bar together with its top
 * border.
 */
export function CustomerCard({ customer, leading, note, labels, actions = [], onPress }: CustomerCardProps) {
  // `required` is a list, but the card shows the budget of its first entry only. With no list or
  // an empty one, the optional access passes on undefined, and an empty budget text becomes
  // `NO_VALUE_TEXT`.
  const { name, customerWishes, required, followUpData, createTime, takeLookCount } = customer;
  // The first line holds the name, the stars and the note. The name may shrink and wrap to two
  // lines, while the note keeps its width and fills the rest of the line. `labels` is placed
  // without a wrapper, so it has to bring its own spacing.
  return (
    <Touchable {...cardAccessibility.card} onPress={onPress} style={styles.card}>
      <View style={[styles.line, styles.first]}>
        {leading && <View style={styles.leading}>{leading}</View>}
        <View style={styles.name} {...cardAccessibility.title}>
          <Text style={styles.nameText} numberOfLines={2}>
            {name}
          </Text>
        </View>
        <Stars count={customerWishes} />
        <Text style={styles.note} numberOfLines={1}>
          {note}
        </Text>
      </View>
      {labels}
      <View style={[styles.line, styles.below]}>
        <Tag text="新房" {...statusColors.pending} />
        <Text style={styles.budget} numberOfLines={1}>
          {budgetText(required?.[0]) || NO_VALUE_TEXT}
        </Text>
      </View>
      <Text style={[styles.text, styles.below]} numberOfLines={2}>
        跟进信息: {replaceEmpty(followUpData) || '暂无动态'}
      </Text>
      <View style={[styles.line, styles.below]}>
        <Text style={[styles.text, styles.time]}>委托时间: {splitStrings(createTime)}</Text>
        <Text style={[styles.text, styles.half]}>带看次数: {takeLookText(takeLookCount)}</Text>
      </View>
      {actions.length > 0 && (
        <View style={styles.actions}>
          {actions.map((action) => (
            <CardButton key={action.text} {...action} />
          ))}
        </View>
      )}
    </Touchable>
  );
}

/**
 * Draws as many stars as `count` says: 3 gives positions 0, 1 and 2, so three images. Null,
 * undefined and 0 give none, and then the view is neither accessible nor labelled, so a screen
 * reader has no empty image to announce. Otherwise the row is read as one image, such as "意愿3星",
 * instead of star by star.
 */
const Stars = ({ count }: { count?: number | null }) => (
  <View
    style={styles.stars}
    accessible={!!count}
    role="img"
    aria-label={count ? `意愿${count}星` : undefined}
  >
    {Array.from({ length: count ?? 0 }, (_, position) => position).map((position) => (
      <Image key={position} source={AppImages.starSelected} style={styles.star} />
    ))}
  </View>
);

/**
 * The negative side margin of `actions` equals the card's side padding of 24, so the border above
 * the buttons runs across the full card. Change both together.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(16),
    paddingTop: scaleSize(28),
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  /** Keeps the lines below from covering the checkbox's touch area. */
  first: { zIndex: 1 },
  leading: { marginRight: scaleSize(16) },
  below: { marginTop: scaleSize(16) },
  name: { flexShrink: 1 },
  nameText: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  stars: { flexDirection: 'row', marginLeft: scaleSize(12), gap: scaleSize(4) },
  star: { width: scaleSize(28), height: scaleSize(28) },
  note: {
    flexGrow: 1,
    flexShrink: 0,
    marginLeft: scaleSize(16),
    textAlign: 'right',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  budget: {
    flex: 1,
    marginLeft: scaleSize(12),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  text: {
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    lineHeight: scaleSize(38),
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  /** Wider than half the row if the user has chosen a larger text size. */
  time: { minWidth: '50%', paddingRight: scaleSize(24) },
  half: { flex: 1 },
  actions: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    marginTop: scaleSize(24),
    marginHorizontal: -scaleSize(24),
    paddingHorizontal: scaleSize(12),
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
  },
});
