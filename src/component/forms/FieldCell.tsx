/*
 * Draws one form field by switching on its `kind` and passing a shared set of row props to the
 * matching cell. It holds no values of its own: it reads them from `values` under the field's key
 * and reports each edit as an object of the changed keys. Kinds that span two keys report both in
 * one call, so the form never holds half of such an edit.
 */
import type { ReactNode } from 'react';
import { ChecksCell } from '@/component/zvComponent/forms/ChecksCell';
import { ChooseCell } from '@/component/zvComponent/forms/ChooseCell';
import { DateCell, DateTimeCell } from '@/component/zvComponent/forms/DateCell';
import { FormInputCell } from '@/component/zvComponent/forms/FormInputCell';
import { InputCell } from '@/component/zvComponent/forms/InputCell';
import { PhotosCell } from '@/component/zvComponent/forms/PhotosCell';
import { PickerCell } from '@/component/zvComponent/forms/PickerCell';
import { RangeInputCell } from '@/component/zvComponent/forms/RangeInputCell';
import { SelectCell } from '@/component/zvComponent/forms/SelectCell';
import { StarRatingCell } from '@/component/zvComponent/forms/StarRatingCell';
import { SwitchCell } from '@/component/zvComponent/forms/SwitchCell';
import { TimeRangeCell } from '@/component/zvComponent/forms/TimeRangeCell';
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import type { AnyField, AnyValues, Change } from './fields';
import { requirementOf } from './validation';

/**
 * Needs a leading digit and takes at most two decimals: "12", "12." and "12.50" match, ".5" and
 * "12.505" don't. "12." has to match, as it comes before "12.5" while typing.
 */
const AMOUNT = /^\d+\.?\d{0,2}$/;

interface FieldCellProps {
  field: AnyField;
  values: AnyValues;
  /** Returns the latest values, for use on a press: `values` may be older. */
  readValues: () => AnyValues;
  onChange: Change<AnyValues>;
  isNone?: boolean;
  /**
   * Travels with `isNone` through `none` into `row`, so every kind but `custom` receives both.
   */
  onNoneChange?: (isNone: boolean) => void;
}

export function FieldCell({ field, values, readValues, onChange, ...none }: FieldCellProps): ReactNode {
  const { key, title, hint, isReadOnly, isTwoLine } = field;
  // The requirement is worked out from the values on each render. If it reads another field's key,
  // `dependsOn` must list that key, or the memoized row in `FormFields` won't re-render when it
  // changes.
  const row = { title, isRequired: !!requirementOf(field, values), hint, isReadOnly, isTwoLine, ...none };
  // Only for kinds with a single key, since its `onChange` writes nothing but `key`. Kinds with a
  // `toKey` spread `row` instead.
  const cell = { ...row, value: values[key], onChange: (value: unknown) => onChange({ [key]: value }) };

  switch (field.kind) {
    case 'text':
      return <InputCell {...typing(field)} unit={field.unit} {...cell} />;
    case 'number':
      // The order of the spreads matters: the kind's defaults come first, so that a `pattern` from
      // the field replaces `AMOUNT`.
      return <InputCell reads="amount" pattern={AMOUNT} {...typing(field)} unit={field.unit} {...cell} />;
    case 'phone':
      return <InputCell reads="phone" maxLength={11} {...typing(field)} {...cell} />;
    case 'code':
      return <InputCell reads="code" {...typing(field)} {...cell} />;
    case 'area':
      return <FormInputCell {...typing(field)} {...cell} />;
    case 'range':
      return (
        <RangeInputCell
          {...row}
          value={[values[key], values[field.toKey]]}
          onChange={(from, to) => onChange({ [key]: from, [field.toKey]: to })}
          placeholders={field.placeholders}
          unit={field.unit}
        />
      );
    case 'select':
      return (
        <SelectCell
          {...cell}
          options={field.options}
          emptyText={field.emptyText}
          onChange={(value) => {
            // A cleared choice arrives as undefined and is stored as ''. With `canClear` set to
            // false it is dropped and the old value stays; an unset `canClear` permits clearing.
            if (value !== undefined || field.canClear !== false) onChange({ [key]: value ?? '' });
          }}
        />
      );
    case 'radio':
      return <ChooseCell {...cell} options={field.options} />;
    case 'wheels': {
      const { toKey, wheels } = field;
      // Without a `toKey`, all wheels share one string: ['A', 'B'] is stored as "A,B" and split
      // again here. The wheels' texts therefore must not contain commas. An empty value gives [],
      // as splitting '' would give [''].
      if (!toKey) {
        const texts = values[key] ? String(values[key]).split(',') : [];
        return (
          <PickerCell
            {...row}
            wheels={wheels}
            value={texts}
            onChange={(chosen) => cell.onChange(chosen.join())}
          />
        );
      }
      return (
        <PickerCell
          {...row}
          wheels={wheels}
          value={[values[key], values[toKey]]}
          format={(texts) => texts.join(' — ')}
          onChange={([from, to]) => onChange({ [key]: from, [toKey]: to })}
        />
      );
    }
    case 'date':
      return (
        <DateCell {...cell} days={field.days} canClear={field.canClear} noneGivesWay={field.noneGivesWay} />
      );
    case 'dateTime':
      return <DateTimeCell {...cell} isFuture={field.isFuture} canClear={field.canClear} />;
    case 'timeRange':
      return (
        <TimeRangeCell
          {...row}
          value={[values[key], values[field.toKey]]}
          onChange={(start, end) => onChange({ [key]: start, [field.toKey]: end })}
        />
      );
    case 'checks':
      return <ChecksCell {...cell} options={field.options} />;
    case 'stars':
      return <StarRatingCell {...cell} />;
    case 'photos':
      return (
        <PhotosCell
          {...cell}
          limit={field.limit}
          caption={field.caption}
          permissionTexts={field.permissionTexts}
        />
      );
    case 'switch':
      return <SwitchCell {...cell} />;
    case 'link': {
      // Reads the values at the press, as this row isn't re-rendered when unrelated fields change.
      // A link without `open` gets no press handler.
      const { open } = field;
      return (
        <ValueCell
          {...row}
          value={field.text ? field.text(values) : values[key]}
          placeholder={field.placeholder}
          icon={field.icon}
          onPress={open && (() => open(readValues(), onChange))}
        />
      );
    }
    case 'custom':
      return field.render(values, onChange);
  }
}

/** Omits an undefined `pattern` or `maxLength`, which would replace the field's default. */
function typing(field: Extract<AnyField, { maxLength?: number }>) {
  // A phone field without a `maxLength` thus keeps 11, and one with 20 gets 20. Zero counts as
  // unset, too.
  const { placeholder, pattern, maxLength } = field;
  return { placeholder, ...(pattern && { pattern }), ...(maxLength && { maxLength }) };
}
