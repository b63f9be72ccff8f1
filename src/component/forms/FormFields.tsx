/*
 * Renders a form's sections as memoized rows and gives the caller a handle to validate the form
 * and scroll to a field. The values belong to the caller: an edit goes from a cell through the
 * shared `form` object to `onChange`, and comes back as new `values`, of which each row compares
 * only the keys it reads. Since rows may thus hold old props, `form` and `check` take the latest
 * values and callback from a ref.
 */
import { Fragment, memo, type Ref, use, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text, type ViewInstance } from 'react-native';
import { FormPart } from '@/component/zvComponent/forms/FormPart';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { warnOfPendingUpload } from '@/core/pendingUploads';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { FieldCell } from './FieldCell';
import { FormScrollContext } from './FormScroll';
import { type AnyField, type AnyValues, type Change, type FormSchema, isNone, keysOf } from './fields';
import { firstFault, isInForm } from './validation';

export interface FormHandle {
  /**
   * Whether the form can be submitted. If not, shows why, and scrolls to the first invalid field if there is
   * one.
   */
  check(): boolean;
  /**
   * Does nothing if no row is registered under the key.
   */
  scrollTo(key: string): void;
}

interface FormFieldsProps<Values> {
  ref?: Ref<FormHandle>;
  /**
   * Keep the field objects the same between renders: rows compare them by identity, so rebuilt
   * ones re-render every row.
   */
  schema: FormSchema<Values>;
  values: Values;
  /** Receives the changed keys with their new values. */
  onChange: Change<Values>;
}

/** The rows of a form. A changed value re-renders only the rows that use it. */
export function FormFields<Values>({ ref, schema, values, onChange }: FormFieldsProps<Values>) {
  const page = use(FormScrollContext);
  // Mounted rows by field key. Keys must be unique across all sections, or one row would replace
  // another here.
  const rows = useRef(new Map<string, ViewInstance>());
  const newest = useRef({ values, onChange });
  useLayoutEffect(() => {
    newest.current = { values, onChange };
  });
  // Created once and never replaced. The comparison in `Row` leaves `form` out and relies on this.
  const [form] = useState<Form>(() => ({
    read: () => newest.current.values as AnyValues,
    change: (changes) => newest.current.onChange(changes as Partial<Values>),
    register: (key, view) => {
      if (view) rows.current.set(key, view);
      else rows.current.delete(key);
    },
  }));

  const scrollTo = (key: string) => {
    const row = rows.current.get(key);
    if (row) page.reveal(row);
  };
  useImperativeHandle(ref, () => ({
    scrollTo,
    check: () => {
      // Comes before validation, so a pending upload ends the check without scrolling to a field.
      if (warnOfPendingUpload()) return false;
      const fault = firstFault(schema, newest.current.values);
      if (!fault) return true;
      Toast.show(fault.text);
      scrollTo(fault.key);
      return false;
    },
  }));

  const held = values as AnyValues;
  // Visibility is worked out here from all values, so it needs no `dependsOn`. A field outside the
  // form still renders its row, with `isShown` false, but a title goes once none of its section's
  // fields is in the form.
  return schema.map((section, position) => {
    const fields = section.fields as unknown as AnyField[];
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: sections are identified by their position
      <Fragment key={position}>
        {!!section.title && fields.some((field) => isInForm(field, held)) && (
          <Heading title={section.title} />
        )}
        {fields.map((field) => (
          <Row key={field.key} field={field} isShown={isInForm(field, held)} values={held} form={form} />
        ))}
      </Fragment>
    );
  });
}

/** A section's title. The tabs above the form scroll to it. */
const Heading = memo(function Heading({ title }: { title: string }) {
  const page = use(FormScrollContext);
  return (
    <Text ref={(heading) => page.placeSection(title, heading)} style={styles.heading} role="heading">
      {title}
    </Text>
  );
});

/** Lets a row read and change the form's values. Always the same object, so that rows needn't re-render. */
interface Form {
  read: () => AnyValues;
  change: Change<AnyValues>;
  register: (key: string, view: ViewInstance | null) => void;
}

interface RowProps {
  field: AnyField;
  values: AnyValues;
  form: Form;
}

/**
 * Re-renders only if the field, its visibility or a value under `readKeys` changes. For a field
 * with keys `from` and `to`, an edit of `note` is skipped unless `dependsOn` lists it. Values are
 * compared with `Object.is`, so an array changed in place goes unnoticed; edits must supply a new
 * one.
 */
const Row = memo(
  function Row({ isShown, ...row }: RowProps & { isShown: boolean }) {
    const { field, form } = row;
    return (
      <FormPart ref={(view) => form.register(field.key, view)} isShown={isShown}>
        <Cell {...row} />
      </FormPart>
    );
  },
  (before, after) =>
    before.field === after.field &&
    before.isShown === after.isShown &&
    readKeys(after.field).every((key) => Object.is(before.values[key], after.values[key])),
);

function Cell({ field, values, form }: RowProps) {
  const none = isNone(field, values);
  /** The values entered before the user ticked "暂无". */
  const [entered, setEntered] = useState<AnyValues>();
  // Ticking stores null under all the field's keys and remembers what was there: "120" becomes
  // null, still shows as "120", and returns when unticked. A field that was already none when
  // loaded has nothing remembered and gets ''. `entered` is still readable after `setEntered`, as
  // the state changes only with the next render.
  const tick = (isTicked: boolean) => {
    const keys = keysOf(field);
    const held = form.read();
    setEntered(isTicked ? Object.fromEntries(keys.map((key) => [key, held[key]])) : undefined);
    form.change(Object.fromEntries(keys.map((key) => [key, isTicked ? null : (entered?.[key] ?? '')])));
  };
  return (
    <FieldCell
      field={field}
      values={none && entered ? { ...values, ...entered } : values}
      readValues={form.read}
      onChange={form.change}
      isNone={none}
      onNoneChange={field.canBeNone ? tick : undefined}
    />
  );
}

/**
 * Not every kind of field has `dependsOn`, hence the `in` test.
 */
const readKeys = (field: AnyField) => [
  ...keysOf(field),
  ...(('dependsOn' in field && field.dependsOn) || []),
];

const styles = StyleSheet.create({
  heading: {
    paddingVertical: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
