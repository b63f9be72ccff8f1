import type { ReactNode } from 'react';
import type { Choice } from '@/component/zvComponent/forms/choice';
import type { ImageSource } from '@/component/zvComponent/images';
import type { AuthorityKey } from '@/utils/authority';
import type { dateLists } from '@/utils/selectLists';
import type { WheelPickerData } from '@/utils/wheels';

type Text = string | number;

/** The keys whose values are of that type, or missing. */
type KeyOf<Values, Type> = {
  [Key in keyof Values & string]-?: NonNullable<Values[Key]> extends Type ? Key : never;
}[keyof Values & string];

type NullableKey<Values> = {
  [Key in keyof Values & string]-?: null extends Values[Key] ? Key : never;
}[keyof Values & string];

export type Change<Values> = (changes: Partial<Values>) => void;

interface Common<Values> {
  title: string;
  /** The user must fill it. A text is what they are told when they haven't; otherwise the title makes one. */
  isRequired?: boolean | string | ((values: Values) => boolean | string);
  /** Tells what is wrong with a value that is there. */
  check?: (values: Values) => string | false | null | undefined;
  /** The field is there only while this holds. A field that isn't there is neither checked nor sent. */
  isShown?: (values: Values) => boolean;
  /** The field is there only for users with this grant. */
  grant?: AuthorityKey;
  isReadOnly?: boolean;
  hint?: string;
  isTwoLine?: boolean;
}

export interface ShownValue {
  text?: string;
  /** Their addresses. */
  photos?: string[];
}

interface Typed {
  placeholder?: string;
  pattern?: RegExp;
  maxLength?: number;
}

/** The kinds of fields. `TextKey`, `ListKey` and so on are the keys that hold what the kind needs. */
type Kind<Values, AnyKey, TextKey, StringKey, NumberKey, ListKey, FlagKey> =
  | ({ kind: 'text'; key: TextKey; unit?: string } & Typed)
  /** An amount with at most two decimals, unless a pattern says otherwise. */
  | ({ kind: 'number'; key: TextKey; unit?: string } & Typed)
  | ({ kind: 'phone'; key: TextKey } & Typed)
  /** Of digits and letters. */
  | ({ kind: 'code'; key: TextKey } & Typed)
  | ({ kind: 'area'; key: TextKey } & Typed)
  /** From and to, two amounts. */
  | { kind: 'range'; key: TextKey; toKey: TextKey; unit?: string; placeholders?: readonly [string, string] }
  /** One of a list, picked on a wheel. */
  | { kind: 'select'; key: TextKey; options: readonly Choice[] | null | undefined; emptyText?: string }
  /** One of a few, side by side. */
  | { kind: 'radio'; key: TextKey; options: readonly Choice[] }
  /** Two wheels, of which the second follows the first. The texts are held joined by ",", or under two keys. */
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
  /** Any number of a few. */
  | { kind: 'checks'; key: ListKey; options: readonly Choice[] }
  | { kind: 'stars'; key: NumberKey }
  | { kind: 'photos'; key: ListKey; limit?: number; caption?: string }
  | { kind: 'switch'; key: FlagKey }
  /** Chosen on another page, or only read where nothing opens. */
  | {
      kind: 'link';
      key: AnyKey;
      /** What the row shows, where it isn't the value itself. It may read the keys of `dependsOn`. */
      text?: (values: Values) => string | null | undefined;
      dependsOn?: readonly AnyKey[];
      placeholder?: string;
      icon?: ImageSource;
      open?: (values: Values, change: Change<Values>) => void;
    }
  /** Drawn by the form itself. It is drawn anew when its own key or one of `dependsOn` changes. */
  | {
      kind: 'custom';
      key: AnyKey;
      dependsOn?: readonly AnyKey[];
      /** What the field shows, for a user who has to choose between two values of it. */
      describe?: (values: Values) => ShownValue;
      render: (values: Values, change: Change<Values>) => ReactNode;
    };

/** One row of a form. `null` under a key that may be "暂无" says that there is none. */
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

/** A whole form. It stays the same while the user types: what depends on values is a function of them. */
export type FormSchema<Values> = readonly FormSection<Values>[];

/** Any field, as the code that serves all forms sees it. */
export type AnyField = Common<AnyValues> &
  Kind<AnyValues, string, string, string, string, string, string> & { canBeNone?: boolean };
// biome-ignore lint/suspicious/noExplicitAny: the table has bound each key to the type that its kind needs
export type AnyValues = Record<string, any>;

export const keysOf = (field: AnyField): string[] => [
  field.key,
  ...('toKey' in field && field.toKey ? [field.toKey] : []),
];

export const isNone = (field: AnyField, values: AnyValues) =>
  !!field.canBeNone && keysOf(field).every((key) => values[key] === null);
