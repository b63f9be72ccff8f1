/*
 * Lays out one entry of a history list: an optional picture, title and time in the middle, and the
 * caller's content at the right end. `Amount` is the bold figure that callers place there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { known } from '../exchangeTexts';

interface HistoryRowProps {
  /** A picture to the left of the texts. */
  leading?: ReactNode;
  /**
   * May be empty: `known` then puts a placeholder in its place, so callers pass the field as it
   * is.
   */
  title: string | null | undefined;
  time: string | null | undefined;
  /** Shown at the right end. */
  children: ReactNode;
}

/**
 * The texts take up the remaining width, which pushes `children` to the right, and a long title is
 * cut to one line.
 */
export const HistoryRow = ({ leading, title, time, children }: HistoryRowProps) => (
  <View style={styles.row}>
    {leading}
    <View style={styles.texts}>
      <Text style={styles.title} numberOfLines={1}>
        {known(title)}
      </Text>
      <Text style={styles.time}>{known(time)}</Text>
    </View>
    {children}
  </View>
);

/**
 * The caller formats the text, including any sign, and picks the colour.
 */
export const Amount = ({ text, colour }: { text: string; colour: string }) => (
  <Text style={[styles.amount, { color: colour }]}>{text}</Text>
);

const styles = StyleSheet.create({
  row: {
    minHeight: scaleSize(140),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    paddingVertical: scaleSize(20),
    paddingHorizontal: scaleSize(24),
  },
  texts: { flex: 1, gap: scaleSize(12) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  amount: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: 'bold' },
});
