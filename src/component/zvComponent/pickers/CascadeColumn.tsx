/*
 * Draws one scrolling column of radio rows, and holds the "不限" entry and the loose comparison of
 * values that go with it. The column doesn't keep the choice: it marks the row given as `chosen`
 * and reports presses by index. All it remembers is whether it has already placed itself at the
 * chosen row; after that, only the user or `scrollToTop` scrolls it.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  Text,
  type ViewStyle,
} from 'react-native';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import type { ImageSource } from '../images';
import { Touchable } from '../Touchable';

/** The "不限" entry: no restriction at its level. */
export const anyItem = { value: 0, label: '不限' };

/** `5` equals `'5'`, and a missing value equals 0, the value of `anyItem`. */
export const isSameValue = (a: unknown, b: unknown) => String(a || 0) === String(b || 0);

export interface CascadeColumnHandle {
  scrollToTop(): void;
}

interface CascadeColumnProps {
  ref?: Ref<CascadeColumnHandle>;
  texts: readonly string[];
  /** The chosen row's index. The column opens scrolled to that row. */
  chosen: number;
  onPress: (index: number) => void;
  /** Icon for the chosen row. Only the last column has it. */
  check?: ImageSource;
  style?: StyleProp<ViewStyle>;
}

export function CascadeColumn({ ref, texts, chosen, onPress, check, style }: CascadeColumnProps) {
  const scroll = useRef<ScrollViewInstance>(null);
  const placed = useRef(false);
  useImperativeHandle(
    ref,
    () => ({ scrollToTop: () => scroll.current?.scrollTo({ y: 0, animated: true }) }),
    [],
  );

  // Runs when the content has a size, since before that there is nothing to scroll. Later size
  // changes, such as other rows after a press in a neighbouring column, mustn't move it again.
  // Index 3 scrolls by three row heights; 0 and -1, for no chosen row, stay at the top.
  const showChosen = () => {
    if (placed.current) return;
    placed.current = true;
    if (chosen > 0) scroll.current?.scrollTo({ y: chosen * ROW, animated: false });
  };
  return (
    <ScrollView
      ref={scroll}
      style={[check ? styles.last : styles.leading, style]}
      onContentSizeChange={showChosen}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {texts.map((text, index) => {
        const isChosen = index === chosen;
        return (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: a row's key is its position
            key={index}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onPress(index)}
            style={[styles.row, isChosen && styles.chosenRow]}
          >
            <Text style={[styles.text, isChosen && styles.chosenText]} numberOfLines={1}>
              {text}
            </Text>
            {isChosen && check && <Image source={check} style={styles.check} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

export const cascadeStyles = StyleSheet.create({ columns: { flexDirection: 'row' } });

/**
 * Fixed, so that an index turns into a scroll offset without measuring. Must stay above `styles`,
 * which reads it while the module loads.
 */
const ROW = scaleSize(70);

/**
 * With a basis of 0, widths depend on the grow factors and not on the texts: 1 to 2.5 gives the
 * last column five sevenths.
 */
const styles = StyleSheet.create({
  leading: { flexGrow: 1, flexBasis: 0, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  last: { flexGrow: 2.5, flexBasis: 0, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  row: { height: ROW, flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(24) },
  chosenRow: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  chosenText: { color: TEXT_COLOR.TEXT_ORANGE_COLOR, fontWeight: '600' },
  check: { width: scaleSize(40), height: scaleSize(40) },
});
