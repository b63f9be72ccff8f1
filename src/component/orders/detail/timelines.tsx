import { DayTimeline } from '@/component/records/DayTimeline';
import { tagColors } from '@/component/records/Tag';
import type { KeyOf, Paging } from '@/core/lists/pagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import type { PageResult } from '@/core/types';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';

/** Loads an order's history or notes. */
function useRows<Row>(
  id: string | undefined,
  request: (query: Paging & { id: string }) => Promise<PageResult<Row>>,
  keyOf: KeyOf<Row>,
) {
  const { list } = usePagedList({
    query: { id: id ?? '' },
    enabled: !!id,
    // Treats a response without `totalRecords` as a failure.
    request: async (query) => {
      const reply = await request(query);
      return (reply?.totalRecords ?? null) === null ? undefined : reply;
    },
    keyOf,
    reloadOn: ['orders', 'statements'],
  });
  return { ...list, footerFailureText: '加载失败' };
}

const employmentTag = (state?: number | null) => {
  const text = state === 2 ? '在职' : state === 3 && '离职';
  return text && { text, ...tagColors.plain };
};

/** The history of a report and of the orders that followed from it. */
export function OperationProjectScheduleTimeline({ id }: { id?: string }) {
  const list = useRows(
    id,
    ({ id: reportId, ...paging }) => EstateOperationApi.projectSchedule({ ...paging, reportId }),
    (event) => `${event.id} ${event.occurTime} ${event.action}`,
  );
  return (
    <DayTimeline
      {...list}
      describe={(event) => ({
        time: event.occurTime,
        name: event.userName,
        tags: [
          !!event.action && !event.isRobot && { text: event.userRole },
          event.status === false && !event.isRobot && { text: '无效', ...tagColors.plain },
          employmentTag(event.userState),
        ],
        text: [event.action, event.subscribeNum && `认购编号：${event.subscribeNum}`]
          .filter(Boolean)
          .join('\n'),
        phone: event.userPhone,
        userId: event.userId,
      })}
    />
  );
}

/** The notes on a subscription. */
export function OperationFollowInfoList({ id }: { id?: string }) {
  const list = useRows(
    id,
    ({ id: sourceId, ...paging }) => EstateOperationApi.followInfo({ ...paging, sourceId, sourceType: 3 }),
    (note) => `${note.id} ${note.time} ${note.memo}`,
  );
  return (
    <DayTimeline
      {...list}
      describe={(note) => ({
        time: note.time,
        name: note.userName,
        tags: [!!note.memo && { text: note.roleName }, employmentTag(note.status)],
        text: note.memo,
        phone: note.cellPhone,
        userId: note.userId,
      })}
    />
  );
}
