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

const stay = () => undefined;

/**
 * Leaving a form, by its back button or by saving it. Once it is saved, both lead the same way. Nobody leaves while it
 * is sent: who went back to an earlier step would find everything there again, and send it twice.
 */
export function useFormExit({ asks, wayOut }: FormExit) {
  const [stage, setStage] = useState<'open' | 'sending' | 'saved'>('open');
  const finish = () => navigationRef.dispatch(wayOut);
  const leave = { open: undefined, sending: stay, saved: finish }[stage];
  const guard = useLeaveGuard(asks && stage === 'open', UNSAVED_QUESTION, leave);

  const save = (request: () => Promise<unknown>) =>
    runAction({
      request: async () => {
        setStage('sending');
        try {
          return await request();
        } finally {
          setStage('open');
        }
      },
      success: '提交成功',
      delay: 1000,
      onSuccess: () => setStage('saved'),
      next: finish,
    });
  return { ...guard, save };
}
