/*
 * Proves for the choice groups of the filter menus that choosing an option changes what a list
 * asks for. The list families are flattened into one test case per group. A case sends the list's
 * request once without a choice and then once per option, through the mocked httpRequest, and
 * collects the params as strings in a set. The cases share that mock and read its last call, so a
 * request has to be awaited before its params are read.
 */
import { AppStorage } from '@/core/AppStorage';
import { httpRequest } from '@/core/httpRequest';
import { partnerLists } from '@/state/company/lists';
import { agencyLists } from '@/state/cooperativeCompany/lists';
import { correctionLists } from '@/state/errorCorrection/lists';
import { estateLists } from '@/state/estate/lists';
import { orderLists } from '@/state/estateOperation/lists';
import { recordLists } from '@/state/innerCanalData/recordLists';
import { innerStoreLists } from '@/state/innerCanalStore/lists';
import { projectAwardLists } from '@/state/projectAward/lists';
import { reconciliationChangeLists } from '@/state/reconciliationChange/lists';
import { sellingChangeLists } from '@/state/sellingChange/lists';
import { stateMentLists } from '@/state/stateMent/lists';
import type { ChoiceGroup } from './filters/definition';
import { copyChoices, isCalendar, isRegion, optionsOf, withoutChoices } from './filters/rules';
import type { ListFamily } from './listFamily';

jest.mock('@/core/httpRequest');
const request = jest.mocked(httpRequest);
const entries = [{ key: 1, value: 'one' }];

// The groups below are gathered while the module loads, before this hook runs; their options are
// read inside the tests, after it.
beforeAll(() => {
  AppStorage.save('houseTagList', entries);
  AppStorage.save('houseLevelList', entries);
  AppStorage.save('enumsJson', { newHouseCorrectType: [...entries, ...entries] });
  request.mockResolvedValue({ data: [], totalPages: 0, totalRecords: 0 });
});

type Choices = Record<string, unknown>;
const families = Object.entries({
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
}) as unknown as [string, ListFamily<string, Choices, object>][];

/**
 * Returning an empty array drops region and calendar groups, which the option loop below doesn't
 * handle.
 */
const groups = families.flatMap(([name, family]) =>
  Object.entries(family.lists).flatMap(([kind, { filters }]) =>
    filters.panels.flatMap((panel) =>
      panel.groups.flatMap((group) =>
        isRegion(group) || isCalendar(group)
          ? []
          : [{ name: `${name} ${kind} ${group.title ?? panel.caption}`, family, kind, group }],
      ),
    ),
  ),
);

test.each(groups)('$name goes into the request', async ({ family, kind, group }) => {
  const { filters, initial } = family.lists[kind] ?? {};
  const list: Choices = { ...(filters && withoutChoices(filters)), ...initial, companies: entries };
  const asked = async (choices: Choices) => {
    await family.request({ ...list, ...choices, word: '' }, kind, { page: 1, size: 10 });
    // Stringifying leaves out params that are undefined, so an unset param counts the same as a
    // missing one.
    return JSON.stringify(request.mock.lastCall?.[0].params);
  };
  // Puts the option where the menu keeps a pending choice, as an array for multiple or listed
  // groups, then copies it to the applied side.
  const chosen = (option: Choices, place: number) => {
    const { by, multiple, listed, pending } = group as ChoiceGroup<Choices>;
    const key = by ? option[by] : place;
    const state = { ...list, [pending]: multiple || listed ? [key] : key };
    return copyChoices({ name: '', caption: '', groups: [group] }, state, 'pending', 'applied');
  };
  const bodies = new Set([await asked({})]);
  for (const [place, option] of optionsOf(group, list).entries())
    bodies.add(await asked(chosen(option as Choices, place)));
  // One differing option is enough, since another may ask for the same as no choice.
  expect(bodies.size).toBeGreaterThan(1);
});
