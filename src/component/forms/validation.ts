import { choiceText, choiceValue } from '@/component/zvComponent/forms/choice';
import { sortedRange } from '@/component/zvComponent/forms/RangeInputCell';
import { granted } from '@/core/grants';
import { checkIsEmptyString } from '@/utils/format';
import { type AnyField, type AnyValues, type FormSchema, isNone, keysOf, type ShownValue } from './fields';

export interface Fault {
  /** The invalid field's key. */
  key: string;
  text: string;
}

/** Whether the user sees the field. */
export const isInForm = ({ isShown, grant }: AnyField, values: AnyValues) =>
  (!grant || granted(grant)) && (!isShown || isShown(values));

const shownFields = <Values>(schema: FormSchema<Values>, values: Values) =>
  (schema.flatMap(({ fields }) => fields) as unknown as AnyField[]).filter((field) =>
    isInForm(field, values as AnyValues),
  );

const isEmpty = (value: unknown) => checkIsEmptyString(value) || (Array.isArray(value) && !value.length);

const isNothing = (value: unknown) => isEmpty(value) || value === 0 || value === '0';

/** Whether the field is required. A string means yes, and is the error message for an empty field. */
export const requirementOf = ({ isRequired }: AnyField, values: AnyValues) =>
  typeof isRequired === 'function' ? isRequired(values) : isRequired;

function isMissing(field: AnyField, values: AnyValues) {
  if (!requirementOf(field, values) || isNone(field, values)) return false;
  return keysOf(field).some((key) => isEmpty(values[key]) || (field.kind === 'stars' && !values[key]));
}

const typed: AnyField['kind'][] = ['text', 'number', 'phone', 'area', 'range'];

function missingText(field: AnyField, values: AnyValues) {
  const { kind, title } = field;
  const told = requirementOf(field, values);
  if (typeof told === 'string') return told;
  if (kind === 'photos') return `请上传${title}`;
  return (typed.includes(kind) ? '请输入' : '请选择') + title;
}

/** Whether every required field is filled; the values may still be invalid. */
export const isFilled = <Values>(schema: FormSchema<Values>, values: Values) =>
  !shownFields(schema, values).some((field) => isMissing(field, values as AnyValues));

/** The first error that keeps the form from being submitted. */
export function firstFault<Values>(schema: FormSchema<Values>, values: Values): Fault | undefined {
  const read = withSortedRanges(schema, values) as AnyValues;
  for (const field of shownFields(schema, values)) {
    if (isMissing(field, read)) return { key: field.key, text: missingText(field, read) };
    const text = !isNone(field, read) && field.check?.(read);
    if (text) return { key: field.key, text };
  }
}

/** Sorts the two values of each range, in case the user submits before the range's row has done so. */
export function withSortedRanges<Values>(schema: FormSchema<Values>, values: Values): Values {
  const sorted = { ...values } as AnyValues;
  for (const field of schema.flatMap(({ fields }) => fields) as unknown as AnyField[]) {
    if (field.kind !== 'range') continue;
    const { key, toKey } = field;
    [sorted[key], sorted[toKey]] = sortedRange([sorted[key], sorted[toKey]]);
  }
  return sorted as Values;
}

/** Returns the visible fields' values, with range ends sorted and multi-line texts trimmed. */
export const sentValues = <Values>(schema: FormSchema<Values>, values: Values) => {
  const sorted = withSortedRanges(schema, values) as AnyValues;
  return Object.fromEntries(
    shownFields(schema, values).flatMap((field) =>
      keysOf(field).map((key) => {
        const value = sorted[key];
        return [key, field.kind === 'area' && typeof value === 'string' ? value.trim() : value];
      }),
    ),
  ) as Partial<Values>;
};

/** Marks a loaded record's `canBeNone` fields as "暂无" if they are empty or 0. */
export const emptyAsNone = <Values>(schema: FormSchema<Values>, record: Values): Values => {
  const fields = schema.flatMap((section) => section.fields) as unknown as AnyField[];
  const lacking = fields.filter(
    (field) => field.canBeNone && keysOf(field).every((key) => isNothing((record as AnyValues)[key])),
  );
  return { ...record, ...Object.fromEntries(lacking.flatMap(keysOf).map((key) => [key, null])) };
};

/** Returns a field's title and displayed value. */
export function describeField<Values>(schema: FormSchema<Values>, key: string, values: Values): FieldText {
  const fields = schema.flatMap((section) => section.fields) as unknown as AnyField[];
  const field = fields.find((each) => each.key === key);
  if (!field) return { title: '' };
  const { title } = field;
  const all = values as AnyValues;
  if (field.kind === 'photos') return { title, photos: all[key] ?? [] };
  if (field.kind === 'custom' && field.describe) return { title, ...field.describe(all) };
  if (isNone(field, all)) return { title, text: '暂无' };
  if (field.kind === 'link' && field.text) return { title, text: field.text(all) ?? '' };
  const options = 'options' in field ? (field.options ?? []) : [];
  const textOf = (value: unknown) => {
    const chosen = options.find((choice) => String(choiceValue(choice)) === String(value));
    if (chosen) return choiceText(chosen);
    // With options, an unknown code such as -1 means that nothing is chosen.
    return options.length > 0 ? '' : String(value ?? '');
  };
  const held = keysOf(field).flatMap((each) => all[each] ?? []);
  return {
    title,
    text: held
      .map(textOf)
      .filter(Boolean)
      .join(field.kind === 'checks' ? '、' : ' - '),
  };
}

export interface FieldText extends ShownValue {
  /** The field's title. Empty if the form has no such field. */
  title: string;
}
