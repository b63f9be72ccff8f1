import { scaleSize } from '@/utils/ScreenUtil';

const SMALLEST = scaleSize(22);

/** Shrinks a long placeholder so that it fits into the search field, but keeps it legible. */
export const hintLook = (hint = '', size: number, room: number) => ({
  fontSize: Math.max(SMALLEST, Math.min(size, scaleSize(room / Math.max(hint.length, 1)))),
});
