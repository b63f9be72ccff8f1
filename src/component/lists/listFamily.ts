import type { FilterDefinition, FilterPanel } from '@/component/filterMenu/definition';
import { copyChoices, isCalendar, resetChoices } from '@/component/filterMenu/rules';
import type { RefreshState } from '@/component/zvComponent/lists/RefreshState';
import type { PageRequest } from '@/store/pagedList';
import type { RootState } from '@/store/rootReducer';
import { type ListStem, listCreators, storeList } from '@/store/storeList';
import type { AppThunk, StoreAction } from '@/store/types';

/** What each list of a family keeps, by the names that follow the list's prefix in the slice. */
export interface FamilyList {
  ListData: unknown[];
  ListLoading: RefreshState;
}

export type RowOf<List extends FamilyList> = List['ListData'][number];

/** The keys of the lists in their slice: `reportListData`, `takeLookListData`, … */
export type FamilyState<Kind extends string, List> = {
  [Name in keyof List & string as `${Kind}${Name}`]: List[Name];
};

// biome-ignore lint/suspicious/noExplicitAny: the keys are put together at run time
type Slice = Record<string, any>;

interface ListKind<List> {
  /** What the action types of the list begin with. */
  type: ListStem;
  filters: FilterDefinition<List>;
  /** Fields that only this list has, and others that start differently. */
  initial?: Partial<List>;
  /** The key of the slice that holds how many records there are. */
  total?: string;
}

interface FamilyConfig<Kind extends string, List> {
  /** A list that nobody has loaded yet. */
  empty: List;
  /** The lists by their prefix. */
  kinds: Record<Kind, ListKind<List>>;
  /** Fields of other names than usual. */
  names?: { page?: keyof List & string; search?: keyof List & string };
}

const withPrefix = (kind: string, list: object) =>
  Object.fromEntries(Object.entries(list).map(([name, value]) => [`${kind}${name}`, value]));

/** Several lists of one slice that differ by the prefix of their keys. The slice takes the initial state and the handlers. */
export function listFamily<Kind extends string, List extends FamilyList>(config: FamilyConfig<Kind, List>) {
  const { empty, names } = config;
  const { page = 'ListPage', search = 'ListSearchText' } = names ?? {};
  const prefixes = Object.keys(config.kinds) as Kind[];

  const lists = Object.fromEntries(
    prefixes.map((kind) => {
      const { type, total, filters } = config.kinds[kind];
      const fields = {
        page: `${kind}${page}`,
        rows: `${kind}ListData`,
        loading: `${kind}ListLoading`,
        ...(total && { total }),
      };
      const noChoice = withPrefix(kind, Object.assign({}, ...choicePanels(filters).map(resetChoices)));
      return [kind, storeList<Slice, RowOf<List>>({ type, fields, noChoice })];
    }),
  ) as Record<Kind, ReturnType<typeof storeList<Slice, RowOf<List>>>>;

  return {
    search,
    lists,
    filtersOf: (kind: Kind) => config.kinds[kind].filters,
    /** One list of the slice, without its prefix. */
    read: (slice: object, kind: Kind) =>
      Object.fromEntries(
        Object.keys({ ...empty, ...config.kinds[kind].initial }).map((name) => [
          name,
          (slice as Slice)[`${kind}${name}`],
        ]),
      ) as unknown as List,
    initialState: Object.assign(
      {},
      ...prefixes.map((kind) => withPrefix(kind, { ...empty, ...config.kinds[kind].initial })),
    ) as FamilyState<Kind, List>,
    handlers: Object.assign({}, ...prefixes.map((kind) => lists[kind].handlers)) as Partial<
      Record<StoreAction['type'], (action: StoreAction) => object>
    >,
  };
}

const choicePanels = <List>({ panels }: FilterDefinition<List>): FilterPanel<List>[] =>
  panels.filter(({ groups }) => !groups.some(isCalendar));

export type ListFamily<Kind extends string, List extends FamilyList> = ReturnType<
  typeof listFamily<Kind, List>
>;

interface FamilyStoreConfig<Kind extends string, List extends FamilyList, Params> {
  family: ListFamily<Kind, List>;
  slice: keyof RootState;
  /** Reads what the query needs and returns the request of one page; all pages are asked with that query. */
  request: (list: List, kind: Kind, params: Params) => PageRequest<RowOf<List>>;
  /** Creators of the slice: they write one key, choose the tab, and forget everything. */
  change: (key: never, value: unknown) => StoreAction | AppThunk;
  selectTab: (tabIndex: number) => StoreAction;
  reset: () => StoreAction;
}

type Refresh<Params> = (params: Params) => AppThunk<Promise<void>>;

type FamilyCreators<Kind extends string, Params> = {
  [Name in Kind as `refresh${Capitalize<Name>}List`]: Refresh<Params>;
} & { [Name in Kind as `load${Capitalize<Name>}List`]: () => AppThunk<Promise<void>> } & {
  [Name in Kind as `reset${Capitalize<Name>}Filter`]: () => StoreAction;
} & { [Name in Kind as `proof${Capitalize<Name>}FilterIndex`]: () => AppThunk };

/** The creators of a family, `refreshReportList` and the like, and what `FilteredTabs` needs to show its lists. */
export function familyStore<Kind extends string, List extends FamilyList, Params = void>(
  config: FamilyStoreConfig<Kind, List, Params>,
) {
  const { family, slice, request } = config;
  const kinds = Object.keys(family.lists) as Kind[];
  const creators = Object.fromEntries(
    kinds.map((kind) => [
      kind,
      listCreators<Slice, RowOf<List>, [Params]>((state) => state[slice], family.lists[kind], {
        request: (state, params) => request(family.read(state, kind), kind, params),
        filterInForce(state) {
          const list = family.read(state, kind);
          const panels = choicePanels(family.filtersOf(kind));
          return withPrefix(
            kind,
            Object.assign({}, ...panels.map((panel) => copyChoices(panel, list, 'applied', 'pending'))),
          );
        },
      }),
    ]),
  ) as Record<Kind, ReturnType<typeof listCreators<Slice, RowOf<List>, [Params]>>>;

  return {
    ...config,
    refresh: (kind: Kind, params: Params) => creators[kind].refresh(params),
    load: (kind: Kind) => creators[kind].load(),
    creators: Object.fromEntries(
      kinds.flatMap((kind) => {
        const { refresh, load, resetFilter, proofFilterIndex } = creators[kind];
        const name = `${kind.charAt(0).toUpperCase()}${kind.slice(1)}`;
        return [
          [`refresh${name}List`, refresh],
          [`load${name}List`, load],
          [`reset${name}Filter`, resetFilter],
          [`proof${name}FilterIndex`, proofFilterIndex],
        ];
      }),
    ) as FamilyCreators<Kind, Params>,
  };
}

export type FamilyStore<Kind extends string, List extends FamilyList, Params> = ReturnType<
  typeof familyStore<Kind, List, Params>
>;
