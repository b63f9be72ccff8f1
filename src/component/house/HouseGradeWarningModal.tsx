/*
 * Explains an estate's grade in a bottom sheet, opened either by tapping an inline icon or by
 * calling `show` directly. Both ways end in the one module-level slot, which `hide` closes too.
 * The sheet's rows come from `rowsOf`, and those without content are dropped while rendering. The
 * export is the icon component itself with `show` and `hide` attached.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import { sheetSlot } from '@/component/zvComponent/overlays/BottomSheet';
import { InitialFocusText } from '@/component/zvComponent/overlays/InitialFocusText';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/**
 * Every field is optional, so the sheet has to cope with an estate of which nothing is known.
 */
interface LevelledEstate {
  name?: string | null;
  newHouseName?: string | null;
  newHouseLevel?: string | null;
  newHouseLevelDesc?: string | null;
  /**
   * `warningDesc` is shown only if this is true; the text alone isn't enough.
   */
  isWarning?: boolean;
  warningDesc?: string | null;
}

interface HouseGradeWarningProps {
  showData: LevelledEstate;
  /** Shows the estate's grade (等级) before the icon. */
  isShowLevelText?: boolean;
}

/** An icon that explains an estate's grade (等级) when tapped. Renders nothing if there is no grade. */
function LevelIcon({ showData, isShowLevelText }: HouseGradeWarningProps) {
  // An empty string counts as no grade, just like null and undefined.
  if (!showData.newHouseLevel) return null;
  return (
    <View style={styles.inline}>
      {isShowLevelText && <Text style={styles.inlineLevel}> [{showData.newHouseLevel}]</Text>}
      <PressableIcon
        icon={AppImages.commonWarningIcon}
        label="楼盘等级说明"
        size={scaleSize(36)}
        style={styles.icon}
        onPress={() => show(showData)}
      />
    </View>
  );
}

/**
 * Shared by all icons on all pages, because it is created once when the module loads. It must be
 * initialised before the export below, which reads `slot.hide` straight away.
 */
const slot = sheetSlot();

/**
 * Hands the slot a function that gets `close` and returns the sheet's content. The horn comes last
 * and is positioned absolutely, so it lies in the top right corner over the title without taking
 * up room.
 */
function show(estate: LevelledEstate) {
  slot.show((close) => (
    <>
      <InitialFocusText style={styles.title} role="heading">
        提示
      </InitialFocusText>
      <SeparatorLine />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.rows} bounces={false}>
        {rowsOf(estate).map(
          ({ title, content, style }) =>
            !!content && (
              <View key={title} style={styles.row}>
                <Text style={styles.label}>{title}</Text>
                <Text style={[styles.content, style]}>{content}</Text>
              </View>
            ),
        )}
      </ScrollView>
      <SeparatorLine />
      <View style={styles.footer}>
        <Button type="primary" text="知道了" style={styles.button} onPress={close} />
      </View>
      <Image source={AppImages.warningHornImage} style={styles.horn} />
    </>
  ));
}

/**
 * The first two rows fall back to `NO_VALUE_TEXT`, since `show` can be called for an estate
 * without a grade, where the icon would render nothing. The last two have no fallback: their
 * content may be null, undefined or false, and the row is then left out.
 */
const rowsOf = (estate: LevelledEstate) => [
  { title: '楼盘名称', content: estate.name || estate.newHouseName || NO_VALUE_TEXT, style: styles.large },
  { title: '楼盘等级', content: estate.newHouseLevel || NO_VALUE_TEXT, style: styles.level },
  { title: '等级解释', content: estate.newHouseLevelDesc },
  { title: '预警文案', content: estate.isWarning && estate.warningDesc },
];

/**
 * Allows both `<HouseGradeWarningModal showData={…} />` and `HouseGradeWarningModal.show(estate)`.
 */
export const HouseGradeWarningModal = Object.assign(LevelIcon, { show, hide: slot.hide });

/**
 * Shared by label and content so that their first lines align. One line fills the minimum height
 * exactly: 22 + 40 + 22 = 84; two lines make 124. It has to stand before `styles`, which spreads
 * it as the module loads.
 */
const cell = { minHeight: scaleSize(84), paddingVertical: scaleSize(22), lineHeight: scaleSize(40) };

/**
 * `scroll` may shrink but not grow: a short list keeps the sheet low, and a long one scrolls while
 * the footer stays in view.
 */
const styles = StyleSheet.create({
  inline: { flexDirection: 'row', alignItems: 'center' },
  inlineLevel: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
  icon: { marginLeft: scaleSize(4) },
  title: {
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(80),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  rows: { padding: scaleSize(24), gap: scaleSize(4) },
  row: { flexDirection: 'row', gap: scaleSize(4) },
  label: {
    ...cell,
    width: scaleSize(210),
    paddingLeft: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  content: {
    ...cell,
    flex: 1,
    paddingHorizontal: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VIII_COLOR,
  },
  large: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  level: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: THEME_COLOR },
  footer: { height: scaleSize(120), justifyContent: 'center' },
  button: { width: 'auto', marginHorizontal: scaleSize(24), height: scaleSize(88) },
  horn: { position: 'absolute', top: 0, right: 0, width: scaleSize(138), height: scaleSize(107) },
});
