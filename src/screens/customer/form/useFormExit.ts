import type { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { UNSAVED_QUESTION, useLeaveGuard } from '@/component/LeaveGuard';
import { navigationRef } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';

interface FormExit {
  /** Whether leaving without saving needs a confirmation. */
  needsConfirmation: boolean;
  /** The navigation after saving. */
  afterSave: ReturnType<(typeof StackActions)['pop' | 'popTo']>;
}

const stay = () => undefined;

/**
 * Handles leaving a form, by its back button or by saving. Once saved, both lead to `afterSave`. The user can't
 * leave while it is being sent, as an earlier step would let them send it twice.
 */
export function useFormExit({ needsConfirmation, afterSave }: FormExit) {
  const [stage, setStage] = useState<'open' | 'sending' | 'saved'>('open');
  const finish = () => navigationRef.dispatch(afterSave);
  const leave = { open: undefined, sending: stay, saved: finish }[stage];
  const guard = useLeaveGuard(needsConfirmation && stage === 'open', UNSAVED_QUESTION, leave);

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
