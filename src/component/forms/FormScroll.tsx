import {
  type ComponentRef,
  createContext,
  type ReactNode,
  type RefObject,
  useEffect,
  useRef,
  useState,
} from 'react';
import {
  Keyboard,
  type KeyboardEvent,
  Platform,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
  View,
} from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

type ViewRef = ComponentRef<typeof View>;

/** Scrolls a row of the form into sight. */
export const RevealContext = createContext<(row: ViewRef) => void>(() => undefined);

interface FormScrollProps extends Pick<ScrollViewProps, 'onScroll'> {
  children: ReactNode;
  /** Stays below the rows, and above the keyboard. */
  bar?: ReactNode;
}

/** The scrolling body of a form and its bar. The keyboard covers neither the bar nor the field being typed in. */
export function FormScroll({ children, bar, onScroll }: FormScrollProps) {
  const scroller = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewRef>(null);
  const area = useRef<ViewRef>(null);
  const covered = useCoveredHeight(area);

  const reveal = (row: ViewRef) => {
    if (!content.current) return;
    row.measureLayout(content.current, (_, y) =>
      scroller.current?.scrollTo({ y: Math.max(0, y - ABOVE), animated: true }),
    );
  };
  return (
    <View ref={area} style={styles.area} collapsable={false}>
      <ScrollView
        ref={scroller}
        style={styles.rows}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        scrollEventThrottle={50}
        onScroll={onScroll}
        onLayout={() => {
          const field = covered > 0 && TextInput.State.currentlyFocusedInput();
          if (field) reveal(field);
        }}
      >
        <View ref={content} collapsable={false}>
          <RevealContext value={reveal}>{children}</RevealContext>
        </View>
      </ScrollView>
      {bar}
      <View style={{ height: covered }} />
    </View>
  );
}

/** The part of a view, from its lower edge, over which the keyboard lies. */
function useCoveredHeight(area: RefObject<ViewRef | null>) {
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    const follow = (event: KeyboardEvent) =>
      area.current?.measureInWindow((_, y, __, height) => {
        Keyboard.scheduleLayoutAnimation(event);
        setCovered(Math.max(0, y + height - event.endCoordinates.screenY));
      });
    const subscriptions = isIos
      ? [Keyboard.addListener('keyboardWillChangeFrame', follow)]
      : [
          Keyboard.addListener('keyboardDidShow', follow),
          Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
        ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [area]);
  return covered;
}

const isIos = Platform.OS === 'ios';

/** What stays in sight above a revealed row. */
const ABOVE = scaleSize(96);

const styles = StyleSheet.create({
  area: { flex: 1 },
  rows: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
