import type { AccessibilityActionEvent, ViewProps } from 'react-native';

interface Turning {
  label: string;
  /** What the wheel or pager shows now. */
  value: string;
  onTurn: (step: 1 | -1) => void;
  onClose?: () => void;
  onLongPress?: () => void;
}

/** Makes a wheel or pager a single control, which users of screen readers turn by gestures. */
export const turnAccess = ({ label, value, onTurn, onClose, onLongPress }: Turning): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityLabel: label,
  accessibilityValue: { text: value },
  accessibilityActions: [
    { name: 'increment', label: '下一个' },
    { name: 'decrement', label: '上一个' },
    ...(onClose ? [{ name: 'activate', label: '关闭' }] : []),
    ...(onLongPress ? [{ name: 'longpress', label: '更多操作' }] : []),
  ],
  onAccessibilityAction({ nativeEvent: { actionName } }: AccessibilityActionEvent) {
    if (actionName === 'activate') onClose?.();
    else if (actionName === 'longpress') onLongPress?.();
    else onTurn(actionName === 'increment' ? 1 : -1);
  },
  onAccessibilityEscape: onClose,
});
