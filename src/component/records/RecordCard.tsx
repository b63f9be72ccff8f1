/*
 * Draws one record as a card: a head with checkbox, icon, title and tag, then the record's rows, a
 * rejection reason, custom content and a bar of buttons. Apart from the head, its separator and
 * the rows, each part appears only if its prop calls for it. Buttons are first filtered by the
 * user's grants, and the bar is left out if neither a button nor a note remains. The card holds no
 * state, so ticks and presses are up to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { cardAccessibility } from '@/component/zvComponent/cardAccessibility';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import type { ImageSource } from '@/component/zvComponent/images';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useGrants } from '@/core/grants';
import { Image } from '@/platform/Image';
import type { AuthorityKey } from '@/utils/authority';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { CardButton } from './CardButton';
import { RecordRows, type RecordRowsProps } from './RecordRows';
import { Stamp, type StampWord } from './Stamp';
import { Tag, type TagLook } from './Tag';
import { Tick } from './Tick';

interface CardAction {
  /**
   * Also the button's React key, so it has to be unique within a card.
   */
  text: string;
  onPress: () => void;
  /**
   * Has no effect together with `plain`, whose colours are spread over it.
   */
  color?: string;
  /** Grey outline, for a secondary action. */
  plain?: boolean;
  /**
   * The button is left out if the user lacks this grant. Without a value, it is shown to everyone.
   */
  grant?: AuthorityKey;
}

/**
 * `rows` and `muted` come from `RecordRowsProps`. `muted` also greys the title, and its value
 * 'struck' strikes the title out as `isStruck` does.
 */
interface RecordCardProps extends RecordRowsProps {
  title?: string | null;
  /** Shown before the title. */
  icon?: ImageSource;
  /** Strikes out the title, but not the rows. */
  isStruck?: boolean;
  /** The record's state, beside the title. */
  tag?: TagLook;
  /** State of the checkbox before the title; undefined hides it. */
  picked?: boolean;
  /** Makes only the checkbox pick the record, not the whole card. */
  onPick?: () => void;
  /** Shown in the lower right corner. */
  stamp?: StampWord;
  /** Why the record was rejected. '' shows "暂无数据"; undefined hides the line. */
  rejectReason?: string;
  /**
   * Falsy entries are skipped, so callers can write conditions inline, as in `canEdit && { text,
   * onPress }`.
   */
  actions?: (CardAction | false | null | undefined)[];
  /** Shown left of the actions. */
  note?: string | null | false;
  /**
   * Without it, the card and its title don't get the `cardAccessibility` props for a pressable
   * card.
   */
  onPress?: () => void;
  /**
   * Placed between the rejection reason and the buttons.
   */
  children?: ReactNode;
}

/** A record in a list: title, state, rows and actions. */
export function RecordCard(props: RecordCardProps) {
  const {
    title,
    icon,
    isStruck,
    tag,
    picked,
    onPick,
    rows,
    muted,
    stamp,
    rejectReason,
    actions = [],
    note,
    onPress,
    children,
  } = props;
  const granted = useGrants();
  // Filtering comes before the length check below, so a card whose buttons are all withheld
  // doesn't show an empty bar. With [false, A, B], where only B needs a grant and the user lacks
  // it, A alone remains. The filter doesn't narrow the element type, hence the second `action &&`
  // in the `map`.
  const shownActions = actions.filter((action) => action && (!action.grant || granted(action.grant)));
  return (
    <Touchable {...(onPress && cardAccessibility.card)} onPress={onPress} style={styles.card}>
      <View style={styles.head}>
        {picked !== undefined && <Tick on={picked} label={title} onPress={onPick} />}
        {icon && <Image source={icon} style={styles.icon} />}
        <View style={styles.title} {...(onPress && cardAccessibility.title)}>
          <Text
            style={[
              styles.titleText,
              muted && styles.mutedTitle,
              (isStruck || muted === 'struck') && styles.struck,
            ]}
          >
            {title || NO_VALUE_TEXT}
          </Text>
        </View>
        <Tag {...tag} />
      </View>
      <SeparatorLine />
      <RecordRows rows={rows} muted={muted} />
      {rejectReason !== undefined && (
        <View style={[styles.reason, !!stamp && styles.besideStamp]}>
          <Text style={styles.reasonText} numberOfLines={2}>
            驳回原因：{rejectReason || NO_VALUE_TEXT}
          </Text>
        </View>
      )}
      {children}
      {(shownActions.length > 0 || note) && (
        <View style={styles.actions}>
          {note && <Text style={styles.note}>{note}</Text>}
          {shownActions.map(
            (action) =>
              action && <CardButton key={action.text} {...action} {...(action.plain && plainColors)} />,
          )}
        </View>
      )}
      {stamp && <Stamp word={stamp} style={styles.stamp} />}
    </Touchable>
  );
}

/**
 * Spread after the action's own props, so that these colours win over its `color`.
 */
const plainColors = { color: TEXT_COLOR.TEXT_VVI_COLOR, borderColor: BACKGROUND_COLOR.BACKGROUND_VII_COLOR };

/**
 * The stamp covers 140 units from the right edge. `besideStamp` therefore raises the reason's
 * right margin from 24 to 148, which leaves a gap of 8; change these sizes together. The stamp is
 * positioned absolutely, so it takes no space in the layout, and the card's hidden overflow clips
 * it at the rounded corner.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  head: {
    minHeight: scaleSize(88),
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
  },
  icon: { width: scaleSize(44), height: scaleSize(44) },
  title: { flex: 1 },
  titleText: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  mutedTitle: { color: TEXT_COLOR.TEXT_VVV_COLOR },
  struck: { textDecorationLine: 'line-through' },
  reason: {
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(24),
    paddingVertical: scaleSize(12),
    paddingHorizontal: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    borderRadius: scaleSize(8),
  },
  reasonText: {
    lineHeight: scaleSize(40),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  besideStamp: { marginRight: scaleSize(148) },
  note: {
    flex: 1,
    marginLeft: scaleSize(12),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_X_COLOR,
  },
  stamp: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: scaleSize(140),
    height: scaleSize(140),
    opacity: 0.6,
    // Long texts are drawn over the stamp.
    zIndex: -1,
    pointerEvents: 'none',
  },
  actions: {
    paddingHorizontal: scaleSize(12),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: scaleSize(88),
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
  },
});
