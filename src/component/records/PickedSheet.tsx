/*
 * Lets the user untick records in a draft copy of the selection, which the caller receives only on
 * confirmation. `PickedSheet` draws a `PickRow` for each original row and keeps the ticked ones in
 * its own state; cancelling closes the sheet without reporting them. `PickRow` and `PickedText`
 * hold no state and are exported, so a record can look the same outside the sheet.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { ZVModalBox } from '@/component/zvComponent/overlays/ZVModalBox';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { Tick } from './Tick';

export interface PickSummary {
  title?: string | null;
  detail?: string | null;
  picture?: ReactNode;
}

interface PickedSheetProps<Row> {
  /**
   * Fixes which rows are listed and in what order. Unticked rows stay visible, so they can be
   * ticked again before confirming.
   */
  rows: Row[];
  summary: (row: Row) => PickSummary;
  /**
   * Called with the number of rows still ticked, so the sheet's title follows each tap.
   */
  countText: (count: number) => string;
  confirmText?: string;
  /** Receives the rows that are still ticked. */
  onConfirm: (rows: Row[]) => void;
  /**
   * `PickBar` unmounts the sheet here, which discards the draft; the next review starts from the
   * current picks.
   */
  onClosed: () => void;
}

/** A sheet of picked records, from which some can be removed. */
export function PickedSheet<Row>(props: PickedSheetProps<Row>) {
  const { rows, summary, countText, confirmText = '确定', onConfirm, onClosed } = props;
  // `rows` is only the initial value, so a later change of the prop doesn't alter the ticks. Rows
  // are compared by identity, not by key. A row that is ticked again goes to the end: unticking
  // and reticking a in [a, b, c] gives [b, c, a], which is also the order `onConfirm` receives.
  const [kept, setKept] = useState(rows);
  return (
    <ZVModalBox
      isOpen
      onClosed={onClosed}
      entry="bottom"
      coverScreen
      style={styles.sheet}
      contentView={(close) => (
        <>
          <View style={styles.head}>
            <HeadButton text="取消" color={TEXT_COLOR.TEXT_VVIII_COLOR} onPress={close} />
            <Text style={styles.headTitle}>{countText(kept.length)}</Text>
            <HeadButton
              text={confirmText}
              color={THEME_COLOR}
              onPress={() => {
                // May pass an empty array, if all rows were unticked.
                onConfirm(kept);
                close();
              }}
            />
          </View>
          <ScrollView contentContainerStyle={styles.rows}>
            {[...rows.entries()].map(([position, row]) => (
              <PickRow
                key={position}
                {...summary(row)}
                picked={kept.includes(row)}
                onPress={() =>
                  setKept(kept.includes(row) ? kept.filter((other) => other !== row) : [...kept, row])
                }
              />
            ))}
          </ScrollView>
        </>
      )}
    />
  );
}

const HeadButton = ({ text, color, onPress }: { text: string; color: string; onPress: () => void }) => (
  <Touchable style={styles.headButton} onPress={onPress} accessibilityRole="button">
    <Text style={[styles.headText, { color }]}>{text}</Text>
  </Touchable>
);

interface PickRowProps extends PickSummary {
  /**
   * False still counts as given and shows an empty checkbox. Only undefined turns the row into a
   * plain button.
   */
  picked?: boolean;
  onPress?: () => void;
}

/** A record in a plain list. It has a checkbox if `picked` is given. */
export const PickRow = ({ title, detail, picture, picked, onPress }: PickRowProps) => (
  <Touchable
    role={picked === undefined ? 'button' : 'checkbox'}
    aria-checked={picked}
    aria-label={title ?? undefined}
    onPress={onPress}
  >
    <SeparatorLine />
    <View style={styles.row}>
      {picture}
      <PickedText title={title} detail={detail} />
      {picked !== undefined && <Tick on={picked} />}
    </View>
  </Touchable>
);

/**
 * Null, undefined and '' all show `NO_VALUE_TEXT`, so both lines are present in each row. The
 * detail is cut to one line, while a long title wraps and makes the row taller.
 */
export const PickedText = ({ title, detail }: PickSummary) => (
  <View style={styles.texts}>
    <Text style={styles.title}>{title || NO_VALUE_TEXT}</Text>
    <Text style={styles.detail} numberOfLines={1}>
      {detail || NO_VALUE_TEXT}
    </Text>
  </View>
);

/**
 * Used for the head's height and in the sheet's `maxHeight`, which have to agree.
 */
const HEAD = scaleSize(80);
/**
 * Space planned for one row including its `SeparatorLine`, which is why the row's own minimum is
 * `ROW - 1`.
 */
const ROW = scaleTextHeight(100);

/**
 * The sheet grows to the head plus eight rows of minimum height, then its content scrolls; taller
 * rows mean that fewer fit. The bottom inset is added to `maxHeight` and again as padding inside
 * the scroll view, so the last row can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: HEAD + 8 * ROW + windowInsets.bottom,
    borderTopLeftRadius: scaleSize(24),
    borderTopRightRadius: scaleSize(24),
    overflow: 'hidden',
  },
  rows: { paddingBottom: windowInsets.bottom },
  head: { height: HEAD, flexDirection: 'row', alignItems: 'center' },
  headButton: { height: HEAD, paddingHorizontal: scaleSize(32), justifyContent: 'center' },
  headText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  headTitle: {
    flex: 1,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  row: {
    minHeight: ROW - 1,
    paddingVertical: scaleSize(12),
    paddingHorizontal: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
  },
  texts: { flex: 1 },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  detail: {
    marginTop: scaleSize(4),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
