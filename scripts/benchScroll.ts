/** How smoothly a long list scrolls. */
import type { Browser } from 'playwright-core';
import { startBackend } from '../backend/server.ts';
import type {} from '../src/shell/testAccess.ts';
import type { BenchResult } from './bench.ts';

const SLOWDOWN = 4;
const FRAME_MS = 20;
const MIN_IN_TIME = 0.95;

/** Runs in the page: notes every frame until the list stands at its end. */
function watchFrames(firstRow: string) {
  let scroller = document.evaluate(`//*[text()="${firstRow}"]`, document).iterateNext()?.parentElement;
  while (scroller && scroller.scrollHeight <= scroller.clientHeight * 10) scroller = scroller.parentElement;
  if (!scroller) throw new Error('no long list');
  const list = scroller;
  const { left, top, width, height } = list.getBoundingClientRect();
  const frames: { time: number; isBlank: boolean }[] = [];

  return new Promise<typeof frames>((resolve) => {
    let last = performance.now();
    const note = (now: number) => {
      const middle = document.elementFromPoint(left + width * 0.6, top + height / 2);
      frames.push({ time: now - last, isBlank: !middle?.closest('[data-row]') });
      last = now;
      if (list.scrollTop + list.clientHeight < list.scrollHeight - 200) requestAnimationFrame(note);
      else resolve(frames);
    };
    requestAnimationFrame(note);
  });
}
