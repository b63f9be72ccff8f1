import type { StoreAction } from './rootReducer';

export type ActionType = StoreAction['type'];

/** The action types as constants: each value equals its name. A proxy avoids building a table at start. */
export const ActionTypes = new Proxy({}, { get: (_, name) => name }) as {
  readonly [Name in ActionType]: Name;
};
