/*
 * Offers the agency list's refresh under a name for callers elsewhere.
 */
import { agencyStore } from './agencyStore';

export const getCooperativeCompanyList = agencyStore.creators.refreshCompanyList;
