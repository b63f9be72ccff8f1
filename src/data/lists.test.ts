import { AppStorage } from '@/core/AppStorage';
import { httpRequest } from '@/core/httpRequest';
import { copyChoices, initialChoices, isCalendar, isRegion, optionsOf } from '@/core/lists/filters/choices';
import type { ChoiceGroup } from '@/core/lists/filters/definition';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import { partnerLists } from '@/data/company/lists';
import { agencyLists } from '@/data/cooperativeCompany/lists';
import { correctionLists } from '@/data/errorCorrection/lists';
import { estateLists } from '@/data/estate/lists';
import { orderLists } from '@/data/estateOperation/lists';
import { recordLists } from '@/data/innerCanalData/recordLists';
import { innerStoreLists } from '@/data/innerCanalStore/lists';
import { projectAwardLists } from '@/data/projectAward/lists';
import { reconciliationChangeLists } from '@/data/reconciliationChange/lists';
import { sellingChangeLists } from '@/data/sellingChange/lists';
import { stateMentLists } from '@/data/stateMent/lists';

jest.mock('@/core/httpRequest');
const request = jest.mocked(httpRequest);
const entries = [{ key: 1, value: 'one' }];

beforeAll(() => {
  AppStorage.save('houseTagList', entries);
  AppStorage.save('houseLevelList', entries);
  AppStorage.save('enumsJson', { newHouseCorrectType: [...entries, ...entries] });
  request.mockResolvedValue({ data: [], totalPages: 0, totalRecords: 0 });
});

type Choices = Record<string, unknown>;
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
}) as unknown as [string, ListsDefinition<string, Choices, object>][];

const groups = definitions.flatMap(([name, definition]) =>
  Object.entries(definition.lists).flatMap(([kind, { filters }]) =>
    filters.panels.flatMap((panel) =>
      panel.groups.flatMap((group) =>
        isRegion(group) || isCalendar(group)
          ? []
          : [{ name: `${name} ${kind} ${group.title ?? panel.caption}`, definition, kind, group }],
      ),
    ),
  ),
);

test.each(groups)('$name goes into the request', async ({ definition, kind, group }) => {
  const { filters, initial } = definition.lists[kind] ?? {};
  const list: Choices = { ...(filters && initialChoices(filters)), ...initial, companies: entries };
  const asked = async (choices: Choices) => {
    await definition.request({ ...list, ...choices, keyword: '' }, kind, { page: 1, size: 10 });
    return JSON.stringify(request.mock.lastCall?.[0].params);
  };
  const chosen = (option: Choices, index: number) => {
    const { valueField, multiple, pendingIsArray, pending } = group as ChoiceGroup<Choices>;
    const key = valueField ? option[valueField] : index;
    const state = { ...list, [pending]: multiple || pendingIsArray ? [key] : key };
    return copyChoices({ name: '', caption: '', groups: [group] }, state, 'pending', 'applied');
  };
  const bodies = new Set([await asked({})]);
  for (const [index, option] of optionsOf(group, list).entries())
    bodies.add(await asked(chosen(option as Choices, index)));
  expect(bodies.size).toBeGreaterThan(1);
});
