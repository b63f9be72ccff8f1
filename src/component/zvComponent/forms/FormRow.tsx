import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { pixelRatio, scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Icon } from '../Icon';
import { AppImages, KitImages } from '../images';
import { Toast } from '../overlays/Toast';
import { Tooltip } from '../overlays/Tooltip';
import { Touchable } from '../Touchable';
import { cutText } from './cutText';

export interface RowProps {
  title: string;
  isRequired?: boolean;
  /** An explanation, shown when the icon after the title is pressed. */
  hint?: string;
  /** Puts the title on its own line above the content. */
  isTwoLine?: boolean;
  /** Leaves room before the title for the delete icon of `DeletableRows`. */
  isIndented?: boolean;
  isReadOnly?: boolean;
  /** Whether "暂无" is ticked: the user leaves the row empty on purpose. */
  isNone?: boolean;
  /** Whether a value can be chosen while "暂无" is ticked. Choosing one unticks "暂无". */
  noneGivesWay?: boolean;
  /** Adds a checkbox "暂无" to the row. */
  onNoneChange?: (isNone: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

interface FormRowProps extends RowProps {
  /** Makes title and content one button. */
  onPress?: () => void;
  /** A screen reader action that clears the value: VoiceOver can't reach the clear button in the row. */
  onClear?: () => void;
  /** Aligns the title with the top of tall content. */
  isTall?: boolean;
  children?: ReactNode;
  /** Shown at the right end, outside the row's button. */
  end?: ReactNode;
}

/** The frame of a form row: title, required mark and content. */
export function FormRow(props: FormRowProps) {
  const { isTwoLine, isReadOnly, isNone = false, onNoneChange, onPress, onClear, children } = props;
  const isCovered = isNone && !props.noneGivesWay;
  const title = (
    <View
      style={[
        styles.title,
        !isTwoLine && (children ? styles.column : styles.alone),
        props.isTall && styles.atTop,
        props.isIndented && styles.indented,
      ]}
    >
      <Text style={styles.titleText}>
        {props.title}
        {props.isRequired && <Text style={styles.mark}> *</Text>}
      </Text>
      {props.hint && (
        <Tooltip text={props.hint}>
          <Icon source={KitImages.warnIng} size={scaleSize(32)} style={styles.hint} />
        </Tooltip>
      )}
    </View>
  );
  const content = isTwoLine ? (
    <View style={styles.twoLines}>
      {title}
      <View style={styles.secondLine}>{children}</View>
    </View>
  ) : (
    <>
      {title}
      {children}
    </>
  );
  return (
    <View style={[styles.row, props.style]}>
      {onPress ? (
        <Touchable
          style={[styles.body, isReadOnly && styles.readOnly]}
          accessibilityRole="button"
          accessibilityHint={props.hint}
          accessibilityActions={onClear && [{ name: 'clear', label: `清空${props.title}` }]}
          onAccessibilityAction={onClear}
          disabled={isReadOnly || isCovered}
          onPress={onPress}
        >
          {content}
        </Touchable>
      ) : (
        <View style={[styles.body, isReadOnly && styles.readOnly]}>{content}</View>
      )}
      {props.end}
      {isCovered && (
        <Pressable
          style={StyleSheet.absoluteFill}
          accessible={false}
          tabIndex={-1}
          onPress={() => Toast.show('取消选中暂无')}
        />
      )}
      {onNoneChange && <NoneTick isNone={isNone} onChange={onNoneChange} />}
    </View>
  );
}

const NoneTick = ({ isNone, onChange }: { isNone: boolean; onChange: (isNone: boolean) => void }) => (
  <Touchable
    style={styles.tick}
    role="checkbox"
    aria-checked={isNone}
    aria-label="暂无"
    onPress={() => onChange(!isNone)}
  >
    <Icon
      source={isNone ? AppImages.commonSelectedImage : AppImages.commonUnselectedImage}
      size={scaleSize(32)}
      style={styles.tickIcon}
    />
    <Text style={formText.value}>暂无</Text>
  </Touchable>
);

export const formText = StyleSheet.create({
  value: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  hint: { color: TEXT_COLOR.TEXT_VVIII_COLOR },
  input: {
    ...cutText,
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});

const styles = StyleSheet.create({
  row: {
    minHeight: scaleSize(96),
    flexDirection: 'row',
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  body: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center' },
  readOnly: { opacity: 0.5 },
  twoLines: { flex: 1, minWidth: 0, paddingVertical: scaleSize(28) },
  secondLine: { flexDirection: 'row', alignItems: 'center', marginTop: scaleSize(16) },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(8),
    paddingRight: scaleSize(16),
  },
  // Grows half as fast as the font, to leave room for the content.
  column: { width: (scaleSize(220) + scaleTextHeight(220)) / 2 },
  alone: { flex: 1 },
  indented: { paddingLeft: scaleSize(64) },
  atTop: { alignSelf: 'flex-start', paddingTop: scaleSize(29), paddingBottom: 0 },
  titleText: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
    fontWeight: FONT_WEIGHT,
  },
  mark: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR, fontWeight: 'normal' },
  hint: { marginLeft: scaleSize(8) },
  tick: { flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSize(24) },
  tickIcon: { marginRight: scaleSize(12) },
});
