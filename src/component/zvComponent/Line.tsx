/*
 * Draws thin horizontal rules, either plain or split around a text. Both components turn
 * `borderWidth` into a height with `pixelRatio` and share the same base props, but their default
 * colours differ.
 */
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { KitTokens } from './KitTokens';

interface LineProps {
  width?: DimensionValue;
  color?: string;
  /** Thickness; 1 is a hairline. */
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * `style` comes first, so the colour, thickness and width given as props win over the same entries
 * in it.
 */
export const Line = ({
  width = '100%',
  color = KitTokens.BORDER_COLOR.B_EEE,
  borderWidth = 1,
  style,
}: LineProps) => <View style={[style, { backgroundColor: color, height: pixelRatio(borderWidth), width }]} />;

interface DividerProps extends LineProps {
  text?: string;
  textColor?: string;
  textSpace?: number;
  textViewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A line with an optional text in the middle. */
export function Divider(props: DividerProps) {
  // `textSpace` adds to the margin of `styles.text`: with the default, the text stands 8 + 8 = 16
  // design units from the rule on each side.
  const { text, textColor, textSpace = 8, textViewStyle, textStyle } = props;
  const { width = '100%', color = KitTokens.BORDER_COLOR.B_DDD, borderWidth = 1, style } = props;
  // Used once without a text, filling the row, and twice with one. `flex: 1` gives both halves
  // equal room, which keeps the text centred.
  const rule = <View style={[styles.rule, { backgroundColor: color, height: pixelRatio(borderWidth) }]} />;
  return (
    <View style={[styles.row, style, { width }]}>
      {rule}
      {!!text && (
        <View style={[styles.text, textViewStyle]}>
          <Text
            style={[
              { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
              textStyle,
              { color: textColor || color, marginHorizontal: scaleSize(textSpace) },
            ]}
          >
            {text}
          </Text>
        </View>
      )}
      {!!text && rule}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  rule: { flex: 1 },
  text: { marginHorizontal: scaleSize(8) },
});
