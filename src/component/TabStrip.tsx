/*
 * Draws a row of tabs in one of six looks, either sharing the width or scrolling sideways. The
 * parent owns the selection: a tap goes through `press` to `onSelect`, and the row follows once
 * `selected` changes. In a scrolling row, layout events record the sizes of the row and its titles
 * in refs, from which `centre` finds the scroll position and `lookForCuts` the edges that need a
 * fade. Since these events may arrive in varying order, several of them call `centre` again, and
 * `centredAt` tells whether the selected title has moved since.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { DOUBLE_TAP_MS } from '@/component/zvComponent/overlays/DoubleTapGuard';
import { Touchable } from '@/component/zvComponent/Touchable';
import { scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { useMouseDrag } from './useMouseDrag';

interface TabItem {
  title: string;
  /**
   * With `showCount`, a missing count is shown as 0, as in "Title(0)".
   */
  count?: number | string;
}

interface TabStripProps {
  items: readonly TabItem[];
  selected: number;
  onSelect: (index: number) => void;
  /** "text" is for page headers: it has no background and no underline. */
  variant?: 'text' | 'pill' | 'underline' | 'chip' | 'fill' | 'dark';
  showCount?: boolean;
  /** Lets the row scroll. Otherwise the titles share its width. */
  scrollable?: boolean;
  /** Scrolls the row by this many points instead of to the selected title. Users then can't swipe it. */
  offset?: number;
  /** Runs immediately on a tap; `onSelect` follows after `selectDelay` milliseconds. */
  onPress?: (index: number) => void;
  selectDelay?: number;
  /** Ignores further taps for this many milliseconds after a tap. */
  restTime?: number;
  /** Runs on each scroll event near the end of the row. */
  onEndReached?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function TabStrip(props: TabStripProps) {
  const {
    items,
    selected,
    variant = 'underline',
    showCount,
    scrollable,
    offset,
    selectDelay = 0,
    restTime = 0,
  } = props;
  const scroll = useRef<ScrollViewInstance>(null);
  const width = useRef(0);
  // The titles' positions by index, as measured. An entry is missing until its title has been laid
  // out, and `centre` then doesn't scroll unless there is an `offset`.
  const places = useRef<{ x: number; width: number }[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const centring = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Minus infinity makes the time since the last tap infinite, so the first tap is never ignored
  // and the first centring never waits.
  const lastTap = useRef(Number.NEGATIVE_INFINITY);
  // Drops a delayed `onSelect` if the strip disappears before it is due.
  useEffect(() => () => clearTimeout(timer.current), []);
  useMouseDrag(scroll);
  /** For each edge, whether titles are hidden beyond it. */
  const [isCut, setCut] = useState({ left: false, right: false });
  const fullWidth = useRef(0);
  const scrolled = useRef(0);
  /** Where the selected title was when the row last scrolled to it. */
  const centredAt = useRef<number>(undefined);
  // Allows one point for rounding. With a row of 360 and titles of 500, position 0 gives 360 <
  // 499, so the right edge is cut; at 140, 500 < 499 fails and only the left one is. State is set
  // only if an edge changes, as a new object would re-render the strip on each scroll event.
  const lookForCuts = (x = scrolled.current) => {
    scrolled.current = x;
    const left = x > 1;
    const right = x + width.current < fullWidth.current - 1;
    if (left !== isCut.left || right !== isCut.right) setCut({ left, right });
  };

  const centre = (index: number, animated: boolean) => {
    // The latest call wins: an earlier one that is still waiting would scroll to an outdated
    // title.
    clearTimeout(centring.current);
    const rest = DOUBLE_TAP_MS - Math.abs(Date.now() - lastTap.current);
    // Scrolling at once could bring another title under the finger before a double tap's second tap.
    if (rest > 0) {
      centring.current = setTimeout(() => centre(index, true), rest);
      return;
    }
    const place = places.current[index];
    // Remembered even if nothing scrolls below. Undefined means that the title wasn't measured
    // yet, so its first layout centres it.
    centredAt.current = place?.x;
    // A title at 300 with a width of 80, in a row of 360, gives 300 + 40 - 180 = 160, which puts
    // its middle at the row's middle. An `offset` needs no measurements and takes precedence.
    if (offset !== undefined) scroll.current?.scrollTo({ x: offset, animated });
    else if (place && width.current)
      scroll.current?.scrollTo({ x: place.x + place.width / 2 - width.current / 2, animated });
  };
  // An effect event, so the effect below calls the latest `centre` without running again on each
  // render.
  const follow = useEffectEvent((index: number) => centre(index, true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new offset scrolls the row too
  useEffect(() => follow(selected), [selected, offset]);

  const press = (index: number) => {
    const now = Date.now();
    // `Math.abs` keeps a clock that has been set back from blocking taps: an hour's jump counts as
    // an hour's wait. An ignored tap returns before `lastTap` is set, so it doesn't prolong the
    // rest.
    if (Math.abs(now - lastTap.current) < restTime) return;
    lastTap.current = now;
    props.onPress?.(index);
    // A further tap replaces the pending selection. With a `selectDelay` of 300 and no `restTime`,
    // taps at 0 and 200 ms run `onPress` twice, but `onSelect` once, at 500 ms.
    clearTimeout(timer.current);
    // Without a delay, the selection is made within the press itself, not in a later timer.
    if (selectDelay === 0) return props.onSelect(index);
    timer.current = setTimeout(() => props.onSelect(index), selectDelay);
  };

  const look = looks[variant];
  const tabs = items.map(({ title, count }, index) => {
    const isSelected = index === selected;
    return (
      <Touchable
        // biome-ignore lint/suspicious/noArrayIndexKey: tabs are identified by their position
        key={index}
        role="tab"
        aria-selected={isSelected}
        onPress={() => press(index)}
        onLayout={({ nativeEvent }) => {
          places.current[index] = nativeEvent.layout;
          // Recentres if the selected title has moved, for example because a count before it grew.
          // Comparing with `centredAt` leaves the user's scroll position alone if only the width
          // has changed.
          if (scrollable && index === selected && nativeEvent.layout.x !== centredAt.current)
            centre(selected, false);
        }}
        style={[styles.tab, !scrollable && (variant === 'text' ? styles.fitted : styles.share)]}
      >
        <View style={[look.box, isSelected && look.selectedBox]}>
          {isSelected && variant === 'pill' && (
            <LinearGradient
              colors={['#FF8A4F', 'rgba(255,255,255,0.1)']}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.pill}
            />
          )}
          <Text
            style={[styles.text, look.text, isSelected && [styles.bold, look.selectedText]]}
            numberOfLines={1}
            maxFontSizeMultiplier={variant === 'text' ? 1.1 : undefined}
          >
            {title}
            {showCount && `(${count ?? 0})`}
          </Text>
          {isSelected && variant === 'underline' && <View style={styles.underline} />}
        </View>
      </Touchable>
    );
  });

  // Here `scroll` stays empty, so the calls in `centre` do nothing.
  if (!scrollable) {
    return (
      <View style={[styles.strip, look.strip, props.style]} role="tablist">
        {tabs}
      </View>
    );
  }
  return (
    <View style={[styles.scroll, look.strip, props.style]}>
      <ScrollView
        ref={scroll}
        horizontal
        // Lets the row scroll inside a page that can be swiped.
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        scrollEnabled={offset === undefined}
        showsHorizontalScrollIndicator={false}
        role="tablist"
        contentContainerStyle={[styles.content, look.content]}
        onLayout={({ nativeEvent }) => {
          width.current = nativeEvent.layout.width;
          centre(selected, false);
          lookForCuts(0);
        }}
        onContentSizeChange={(size) => {
          // Must be set before `lookForCuts` below, which compares against it.
          fullWidth.current = size;
          // Keeps the user's place if titles are added at the end.
          if (centredAt.current === undefined || centredAt.current !== places.current[selected]?.x)
            centre(selected, false);
          lookForCuts();
        }}
        scrollEventThrottle={16}
        // The user scrolls the row instead.
        onTouchMove={() => clearTimeout(centring.current)}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) => {
          lookForCuts(contentOffset.x);
          // The end counts as near from a tenth of the row's width before it. With a row of 360
          // and titles of 1000, that is past 604, while the row can scroll to 640.
          if (contentOffset.x + layoutMeasurement.width * 1.1 > contentSize.width) props.onEndReached?.();
        }}
      >
        {tabs}
      </ScrollView>
      {variant !== 'dark' && isCut.left && <Fade side="left" />}
      {variant !== 'dark' && isCut.right && <Fade side="right" />}
    </View>
  );
}

/** Fades out a title at the row's edge, instead of cutting it within a character. */
const Fade = ({ side }: { side: 'left' | 'right' }) => (
  <LinearGradient
    colors={[TEXT_COLOR.TEXT_WHITE_VII_COLOR, '#FFFFFF00']}
    start={{ x: side === 'left' ? 0 : 1, y: 0 }}
    end={{ x: side === 'left' ? 1 : 0, y: 0 }}
    style={[styles.fade, { [side]: 0 }]}
  />
);

/**
 * These constants must stay above `looks`, which reads them as soon as the module loads. `styles`
 * can come last because it is read only during rendering.
 */
const box = {
  height: scaleTextHeight(56),
  paddingHorizontal: scaleSize(24),
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: scaleSize(4),
} as const;
const plain = { height: scaleSize(84), alignItems: 'center', justifyContent: 'center' } as const;
const white = { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR };
const grey = { color: TEXT_COLOR.TEXT_VVV_COLOR };
const dark = { color: TEXT_COLOR.TEXT_VVI_COLOR };
const orange = { color: TEXT_COLOR.TEXT_ORANGE_COLOR };

/**
 * The selected styles are laid over the basic ones, so they need to hold only what differs.
 */
interface Look {
  strip?: object;
  content?: object;
  box: object;
  selectedBox?: object;
  text: object;
  selectedText: object;
}

/**
 * The `Record` type makes a variant without a look a compile error.
 */
const looks: Record<NonNullable<TabStripProps['variant']>, Look> = {
  text: { content: { flexGrow: 1, justifyContent: 'center' }, box: plain, text: dark, selectedText: orange },
  pill: { strip: white, box: plain, text: grey, selectedText: dark },
  underline: { strip: white, box: plain, text: grey, selectedText: orange },
  chip: {
    strip: white,
    box: { ...box, ...white, borderWidth: StyleSheet.hairlineWidth, borderColor: LINE_COLOR.LINE_DDDDDD },
    selectedBox: {
      backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFECE3,
      borderColor: LINE_COLOR.LINE_FF6010,
    },
    text: grey,
    selectedText: orange,
  },
  fill: {
    strip: white,
    box: { ...box, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
    selectedBox: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFECE3 },
    text: grey,
    selectedText: orange,
  },
  dark: {
    strip: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR },
    box,
    selectedBox: { backgroundColor: TEXT_COLOR.TEXT_VVI_COLOR },
    text: { color: TEXT_COLOR.TEXT_VVIII_COLOR },
    selectedText: { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  },
};

/**
 * `fade` lets touches through, so a title beneath it can still be tapped.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row' },
  scroll: { flexGrow: 0, flexShrink: 0 },
  content: { paddingHorizontal: scaleSize(16) },
  fade: { position: 'absolute', top: 0, bottom: 0, width: scaleSize(48), pointerEvents: 'none' },
  tab: { height: scaleSize(88), justifyContent: 'center', paddingHorizontal: scaleSize(16) },
  share: { flex: 1 },
  /** Titles grow or shrink to fill the header. */
  fitted: { flexGrow: 1, flexShrink: 1, paddingHorizontal: scaleSize(8) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  bold: { fontWeight: FONT_WEIGHT },
  pill: {
    position: 'absolute',
    bottom: scaleSize(22),
    width: scaleSize(110),
    height: scaleSize(18),
    borderRadius: scaleSize(9),
  },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: scaleSize(64),
    height: scaleSize(6),
    borderRadius: scaleSize(3),
    backgroundColor: TEXT_COLOR.TEXT_ORANGE_COLOR,
  },
});
