import type { StoreAction } from './rootReducer';

/** The action types that slices handle. */
export type ActionType = StoreAction['type'];

/** Their names in code: a type's value is its own name. They are made as they are read, which spares the start a table. */
export const ActionTypes = new Proxy({}, { get: (_, name) => name }) as {
  readonly [Name in ActionType]: Name;
};
