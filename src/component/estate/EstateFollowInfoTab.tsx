/*
 * Pages through the follow-up records of one estate and passes them to a day timeline, with each
 * memo as the text.
 */
import { DayTimeline } from '@/component/records/DayTimeline';
import { EstateApi } from '@/state/estate/EstateApi';
import type { EstateFollowRecord } from '@/state/estate/types';
import { usePagedList } from '@/store/usePagedList';

/** What was done for an estate, day by day. */
export function EstateFollowInfoTab({ id }: { id: string }) {
  const { list } = usePagedList<EstateFollowRecord, { id: string }>({
    shows: ['estates'],
    query: { id },
    request: EstateApi.getEstateDetailFollowInfo,
    keepRows: true,
    // Joined from three fields, so records that agree in all of them get the same key.
    keyOf: ({ time, surveyUserId, memo }) => `${time} ${surveyUserId} ${memo}`,
  });
  return (
    <DayTimeline
      {...list}
      describe={({ time, memo }) => ({ time, text: memo })}
      footerFailureText="加载失败，点击重新加载"
    />
  );
}
