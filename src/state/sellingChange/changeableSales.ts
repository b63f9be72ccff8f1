import type { Paging } from '@/store/pagedList';
import { SellingChangeApi } from './SellingChangeApi';
import type { SellingChangeSaleOrderRow } from './types';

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

/** A sale as it can be changed now, or nothing when it no longer can. */
export async function findSale({ id, subscribeNum = '' }: SellingChangeSaleOrderRow, tab: number) {
  const found = await requestSales(subscribeNum, tab, { page: 1, size: 10 });
  return found.data.find((sale) => sale.id === id);
}
