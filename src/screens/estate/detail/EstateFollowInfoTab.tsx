/*
 * Pages through an estate's follow-up notes and hands the list state straight to `DayTimeline`,
 * which takes the time and text of a note through `describe`.
 */
import { DayTimeline } from '@/component/records/DayTimeline';
import { usePagedList } from '@/core/lists/usePagedList';
import { EstateApi } from '@/data/estate/EstateApi';
import type { EstateFollowRecord } from '@/data/estate/types';

/** The follow-up notes on an estate, by day. */
export function EstateFollowInfoTab({ id }: { id: string }) {
  const { list } = usePagedList<EstateFollowRecord, { id: string }>({
    reloadOn: ['estates'],
    query: { id },
    request: EstateApi.getEstateDetailFollowInfo,
    keepPreviousRows: true,
    // Two notes share a key only if time, user and text all match.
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
