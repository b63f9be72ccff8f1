/*
 * Draws a short text in one of two forms, depending on whether a background colour is given, and
 * offers ready colour pairs that fit its props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

export interface TagLook {
  /** Without a text there is no tag. */
  text?: string | null;
  /** Grey text after `text`. */
  aside?: string;
  color?: string;
  backgroundColor?: string;
}

export const tagColors = {
  role: { color: TEXT_COLOR.TEXT_BLUE_CARD_COLOR, backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR },
  customer: { color: TEXT_COLOR.TEXT_BLUE_VV_COLOR, backgroundColor: BACKGROUND_COLOR.BACKGROUND_E4F1FF },
  plain: { color: TEXT_COLOR.TEXT_VVV_COLOR, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
} as const;

/** A short text on a coloured background, or just in colour. */
export function Tag({ text, aside, color, backgroundColor }: TagLook) {
  // An empty string counts as no text too, so an `aside` alone draws nothing.
  if (!text) return null;
  // Later styles win: with a background, `small` replaces the font size of `word`. The nested
  // `aside` inherits the size and changes only the colour.
  const word = (
    <Text style={[styles.word, !!backgroundColor && styles.small, { color }]} numberOfLines={1}>
      {text}
      {!!aside && <Text style={styles.aside}>{aside}</Text>}
    </Text>
  );
  // Without a background, the bare text is returned, with no padding or minimum height around it.
  return backgroundColor ? <View style={[styles.ground, { backgroundColor }]}>{word}</View> : word;
}

const styles = StyleSheet.create({
  word: { flexShrink: 0, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  small: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE },
  aside: { color: TEXT_COLOR.TEXT_VVIII_COLOR },
  ground: {
    flexShrink: 0,
    minHeight: scaleSize(36),
    paddingHorizontal: scaleSize(12),
    justifyContent: 'center',
    borderRadius: scaleSize(4),
  },
});
