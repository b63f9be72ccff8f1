/*
 * Lays out a label, a value that takes the free width, and an icon at the right end. The whole row
 * is pressable, and the icon has a pressable of its own inside it. The innermost one takes the
 * touch, so a tap on the icon calls `onIconPress` and not `onPress`.
 */
import {
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import type { ImageSource } from '../images';
import { KitTokens } from '../KitTokens';

interface CellProps {
  title?: string;
  content?: string;
  icon?: ImageSource;
  /**
   * Longer content is cut off after this many lines, one by default.
   */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<ViewStyle>;
  /**
   * Applied last: a colour given here wins over the label's grey, which itself wins over the
   * colour in `styles.text`.
   */
  titleTextStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  contentTextStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  onPress?: () => void;
  /**
   * Without it a tap on the icon does nothing; it doesn't fall back to `onPress`.
   */
  onIconPress?: () => void;
}

/** A row of a grey label, a value and an icon. */
export const Cell = ({
  title,
  content,
  icon,
  numberOfLines = 1,
  onPress,
  onIconPress,
  ...looks
}: CellProps) => (
  <Pressable style={[styles.row, looks.style]} onPress={() => onPress?.()}>
    <View style={[styles.title, looks.titleStyle]}>
      <Text style={[styles.text, { color: KitTokens.TEXT_COLOR.T_999 }, looks.titleTextStyle]}>{title}</Text>
    </View>
    <View style={[styles.content, looks.contentStyle]}>
      <Text style={[styles.text, looks.contentTextStyle]} numberOfLines={numberOfLines}>
        {content}
      </Text>
    </View>
    <Pressable onPress={() => onIconPress?.()}>
      <Image source={icon} style={[styles.icon, looks.iconStyle]} />
    </Pressable>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', paddingVertical: KitTokens.SPACE[12] },
  title: { marginRight: KitTokens.SPACE[12] },
  content: { flex: 1 },
  text: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(38),
    color: KitTokens.TEXT_COLOR.TITLE,
  },
  icon: { width: scaleSize(36), height: scaleSize(36) },
});
