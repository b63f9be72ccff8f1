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
 * Saves a form, then leaves it with `afterSave`. The back button does nothing while the form is being sent:
 * from an earlier step, the user could send it again. After saving, the button runs `afterSave`, too.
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
