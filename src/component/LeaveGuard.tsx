import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useScreenBack } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { AlertDialog } from './zvComponent/overlays/AlertDialog';

export const UNSAVED_QUESTION = '信息没有保存，确认退出吗？';
const LEAVE_QUESTION = '确认退出当前页面吗？';

/**
 * Asks before the header's or the hardware back button leaves a page with input. Disables the back swipe,
 * which can't ask. The page must pass `backClick` to its header and render `leaveDialog`.
 */
export function useLeaveGuard(
  hasInput: boolean,
  question = LEAVE_QUESTION,
  leave = NavigationService.goBack,
) {
  const [isAsking, setAsking] = useState(false);
  const navigation = useNavigation();
  useEffect(() => {
    if (!hasInput) return;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [hasInput, navigation]);
  const backClick = () => {
    if (hasInput) setAsking(true);
    else leave();
  };

  useScreenBack(() => {
    backClick();
    return true;
  });

  const leaveDialog = (
    <AlertDialog
      type="confirm"
      modalVisible={isAsking}
      content={question}
      onClose={() => setAsking(false)}
      rightBtnClick={leave}
    />
  );
  return { backClick, leaveDialog };
}
