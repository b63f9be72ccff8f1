import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Badge } from '@/component/zvComponent/Badge';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import { DoubleTapGuard } from '@/component/zvComponent/overlays/DoubleTapGuard';
import { shieldTaps } from '@/component/zvComponent/overlays/Overlay';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { PickedSheet, type PickSummary } from './PickedSheet';
import { Tick } from './Tick';

interface PickAction {
  text: string;
  /** Background colour. Without picked rows, the button is grey, but can still be pressed. */
  color?: string;
  /** Grey text on white, for cancelling. */
  plain?: boolean;
  onPress: () => void;
}

export interface PickBarProps<Row> {
  /** The picked rows in picking order. They stay picked even when the list no longer contains them. */
  picked: Row[];
  onPick: (rows: Row[]) => void;
  /** If set, "全选" replaces the count while nothing is picked. */
  onPickAll?: () => void;
  countText: (count: number) => string;
  /** Title of the sheet of picked rows; `countText` by default. */
  sheetText?: (count: number) => string;
  countIcon?: ImageSource;
  /** Describes a row in the sheet of picked rows. Without it, there is no sheet. */
  summary?: (row: Row) => PickSummary;
  /** Runs on a press of the count, which otherwise opens the sheet of picked rows. */
  onCountPress?: () => void;
  actions: PickAction[];
}

/** Shows the number of picked rows, and buttons to review them and act on them. */
export function PickBar<Row>(props: PickBarProps<Row>) {
  const {
    picked,
    onPick,
    onPickAll,
    countText,
    sheetText = countText,
    countIcon,
    summary,
    onCountPress,
    actions,
  } = props;
  const [reviewed, setReviewed] = useState<Row[]>();
  const review = () => {
    if (picked.length) setReviewed(picked);
  };
  return (
    <>
      <View style={styles.bar}>
        {onPickAll && !picked.length ? (
          <Touchable
            role="checkbox"
            aria-checked={false}
            style={styles.count}
            onPress={() => {
              shieldTaps();
              onPickAll();
            }}
          >
            <Tick on={false} />
            <Text style={styles.countText}>全选</Text>
          </Touchable>
        ) : (
          <Touchable style={styles.count} onPress={onCountPress ?? review} accessibilityRole="button">
            <Image source={countIcon ?? AppImages.storeChangeOuterCanal} style={styles.icon} />
            {picked.length > 0 && <Badge value={picked.length} containerStyle={styles.badge} />}
            <FittedText style={styles.countText} maxFontSizeMultiplier={1.1}>
              {countText(picked.length)}
            </FittedText>
          </Touchable>
        )}
        {summary && onCountPress && picked.length > 0 && (
          <Touchable
            style={styles.review}
            onPress={review}
            accessibilityRole="button"
            accessibilityLabel="查看已选"
          >
            <Text style={styles.reviewText}>查看</Text>
          </Touchable>
        )}
        {actions.map((action) => (
          <BarButton key={action.text} {...action} isReady={picked.length > 0} />
        ))}
        <DoubleTapGuard />
      </View>
      {summary && reviewed && (
        <PickedSheet
          rows={reviewed}
          summary={summary}
          countText={sheetText}
          onConfirm={onPick}
          onClosed={() => setReviewed(undefined)}
        />
      )}
    </>
  );
}

const BarButton = ({
  text,
  color = THEME_COLOR,
  plain,
  isReady,
  onPress,
}: PickAction & { isReady: boolean }) => (
  <Touchable
    onPress={onPress}
    accessibilityRole="button"
    style={[styles.button, !plain && { backgroundColor: isReady ? color : TEXT_COLOR.TEXT_X_COLOR }]}
  >
    <Text style={[styles.buttonText, plain && styles.plainText]} maxFontSizeMultiplier={1.1}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: scaleSize(112) + windowInsets.bottom,
    paddingBottom: windowInsets.bottom,
    paddingHorizontal: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
  },
  count: {
    flex: 1,
    minHeight: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
  },
  icon: { width: scaleSize(56), height: scaleSize(56) },
  /** The negative margin moves the badge over a corner of the icon. */
  badge: { alignSelf: 'flex-start', marginTop: scaleSize(4), marginLeft: -scaleSize(36) },
  countText: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  review: { minWidth: scaleSize(88), height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  reviewText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
  button: {
    minHeight: scaleSize(88),
    minWidth: scaleSize(120),
    paddingHorizontal: scaleSize(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(48),
  },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  plainText: { color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
