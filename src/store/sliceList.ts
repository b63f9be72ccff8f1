import type { RefreshState } from '@/utils/RefreshState';
import { readWord } from '@/utils/readNumbers';
import { changesOn, type KeyOf, type ListEvent, type PagedList } from './pagedList';

type Part = keyof PagedList<unknown>;
type FilterEvent = 'RESET_FILTER' | 'PROOF_FILTER_INDEX';

/** An action of a list. Its type comes from the list alone, and says what it carries. */
export interface ListAction {
  type: string & { ofList: true };
  received?: PagedList<unknown>;
  /** The user has searched, filtered or pulled the list: the word in the search field counts from now on. */
  isOwn?: boolean;
  [field: string]: unknown;
}

type FieldsOf<State, Value> = {
  [Field in keyof State]-?: State[Field] extends Value ? Field : never;
}[keyof State] &
  string;

interface SliceListConfig<State, Row> {
  /** What the types of the list's actions begin with: "X" makes "X_START_REFRESH" and the like. */
  type: string;
  /** Where the slice keeps the list. */
  fields: {
    page: FieldsOf<State, number>;
    rows: FieldsOf<State, Row[]>;
    loading: FieldsOf<State, RefreshState>;
    total?: FieldsOf<State, number | undefined>;
  };
  /** Where the slice keeps the word that is typed, and the one for which the list was asked. */
  search?: { typed: FieldsOf<State, string>; inForce: FieldsOf<State, string> };
  /** What a row is known by, however else it changes. */
  keyOf: KeyOf<Row>;
  size?: number;
  /** The choices of the filter menu while nothing is chosen. */
  noChoice?: Partial<State>;
}

/**
 * For a list that several screens read or change, or that outlasts its screen; else take `usePagedList`. Its
 * `handlers` go into the slice's table; `listCreators` makes the creators.
 */
export function sliceList<State extends object, Row>(config: SliceListConfig<State, Row>) {
  const { type, fields, search, keyOf, size, noChoice = {} } = config;
  const parts = Object.keys(fields) as Part[];
  const typeOf = (event: ListEvent | FilterEvent) => `${type}_${event}` as ListAction['type'];

  const changes = changesOn();
  const change = (event: keyof typeof changes) => {
    const values: Partial<PagedList<unknown>> = changes[event];
    const changed = parts.filter((part) => part in values).map((part) => [fields[part], values[part]]);
    return () => Object.fromEntries(changed) as Partial<State>;
  };

  const startOver = change('START_REFRESH');

  return {
    typeOf,
    keyOf,
    size,
    /**
     * The slice as a request reads it: with the word that the user has typed when he asks himself, and else with the one
     * for which he asked last.
     */
    asked: (slice: State, isOwn: boolean): State =>
      search
        ? { ...slice, [search.typed]: readWord(String(slice[isOwn ? search.typed : search.inForce] ?? '')) }
        : slice,
    read: (slice: State) =>
      Object.fromEntries(
        parts.map((part) => [part, slice[fields[part] as keyof State]]),
      ) as unknown as PagedList<Row>,
    /** Their types are those of `ListAction`. */
    handlers: {
      [typeOf('START_REFRESH')]: ({ isOwn }: ListAction, state: State) =>
        ({
          ...startOver(),
          ...(search && isOwn && { [search.inForce]: state[search.typed] }),
        }) as Partial<State>,
      [typeOf('START_LOAD')]: change('START_LOAD'),
      [typeOf('GET_FAIL')]: change('GET_FAIL'),
      [typeOf('GET_SUCCESS')]: ({ received }: ListAction) =>
        Object.fromEntries(parts.map((part) => [fields[part], received?.[part]])) as Partial<State>,
      [typeOf('RESET_FILTER')]: () => noChoice as Partial<State>,
      [typeOf('PROOF_FILTER_INDEX')]: ({ type: _, ...choices }: ListAction) => choices as Partial<State>,
    } as object,
  };
}
