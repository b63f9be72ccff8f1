import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useScreenBack } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { AlertDialog } from './zvComponent/overlays/AlertDialog';

export const UNSAVED_QUESTION = '信息没有保存，确认退出吗？';
const LEAVE_QUESTION = '确认退出当前页面吗？';

interface LeaveGuardOptions {
  question?: string;
  leave?: () => void;
  /** Whether leaving would lose input. Set this if the page asks even without input. */
  hasInput?: boolean;
}

/**
 * While `asks` is true, the header's and the hardware back button ask before they leave the page. The page must
 * pass `backClick` to its header and render `leaveDialog`. A back swipe can't ask, so input disables it.
 */
export function useLeaveGuard(asks: boolean, options: LeaveGuardOptions = {}) {
  const { question = LEAVE_QUESTION, leave = NavigationService.goBack, hasInput = asks } = options;
  const [isAsking, setAsking] = useState(false);
  const navigation = useNavigation();
  useEffect(() => {
    // Stays off afterwards: some pages never allow it.
    if (hasInput) navigation.setOptions({ gestureEnabled: false });
  }, [hasInput, navigation]);
  const backClick = () => {
    if (asks) setAsking(true);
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
