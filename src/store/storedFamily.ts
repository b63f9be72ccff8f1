import type { FilterDefinition } from '@/store/filters/definition';
import { choicePanel, resetChoices, withoutChoices } from '@/store/filters/rules';
import { RefreshState } from '@/utils/RefreshState';
import type { KeyOf } from './pagedList';
import { sliceList } from './sliceList';

/** What each list of a family keeps, by the names that follow the list's prefix in the slice. */
export interface FamilyList {
  ListData: unknown[];
  ListLoading: RefreshState;
}

export type RowOf<List extends FamilyList> = List['ListData'][number];

/**
 * The fields of the lists in their slice. They are put together, so search for the halves: `reportListData` is what
 * `ListData` says, of the list `report` among the `kinds`.
 */
export type FamilyState<Kind extends string, List> = {
  [Name in keyof List & string as `${Kind}${Name}`]: List[Name];
};

// biome-ignore lint/suspicious/noExplicitAny: the keys are put together at run time
export type Slice = Record<string, any>;

interface ListKind<List, Total> {
  /** What the action types of the list begin with. */
  type: string;
  /** The list keeps what they need, and starts without a choice. */
  filters: FilterDefinition<List>;
  /** What else this list keeps, and choices with which it starts. */
  initial?: Partial<List>;
  /** Under this key of its own the slice holds how many records there are. */
  total?: Total;
}

interface FamilyConfig<Kind extends string, List extends FamilyList, Total> {
  /** The lists by their prefix. */
  kinds: Record<Kind, ListKind<List, Total>>;
  /** What a row is known by, however else it changes. */
  keyOf: KeyOf<RowOf<List>>;
  /** Rows of a page. */
  size?: number;
  /** Fields of other names than usual, and the one that holds how many records there are. */
  names?: { page?: keyof List & string; search?: keyof List & string; total?: keyof List & string };
}

export const withPrefix = (kind: string, list: object) =>
  Object.fromEntries(Object.entries(list).map(([name, value]) => [`${kind}${name}`, value]));

const IN_FORCE = 'WordInForce';

const emptyFields: FamilyList = { ListData: [], ListLoading: RefreshState.Idle };

/**
 * For lists behind tabs, each with its search and filters: `FilteredTabs` shows them. They lie in one slice, which
 * takes the initial state and the handlers, and differ by the prefix of their keys; `familyCreators` makes the
 * creators.
 */
export function listFamily<Kind extends string, List extends FamilyList, Total extends string = never>(
  config: FamilyConfig<Kind, List, Total>,
) {
  const { names, keyOf, size } = config;
  const { page = 'ListPage', search = 'ListSearchText' } = names ?? {};
  const prefixes = Object.keys(config.kinds) as Kind[];
  const noRows = { ...emptyFields, [page]: 1 };

  /** The lists before anybody has loaded them. */
  const empty = Object.fromEntries(
    prefixes.map((kind) => {
      const { filters, initial } = config.kinds[kind];
      const others = { [search]: '', ...(names?.total && { [names.total]: 0 }) };
      return [kind, { ...noRows, ...others, ...withoutChoices(filters), ...initial }];
    }),
  ) as Record<Kind, object>;

  const lists = Object.fromEntries(
    prefixes.map((kind) => {
      const { type, total, filters } = config.kinds[kind];
      const fields = {
        page: `${kind}${page}`,
        rows: `${kind}ListData`,
        loading: `${kind}ListLoading`,
        ...(total && { total }),
        ...(names?.total && { total: `${kind}${names.total}` }),
      };
      const searched = { typed: `${kind}${search}`, inForce: `${kind}${IN_FORCE}` };
      const panel = choicePanel(filters);
      const noChoice = panel && withPrefix(kind, resetChoices(panel));
      return [kind, sliceList<Slice, RowOf<List>>({ type, fields, search: searched, noChoice, keyOf, size })];
    }),
  ) as Record<Kind, ReturnType<typeof sliceList<Slice, RowOf<List>>>>;

  /** One list of the slice, without its prefix. */
  const read = (slice: object, kind: Kind) =>
    Object.fromEntries(
      Object.keys(empty[kind]).map((name) => [name, (slice as Slice)[`${kind}${name}`]]),
    ) as unknown as List;

  return {
    search,
    keyOf,
    lists,
    filtersOf: (kind: Kind) => config.kinds[kind].filters,
    /** The word for which the list was asked. */
    wordInForce: (slice: object, kind: Kind) => (slice as Slice)[`${kind}${IN_FORCE}`] as string | undefined,
    read,
    /** For whoever shows none of its rows. */
    readWithoutRows: (slice: object, kind: Kind): List => ({
      ...read(slice, kind),
      ...noRows,
    }),
    initialState: Object.assign(
      {},
      ...prefixes.map((kind) => {
        const { total } = config.kinds[kind];
        return {
          ...withPrefix(kind, { ...empty[kind], [IN_FORCE]: '' }),
          ...(total && { [total]: 0 }),
        };
      }),
    ) as FamilyState<Kind, List> & Record<Total, number | undefined>,
    handlers: Object.assign({}, ...prefixes.map((kind) => lists[kind].handlers)) as object,
  };
}

export type ListFamily<Kind extends string, List extends FamilyList> = ReturnType<
  typeof listFamily<Kind, List>
>;
