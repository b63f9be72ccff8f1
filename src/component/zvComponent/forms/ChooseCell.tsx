import { Image } from 'expo-image';
import {
  type ImageStyle,
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { AppImages, type ImageSource } from '../images';
import { FormRow, formText } from './FormRow';

interface ChooseCellProps {
  /** 1 opens something when it is pressed, 2 offers choices side by side; without a type the row only shows its text. */
  type?: 1 | 2;
  lable?: string;
  isShowMandatory?: boolean;
  inputText?: string | null;
  placeholder?: string;
  iconResource?: ImageSource;
  itemClickFunc?: () => void;
  chooseArr?: readonly string[];
  currentSeletedIndex?: number | null;
  chooseItemClickFunc?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  lableContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  chooseStyle?: StyleProp<ViewStyle>;
  chooseBtnStyle?: StyleProp<ViewStyle>;
}

/** A row whose value is neither typed nor picked on a wheel. */
export function ChooseCell(props: ChooseCellProps) {
  const { type, lable, isShowMandatory = true, inputText, placeholder, itemClickFunc } = props;
  const press = () => {
    Keyboard.dismiss();
    itemClickFunc?.();
  };
  return (
    <FormRow
      title={lable}
      isRequire={isShowMandatory}
      titleWidth={180}
      titleStyle={props.lableContainerStyle}
      titleTextStyle={props.titleStyle}
      style={props.containerStyle}
      onPress={type === 1 ? press : undefined}
    >
      {type === 2 ? (
        <Choices {...props} />
      ) : (
        <Text style={[formText.value, styles.text, !inputText && formText.hint, props.contentStyle]}>
          {inputText || placeholder}
        </Text>
      )}
      {type === 1 && props.iconResource && (
        <Image source={props.iconResource} style={[styles.icon, props.iconStyle]} />
      )}
    </FormRow>
  );
}

const Choices = ({ chooseArr = [], currentSeletedIndex, ...props }: ChooseCellProps) => (
  <View style={[styles.choices, props.chooseStyle]} role="radiogroup" aria-label={props.lable}>
    {chooseArr.map((text, index) => (
      <Pressable
        key={text}
        style={[styles.choice, props.chooseBtnStyle]}
        role="radio"
        aria-checked={index === currentSeletedIndex}
        onPress={() => {
          Keyboard.dismiss();
          props.chooseItemClickFunc?.(index);
        }}
      >
        <Image
          source={index === currentSeletedIndex ? AppImages.storeChooseSelected : AppImages.storeChooseNormal}
          style={styles.icon}
        />
        <Text style={formText.value}>{text}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  text: { flex: 1, minWidth: 0, paddingVertical: scaleSize(20), lineHeight: scaleSize(40) },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  choices: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: scaleSize(48),
    marginLeft: scaleSize(20),
  },
  choice: { height: scaleSize(94), flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
});
