import { isValidElement, type ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages } from '../images';
import { copyText } from '../overlays/copyText';
import { PressableIcon } from '../PressableIcon';

export const NO_VALUE_TEXT = '暂无数据';

/** Returns the value as a text, or '' for 0, a view, "暂无数据" or no value. */
export const valueText = (value: ReactNode) =>
  (typeof value === 'string' || typeof value === 'number') && value && value !== NO_VALUE_TEXT
    ? String(value)
    : '';

interface InfoRowProps {
  /** One or two labels. */
  title: string[];
  /** Each label's value: a text, a number or a view. */
  content?: ReactNode[];
  /** Maximum lines of the first value. Large text gets at least 2. 0 removes the limit. */
  numberofLine?: number;
  /** For each pair of label and value. */
  addStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentsStyle?: StyleProp<TextStyle>;
  /** For the first value, not for its placeholder "暂无数据". */
  contentsStyle1?: StyleProp<TextStyle>;
  isShowStar?: boolean;
  customerWishes?: number | null;
  showCopyIcon?: boolean;
}

/** A label and its value, or two such pairs: side by side, or stacked if the user reads large text. */
export function InfoRow({
  title,
  content = [],
  addStyle,
  titleStyle,
  contentsStyle,
  ...first
}: InfoRowProps) {
  const [value, secondValue] = content;
  const text = valueText(value);
  const hasLargeText = useWindowDimensions().fontScale > 1;
  if (hasLargeText && title.length === 2) {
    const shared = { addStyle, titleStyle, contentsStyle };
    return (
      <>
        <InfoRow title={title.slice(0, 1)} content={[value]} {...shared} {...first} />
        <InfoRow title={title.slice(1)} content={[secondValue]} {...shared} />
      </>
    );
  }
  // Large text rarely fits on one line, and the rest would be cut off.
  const fewestLines = hasLargeText ? 2 : 1;
  return (
    <View style={styles.row}>
      <View
        style={[styles.pair, title.length < 2 && styles.last, addStyle, title.length === 2 && styles.first]}
      >
        <Label text={`${title[0]}：`} style={titleStyle} />
        <View style={styles.value}>
          {isValidElement(value) ? (
            value
          ) : (
            <Text
              style={[styles.text, contentsStyle, !!text && first.contentsStyle1]}
              numberOfLines={first.numberofLine === 0 ? 0 : Math.max(first.numberofLine ?? 1, fewestLines)}
            >
              {text || NO_VALUE_TEXT}
            </Text>
          )}
          {first.isShowStar && <Stars count={first.customerWishes ?? 0} />}
          {first.showCopyIcon && content.length === 1 && !!text && (
            <PressableIcon
              icon={AppImages.copyIcon}
              label={`复制${title[0]}`}
              size={scaleSize(36)}
              style={styles.icon}
              onPress={() => copyText(text)}
            />
          )}
        </View>
      </View>
      {title.length === 2 && (
        <View style={[styles.pair, styles.last, addStyle]}>
          <Label text={`${title[1]}：`} style={titleStyle} />
          <View style={styles.value}>
            {isValidElement(secondValue) ? (
              secondValue
            ) : (
              <Text style={[styles.text, contentsStyle]} numberOfLines={first.numberofLine === 0 ? 0 : 1}>
                {valueText(secondValue) || NO_VALUE_TEXT}
              </Text>
            )}
          </View>
        </View>
      )}
    </View>
  );
}

const Label = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) => (
  <Text style={[styles.label, style]} numberOfLines={1}>
    {text}
  </Text>
);

const Stars = ({ count }: { count: number }) => (
  <View accessible role="img" aria-label={`${count}星`} style={styles.stars}>
    {Array.from({ length: count }, (_, position) => position).map((position) => (
      <Image key={position} source={AppImages.starSelected} style={styles.star} />
    ))}
  </View>
);

const line = { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42) };

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  pair: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', marginLeft: scaleSize(24) },
  last: { marginRight: scaleSize(60) },
  /** No margin, so that a price fits on one line. */
  first: { marginRight: 0 },
  label: { ...line, maxWidth: '65%', marginTop: scaleSize(24), color: TEXT_COLOR.TEXT_VVIII_COLOR },
  value: { flex: 1, flexDirection: 'row', marginTop: scaleSize(24), marginLeft: scaleSize(10) },
  text: { ...line, flexShrink: 1, minWidth: 0, color: TEXT_COLOR.TEXT_VVI_COLOR },
  stars: { flexDirection: 'row', alignSelf: 'center' },
  star: { width: scaleSize(28), height: scaleSize(28), alignSelf: 'center', marginLeft: scaleSize(10) },
  icon: { alignSelf: 'center', marginLeft: scaleSize(8) },
});
