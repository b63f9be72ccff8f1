/** The state of one paged list. */
export const RefreshState = {
  /** More pages may follow; also the state before the first load. */
  Idle: 0,
  HeaderRefreshing: 1,
  FooterRefreshing: 2,
  NoMoreData: 3,
  Failure: 4,
  EmptyData: 5,
} as const;

export type RefreshState = (typeof RefreshState)[keyof typeof RefreshState];

/** Whether the list has rows or is known to be empty. */
export const hasListResult = (state: RefreshState, rows: readonly unknown[]) =>
  rows.length > 0 || state === RefreshState.EmptyData;
