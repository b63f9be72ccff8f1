/*
 * Tells pending corrections from settled ones and gives each state its text and colour.
 */
import { TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import type { CorrectionListRow } from './types';

type WithStatus = Pick<CorrectionListRow, 'correctStatus'>;

/**
 * Number accepts both 1 and '1'. Null becomes 0 and undefined NaN, so neither counts as pending.
 */
export const isPending = ({ correctStatus }: WithStatus) => Number(correctStatus) === 1;

export const isSettled = ({ correctStatus }: WithStatus) => Number(correctStatus) === 2;

export const pendingLook = { text: '待处理', color: THEME_COLOR };
export const settledLook = { text: '处理完成', color: TEXT_COLOR.TEXT_VVII_COLOR };
