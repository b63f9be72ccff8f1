/*
 * Defines the agent's and the auditors' award lists: their filters, row key and request. Each
 * filter has a pending field for the choice in the panel and an applied field, and only applied
 * ones reach the request. Both lists share `request`, which picks the endpoint by list kind and
 * converts the choices to the query's form.
 */
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import type { ChoiceGroup } from '@/core/lists/filters/definition';
import { listFilters } from '@/core/lists/filters/listFilters';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import { awardCodes } from '@/utils/statusFlow';
import { ProjectAwardApi } from './ProjectAwardApi';
import type { ProjectAwardApplication } from './types';

export interface AwardChoices {
  /** The days chosen in the panel; `usedDateRange` has the applied ones. */
  dateRange: string[];
  usedDateRange: string[];
  statusKey: number | null;
  status: number | null;
  /** The chosen channel. Only the auditors' list has this filter. */
  typeKey?: number | null;
  type?: number | null;
}

/** `application`: the agent's own award applications; `applicationCheck`: the auditors' list. */
export type AwardKind = 'application' | 'applicationCheck';

/** 新房案场已确认 and 新房财务待审核 are the same status, 20. The key 20.1 keeps the two options apart. */
const statuses: ChoiceGroup<AwardChoices> = {
  title: '状态',
  options: [
    { key: awardCodes.applied, name: '新房案场待确认' },
    { key: awardCodes.confirmed, name: '新房案场已确认' },
    { key: 20.1, name: '新房财务待审核' },
    { key: awardCodes.passed, name: '新房财务审核通过' },
    { key: awardCodes.rejected, name: '新房财务审核驳回' },
    { key: 40.1, name: '财务待打款' },
    { key: awardCodes.paid, name: '财务已打款' },
  ],
  text: 'name',
  valueField: 'key',
  column: 2,
  pending: 'statusKey',
  applied: 'status',
};

/**
 * The chosen key is sent unchanged as `refId`, unlike the status keys, which are truncated first.
 */
const channels: ChoiceGroup<AwardChoices> = {
  title: '渠道',
  options: [
    { key: 102, name: '外渠' },
    { key: 100, name: '内渠' },
  ],
  text: 'name',
  valueField: 'key',
  column: 2,
  pending: 'typeKey',
  applied: 'type',
};

const days = { pending: 'dateRange', applied: 'usedDateRange' } as const;

export const projectAwardLists: ListsDefinition<AwardKind, AwardChoices, ProjectAwardApplication> = {
  lists: {
    application: { filters: listFilters({ days, groups: [statuses] }) },
    applicationCheck: { filters: listFilters({ days, groups: [statuses, channels] }) },
  },
  // The viewing's id is also what the detail and delete requests take.
  keyOf: ({ takeLookId }) => takeLookId,
  reloadOn: ['awards', 'orders'],
  size: 15,
  // `type` defaults to null because the agent's list has no channel filter.
  request({ keyword, status: chosen, type = null, usedDateRange: time }, kind, paging) {
    const isCheck = kind === 'applicationCheck';
    // Without days both bounds are null. A single day `[d]` becomes both start and end, so it
    // selects that day alone. The end's default reads the start, which must therefore come first.
    const [applyTimeStart = null, applyTimeEnd = applyTimeStart] = time;
    // Removes the fraction that only keeps options apart: 20.1 is sent as 20, and 40.1 as 40. Null
    // must skip `Math.trunc`, which would turn "no filter" into status 0.
    const status = chosen && Math.trunc(chosen);
    const request = isCheck ? ProjectAwardApi.getApplicationCheckList : ProjectAwardApi.getApplicationList;
    return request({
      ...paging,
      cityCode: currentCityCode(),
      agentId: AppStorage.get('userId'),
      isCheck,
      status,
      isStatus: status,
      applyTimeStart,
      applyTimeEnd,
      search: keyword,
      refId: type,
      time,
    });
  },
};
