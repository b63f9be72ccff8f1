import { type RefObject, useEffect } from 'react';
import type { DraggedRow } from './useMouseDrag';

/** Dragging further than this isn't a click. */
const CLICK_DISTANCE = 5;
/** Dragging further than this share of a page's width turns the page. */
const TURN_PART = 0.2;

/** Scrolls a row by mouse drag. With `pageWidth`, the row snaps to whole pages. */
export function useMouseDrag(scroller: RefObject<DraggedRow | null>, pageWidth?: number) {
  useEffect(() => {
    const row = scroller.current?.getScrollableNode() as unknown as HTMLElement | undefined;
    if (!row) return;
    const stop = new AbortController();
    const { signal } = stop;
    let start: { x: number; left: number } | undefined;
    let isDragged = false;
    /** How far the mouse has scrolled the row. An endless row may have jumped since. */
    let scrolled = 0;

    const begin = ({ button, clientX }: MouseEvent) => {
      if (button !== 0) return;
      start = { x: clientX, left: row.scrollLeft };
      isDragged = false;
      scrolled = 0;
    };
    const move = (event: MouseEvent) => {
      if (!start) return;
      // A menu may have taken the release.
      if (event.buttons === 0) return end();
      const moved = start.x - event.clientX;
      isDragged ||= Math.abs(moved) > CLICK_DISTANCE;
      if (!isDragged) return;
      row.style.scrollSnapType = 'none';
      row.scrollLeft = start.left + moved;
      scrolled = row.scrollLeft - start.left;
    };
    const end = () => {
      if (start && isDragged && pageWidth) {
        const step = Math.abs(scrolled) > TURN_PART * pageWidth ? Math.sign(scrolled) : 0;
        const page = Math.round((row.scrollLeft - scrolled) / pageWidth) + step;
        scroller.current?.scrollTo?.({ x: page * pageWidth, animated: true });
      }
      start = undefined;
    };
    const snap = () => {
      if (!start) row.style.scrollSnapType = '';
    };
    const click = (event: MouseEvent) => {
      if (isDragged) event.stopPropagation();
    };

    row.addEventListener('mousedown', begin, { signal });
    row.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
    row.addEventListener('click', click, { signal, capture: true });
    row.addEventListener('scrollend', snap, { signal });
    window.addEventListener('mousemove', move, { signal });
    window.addEventListener('mouseup', end, { signal });
    return () => stop.abort();
  }, [scroller, pageWidth]);
}
