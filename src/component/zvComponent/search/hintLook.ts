import { scaleSize } from '@/utils/ScreenUtil';

const SMALLEST = scaleSize(22);

/** Shrinks a long hint, down to a legible size, so that all it names fits into the search field. */
export const hintLook = (hint = '', size: number, room: number) => ({
  fontSize: Math.max(SMALLEST, Math.min(size, scaleSize(room / Math.max(hint.length, 1)))),
});
