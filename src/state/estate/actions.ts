/*
 * Passes on the estate store's actions as separate names that can be imported one by one. Each of
 * the four lists has a refresh, a load, a proof and a reset, all taken from estateStore.creators.
 */
import { estateStore } from './estateStore';

export { estateChangePara, estateSwitchTab, resetEstate } from './estateStore';

export const {
  refreshTodoEstateList,
  refreshContractEstateList,
  refreshCooperativeEstateList,
  refreshNewHouseEstateList,
  loadTodoEstateList,
  loadContractEstateList,
  loadCooperativeEstateList,
  loadNewHouseEstateList,
  proofTodoEstateFilterIndex,
  proofContractEstateFilterIndex,
  proofCooperativeEstateFilterIndex,
  proofNewHouseEstateFilterIndex,
  resetTodoEstateFilter,
  resetContractEstateFilter,
  resetCooperativeEstateFilter,
  resetNewHouseEstateFilter,
} = estateStore.creators;
