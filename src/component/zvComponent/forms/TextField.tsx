import { type Ref, useEffect, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: all other fields use this one
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { readUnfinishedAmount } from '@/utils/normalizeInput';
import { changeBetween, settle, type TypingRules } from './typed';
import { useTyping } from './useTyping';

type OwnProps = 'value' | 'defaultValue' | 'onChange' | 'onChangeText' | 'onEndEditing' | 'maxLength';

export interface TextFieldProps extends Omit<TextInputProps, OwnProps>, TypingRules {
  ref?: Ref<TextInputInstance>;
  value: string | number | null | undefined;
  /** Receives the typed text after the rules were applied. Returning false refuses the change. */
  onChangeText?: (text: string) => unknown;
}

const keyboards = { amount: 'decimal-pad', phone: 'number-pad', code: undefined } as const;

/** The app's text field. Corrects text by its `TypingRules`, but not while Chinese text is composed. */
export function TextField({ value, onChangeText, reads, pattern, maxLength, ...field }: TextFieldProps) {
  const held = String(value ?? '');
  /** An amount that is still being typed. If `typed` is "1," or "01", then `held` is "1". */
  const [unfinished, setUnfinished] = useState<{ typed: string; held: string }>();
  const text = unfinished?.held === held ? unfinished.typed : held;
  // Cleared only when the parent has re-rendered: its older text would move the caret.
  useEffect(() => setUnfinished((amount) => (amount?.held === held ? amount : undefined)), [held]);
  const typing = useTyping(text, (typed) => {
    const isKeystroke = changeBetween(text, typed).inserted.length < 2;
    const known = reads === 'amount' && isKeystroke ? readUnfinishedAmount(typed) : undefined;
    const next = settle(text, known ?? typed, { reads, pattern, maxLength });
    const isRefused = next === text && next !== known;
    if (isRefused || (next !== held && onChangeText?.(next) === false)) return text;
    if (known !== undefined) setUnfinished({ typed, held: next });
    else if (next === held) setUnfinished(undefined);
    return known === undefined ? next : typed;
  });
  return (
    <TextInput
      {...field}
      {...typing}
      style={[styles.field, field.style]}
      keyboardType={field.keyboardType ?? (reads && keyboards[reads])}
      onBlur={(event) => {
        setUnfinished(undefined);
        field.onBlur?.(event);
      }}
    />
  );
}

const styles = StyleSheet.create({
  /** Hides the browser's focus outline, as the caret is enough. `outlineWidth` needs an `outlineStyle`. */
  field: { outlineWidth: 0, outlineStyle: 'solid' },
});
