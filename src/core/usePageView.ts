import { useFocusEffect } from '@react-navigation/native';
import { randomUUID } from 'expo-crypto';
import { useCallback, useEffectEvent } from 'react';
import { NavigationService } from './NavigationService';

interface TrackedPage {
  pageName: string;
  pageUrl: string;
  extraInfo?: string;
  userName?: string | null;
  onLeave?: () => void;
}

/** Notes each visit of the screen: from gaining the focus to losing it. */
export function usePageView(page: TrackedPage) {
  const note = useEffectEvent((visit: { id: string; event: 'focus' | 'blur'; isLeave?: boolean }) => {
    NavigationService.operateBuriedPoint({ ...page, ...visit });
    if (visit.isLeave) page.onLeave?.();
  });
  useFocusEffect(
    useCallback(() => {
      const id = randomUUID();
      note({ id, event: 'focus' });
      return () => note({ id, event: 'blur', isLeave: true });
    }, []),
  );
}
