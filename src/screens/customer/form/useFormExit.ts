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
 * Saves a form and lets the user leave it. While the form is being sent, the back button does nothing, since
 * the user could send it again from an earlier step. Once it is saved, the back button leads to `afterSave`,
 * too.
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
