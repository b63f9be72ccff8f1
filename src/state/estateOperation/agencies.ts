/*
 * Fetches the agencies by which orders can be filtered; the answer may be null instead of a list.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { httpRequest } from '@/core/httpRequest';

export interface Agency {
  /** The agency's id. */
  key: string;
  value: string;
}

export const getCompanyInfoList = () =>
  httpRequest<Agency[] | null>({ url: ApiPaths.GET_COOPERATIVE_COMPANY_INFO_LIST, method: 'GET' });
