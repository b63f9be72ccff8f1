import { scaleSize } from '@/utils/ScreenUtil';

const SMALLEST = scaleSize(22);

/**
 * Hints name all that can be searched for. Since a field cuts what is too long, a long one is written smaller, as long
 * as it can be read.
 */
export const hintLook = (hint = '', size: number, room: number) => ({
  fontSize: Math.max(SMALLEST, Math.min(size, scaleSize(room / Math.max(hint.length, 1)))),
});
