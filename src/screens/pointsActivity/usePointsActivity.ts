import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppStorage } from '@/core/AppStorage';
import { useStoredRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { signIn } from './signIn';
import { useUpdateOnOpen } from './useUpdateOnOpen';

/** The user's part in the activity. Opening its page signs the user in for today. */
export function usePointsActivity() {
  const { pointsActivityDetail } = useSlice('pointsActivity');
  const id = AppStorage.get('userId') ?? '';
  const view = useStoredRecord({
    id,
    heldId: id,
    record: pointsActivityDetail,
    load: actions.getPointsActivityDetail,
  });
  const { isAbleSignIn, isUserBanned, signInVO } = view.record ?? {};
  const canSignIn = isAbleSignIn === true && !isUserBanned && !signInVO?.isTodaySignIn;

  const { isFocused } = useNavigation();
  const hasTried = useRef(false);
  const signInOnce = useEffectEvent(() => {
    if (hasTried.current || !isFocused()) return;
    hasTried.current = true;
    signIn();
  });
  useEffect(() => {
    if (canSignIn) signInOnce();
  }, [canSignIn]);

  // A sign-in loads it anew anyway.
  useUpdateOnOpen(!!view.record && !canSignIn, view.reload);
  return view;
}
