import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: every other field is made of this one
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { settle, type TypingRules } from './typed';
import { useTyping } from './useTyping';

type OwnProps = 'value' | 'defaultValue' | 'onChange' | 'onChangeText' | 'onEndEditing' | 'maxLength';

export interface TextFieldProps extends Omit<TextInputProps, OwnProps>, TypingRules {
  ref?: Ref<TextInputInstance>;
  value: string | number | null | undefined;
  /** Receives what the rules leave of a typed text. Returning false refuses the change. */
  onChangeText?: (text: string) => unknown;
}

/** Where text is typed. It applies its rules only to what an input method has finished. */
export function TextField({ value, onChangeText, pattern, maxLength, ...field }: TextFieldProps) {
  const text = String(value ?? '');
  const typing = useTyping(text, (typed) => {
    const next = settle(text, typed, { pattern, maxLength });
    return next === text || onChangeText?.(next) === false ? text : next;
  });
  return <TextInput {...field} {...typing} />;
}
