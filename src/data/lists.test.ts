import { AppStorage } from '@/core/AppStorage';
import { httpRequest } from '@/core/httpRequest';
import {
  copyChoices,
  filterQuery,
  initialChoices,
  isCalendar,
  isRegion,
  optionsOf,
} from '@/core/lists/filters/choices';
import type { ChoiceGroup, FilterDefinition } from '@/core/lists/filters/definition';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import type { Paging } from '@/core/lists/pagedList';
import { agencyLists } from '@/data/cooperativeCompany/lists';
import { CustomerApi } from '@/data/customer/CustomerApi';
import { customerFilters } from '@/data/customer/customerFilters';
import { CustomerPoolApi } from '@/data/customer/pool/CustomerPoolApi';
import { correctionLists } from '@/data/estate/corrections/lists';
import { estateLists } from '@/data/estate/lists';
import { orderLists } from '@/data/estateOperation/lists';
import type { FindMapParams } from '@/data/findMap/actions';
import { mapFilters } from '@/data/findMap/filters';
import { HouseApi } from '@/data/house/HouseApi';
import { houseFilters } from '@/data/house/houseFilters';
import { houseListFilters } from '@/data/house/houseListFilters';
import { recordLists } from '@/data/innerCanalManager/statistics/recordLists';
import { innerStoreLists } from '@/data/innerCanalManager/stores/lists';
import { partnerLists } from '@/data/partner/company/lists';
import { projectAwardLists } from '@/data/projectAward/lists';
import { reconciliationChangeLists } from '@/data/reconciliationChange/lists';
import { sellingChangeLists } from '@/data/sellingChange/lists';
import { stateMentLists } from '@/data/stateMent/lists';
import { visibleAreaQuery } from '@/screens/findMap/visibleAreaQuery';
import { testBackend } from '../../backend/testBackend';

jest.mock('@/core/httpRequest');
const request = jest.mocked(httpRequest);
const entries = [{ key: 1, value: 'one' }];

beforeAll(() => {
  AppStorage.save('houseTagList', entries);
  AppStorage.save('houseLevelList', entries);
  AppStorage.save('enumsJson', {
    newHouseCorrectType: [...entries, ...entries],
    newHouseSaleStatus: entries,
  });
  request.mockResolvedValue({ data: [], totalPages: 0, totalRecords: 0 });
});

type Choices = Record<string, unknown>;

/** A list whose page itself builds the request from the filters. */
const listOf = <State>(filters: FilterDefinition<State>, send: (params: never) => unknown) => ({
  lists: { all: { filters } },
  request: (list: State, _: string, paging: Paging) =>
    send({ ...paging, ...filterQuery(filters, list) } as never),
});

const area = { longitude: 120.6, latitude: 31.3, longitudeSpan: 1, latitudeSpan: 1, zoom: 12 };
const definitions = Object.entries({
  estateLists,
  correctionLists: correctionLists(false),
  orderLists,
  projectAwardLists,
  reconciliationChangeLists,
  sellingChangeLists: sellingChangeLists(true),
  houseStateMentLists: stateMentLists(false, false),
  shopStateMentLists: stateMentLists(true, false),
  recordLists: recordLists({ agentId: '', storeId: '' }, true),
  partnerLists,
  agencyLists,
  innerStoreLists,
  customers: listOf(customerFilters, CustomerApi.getCustomList),
  customerPool: listOf(customerFilters, CustomerPoolApi.customerPoolList),
  houses: listOf(houseListFilters, HouseApi.houseList),
  foundHouses: listOf(houseFilters, HouseApi.houseList),
  map: listOf(mapFilters, (params: FindMapParams) =>
    HouseApi.getFindMapList(visibleAreaQuery(area, area, 1, '320500', params)),
  ),
}) as unknown as [string, ListsDefinition<string, Choices, object>][];

const groups = definitions.flatMap(([name, definition]) =>
  Object.entries(definition.lists).flatMap(([kind, { filters }]) =>
    filters.panels.flatMap((panel) =>
      panel.groups.flatMap((group) =>
        isRegion(group) || isCalendar(group)
          ? []
          : [
              {
                name: `${name} ${kind} ${group.title ?? panel.caption}`,
                key: `${name} ${kind} ${group.pending}`,
                definition,
                kind,
                group,
              },
            ],
      ),
    ),
  ),
);

const { records, as } = testBackend();
const [manager] = records.accounts.filter(({ login }) => login === 'manager');
// Several accounts, since a list may be empty for one of them.
const readers = ['manager', 'agent', 'finance'];
for (const account of records.accounts) account.grants = manager?.grants ?? account.grants;

/** Repeats the last request on the local backend, and collects in `read` which params the backend uses. */
function noteReads(read: Set<unknown>, login: string) {
  const { method, url, params } = request.mock.lastCall?.[0] ?? {};
  const get = (sent: object, name: string) => {
    read.add(name);
    return Reflect.get(sent, name);
  };
  as(login)(`${method} ${url}`, new Proxy(params as object, { get }));
}

test.each(groups)(
  '$name changes the request, and the backend reads it',
  async ({ definition, kind, group }) => {
    const { filters, initial } = definition.lists[kind] ?? {};
    const list: Choices = { ...(filters && initialChoices(filters)), ...initial, companies: entries };
    const paramsFor = async (choices: Choices) => {
      await definition.request({ ...list, ...choices, keyword: '' }, kind, { page: 1, size: 10 });
      return request.mock.lastCall?.[0].params as Choices;
    };
    const chosen = (option: Choices, index: number) => {
      const { valueField, multiple, pendingIsArray, pending } = group as ChoiceGroup<Choices>;
      const key = valueField ? option[valueField] : index;
      const state = { ...list, [pending]: multiple || pendingIsArray ? [key] : key };
      return copyChoices({ name: '', caption: '', groups: [group] }, state, 'pending', 'applied');
    };
    const before = await paramsFor({});
    const changed = new Set<string>();
    const read = new Set<unknown>();
    for (const [index, option] of optionsOf(group, list).entries()) {
      const params = await paramsFor(chosen(option as Choices, index));
      for (const name in params)
        if (JSON.stringify(params[name]) !== JSON.stringify(before[name])) changed.add(name);
      for (const login of readers) noteReads(read, login);
    }
    expect(changed.size).toBeGreaterThan(0);
    // The backend needn't read `isStatus`, which repeats `status`.
    expect([...changed].filter((name) => !read.has(name) && name !== 'isStatus')).toEqual([]);
  },
);

test('no two filters of a list store their choices under the same key', () => {
  const keys = groups.map(({ key }) => key);
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});
