import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AppState } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { actions } from '@/store/Actions';

const PAUSE_MS = 30000;

/** Not every message comes with a notification. Nobody asks for this count, so its failures are kept from the user. */
export function countUnread() {
  if (AppState.currentState !== 'active' || !AppStorage.get('userToken')) return;
  actions.getMessageNoticeUnreadNum(true).catch(() => undefined);
}

/** The badge follows the messages while the main tabs are in front. */
export const useUnreadBadge = () =>
  useFocusEffect(
    useCallback(() => {
      countUnread();
      const timer = setInterval(countUnread, PAUSE_MS);
      return () => clearInterval(timer);
    }, []),
  );
