import type { StoreAction } from './rootReducer';
import type { ListAction } from './sliceList';

/** The action types that slices handle, but for those of their lists: `sliceList` makes these. */
export type ActionType = Exclude<StoreAction, ListAction>['type'];

/** Their names in code: a type's value is its own name. They are made as they are read, which spares the start a table. */
export const ActionTypes = new Proxy({}, { get: (_, name) => name }) as {
  readonly [Name in ActionType]: Name;
};
