/*
 * Loads the record behind an order's detail page. The exported hooks differ only in the API call
 * they choose; `useOrder` loads the record with it and passes the record's status on to
 * `useRowStatus`.
 */
import { useRecord } from '@/core/useRecord';
import { type RowStatus, useRowStatus } from '@/core/useRowStatus';
import { EstateOperationApi } from './EstateOperationApi';

function useOrder<Held extends { status?: number | null }>(
  id: string | undefined,
  rowStatus: RowStatus,
  request: (id: string) => Promise<Held>,
) {
  const result = useRecord({ id, request });
  // Runs on every render, as React requires of hooks, so the status is undefined until a record is
  // there. The constraint on `Held` is what lets every kind of record be read here.
  useRowStatus('orders', rowStatus, result.record?.status);
  return result;
}

export const useReportDetail = (id: string | undefined, rowStatus?: RowStatus) =>
  useOrder(id, rowStatus, EstateOperationApi.reportDetail);

export const useTakeLookInfo = (id: string | undefined, rowStatus?: RowStatus) =>
  useOrder(id, rowStatus, EstateOperationApi.getTakeLookDetail);

/** With `isDeal`, the subscription's `status` is that of its deal. */
export const useSubscribeDetail = (
  id: string | undefined,
  { isDeal, rowStatus }: { isDeal?: boolean; rowStatus?: RowStatus } = {},
) => useOrder(id, rowStatus, isDeal ? EstateOperationApi.agentDetail : EstateOperationApi.subscribeDetail);

/** Loads a draft contract, or with `isSale` a sale. */
export const useSignSaleDetail = (id: string, isSale: boolean, rowStatus?: RowStatus) =>
  useOrder(
    id,
    rowStatus,
    isSale ? EstateOperationApi.getFinishedSaleDetailInfo : EstateOperationApi.getEstateDraftDetailInfo,
  );
