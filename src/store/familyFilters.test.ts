/*
 * Checks that the choices in the families' filter menus reach the request. The cases are read from
 * the families' own filter definitions, so a group added to one of these menus is tested without a
 * change here; regions and calendars are left out. For each group the list is restarted once
 * without a new choice and once for each option, and the parameters sent are compared.
 */
import { AppStorage } from '@/core/AppStorage';
import { httpRequest } from '@/core/httpRequest';
import { partnerCreators } from '@/state/company/partnerCreators';
import { agencyCreators } from '@/state/cooperativeCompany/agencyCreators';

import { innerCanalStoreCreators } from '@/state/innerCanalStore/innerCanalStoreCreators';
import { appStore } from './appStore';
import type { FamilyCreators } from './familyCreators';
import { featureSlices } from './featureSlices';
import type { ChoiceGroup, FilterPanel } from './filters/definition';
import { copyChoices, isCalendar, isRegion, optionsOf } from './filters/rules';
import { createRootReducer } from './rootReducer';
import type { FamilyList, Slice } from './storedFamily';

jest.mock('@/core/httpRequest');
const request = jest.mocked(httpRequest);
const { dispatch } = appStore;
const entries = [{ key: 1, value: 'one' }];

beforeAll(() => {
  appStore.replaceReducer(createRootReducer(featureSlices));
  AppStorage.save('houseTagList', entries);
  AppStorage.save('houseLevelList', entries);
  // An empty page is enough, because only what is asked matters here, not what comes back.
  request.mockResolvedValue({ data: [], totalPages: 0, totalRecords: 0 });
});

type Creators = FamilyCreators<string, FamilyList, object>;
const families = [
  partnerCreators,
  agencyCreators,

  innerCanalStoreCreators,
] as unknown as Creators[];

const groups = families.flatMap((creators) =>
  Object.keys(creators.family.lists).flatMap((kind) =>
    (creators.family.filtersOf(kind).panels as unknown as FilterPanel<Slice>[]).flatMap((panel) =>
      panel.groups.flatMap((group) =>
        isRegion(group) || isCalendar(group)
          ? []
          : [{ name: `${creators.slice} ${kind} ${group.title ?? panel.caption}`, creators, kind, group }],
      ),
    ),
  ),
);

test.each(groups)('$name goes into the request', async ({ creators, kind, group }) => {
  const list: Slice = { ...creators.family.read(creators.family.initialState, kind), companies: entries };
  const asked = async (state: Slice) => {
    // The lists of a family share one slice, so a field is written under its list's prefix:
    // `ListType` of a list `mine` becomes `mineListType`.
    for (const [name, value] of Object.entries(state))
      dispatch(creators.change(`${kind}${name}` as never, value as never) as never);
    await dispatch(creators.restart(kind, {}));
    return JSON.stringify(request.mock.lastCall?.[0].params);
  };
  const chosen = (option: Slice, place: number) => {
    const { by, multiple, listed, pending } = group as ChoiceGroup<Slice>;
    // An option is known by its `by` field or, without one, by its place from zero, so the third
    // gives 2.
    const key = by ? option[by] : place;
    const state = { ...list, [pending]: multiple || listed ? [key] : key };
    return copyChoices({ name: '', caption: '', groups: [group] }, state, 'pending', 'applied');
  };
  // The set keeps distinct requests only. If no option changes the parameters, it still has size 1
  // at the end and the test fails; one option that makes a difference is enough to pass.
  const bodies = new Set([await asked({})]);
  for (const [place, option] of optionsOf(group, list).entries())
    bodies.add(await asked(chosen(option, place)));
  expect(bodies.size).toBeGreaterThan(1);
});
