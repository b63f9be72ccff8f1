import type { Paging } from '@/store/pagedList';
import { SellingChangeApi } from './SellingChangeApi';

/** The sales that can be changed in the way of a tab. */
export const requestSales = (searchText: string, tab: number, paging: Paging) =>
  SellingChangeApi.getSellingChangeSelectList({
    ...paging,
    searchText,
    startTime: null,
    endTime: null,
    time: [],
    isCheck: false,
    type: tab + 1,
  });
