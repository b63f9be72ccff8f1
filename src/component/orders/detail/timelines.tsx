import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { DayTimeline } from '@/component/records/DayTimeline';
import { tagColors } from '@/component/records/Tag';
import { useFollowing } from '@/core/sight';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { RefreshState } from '@/utils/RefreshState';

interface HeldList<Row> {
  /** The order whose rows the slice holds. */
  heldId: string;
  rows: Row[];
  loading: RefreshState;
  reload: (id: string) => unknown;
  load: () => unknown;
}

/**
 * The rows of one order, kept in a place that pages of other orders use too: what belongs to those never shows, and
 * the page in front takes the place back whenever it was emptied or given away. A page that opens asks anew: much may
 * have happened since the order was last looked at.
 */
function useOwnRows<Row>(id: string | undefined, { heldId, rows, loading, reload, load }: HeldList<Row>) {
  const isOwn = heldId === id;
  const isFocused = useIsFocused();
  const hasAsked = useRef(false);
  const start = useEffectEvent(() => id && reload(id));
  useEffect(() => {
    if (!isFocused || (isOwn && hasAsked.current)) return;
    hasAsked.current = true;
    start();
  }, [isFocused, isOwn]);
  useFollowing(['orders', 'statements'], () => isOwn && id && reload(id));
  if (!id) return { data: [], refreshState: RefreshState.Idle };
  return {
    data: isOwn ? rows : [],
    refreshState: isOwn ? loading : RefreshState.HeaderRefreshing,
    onHeaderRefresh: () => reload(id),
    onFooterRefresh: load,
    footerFailureText: '加载失败',
  };
}

const employmentTag = (state?: number | null) => {
  const text = state === 2 ? '在职' : state === 3 && '离职';
  return text && { text, ...tagColors.plain };
};

/** Everything that has happened to a report and to the orders that grew from it. */
export function OperationProjectScheduleTimeline({ id }: { id?: string }) {
  const slice = useSlice('estateOperation');
  const list = useOwnRows(id, {
    heldId: slice.projectScheduleId,
    rows: slice.projectScheduleArray,
    loading: slice.projectScheduleLoading,
    reload: actions.refreshProjectSchedule,
    load: actions.loadProjectSchedule,
  });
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

/** What was noted about a subscription. */
export function OperationFollowInfoList({ id }: { id?: string }) {
  const slice = useSlice('estateOperation');
  const list = useOwnRows(id, {
    heldId: slice.followInfoId,
    rows: slice.followInfoList,
    loading: slice.followInfoLoading,
    reload: actions.refreshFollowInfo,
    load: actions.loadFollowInfo,
  });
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
