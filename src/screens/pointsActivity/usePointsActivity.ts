import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { AppStorage } from '@/core/AppStorage';
import { useStoredRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { signIn } from './signIn';
import { useUpdateOnOpen } from './useUpdateOnOpen';

/** Returns the user's data in the points activity. Opening the page also does the daily sign-in (签到). */
export function usePointsActivity() {
  const { pointsActivityDetail } = useSlice('pointsActivity');
  const id = AppStorage.get('userId') ?? '';
  const result = useStoredRecord({
    id,
    heldId: id,
    record: pointsActivityDetail,
    load: actions.getPointsActivityDetail,
  });
  const { isAbleSignIn, isUserBanned, signInVO } = result.record ?? {};
  const canSignIn = !!isAbleSignIn && !isUserBanned && !signInVO?.isTodaySignIn;

  // The daily sign-in waits until this page is in front.
  const isDue = useIsFocused() && canSignIn;
  const hasTried = useRef(false);
  useEffect(() => {
    if (!isDue || hasTried.current) return;
    hasTried.current = true;
    signIn();
  }, [isDue]);

  // If a sign-in (签到) is due, the record reloads only after it.
  useUpdateOnOpen(!!result.record && !canSignIn, result.reload);
  return result;
}
