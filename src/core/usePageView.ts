import { useFocusEffect } from '@react-navigation/native';
import { uuid } from 'expo';
import { useCallback, useEffect, useEffectEvent } from 'react';
import type { TrackedName } from '@/utils/pageCodes';
import { NavigationService } from './NavigationService';

interface TrackedPage {
  pageName: TrackedName;
  pageUrl: string;
  extraInfo?: string;
  userName?: string | null;
  onLeave?: () => void;
}

interface Visit {
  id: string;
  event: 'focus' | 'blur';
  isLeave?: boolean;
}

function trackVisit(page: TrackedPage, visit: Visit) {
  NavigationService.operateBuriedPoint({ ...page, ...visit });
  if (visit.isLeave) page.onLeave?.();
}

/** Tracks each visit of the screen: from gaining the focus to losing it. */
export function usePageView(page: TrackedPage) {
  const note = useEffectEvent((visit: Visit) => trackVisit(page, visit));
  useFocusEffect(
    useCallback(() => {
      const id = uuid.v4();
      note({ id, event: 'focus' });
      return () => note({ id, event: 'blur', isLeave: true });
    }, []),
  );
}

/** Tracks one visit for as long as the screen is mounted, even beneath others. */
export function usePageViewWhileMounted(page: TrackedPage) {
  const note = useEffectEvent((visit: Visit) => trackVisit(page, visit));
  useEffect(() => {
    const id = uuid.v4();
    note({ id, event: 'focus' });
    return () => note({ id, event: 'blur', isLeave: true });
  }, []);
}
