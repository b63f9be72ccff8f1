import { push } from '@/platform/push';
import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import { latestOnly } from '@/utils/latestOnly';
import { MessageApi } from './MessageApi';

const runs = latestOnly();

/** Loads the number of unread messages for the message tab and the app's icon. */
export const getMessageNoticeUnreadNum =
  (silent?: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { signal } = runs.start();
    const answer = await MessageApi.getMessageAllUnreadCount(silent);
    // A newer request has started, or the account has no login right.
    if (signal.aborted || answer === undefined) return;
    const unreadCount = Math.max(0, answer?.number ?? 0);
    dispatch({ type: ActionTypes.MESSAG_LIST_UNREAD_COUNT, unreadCount });
    push.setBadge(unreadCount);
  };
