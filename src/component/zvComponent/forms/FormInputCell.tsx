import { useState } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { type ImageSource, KitImages } from '../images';
import { TouchIcon } from '../TouchIcon';
import { FormRow, formText, type WarningProps } from './FormRow';

interface FormInputCellProps extends WarningProps {
  type?: 'TextInput' | 'TextArea';
  title?: string;
  isRequire?: boolean;
  placeholder?: string;
  /** The one-line field starts with it; the text area always shows it. */
  defaultValue?: string | null;
  /** Replaces the text of the one-line field unless it is empty. */
  value?: string | null;
  onChange?: (text: string) => void;
  /** A pattern: a new text in which it finds nothing is dropped. */
  regular?: string;
  maxLength?: number;
  numberOfLines?: number;
  multiline?: boolean;
  keyboardType?: KeyboardTypeOptions;
  editable?: boolean;
  showTwoType?: boolean;
  showRightIcon?: boolean;
  icon?: ImageSource;
  /** Names the icon for screen readers. */
  iconLabel?: string;
  clickRightButton?: () => void;
  titleStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A row for free text: one line, or an area for remarks. */
export function FormInputCell(props: FormInputCellProps) {
  const { type = 'TextInput', title = '标题', defaultValue, value, regular, onChange, showTwoType } = props;
  const [typed, setTyped] = useState(defaultValue ?? '');
  if (value && value !== typed) setTyped(value);

  const isArea = type !== 'TextInput';
  const change = (text: string) => {
    if (text && regular && !new RegExp(regular).test(text)) return;
    setTyped(text);
    onChange?.(text);
  };
  return (
    <FormRow
      {...props}
      title={title}
      titleWidth={220}
      titleStyle={[isArea && !showTwoType && styles.titleAtTop, props.titleStyle]}
      isTwoLine={showTwoType}
    >
      <View style={[styles.content, isArea && !showTwoType && styles.besideTitle, props.contentStyle]}>
        <TextInput
          style={[formText.input, isArea ? styles.area : styles.line]}
          aria-label={title}
          value={isArea ? (defaultValue ?? '') : typed}
          placeholder={props.placeholder ?? '请输入提示文字'}
          placeholderTextColor={TEXT_COLOR.TEXT_VVIII_COLOR}
          multiline={isArea && (props.multiline ?? true)}
          numberOfLines={props.numberOfLines}
          maxLength={props.maxLength}
          keyboardType={props.keyboardType}
          editable={props.editable}
          onChangeText={change}
        />
        {props.showRightIcon && (
          <TouchIcon
            size={scaleSize(36)}
            style={styles.icon}
            icon={props.icon ?? KitImages.add}
            label={props.iconLabel ?? '添加'}
            onPress={props.clickRightButton}
          />
        )}
      </View>
    </FormRow>
  );
}

const styles = StyleSheet.create({
  titleAtTop: { alignSelf: 'flex-start', paddingTop: scaleSize(29) },
  content: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center' },
  besideTitle: { paddingVertical: scaleSize(29) },
  icon: { marginLeft: scaleSize(28) },
  line: { height: scaleSize(48) },
  area: { height: scaleSize(210), lineHeight: scaleSize(40), textAlignVertical: 'top' },
});
