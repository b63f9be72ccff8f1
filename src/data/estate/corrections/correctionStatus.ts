/*
 * Holds the codes of a correction's status, the tests for them and their display texts and
 * colours.
 */
import { TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import type { CorrectionListRow } from './types';

export const correctionCodes = { pending: 1, settled: 2 } as const;

type WithStatus = Pick<CorrectionListRow, 'correctStatus'>;

/**
 * The code may arrive as a number or a numeric string, hence `Number`. A missing status becomes
 * NaN and is neither pending nor settled.
 */
export const isPending = ({ correctStatus }: WithStatus) => Number(correctStatus) === correctionCodes.pending;

export const isSettled = ({ correctStatus }: WithStatus) => Number(correctStatus) === correctionCodes.settled;

export const pendingLook = { text: '待处理', color: THEME_COLOR };
export const settledLook = { text: '处理完成', color: TEXT_COLOR.TEXT_VVII_COLOR };
