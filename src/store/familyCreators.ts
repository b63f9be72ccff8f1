import type { RecordKind } from '@/core/events';
import { choicePanel, copyChoices, filterQuery } from '@/store/filters/rules';
import { listCreators } from './listCreators';
import type { PageRequest } from './pagedList';
import type { RootState, StoreAction } from './rootReducer';
import { type FamilyList, type ListFamily, type RowOf, type Slice, withPrefix } from './storedFamily';
import type { AppThunk } from './types';

interface FamilyCreatorsConfig<Kind extends string, List extends FamilyList, Params> {
  family: ListFamily<Kind, List>;
  slice: keyof RootState;
  /** The kinds of records whose changes the lists show. */
  shows: readonly RecordKind[];
  /** Reads what the query needs and returns the request of one page; all pages are asked with that query. */
  request: (list: List, kind: Kind, params: Params) => PageRequest<RowOf<List>>;
  /** Creators of the slice: they write one key, choose the tab where there are several, and forget everything. */
  change(key: never, value: never): StoreAction | AppThunk;
  selectTab?: (tabIndex: number) => StoreAction | AppThunk;
  reset: () => StoreAction;
}

/** What `FilteredTabs` needs to show the lists of a family: their creators above all, by the list's name. */
export function familyCreators<Kind extends string, List extends FamilyList, Params = void>(
  config: FamilyCreatorsConfig<Kind, List, Params>,
) {
  const { family, slice, request } = config;
  const kinds = Object.keys(family.lists) as Kind[];
  const creators = Object.fromEntries(
    kinds.map((kind) => [
      kind,
      listCreators<Slice, RowOf<List>, [Params]>((state) => state[slice], family.lists[kind], {
        request: (state, params) => {
          const list = family.read(state, kind);
          const ask = request(list, kind, params);
          const chosen = filterQuery(family.filtersOf(kind), list);
          return (paging) => ask({ ...paging, ...chosen });
        },
        filterInForce(state) {
          const list = family.read(state, kind);
          const panel = choicePanel(family.filtersOf(kind));
          return panel && withPrefix(kind, copyChoices(panel, list, 'applied', 'pending'));
        },
      }),
    ]),
  ) as Record<Kind, ReturnType<typeof listCreators<Slice, RowOf<List>, [Params]>>>;

  return {
    ...config,
    reload: (kind: Kind, params: Params) => creators[kind].reload(params),
    restart: (kind: Kind, params: Params) => creators[kind].restart(params),
    load: (kind: Kind) => creators[kind].load(),
    resetFilter: (kind: Kind) => creators[kind].resetFilter(),
    proofFilterIndex: (kind: Kind) => creators[kind].proofFilterIndex(),
  };
}

export type FamilyCreators<Kind extends string, List extends FamilyList, Params> = ReturnType<
  typeof familyCreators<Kind, List, Params>
>;
