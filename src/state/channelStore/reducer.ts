import { createSlice } from '@/store/createSlice';
import type { TimeRange } from '@/utils/dayRange';
import type { Region } from '@/utils/regionChoice';

export interface ChannelStoreFilter extends Region {
  /** This month while nothing was chosen. */
  range?: TimeRange;
  keyword: string;
  /** A place in `channelStoreTypeData`. */
  searchType: number;
}

/** What the figures of the stores are asked for. */
interface ChannelStoreState extends ChannelStoreFilter {
  /** How often they were asked for anew. */
  turn: number;
}

const initialState: ChannelStoreState = {
  keyword: '',
  searchType: 0,
  cityId: '',
  areaId: '',
  tradeId: '',
  turn: 0,
};

export const channelStoreReducer = createSlice(initialState, {
  CHANNNEI_STORE_CHANGE_PARA: ({ filter }: { filter: Partial<ChannelStoreFilter> }, { turn }) => ({
    ...filter,
    turn: turn + 1,
  }),
  RESET_CHANNNEI_STORE_STATE: () => ({ ...initialState, range: undefined }),
});
