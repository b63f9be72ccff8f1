import { innerCanalStores } from './innerCanalStores';

export const refreshInnerCanalStoreList = innerCanalStores.creators.refreshInnderCanalStoreList;
