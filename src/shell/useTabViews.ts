import { useFocusEffect } from '@react-navigation/native';
import { uuid } from 'expo';
import { useCallback, useEffect, useRef } from 'react';
import { AppStorage } from '@/core/AppStorage';
import type { TabName } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { actions } from '@/store/Actions';

const UPLOAD_DELAY_MS = 1500;

/** Tracks visits of the tabs. Uploads all tracked visits whenever the tabs come to the front. */
export function useTabViews(selected: TabName | undefined) {
  const pageID = useRef('');

  const enter = (pageName: TabName | null) => {
    pageID.current = uuid.v4();
    NavigationService.operateBuriedPoint({ pageName, event: 'focus', id: pageID.current });
  };
  const leave = (pageName: TabName | null) =>
    NavigationService.operateBuriedPoint({ pageName, event: 'blur', id: pageID.current, isLeave: true });

  useEffect(() => {
    if (!selected) return;
    const former = AppStorage.get('currentTabPageName');
    if (former && former !== selected) {
      leave(former);
      enter(selected);
    }
    AppStorage.save('currentTabPageName', selected);
  });

  useFocusEffect(
    // The effect must not run again while the screen keeps the focus.
    // biome-ignore lint/correctness/useExhaustiveDependencies: both functions only use the ref
    useCallback(() => {
      const timer = setTimeout(async () => {
        try {
          await actions.dealBuriedPointData();
          enter(AppStorage.get('currentTabPageName'));
        } catch {
          // The upload failed. The phone keeps the tracked visits and uploads them next time.
        }
      }, UPLOAD_DELAY_MS);
      return () => {
        clearTimeout(timer);
        leave(AppStorage.get('currentTabPageName'));
      };
    }, []),
  );
}
