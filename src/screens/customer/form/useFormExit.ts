import type { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { UNSAVED_QUESTION, useLeaveGuard } from '@/component/LeaveGuard';
import { navigationRef } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';

interface FormExit {
  /** Whether the user is asked before leaving what isn't saved. */
  asks: boolean;
  /** Where a saved form leads. */
  wayOut: ReturnType<(typeof StackActions)['pop' | 'popTo']>;
}

/** Leaving a form, by its back button or by saving it. Once it is saved, both lead the same way. */
export function useFormExit({ asks, wayOut }: FormExit) {
  const [isSaved, setSaved] = useState(false);
  const finish = () => navigationRef.dispatch(wayOut);
  const guard = useLeaveGuard(asks && !isSaved, UNSAVED_QUESTION, isSaved ? finish : undefined);

  const save = (request: () => Promise<unknown>, refresh: () => void) =>
    runAction({
      request,
      success: '提交成功',
      refresh: () => {
        setSaved(true);
        refresh();
      },
      next: finish,
    });
  return { ...guard, save };
}
