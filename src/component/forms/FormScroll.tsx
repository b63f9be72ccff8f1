import { createContext, type ReactNode, useRef } from 'react';
import {
  Platform,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  // biome-ignore lint/style/noRestrictedImports: only it knows which field has the focus
  TextInput,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { useCoveredHeight } from './useCoveredHeight';
import { useSectionTabs } from './useSectionTabs';

/** Scrolls a `FormScroll` to its fields and section titles. */
export const FormScrollContext = createContext({
  /** Scrolls a row into view. */
  reveal(_row: ViewInstance) {},
  placeSection(_title: string, _section: ViewInstance | null) {},
});

interface FormScrollProps {
  children: ReactNode;
  /** Titles of sections, shown as tabs above the rows. */
  tabs?: readonly string[];
  /** Stays below the rows, and above the keyboard. */
  bar?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A form's scrolling body and its bar. The keyboard covers neither the bar nor the focused field. */
export function FormScroll({ children, tabs = [], bar, style }: FormScrollProps) {
  const scroller = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewInstance>(null);
  const area = useRef<ViewInstance>(null);
  const covered = useCoveredHeight(area);

  const scrollTo = (view: ViewInstance, above: number) => {
    const top = content.current?.getBoundingClientRect().top ?? 0;
    const y = Math.max(0, view.getBoundingClientRect().top - top - above);
    scroller.current?.scrollTo({ y, animated: true });
  };
  const sections = useSectionTabs(tabs, (section) => scrollTo(section, 0));
  const page = {
    reveal: (row: ViewInstance) => scrollTo(row, ABOVE),
    placeSection: sections.register,
  };
  const revealTyped = () => {
    const field = covered > 0 && TextInput.State.currentlyFocusedInput();
    if (field) page.reveal(field);
  };
  /** The bar ends with an empty strip of this height. The keyboard may cover it. */
  const spared = bar ? windowInsets.bottom : 0;
  return (
    <View ref={area} style={styles.area} collapsable={false}>
      {tabs.length > 0 && (
        <TabStrip
          items={tabs.map((title) => ({ title }))}
          selected={sections.selected}
          onSelect={sections.select}
          scrollable
        />
      )}
      <ScrollView
        ref={scroller}
        style={[styles.rows, style]}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={DISMISS_MODE}
        // Higher values could drop the last scroll event.
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          if (tabs.length === 0) return;
          const top = content.current?.getBoundingClientRect().top ?? 0;
          const isAtEnd = contentOffset.y + layoutMeasurement.height > contentSize.height - 2;
          sections.follow(top + contentOffset.y, isAtEnd);
        }}
        onLayout={revealTyped}
      >
        <View ref={content} collapsable={false}>
          <FormScrollContext value={page}>{children}</FormScrollContext>
        </View>
      </ScrollView>
      {bar}
      <View style={{ height: Math.max(0, covered - spared) }} />
    </View>
  );
}

/** Browsers scroll to a focused field by themselves; that must not remove the focus. */
const DISMISS_MODE = Platform.OS === 'web' ? 'none' : 'on-drag';

/** The space kept above a revealed row. */
const ABOVE = scaleSize(96);

const styles = StyleSheet.create({
  area: { flex: 1 },
  rows: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
