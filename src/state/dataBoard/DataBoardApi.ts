import { ApiPaths } from '@/core/ApiPaths';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { post } from '@/core/api';
import { roleMap } from '@/utils/authority';
import type { TimeRange } from '@/utils/dayRange';

/** Each value of a series belongs to the name at its place. A day without a value is a gap in the line. */
const SERIES: string[] = [
  ApiPaths.POST_DATA_BOARD_BROKEN_RETAINED,
  ApiPaths.POST_DATA_BOARD_BROKEN_REGION_DEAL,
  ApiPaths.POST_DATA_BOARD_BROKEN_LINE,
  ApiPaths.POST_DATA_BOARD_BROKEN_CONVERSION,
  ApiPaths.POST_DATA_BOARD_BROKEN_CHANNEL_DETAIL,
  ApiPaths.POST_DATA_BOARD_BROKEN_REGION_LOCAL_DEAL,
];

export const DataBoardApi = {
  /** The super manager looks at one city, everybody else at what is his. */
  getDataBoardInfo: (url: string, { startTime, endTime, usedListDateRange }: TimeRange) =>
    post<object>(
      url,
      {
        ...(usedListDateRange.length > 0
          ? { userDefinedStartDate: startTime, userDefinedEndDate: endTime }
          : { startDate: startTime, endDate: endTime }),
        cityCode: AppStorage.get('role') === roleMap.superManager ? currentCityCode() : null,
      },
      { keepsPlaces: SERIES.includes(url) },
    ),
};
