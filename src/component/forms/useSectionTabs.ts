import { useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';

/** A tapped title stays highlighted for at least `TAP_MS`, and until `REST_MS` after the scroll ends. */
const TAP_MS = 500;
const REST_MS = 150;

/** The tabs of a form's sections: scrolling highlights the current one, a tap scrolls to its section. */
export function useSectionTabs(titles: readonly string[], reveal: (section: ViewInstance) => void) {
  const sections = useRef(new Map<string, ViewInstance>());
  const tapHolds = useRef(0);
  const tapped = useRef(0);
  const [selected, setSelected] = useState(0);

  return {
    selected,
    select(index: number) {
      tapHolds.current = Date.now() + TAP_MS;
      tapped.current = index;
      setSelected(index);
      const section = sections.current.get(titles[index] ?? '');
      if (section) reveal(section);
    },
    /** Highlights the tab of the section at the form's top edge. */
    follow(edge: number, isAtEnd: boolean) {
      const now = Date.now();
      if (now < tapHolds.current) {
        tapHolds.current = Math.max(tapHolds.current, now + REST_MS);
        return;
      }
      const crossing = titles.findLastIndex((title) => {
        const section = sections.current.get(title);
        return section && section.getBoundingClientRect().top <= edge + 1;
      });
      // The last sections can't reach the top edge. For them, the tapped tab counts.
      setSelected(Math.max(0, crossing, isAtEnd ? tapped.current : 0));
    },
    register(title: string, section: ViewInstance | null) {
      if (section) sections.current.set(title, section);
      else sections.current.delete(title);
    },
  };
}
