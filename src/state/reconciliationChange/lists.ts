import { type DatedList, datedLists } from '@/store/datedLists';
import type { ReconciliationChangeRow } from './types';

export type ReconciliationChangeList = DatedList<ReconciliationChangeRow>;

/** The user's own changes, and everybody's. */
export type ReconciliationChangeKind = 'mineChange' | 'allChange';

export const reconciliationChangeLists = datedLists<ReconciliationChangeRow, ReconciliationChangeKind>(
  { mineChange: 'RE_CHANGE_LIST_MINE', allChange: 'RE_CHANGE_LIST_ALL' },
  [
    { status: 1, name: '待审核' },
    { status: 2, name: '审核通过' },
    { status: 3, name: '驳回' },
  ],
);
