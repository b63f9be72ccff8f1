import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages, KitImages } from '../images';
import { Tooltip } from '../layers/Tooltip';

export interface WarningProps {
  /** A small icon after the title that shows `warningText` when it is pressed. */
  showWarningIcon?: boolean;
  warningText?: string;
  tooltipWidth?: number;
  tooltipHeight?: number;
}

interface FormRowProps extends WarningProps {
  title?: string;
  isRequire?: boolean;
  /** The width of the title's column in units of the design. */
  titleWidth?: number;
  titleStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  /** The title stands on a line of its own above the content. */
  isTwoLine?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Makes title and content one control. */
  onPress?: () => void;
  disabled?: boolean;
  children: ReactNode;
  /** Stands at the right end and answers on its own. */
  end?: ReactNode;
}

/** The frame of every row of a form: title, required mark, and what the row is about. */
export function FormRow({ isTwoLine, style, onPress, disabled, children, end, ...title }: FormRowProps) {
  const body = isTwoLine ? (
    <View style={styles.twoLines}>
      <Title {...title} titleWidth={undefined} />
      <View style={styles.content}>{children}</View>
    </View>
  ) : (
    <>
      <Title {...title} />
      {children}
    </>
  );
  return (
    <View style={[styles.row, style]}>
      {onPress ? (
        <Pressable
          style={({ pressed }) => [styles.body, pressed && styles.pressed]}
          accessibilityRole="button"
          disabled={disabled}
          onPress={onPress}
        >
          {body}
        </Pressable>
      ) : (
        <View style={styles.body}>{body}</View>
      )}
      {end}
    </View>
  );
}

function Title(props: Omit<FormRowProps, 'children'>) {
  const width = props.titleWidth && scaleSize(props.titleWidth);
  return (
    <View style={[styles.title, { width }, props.titleStyle]}>
      <Text style={[styles.titleText, props.titleTextStyle]}>
        {props.title}
        {props.isRequire && <Text style={styles.mark}> *</Text>}
      </Text>
      {props.showWarningIcon && (
        <Tooltip text={props.warningText ?? ''} width={props.tooltipWidth} height={props.tooltipHeight}>
          <Image source={KitImages.warnIng} style={styles.warning} />
        </Tooltip>
      )}
    </View>
  );
}

interface NoDataTickProps {
  noDataChecked?: boolean;
  noDataClick?: (checked: boolean) => void;
}

/** "There is none": the user leaves the row empty on purpose. */
export const NoDataTick = ({ noDataChecked = false, noDataClick }: NoDataTickProps) => (
  <Pressable
    style={styles.tick}
    role="checkbox"
    aria-checked={noDataChecked}
    onPress={() => noDataClick?.(!noDataChecked)}
  >
    <Image
      source={noDataChecked ? AppImages.commonSelectedImage : AppImages.commonUnselectedImage}
      style={styles.tickIcon}
    />
    <Text style={formText.value}>暂无</Text>
  </Pressable>
);

/** The texts that the rows' contents share. */
export const formText = StyleSheet.create({
  value: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  hint: { color: TEXT_COLOR.TEXT_VVIII_COLOR },
  input: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 0,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});

const styles = StyleSheet.create({
  row: {
    minHeight: scaleSize(96),
    flexDirection: 'row',
    paddingHorizontal: scaleSize(32),
    backgroundColor: '#FFFFFF',
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  body: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.5 },
  twoLines: { flex: 1, minWidth: 0, paddingVertical: scaleSize(28) },
  content: { flexDirection: 'row', alignItems: 'center', marginTop: scaleSize(16) },
  title: { flexDirection: 'row', alignItems: 'center', paddingRight: scaleSize(16) },
  titleText: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(40),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
    fontWeight: FONT_WEIGHT,
  },
  mark: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR, fontWeight: 'normal' },
  warning: { width: scaleSize(32), height: scaleSize(32), marginLeft: scaleSize(8) },
  tick: { flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSize(24) },
  tickIcon: { width: scaleSize(32), height: scaleSize(32), marginRight: scaleSize(12) },
});
