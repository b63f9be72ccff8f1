/*
 * Posts a request for one chart's data, with its period, city and null handling worked out from
 * the chart's entry, the time range and the stored role.
 */
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { post } from '@/core/api';
import { roleMap } from '@/utils/authority';
import type { TimeRange } from '@/utils/dayRange';
import type { DataBoardSetting } from './charts';

/**
 * With a non-empty `usedListDateRange`, the same two times go out as `userDefinedStartDate` and
 * `userDefinedEndDate` instead of `startDate` and `endDate`.
 */
export const DataBoardApi = {
  /** Only the super manager's requests name a city. */
  getDataBoardInfo: (chart: DataBoardSetting, { startTime, endTime, usedListDateRange }: TimeRange) =>
    post<object>(
      chart.url,
      {
        ...(usedListDateRange.length > 0
          ? { userDefinedStartDate: startTime, userDefinedEndDate: endTime }
          : { startDate: startTime, endDate: endTime }),
        cityCode: AppStorage.get('role') === roleMap.superManager ? currentCityCode() : null,
      },
      { keepsNulls: 'isSeries' in chart },
    ),
};
