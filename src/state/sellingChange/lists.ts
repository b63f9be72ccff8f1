/*
 * Defines the three stored lists of selling changes, which share one row type and one set of
 * status choices. The order of the kinds matters beyond the tabs, because a kind's place plus one
 * is the type sent to the backend.
 */
import { type DatedList, datedLists } from '@/store/datedLists';
import { sellingChangeCodes } from '@/utils/statusFlow';
import type { SellingChangeRecord } from './types';

export type SellingChangeList = DatedList<SellingChangeRecord>;

/** More commission, less of it, and homes given back: in the order of the tabs. */
export const sellingChangeKinds = ['commissionAdd', 'commissionCut', 'subscribeBack'] as const;

/**
 * Derived from the tuple, so a kind is added or renamed there and this follows.
 */
export type SellingChangeKind = (typeof sellingChangeKinds)[number];

export const sellingChangeLists = datedLists<SellingChangeRecord, SellingChangeKind>(
  {
    commissionAdd: 'SELLING_CHANGE_LIST_COM_ADD',
    commissionCut: 'SELLING_CHANGE_LIST_COM_CUT',
    subscribeBack: 'SELLING_CHANGE_LIST_SUB_BACK',
  },
  [
    { status: sellingChangeCodes.operator, name: '待运营审核' },
    { status: sellingChangeCodes.director, name: '待总监审核' },
    { status: sellingChangeCodes.finance, name: '待财务审核' },
    { status: sellingChangeCodes.passed, name: '审核通过' },
    { status: sellingChangeCodes.rejected, name: '审核驳回' },
    { status: sellingChangeCodes.invalid, name: '无效' },
  ],
);
