import type { WheelPickerData } from '@/utils/wheels';
import { namedPicker } from '../pickers/WheelPicker';
import { ValueCell, type ValueCellProps } from './ValueCell';

interface PickerCellProps extends Omit<ValueCellProps, 'value' | 'onPress'> {
  wheels: WheelPickerData | (() => WheelPickerData);
  /** One text for each wheel; none while nothing is chosen. */
  value: readonly string[];
  onChange: (texts: string[]) => void;
  /** Where the wheels stand while nothing is chosen. */
  start?: () => readonly string[];
  /** Opens the wheels. */
  show?: ReturnType<typeof namedPicker>;
  /** Makes the shown text of the chosen ones. */
  format?: (texts: readonly string[]) => string;
}

/** A row whose value is picked on several wheels. */
export function PickerCell({ wheels, value, onChange, start, show, format, ...row }: PickerCellProps) {
  const isEmpty = value.every((text) => !text);
  const open = () => {
    const pick = show ?? namedPicker(row.title);
    pick(typeof wheels === 'function' ? wheels() : wheels, '', isEmpty ? start?.() : value, (_, texts) =>
      onChange(texts),
    );
  };
  return <ValueCell {...row} value={isEmpty ? '' : (format ?? joined)(value)} onPress={open} />;
}

const joined = (texts: readonly string[]) => texts.filter((text) => text && text !== '无').join(',');
