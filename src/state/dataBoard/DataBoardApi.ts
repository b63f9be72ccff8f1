import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { post } from '@/core/api';
import { roleMap } from '@/utils/authority';
import type { TimeRange } from '@/utils/dayRange';

export const DataBoardApi = {
  /** The super manager looks at one city, everybody else at what is his. */
  getDataBoardInfo: (url: string, { startTime, endTime, usedListDateRange }: TimeRange) =>
    post<object>(url, {
      ...(usedListDateRange.length > 0
        ? { userDefinedStartDate: startTime, userDefinedEndDate: endTime }
        : { startDate: startTime, endDate: endTime }),
      cityCode: AppStorage.get('role') === roleMap.superManager ? currentCityCode() : null,
    }),
};
