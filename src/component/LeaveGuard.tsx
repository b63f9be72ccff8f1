import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useScreenBack } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { AlertDialog } from './zvComponent/overlays/AlertDialog';

export const UNSAVED_QUESTION = '信息没有保存，确认退出吗？';
const LEAVE_QUESTION = '确认退出当前页面吗？';

/**
 * Asks before the header's or the hardware back button leaves a page with input. The page must pass
 * `backClick` to its header and render `leaveDialog`. A back swipe can't ask, so input disables it.
 */
export function useLeaveGuard(
  hasInput: boolean,
  question = LEAVE_QUESTION,
  leave = NavigationService.goBack,
) {
  const [isAsking, setAsking] = useState(false);
  const navigation = useNavigation();
  useEffect(() => {
    // Stays off afterwards: some pages never allow it.
    if (hasInput) navigation.setOptions({ gestureEnabled: false });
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
