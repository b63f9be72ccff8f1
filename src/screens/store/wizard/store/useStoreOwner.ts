import { useStoredRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';

/** The company that gets the store. */
export function useStoreOwner(companyId: string) {
  const { companyDetailId, companyDetailInfo } = useSlice('company');
  return useStoredRecord({
    id: companyId,
    heldId: companyDetailId,
    record: companyDetailInfo?.companyInfo,
    load: actions.updateCompanyDetailInfo,
  });
}
