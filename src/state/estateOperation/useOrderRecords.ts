import { useEffect, useEffectEvent } from 'react';
import { tellChange } from '@/core/submissions';
import { useRecord } from '@/core/useRecord';
import { EstateOperationApi } from './EstateOperationApi';

// The open orders as their pages see them.

type Status = number | null | undefined;

/** If somebody else has judged the order since its row was loaded, the row learns of it, too. */
function useOrder<Held extends { status?: number | null }>(
  id: string | undefined,
  rowStatus: Status,
  request: (id: string) => Promise<Held>,
) {
  const view = useRecord({ id, request });
  const isThere = view.record !== undefined;
  const compare = useEffectEvent(() => {
    if (isThere && rowStatus !== undefined && view.record?.status !== rowStatus) tellChange('orders');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is changed here is told by the request
  useEffect(() => compare(), [isThere]);
  return view;
}

export const useReportDetail = (id: string | undefined, rowStatus?: Status) =>
  useOrder(id, rowStatus, EstateOperationApi.reportDetail);

export const useTakeLookInfo = (id: string | undefined, rowStatus?: Status) =>
  useOrder(id, rowStatus, EstateOperationApi.getTakeLookDetail);

/** As a deal it tells how far the whole deal has come. */
export const useSubscribeDetail = (
  id: string | undefined,
  { isDeal, rowStatus }: { isDeal?: boolean; rowStatus?: Status } = {},
) => useOrder(id, rowStatus, isDeal ? EstateOperationApi.agentDetail : EstateOperationApi.subscribeDetail);

/** A draft signing or a sale. */
export const useSignSaleDetail = (id: string, isSale: boolean, rowStatus?: Status) =>
  useOrder(
    id,
    rowStatus,
    isSale ? EstateOperationApi.getFinishedSaleDetailInfo : EstateOperationApi.getEstateDraftDetailInfo,
  );
