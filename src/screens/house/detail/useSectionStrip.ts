import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance, ViewInstance } from 'react-native';
import { shieldTaps } from '@/component/zvComponent/overlays/Overlay';
import { NavigationService } from '@/core/NavigationService';

/**
 * A tapped tab stays selected while the page scrolls to its section: for at least `TAP_MS`, and until
 * `REST_MS` after the last scroll event.
 */
const TAP_MS = 500;
const REST_MS = 150;

/** A section counts as seen if this share of it is visible, or if it fills this share of the window. */
const SEEN_PART = 0.22;

/** A tab strip for the sections of a page: it follows the scrolling, and a tap scrolls to a section. */
export function useSectionStrip(titles: string[], stripHeight: number) {
  const scroller = useRef<ScrollViewInstance>(null);
  const head = useRef<ViewInstance>(null);
  const sections = useRef(new Map<string, ViewInstance>());
  const tapHolds = useRef(0);
  const scrolled = useRef(0);
  const [title, setTitle] = useState(titles[0]);

  /** Measures each time, because a section moves when one above it grows, and no event reports that. */
  const placeOf = (each: string) => {
    const section = sections.current.get(each)?.getBoundingClientRect();
    const page = head.current?.getBoundingClientRect();
    return section && page && { y: section.top - page.top, height: section.height };
  };

  /** The first section seen between `top` and `bottom`. If none is seen, the page's first section. */
  const seenTitle = (top: number, bottom: number) =>
    titles.find((each) => {
      const place = placeOf(each);
      if (!place) return false;
      const visible = Math.min(bottom, place.y + place.height) - Math.max(top, place.y);
      return visible >= SEEN_PART * Math.min(place.height, bottom - top);
    }) ?? titles[0];

  return {
    scroller,
    /** The ref of the page's top part, above the tab strip. */
    head,
    selected: Math.max(0, titles.indexOf(title ?? '')),
    select(index: number) {
      const tapped = titles[index] ?? '';
      tapHolds.current = Date.now() + TAP_MS;
      setTitle(tapped);
      // The page scrolls a section under the finger, unless the tabs already stick to its top.
      if (scrolled.current + 1 < (head.current?.getBoundingClientRect().height ?? 0)) shieldTaps(TAP_MS);
      const place = placeOf(tapped);
      if (place) scroller.current?.scrollTo({ y: place.y - stripHeight, animated: true });
    },
    follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, layoutMeasurement } = nativeEvent;
      scrolled.current = contentOffset.y;
      const now = Date.now();
      if (now < tapHolds.current) {
        tapHolds.current = Math.max(tapHolds.current, now + REST_MS);
        // Lets the user open another page while this one still scrolls to the tapped section.
        NavigationService.enablePushAction();
        return;
      }
      setTitle(seenTitle(contentOffset.y + stripHeight, contentOffset.y + layoutMeasurement.height));
    },
    section: (each: string) => (view: ViewInstance | null) => {
      if (view) sections.current.set(each, view);
      else sections.current.delete(each);
    },
  };
}
