import type { ReactNode } from 'react';
import type { Choice } from '@/component/zvComponent/forms/choice';
import type { ImageSource } from '@/component/zvComponent/images';
import type { ImagePickerOptions } from '@/component/zvComponent/photos/ImagePickerSheet';
import type { AuthorityKey } from '@/utils/authority';
import type { dateLists } from '@/utils/selectLists';
import type { WheelPickerData } from '@/utils/wheels';

type Text = string | number;

/** The keys with values of `Type`, including nullable and optional ones. */
type KeyOf<Values, Type> = {
  [Key in keyof Values & string]-?: NonNullable<Values[Key]> extends Type ? Key : never;
}[keyof Values & string];

type NullableKey<Values> = {
  [Key in keyof Values & string]-?: null extends Values[Key] ? Key : never;
}[keyof Values & string];

export type Change<Values> = (changes: Partial<Values>) => void;

interface Common<Values> {
  title: string;
  /** Whether the field must be filled. A string means yes, and replaces the default error message. */
  isRequired?: boolean | string | ((values: Values) => boolean | string);
  /** Returns the error message for an invalid value. */
  check?: (values: Values) => string | false | null | undefined;
  /** Whether the field is shown. A hidden field isn't checked, and `sentValues` omits it. */
  isShown?: (values: Values) => boolean;
  /** Shows the field only to users with this grant. */
  grant?: AuthorityKey;
  isReadOnly?: boolean;
  hint?: string;
  isTwoLine?: boolean;
}

export interface ShownValue {
  text?: string;
  /** Photo URLs. */
  photos?: string[];
}

interface Typed {
  placeholder?: string;
  pattern?: RegExp;
  maxLength?: number;
}

/** The kinds of fields. `ListKey` are the keys whose values are lists, and so on. */
type Kind<Values, AnyKey, TextKey, StringKey, NumberKey, ListKey, FlagKey> =
  | ({ kind: 'text'; key: TextKey; unit?: string } & Typed)
  /** An amount with at most two decimals, unless `pattern` is set. */
  | ({ kind: 'number'; key: TextKey; unit?: string } & Typed)
  | ({ kind: 'phone'; key: TextKey } & Typed)
  /** A code such as an account number, stored in half-width characters and without spaces. */
  | ({ kind: 'code'; key: TextKey } & Typed)
  | ({ kind: 'area'; key: TextKey } & Typed)
  /** Two amounts: from and to. */
  | { kind: 'range'; key: TextKey; toKey: TextKey; unit?: string; placeholders?: readonly [string, string] }
  /** One option, picked on a wheel. Its first entry, 请选择, clears the choice unless `canClear` is false. */
  | {
      kind: 'select';
      key: TextKey;
      options: readonly Choice[] | null | undefined;
      emptyText?: string;
      canClear?: boolean;
    }
  /** One of a few options, shown side by side. */
  | { kind: 'radio'; key: TextKey; options: readonly Choice[] }
  /**
   * One or two wheels. The choice on the first determines the options of the second. Without `toKey`, `key`
   * stores the chosen texts, joined by ",".
   */
  | { kind: 'wheels'; key: StringKey; toKey?: StringKey; wheels: WheelPickerData }
  | {
      kind: 'date';
      key: StringKey;
      days?: keyof typeof dateLists;
      canClear?: boolean;
      noneGivesWay?: boolean;
    }
  | { kind: 'dateTime'; key: StringKey; isFuture?: boolean; canClear?: boolean }
  | { kind: 'timeRange'; key: StringKey; toKey: StringKey }
  /** Any number of options, from a short list. */
  | { kind: 'checks'; key: ListKey; options: readonly Choice[] }
  | { kind: 'stars'; key: NumberKey }
  | {
      kind: 'photos';
      key: ListKey;
      limit?: number;
      caption?: string;
      permissionTexts?: ImagePickerOptions['permissionTexts'];
    }
  | { kind: 'switch'; key: FlagKey }
  /** A press runs `open`, usually to choose the value on another page. Read-only without `open`. */
  | {
      kind: 'link';
      key: AnyKey;
      /** The row's text, if it isn't the value itself. May read only `key` and the keys in `dependsOn`. */
      text?: (values: Values) => string | null | undefined;
      dependsOn?: readonly AnyKey[];
      placeholder?: string;
      icon?: ImageSource;
      open?: (values: Values, change: Change<Values>) => void;
    }
  /** `render` runs again when the value of `key` or of a key in `dependsOn` changes. */
  | {
      kind: 'custom';
      key: AnyKey;
      dependsOn?: readonly AnyKey[];
      /** The text or photos shown when the user must choose between their own value and a colleague's. */
      describe?: (values: Values) => ShownValue;
      render: (values: Values, change: Change<Values>) => ReactNode;
    };

/** One row of a form. With `canBeNone`, null means "暂无". */
export type FormField<Values> = Common<Values> &
  Kind<
    Values,
    keyof Values & string,
    KeyOf<Values, Text>,
    KeyOf<Values, string>,
    KeyOf<Values, number>,
    KeyOf<Values, readonly Text[]>,
    KeyOf<Values, boolean>
  > &
  ({ canBeNone?: false } | { canBeNone: true; key: NullableKey<Values> });

export interface FormSection<Values> {
  title?: string;
  fields: readonly FormField<Values>[];
}

/**
 * A whole form. Settings that depend on values are functions, so the schema stays the same while the user
 * types.
 */
export type FormSchema<Values> = readonly FormSection<Values>[];

/** A field of any form, for generic code. */
export type AnyField = Common<AnyValues> &
  Kind<AnyValues, string, string, string, string, string, string> & { canBeNone?: boolean };
// biome-ignore lint/suspicious/noExplicitAny: `FormField` has checked that each key's type fits its kind
export type AnyValues = Record<string, any>;

export const keysOf = (field: AnyField): string[] => [
  field.key,
  ...('toKey' in field && field.toKey ? [field.toKey] : []),
];

export const isNone = (field: AnyField, values: AnyValues) =>
  !!field.canBeNone && keysOf(field).every((key) => values[key] === null);
