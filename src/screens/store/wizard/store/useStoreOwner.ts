/*
 * Loads a company's detail by id through `useRecord` and passes on its `companyInfo`, or undefined
 * without a detail.
 */
import { useRecord } from '@/core/useRecord';
import { CompanyApi } from '@/state/company/CompanyApi';

/** The company that gets the store. */
export const useStoreOwner = (companyId: string | undefined) =>
  useRecord({
    id: companyId,
    request: async (id) => (await CompanyApi.getCompanyDetailInfo({ companyId: id }))?.companyInfo,
  });
