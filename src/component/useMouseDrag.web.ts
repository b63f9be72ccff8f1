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

    const begin = ({ button, clientX }: MouseEvent) => {
      if (button !== 0) return;
      start = { x: clientX, left: row.scrollLeft };
      isDragged = false;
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
    };
    const end = () => {
      if (start && isDragged && pageWidth) {
        const moved = (row.scrollLeft - start.left) / pageWidth;
        const step = Math.abs(moved) > TURN_PART ? Math.sign(moved) : 0;
        const page = Math.round(start.left / pageWidth) + step;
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
