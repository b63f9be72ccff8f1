import dayjs from 'dayjs';
import { Image } from 'expo-image';
import { useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/utils/ScreenUtil';
import { dateLists, NO_CHOICE, NO_SECOND_CHOICE, SELECTLIST, withNoChoice } from '@/utils/selectLists';
import type { WheelPickerData, WheelText } from '@/utils/wheels';
import { PickerShow } from '../choices/WheelPicker';
import { type ImageSource, KitImages } from '../images';
import { FormRow, formText, NoDataTick, type WarningProps } from './FormRow';

/** One text for each wheel. */
type Selection = readonly WheelText[];

interface SelectCellProps extends WarningProps {
  /** A kind of date ("Date", "AroundDate", "AroundDateZero", "BirthdayDate"), or the key of a list in `SELECTLIST`. */
  type: string;
  title?: string;
  isRequire?: boolean;
  titleStyle?: StyleProp<ViewStyle>;
  /** What the row shows. Without it the row keeps what was last confirmed. */
  value?: Selection;
  /** The first choice of a row without `value`, and the day on which an empty date opens. */
  defaultValues?: Selection;
  /** Runs on every press, before the picker opens. */
  click?: () => void;
  pickerConfirmCallBack?: (type: string, values: string[], indexes: number[]) => void;
  pickerCancelCallBack?: (type: string, data: WheelPickerData) => void;
  pickerSelectCallBack?: (type: string, values: string[]) => void;
  editable?: boolean;
  /** A press only closes the keyboard. */
  isDisable?: boolean;
  /** False: a press runs `click` but opens no picker. */
  isClickShow?: boolean;
  showRightIcon?: boolean;
  icon?: ImageSource;
  showRightNoData?: boolean;
  noDataChecked?: boolean;
  noDataClick?: (checked: boolean) => void;
  showTwoType?: boolean;
  /** Adds "| 之后" to the value. */
  special?: boolean;
}

/** A row whose value is picked on wheels. */
export function SelectCell(props: SelectCellProps) {
  const { type, title = '标题', defaultValues, showTwoType, isClickShow = true, editable = true } = props;
  const [confirmed, setConfirmed] = useState<Selection>(defaultValues ?? []);
  const selection = props.value ?? confirmed;
  const text = selectionText(type, selection, showTwoType);
  const isEmpty = text === NO_CHOICE || (!showTwoType && text === '暂无数据');

  const press = () => {
    Keyboard.dismiss();
    if (props.isDisable) return;
    props.click?.();
    if (!isClickShow) return;
    PickerShow(
      listOf(type),
      type,
      text === NO_CHOICE && type in dateLists ? openingDay(defaultValues) : selection,
      (_, values, indexes) => {
        setConfirmed(values);
        props.pickerConfirmCallBack?.(type, values, indexes);
      },
      props.pickerCancelCallBack,
      props.pickerSelectCallBack,
    );
  };
  return (
    <FormRow
      {...props}
      title={title}
      titleWidth={220}
      isTwoLine={showTwoType}
      onPress={press}
      disabled={!editable}
      end={props.showRightNoData && !showTwoType && <NoDataTick {...props} />}
    >
      <Text style={[formText.value, styles.value, isEmpty && formText.hint]} numberOfLines={2}>
        {text}
        {props.special && !showTwoType && (
          <Text>
            <Text style={formText.hint}> | </Text>之后
          </Text>
        )}
      </Text>
      {props.showRightIcon && <Image source={props.icon ?? KitImages.iconRight} style={styles.icon} />}
    </FormRow>
  );
}

function selectionText(type: string, selection: Selection, isTwoLine?: boolean) {
  const [first, second] = selection;
  if (!first || first === NO_CHOICE) return NO_CHOICE;
  if (type in dateLists) return second ? selection.join('-') : String(first);
  if (!isTwoLine && (!second || second === NO_SECOND_CHOICE)) return String(first);
  return selection.join(',');
}

function listOf(type: string) {
  const dates = dateLists[type];
  if (dates) return dates();
  if (type === 'proveType') {
    return withNoChoice(AppStorage.get('enumsJson')?.companyAccountType?.map(({ value }) => value));
  }
  const list = SELECTLIST[type];
  return list?.length ? list : withNoChoice();
}

const openingDay = (wanted?: Selection) => (wanted?.[1] ? wanted : dayjs().format('YYYY-M-D').split('-'));

const styles = StyleSheet.create({
  value: { flex: 1, minWidth: 0, lineHeight: scaleSize(40) },
  icon: { width: scaleSize(36), height: scaleSize(36), marginLeft: scaleSize(12) },
});
