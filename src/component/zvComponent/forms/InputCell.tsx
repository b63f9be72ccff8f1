import {
  type ImageStyle,
  type KeyboardTypeOptions,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import { pixelRatio, scaleSize, setSpText } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { AppImages, type ImageSource } from '../images';
import { TouchIcon } from '../TouchIcon';
import { useCountdown } from '../useCountdown';
import { FormRow, formText, NoDataTick } from './FormRow';

/** The row asks for the code of a text message and has a button that sends one. */
export const SEND_MSG_TYPE = 'sendMsgType';

interface InputCellProps {
  lable?: string;
  isRequire?: boolean;
  inputText?: string | null;
  placeholder?: string;
  inputChange?: (text: string) => void;
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  secureTextEntry?: boolean;
  editable?: boolean;
  type?: typeof SEND_MSG_TYPE;
  showClearIcon?: boolean;
  /** Without it the clear icon reports an empty text. */
  onClearIconPressed?: () => void;
  iconResource?: ImageSource;
  /** Names the icon for screen readers. */
  iconLabel?: string;
  onIconPressed?: () => void;
  iconStyle?: StyleProp<ImageStyle>;
  /** Sends a code. The button counts down only after true. */
  pressGetCodeBtn?: () => boolean | undefined;
  unit?: string;
  showRightNoData?: boolean;
  noDataChecked?: boolean;
  noDataClick?: (checked: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A row with one line of text to type. */
export function InputCell(props: InputCellProps) {
  const { lable, isRequire = true, inputText, type, unit } = props;
  return (
    <FormRow
      title={lable}
      isRequire={isRequire}
      titleWidth={180}
      style={props.containerStyle}
      end={props.showRightNoData && <NoDataTick {...props} />}
    >
      <TextInput
        style={[formText.input, styles.input]}
        aria-label={lable}
        value={inputText ?? ''}
        placeholder={props.placeholder}
        placeholderTextColor={TEXT_COLOR.TEXT_VVIII_COLOR}
        keyboardType={props.keyboardType}
        maxLength={props.maxLength}
        returnKeyType="done"
        secureTextEntry={props.secureTextEntry}
        editable={props.editable}
        autoComplete={type && 'one-time-code'}
        onChangeText={props.inputChange}
      />
      {type === SEND_MSG_TYPE ? <CodeButton onPress={props.pressGetCodeBtn} /> : <Icons {...props} />}
      {!!unit && <Text style={[formText.value, styles.unit]}>{unit}</Text>}
    </FormRow>
  );
}

function Icons(props: InputCellProps) {
  const { inputText, inputChange, iconResource, iconStyle } = props;
  return (
    <>
      {props.showClearIcon && !!inputText && (
        <TouchIcon
          size={ICON_SIZE}
          style={styles.icon}
          icon={AppImages.commonClearImage}
          label="清空"
          iconStyle={iconStyle}
          onPress={props.onClearIconPressed ?? (() => inputChange?.(''))}
        />
      )}
      {iconResource && (
        <TouchIcon
          size={ICON_SIZE}
          style={styles.icon}
          icon={iconResource}
          label={props.iconLabel}
          iconStyle={iconStyle}
          onPress={props.onIconPressed}
        />
      )}
    </>
  );
}

function CodeButton({ onPress }: { onPress: InputCellProps['pressGetCodeBtn'] }) {
  const { seconds, start } = useCountdown();
  return (
    <Pressable
      style={({ pressed }) => [styles.code, pressed && styles.pressed]}
      accessibilityRole="button"
      disabled={seconds > 0}
      onPress={() => {
        if (onPress?.() === true) start();
      }}
    >
      <View style={styles.codeLine} />
      <Text style={[styles.codeText, seconds > 0 && styles.counting]}>
        {seconds > 0 ? `${seconds}s` : '获取验证码'}
      </Text>
    </Pressable>
  );
}

const ICON_SIZE = scaleSize(36);

const styles = StyleSheet.create({
  input: { height: scaleSize(94) },
  icon: { marginLeft: scaleSize(28) },
  unit: { marginLeft: scaleSize(16) },
  code: {
    width: scaleSize(200),
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  pressed: { opacity: 0.5 },
  codeLine: { width: pixelRatio(1), height: scaleSize(40), backgroundColor: LINE_COLOR.LINE_EEEEEE },
  codeText: { fontSize: setSpText(32), color: THEME_COLOR },
  counting: { color: TEXT_COLOR.TEXT_X_COLOR },
});
