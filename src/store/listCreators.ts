import { createPager, type ListEvent, type PagedList, type PageRequest } from './pagedList';
import type { RootState } from './rootReducer';
import type { sliceList } from './sliceList';
import type { AppDispatch, AppThunk } from './types';

interface Creators<State, Row, Args extends unknown[]> {
  /** Reads what the query needs and returns the request of one page; all pages are asked with that query. */
  request: (slice: State, ...args: Args) => PageRequest<Row>;
  /** The choices of the filter menu that match the filter in force. */
  filterInForce?: (slice: State) => Partial<State> | undefined;
}

/**
 * The creators of a `sliceList`. All settle once the list has asked. `reload` brings up to date what the list
 * shows, and keeps the user's place; `restart` begins at the top, for another order, filter or word.
 */
export function listCreators<State extends object, Row, Args extends unknown[]>(
  select: (state: RootState) => State,
  list: ReturnType<typeof sliceList<State, Row>>,
  { request, filterInForce }: Creators<State, Row, Args>,
) {
  const pager = createPager<Row>(list.keyOf, list.size);
  let shown: string | undefined;
  const holder = (dispatch: AppDispatch, getState: () => RootState, isOwn = false) => ({
    read: () => list.read(select(getState())),
    apply: (event: ListEvent, received?: PagedList<Row>) => {
      dispatch({ type: list.typeOf(event), received, isOwn });
    },
  });
  const ask =
    (way: 'restart' | 'reload', args: Args): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const slice = select(getState());
      const wanted = JSON.stringify(args.filter((arg) => arg !== undefined));
      const chosen = wanted === shown ? way : 'restart';
      shown = wanted;
      // Nobody has searched yet for what stands in the field when the list follows a change.
      const isOwn = way === 'restart';
      pager[chosen](holder(dispatch, getState, isOwn), request(list.asked(slice, isOwn), ...args));
    };

  return {
    reload: (...args: Args) => ask('reload', args),
    restart: (...args: Args) => ask('restart', args),
    load: (): AppThunk<Promise<void>> => async (dispatch, getState) => {
      pager.load(holder(dispatch, getState));
    },
    resetFilter: () => ({ type: list.typeOf('RESET_FILTER') }),
    proofFilterIndex: (): AppThunk => (dispatch, getState) => {
      dispatch({ type: list.typeOf('PROOF_FILTER_INDEX'), ...filterInForce?.(select(getState())) });
    },
  };
}
