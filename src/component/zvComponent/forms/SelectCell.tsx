import { NO_CHOICE } from '@/utils/selectLists';
import { Toast } from '../overlays/Toast';
import { namedPicker } from '../pickers/WheelPicker';
import { type Choice, choiceText, choiceValue } from './choice';
import { ValueCell, type ValueCellProps } from './ValueCell';

export interface SelectCellProps<Value extends string | number>
  extends Omit<ValueCellProps, 'value' | 'onPress'> {
  options: readonly Choice<Value>[] | null | undefined;
  value: Value | '' | null | undefined;
  /** Receives undefined when the user clears the choice. */
  onChange: (value: Value | undefined) => void;
  /** Toast shown instead of the picker when there are no options. */
  emptyText?: string;
  /** Runs when there are no options, instead of the picker and `emptyText`. */
  onEmpty?: () => void;
  /** Shown while the value isn't among the options. */
  text?: string;
  /** Prevents changes without dimming the row, unlike `isReadOnly`. */
  isFixed?: boolean;
}

/** A row whose value is picked from a list on a wheel. */
export function SelectCell<Value extends string | number>(props: SelectCellProps<Value>) {
  const { options, value, onChange, emptyText, onEmpty, isFixed, ...row } = props;
  const choices = options ?? [];
  // A record's code may be a number, and the option's a text.
  const position = choices.findIndex((choice) => String(choiceValue(choice)) === String(value));
  const chosen = choices[position];
  const text = chosen ? choiceText(chosen) : props.text;
  const open = () => {
    if (onEmpty && !choices.length) return onEmpty();
    if (emptyText && !choices.length) return Toast.show(emptyText);
    namedPicker(row.title)([NO_CHOICE, ...choices.map(choiceText)], '', [text], (_, __, [picked = 0]) => {
      const choice = choices[picked - 1];
      onChange(choice && choiceValue(choice));
    });
  };
  return <ValueCell {...row} value={text} onPress={isFixed ? undefined : open} />;
}
