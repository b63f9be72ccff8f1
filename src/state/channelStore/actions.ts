import { ActionTypes } from '@/store/ActionTypes';
import type { ChannelStoreFilter } from './reducer';

/** The figures load anew, even if the filter is the same. */
export const channelStoreChangePara = (filter: Partial<ChannelStoreFilter>) => ({
  type: ActionTypes.CHANNNEI_STORE_CHANGE_PARA,
  filter,
});

export const resetChannelStoreData = () => ({ type: ActionTypes.RESET_CHANNNEI_STORE_STATE });
