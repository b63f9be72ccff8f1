import type { AccessibilityActionEvent, ViewProps } from 'react-native';

interface Turning {
  /** Names what is turned. */
  label: string;
  /** What is in sight. */
  value: string;
  onTurn: (step: 1 | -1) => void;
  /** Leaves it. */
  onClose?: () => void;
  /** What a long press opens. */
  onHold?: () => void;
}

/** For the view around what a finger turns: a screen reader turns it by its own gestures, and finds nothing inside. */
export const turnAccess = ({ label, value, onTurn, onClose, onHold }: Turning): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityLabel: label,
  accessibilityValue: { text: value },
  accessibilityActions: [
    { name: 'increment', label: '下一个' },
    { name: 'decrement', label: '上一个' },
    ...(onClose ? [{ name: 'activate', label: '关闭' }] : []),
    ...(onHold ? [{ name: 'longpress', label: '更多操作' }] : []),
  ],
  onAccessibilityAction({ nativeEvent: { actionName } }: AccessibilityActionEvent) {
    if (actionName === 'activate') onClose?.();
    else if (actionName === 'longpress') onHold?.();
    else onTurn(actionName === 'increment' ? 1 : -1);
  },
  onAccessibilityEscape: onClose,
});
