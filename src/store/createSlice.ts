import type { ActionType, StoreAction } from './ActionTypes';

type Handlers<State> = Partial<Record<ActionType, (action: StoreAction, state: State) => Partial<State>>>;

/** A slice reducer from a table: each action type it handles, and the fields that the action changes. */
export const createSlice =
  <State extends object>(initialState: State, handlers: Handlers<State>) =>
  (state: State = initialState, action: StoreAction): State => {
    const handler = handlers[action.type];
    return handler ? { ...state, ...handler(action, state) } : state;
  };
