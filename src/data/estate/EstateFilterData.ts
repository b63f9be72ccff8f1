/*
 * Defines the filter menus of the estate lists. Each group pairs a pending field, which holds an
 * option's index, with an applied field, which holds the value taken from that option's
 * `appliedField`. The menus at the end combine these shared groups in different selections and
 * panel heights, so a change to one group reaches every menu that contains it.
 */
import { AppStorage } from '@/core/AppStorage';
import type { ChoiceGroup, FilterDefinition } from '@/core/lists/filters/definition';
import { listFilters } from '@/core/lists/filters/listFilters';
import { houseGroups } from '@/data/house/houseFilters';
import { scaleSize } from '@/utils/ScreenUtil';
import { estateAudit } from './estateStatuses';
import type { EstateChoices } from './types';

/** Until "确定" is tapped, a filter stores the index of the chosen option, or -1 for none. */
const group = { text: 'name', none: -1 };

/**
 * The index and the code differ: choosing "在售" stores index 2 in `statusIndex`, and confirming
 * puts its `status` 3 in `status`.
 */
const statusData: ChoiceGroup<EstateChoices> = {
  ...group,
  title: '状态',
  pending: 'statusIndex',
  applied: 'status',
  appliedField: 'status',
  options: [
    { name: '即将开盘', status: 1 },
    { name: '排卡中', status: 2 },
    { name: '在售', status: 3 },
    { name: '售罄', status: 4 },
  ],
};

/**
 * Its options also keep their code in `status`, but it is applied to `auditStatus`, so this filter
 * and the sales status can be in force together.
 */
const auditStatusData: ChoiceGroup<EstateChoices> = {
  ...group,
  title: '审核状态',
  pending: 'auditStatusIndex',
  applied: 'auditStatus',
  appliedField: 'status',
  options: [
    { name: '待审核', status: estateAudit.pending },
    { name: '审核通过', status: estateAudit.passed },
    { name: '审核驳回', status: estateAudit.rejected },
  ],
};

/** Total prices, in 万. */
const priceData: ChoiceGroup<EstateChoices> = {
  ...group,
  title: '总价',
  text: 'value',
  pending: 'priceIndex',
  applied: 'priceStart',
  appliedField: 'priceStart',
  moreAppliedFields: { priceEnd: 'priceEnd' },
  options: houseGroups.price.options,
};

const roomsData: ChoiceGroup<EstateChoices> = {
  ...group,
  title: '户型',
  text: 'value',
  pending: 'roomsIndex',
  applied: 'rooms',
  appliedField: 'room',
  options: houseGroups.houseType.options,
};

/**
 * Unlike the other groups it sets `afterReset`, here to index 0, which is "外网呈现", rather than
 * leaving a reset at -1.
 */
const viewOutSideData: ChoiceGroup<EstateChoices> = {
  ...group,
  title: '呈现状态',
  afterReset: 0,
  pending: 'outSideIndex',
  applied: 'outSide',
  appliedField: 'status',
  options: [
    { name: '外网呈现', status: 1 },
    { name: '下架楼盘', status: 2 },
  ],
};

const tags: ChoiceGroup<EstateChoices> = {
  ...group,
  title: '标签',
  text: 'value',
  pending: 'tagIndex',
  applied: 'tagKey',
  appliedField: 'key',
  // A function, so that the stored list is read when the options are needed and not once when this
  // module loads.
  options: () => AppStorage.get('houseTagList'),
};

const levels: ChoiceGroup<EstateChoices> = {
  ...group,
  title: '楼盘等级',
  text: 'value',
  pending: 'levelIndex',
  applied: 'levelKey',
  appliedField: 'key',
  options: () => AppStorage.get('houseLevelList'),
};

/**
 * The highlight tests against `undefined` and not for truthiness, so an applied 0, such as a price
 * starting at 0, still counts as a filter.
 */
const menu = (height: number, groups: ChoiceGroup<EstateChoices>[]): FilterDefinition<EstateChoices> =>
  listFilters({
    groups,
    panel: {
      height: scaleSize(height),
      // Chosen tags and levels don't highlight the filter button.
      isHighlighted: ({ status, auditStatus, priceStart, rooms, outSide }) =>
        [status, auditStatus, priceStart, rooms, outSide].some((value) => value !== undefined),
    },
  });

export const statusFilter = menu(320, [statusData]);
export const contractFilters = menu(500, [statusData, auditStatusData]);
export const cooperativeFilters = menu(600, [priceData, roomsData, statusData]);
export const newHouseFilters = menu(1000, [viewOutSideData, priceData, roomsData, statusData, tags, levels]);
