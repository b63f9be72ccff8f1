import { type DatedList, datedLists } from '@/store/datedLists';
import type { SellingChangeRecord } from './types';

export type SellingChangeList = DatedList<SellingChangeRecord>;

/** More commission, less of it, and homes given back: in the order of the tabs. */
export const sellingChangeKinds = ['commissionAdd', 'commissionCut', 'subscribeBack'] as const;

export type SellingChangeKind = (typeof sellingChangeKinds)[number];

/** Before these a change waits for its three audits, each with a status of its own. */
export const [REJECTED, INVALID, PASSED] = [4, 5, 6];

export const sellingChangeLists = datedLists<SellingChangeRecord, SellingChangeKind>(
  {
    commissionAdd: 'SELLING_CHANGE_LIST_COM_ADD',
    commissionCut: 'SELLING_CHANGE_LIST_COM_CUT',
    subscribeBack: 'SELLING_CHANGE_LIST_SUB_BACK',
  },
  [
    { status: 1, name: '待运营审核' },
    { status: 2, name: '待总监审核' },
    { status: 3, name: '待财务审核' },
    { status: PASSED, name: '审核通过' },
    { status: REJECTED, name: '审核驳回' },
    { status: INVALID, name: '无效' },
  ],
);
