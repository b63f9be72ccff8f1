/*
 * Gets the records for the change page, either one saved change or an unsaved change for each
 * reloaded sale.
 */
import { SellingChangeApi } from './SellingChangeApi';
import type { SellingChangeRecord } from './types';

/** A saved change by its id, or new changes for the picked sales. */
export type SellingChangeQuery = { tabIndex: number } & ({ id: string } | { sellIds: string[] });

/**
 * Copies each sale's current amounts into the `…From` fields, so later edits have an original to
 * be compared with.
 */
async function newChanges(sellIds: string[], tabIndex: number): Promise<SellingChangeRecord[] | undefined> {
  const groups = await SellingChangeApi.getSellingChangeSelectedList(sellIds);
  if (groups === undefined) return undefined;
  // Null counts as no sales and gives an empty list; only undefined is passed on to the caller.
  return (groups ?? [])
    .flatMap(({ signChooseListDTOS }) => signChooseListDTOS ?? [])
    .map((sale) => ({
      ...sale,
      type: tabIndex + 1,
      paymentFrom: sale.payment,
      commissionFrom: sale.commission,
      companyIncomeFrom: sale.companyIncome,
      dealPrizeFrom: sale.dealPrize,
    }));
}

export const requestSellingChange = (
  query: SellingChangeQuery,
): Promise<SellingChangeRecord | SellingChangeRecord[] | null | undefined> => {
  const { tabIndex } = query;
  // Tests whether the key exists, not its value.
  return 'id' in query
    ? SellingChangeApi.getSellingChangeDetail({ id: query.id, isAdd: false, tabIndex })
    : newChanges(query.sellIds, tabIndex);
};
