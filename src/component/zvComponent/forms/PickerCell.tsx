import type { WheelPickerData } from '@/utils/wheels';
import { namedPicker } from '../pickers/WheelPicker';
import { ValueCell, type ValueCellProps } from './ValueCell';

interface PickerCellProps extends Omit<ValueCellProps, 'value' | 'onPress'> {
  wheels: WheelPickerData | (() => WheelPickerData);
  /** One text per wheel; empty while nothing is chosen. */
  value: readonly string[];
  onChange: (texts: string[]) => void;
  /** The texts at which the wheels open while nothing is chosen. */
  start?: () => readonly string[];
  /** Opens a special picker, such as `DatePickerShow`. By default, a plain wheel picker opens. */
  show?: ReturnType<typeof namedPicker>;
  format?: (texts: readonly string[]) => string;
}

/** A row whose value is picked on one or more wheels. */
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
