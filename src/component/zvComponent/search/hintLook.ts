import { scaleSize } from '@/utils/ScreenUtil';

/** Hints name all that can be searched for. Since a field cuts what is too long, a long one is written smaller. */
export const hintLook = (hint = '', size: number, room: number) => ({
  fontSize: Math.min(size, scaleSize(room / Math.max(hint.length, 1))),
});
