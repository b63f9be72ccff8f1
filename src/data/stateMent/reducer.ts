import type { SellOrder } from '@/data/stateMent/sales';
import { sliceReducer } from '@/store/sliceReducer';

/** The sales picked for a new or an existing statement. */
interface CreateStateMentState {
  selectedData: SellOrder[];
  selectedIds: string[];
}

const initialState: CreateStateMentState = { selectedData: [], selectedIds: [] };

export const createStateMentReducer = sliceReducer(initialState, {
  UPDATE_STATEMENT_SELECTED_DATA: ['selectedData', 'selectedIds'],
  RESET_CREATE_STATEMENT_STATE: () => initialState,
});
