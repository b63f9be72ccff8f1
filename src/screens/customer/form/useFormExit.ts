import type { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { UNSAVED_QUESTION, useLeaveGuard } from '@/component/LeaveGuard';
import { navigationRef } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';

interface FormExit {
  /** Asks before the user leaves without saving. */
  needsConfirmation: boolean;
  afterSave: ReturnType<(typeof StackActions)['pop' | 'popTo']>;
}

const stay = () => undefined;

/**
 * Saves a form, then leaves it with `afterSave`. While the form is being sent, the back button does nothing,
 * so that the user can't send it again from an earlier step. After saving, the back button runs `afterSave`.
 */
export function useFormExit({ needsConfirmation, afterSave }: FormExit) {
  const [stage, setStage] = useState<'open' | 'sending' | 'saved'>('open');
  const finish = () => navigationRef.dispatch(afterSave);
  const leave = { open: undefined, sending: stay, saved: finish }[stage];
  const guard = useLeaveGuard(needsConfirmation && stage === 'open', { question: UNSAVED_QUESTION, leave });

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
