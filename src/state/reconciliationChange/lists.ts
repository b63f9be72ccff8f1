/*
 * Defines the two stored lists of reconciliation changes, which share one row type and one set of
 * status choices.
 */
import { type DatedList, datedLists } from '@/store/datedLists';
import type { ReconciliationChangeRow } from './types';

export type ReconciliationChangeList = DatedList<ReconciliationChangeRow>;

/** The user's own changes, and everybody's. */
export type ReconciliationChangeKind = 'mineChange' | 'allChange';

/**
 * The code for invalid has no entry among the choices below, so the lists offer no filter for it.
 */
export const changeCodes = { pending: 1, passed: 2, rejected: 3, invalid: 4 } as const;

export const reconciliationChangeLists = datedLists<ReconciliationChangeRow, ReconciliationChangeKind>(
  { mineChange: 'RE_CHANGE_LIST_MINE', allChange: 'RE_CHANGE_LIST_ALL' },
  [
    { status: changeCodes.pending, name: '待审核' },
    { status: changeCodes.passed, name: '审核通过' },
    { status: changeCodes.rejected, name: '驳回' },
  ],
);
