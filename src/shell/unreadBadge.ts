import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AppState } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { push } from '@/platform/push';
import { actions } from '@/store/Actions';

const PAUSE_MS = 30000;

/**
 * Updates the number of unread messages in builds without the push service, which would announce new ones.
 * Shows no errors.
 */
export function countUnread() {
  if (push.isInstalled() || AppState.currentState !== 'active' || !AppStorage.get('userToken')) return;
  actions.getMessageNoticeUnreadNum(true).catch(() => undefined);
}

/** Updates the unread badge while the main tabs are in front. */
export const useUnreadBadge = () =>
  useFocusEffect(
    useCallback(() => {
      countUnread();
      const timer = setInterval(countUnread, PAUSE_MS);
      return () => clearInterval(timer);
    }, []),
  );
