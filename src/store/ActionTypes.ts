import type { StoreAction } from './rootReducer';

/** The action types that slices handle. */
export type ActionType = StoreAction['type'];

/** The action types as constants: each value is its own name. A proxy spares the start a table. */
export const ActionTypes = new Proxy({}, { get: (_, name) => name }) as {
  readonly [Name in ActionType]: Name;
};
