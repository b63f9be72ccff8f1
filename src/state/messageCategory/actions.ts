import { get } from '@/core/api';
import { push } from '@/platform/push';
import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';

/** Shows another page of the message tab. */
export const messageCategorySwitchTab = ({ tabViewIndex }: { tabViewIndex: number }) => ({
  type: ActionTypes.MESSAG_LIST_SWITCH_TAB,
  tabViewIndex,
});

/** Fetches the number of unread messages for the message tab and the app's icon. */
export const getMessageNoticeUnreadNum = (): AppThunk<Promise<void>> => async (dispatch) => {
  const answer = await get<{ number: number } | null>('/message/getUnreadCountAll');
  const unreadCount = answer?.number ?? 0;
  dispatch({ type: ActionTypes.MESSAG_LIST_UNREAD_COUNT, unreadCount });
  push.setBadge(Math.max(0, unreadCount));
};
