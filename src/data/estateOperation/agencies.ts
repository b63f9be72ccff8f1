/*
 * Fetches the cooperating agencies as pairs of key and value, without any filter.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { get } from '@/core/api';

export interface Agency {
  /** The agency's id. */
  key: string;
  value: string;
}

export const getCompanyInfoList = () =>
  get<Agency[]>(ApiPaths.GET_COOPERATIVE_COMPANY_INFO_LIST, null, { isList: true });
