import type { RefreshState } from '@/component/zvComponent/lists/RefreshState';
import type { ActionType } from './ActionTypes';
import { changesOn, createPager, type ListEvent, type PagedList, type PageRequest } from './pagedList';
import type { RootState } from './rootReducer';
import type { AppDispatch, AppThunk, StoreAction } from './types';

type Part = keyof PagedList<unknown>;
type FilterEvent = 'RESET_FILTER' | 'PROOF_FILTER_INDEX';

/** What the action types of a list begin with. */
type Stem<Type = ActionType> = Type extends `${infer Name}_START_LOAD` ? Name : never;

type FieldsOf<State, Value> = {
  [Field in keyof State]-?: State[Field] extends Value ? Field : never;
}[keyof State] &
  string;

interface StoreListConfig<State, Row> {
  type: Stem;
  /** The types that are not named after `type`. */
  types?: Partial<Record<ListEvent | FilterEvent, ActionType>>;
  /** Where the slice keeps the list. */
  fields: {
    page: FieldsOf<State, number>;
    rows: FieldsOf<State, Row[]>;
    loading: FieldsOf<State, RefreshState>;
    total?: FieldsOf<State, number | undefined>;
  };
  /** What the success action calls the parts of the list, where it differs from the usual. */
  payload?: Partial<Record<Part, string>>;
  size?: number;
  /** The old rows stay until the new first page has arrived. */
  keepRows?: boolean;
  /** The choices of the filter menu while nothing is chosen. */
  noChoice?: Partial<State>;
}

/** One list of a slice. Its `handlers` go into the slice's table; `listCreators` makes the creators. */
export function storeList<State extends object, Row>(config: StoreListConfig<State, Row>) {
  const { type, types, fields, size, keepRows, noChoice = {} } = config;
  const names = {
    page: 'page',
    rows: 'listData',
    loading: 'listLoading',
    total: 'totalRecords',
    ...config.payload,
  };
  const parts = Object.keys(fields) as Part[];
  const typeOf = (event: ListEvent | FilterEvent) => types?.[event] ?? (`${type}_${event}` as ActionType);

  const changes = changesOn(keepRows);
  const change = (event: keyof typeof changes) => {
    const values: Partial<PagedList<unknown>> = changes[event];
    const changed = parts.filter((part) => part in values).map((part) => [fields[part], values[part]]);
    return () => Object.fromEntries(changed) as Partial<State>;
  };

  return {
    typeOf,
    size,
    read: (slice: State) =>
      Object.fromEntries(
        parts.map((part) => [part, slice[fields[part] as keyof State]]),
      ) as unknown as PagedList<Row>,
    payloadOf: (list: PagedList<Row>) => Object.fromEntries(parts.map((part) => [names[part], list[part]])),
    handlers: {
      [typeOf('START_REFRESH')]: change('START_REFRESH'),
      [typeOf('START_LOAD')]: change('START_LOAD'),
      [typeOf('GET_FAIL')]: change('GET_FAIL'),
      [typeOf('GET_SUCCESS')]: (action: StoreAction) =>
        Object.fromEntries(parts.map((part) => [fields[part], action[names[part]]])) as Partial<State>,
      [typeOf('RESET_FILTER')]: () => noChoice as Partial<State>,
      [typeOf('PROOF_FILTER_INDEX')]: ({ type: _, ...choices }: StoreAction) => choices as Partial<State>,
    },
  };
}

interface Creators<State, Row, Args extends unknown[]> {
  /** Reads what the query needs and returns the request of one page; all pages are asked with that query. */
  request: (slice: State, ...args: Args) => PageRequest<Row>;
  /** Rows that stand first whatever the backend finds. They are told by their `id`. */
  pinned?: (slice: State, ...args: Args) => Row[];
  /** The choices of the filter menu that match the filter in force. */
  filterInForce?: (slice: State) => Partial<State>;
}

/** The creators of a list. `refresh` and `load` settle once the list shows that it loads. */
export function listCreators<State extends object, Row, Args extends unknown[]>(
  select: (state: RootState) => State,
  list: ReturnType<typeof storeList<State, Row>>,
  { request, pinned, filterInForce }: Creators<State, Row, Args>,
) {
  const pager = createPager<Row>(list.size);
  const holder = (dispatch: AppDispatch, getState: () => RootState) => ({
    read: () => list.read(select(getState())),
    apply: (event: ListEvent, received?: PagedList<Row>) => {
      dispatch({ type: list.typeOf(event), ...(received && list.payloadOf(received)) });
    },
  });

  return {
    refresh:
      (...args: Args): AppThunk<Promise<void>> =>
      async (dispatch, getState) => {
        const slice = select(getState());
        pager.refresh(holder(dispatch, getState), request(slice, ...args), pinned?.(slice, ...args));
      },
    load: (): AppThunk<Promise<void>> => async (dispatch, getState) => {
      pager.load(holder(dispatch, getState));
    },
    resetFilter: () => ({ type: list.typeOf('RESET_FILTER') }),
    proofFilterIndex: (): AppThunk => (dispatch, getState) => {
      dispatch({ type: list.typeOf('PROOF_FILTER_INDEX'), ...filterInForce?.(select(getState())) });
    },
  };
}
