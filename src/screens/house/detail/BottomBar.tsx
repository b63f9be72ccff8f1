/*
 * Draws the bar at the bottom of the estate page: more operations, the switch that puts the estate
 * online or offline, the notes and the customer report. `BottomBar` reads the estate's flags and
 * the user's grants to decide which buttons appear and which are locked. `DisplaySwitch` asks for
 * confirmation before it calls `toggleDisplay`, while the other buttons open pages. The bar also
 * renders before the estate has loaded, with its buttons in their inactive state.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages } from '@/component/zvComponent/images';
import { AlertDialog } from '@/component/zvComponent/overlays/AlertDialog';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useGrants, withCertification } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import type { HouseState } from '@/data/house/reducer';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import {
  BACKGROUND_COLOR,
  FONT_WEIGHT,
  LINE_COLOR,
  TEXT_COLOR,
  TEXT_FONTSIZE,
  THEME_COLOR,
} from '@/utils/ThemeTokens';
import { BarIcon } from './BarIcon';
import { toggleDisplay } from './estateFlags';
import { HouseOfflineConfirmModal } from './HouseOfflineConfirmModal';
import { MoreOperations } from './MoreOperations';

interface BottomBarProps {
  /** Undefined until the estate has loaded. */
  house?: HouseState;
  /**
   * Known before the estate has loaded, hence separate from `house`. The report page receives it
   * as `newHouseId`.
   */
  houseId: string;
}

/** The user's actions for the estate. */
export function BottomBar({ house, houseId }: BottomBarProps) {
  // A missing grant removes a button altogether, whereas a flag of the estate only disables it.
  const isGranted = useGrants();
  // Until the estate has loaded, the empty object makes each flag read as false: the display
  // switch is locked, the report button is disabled and the notes button is grey.
  const estate = house?.houseData ?? {};
  const { noteOutputVO: notes, name = '' } = estate;
  // `MoreOperations` needs a loaded estate, so it is left out until there is one. The two
  // `BarButton`s pass `undefined` as the colour when inactive, which brings in the default grey.
  return (
    <View style={styles.bar}>
      {house && <MoreOperations house={house} />}
      {isGranted('houseOperateOnlineStatus') && (
        <DisplaySwitch isShown={!!estate.isShowOutSide} isLocked={!estate.showOutsideIsEdit} />
      )}
      <BarButton
        text="楼盘笔记"
        icon={AppImages.estateNotesImage}
        note={notes?.updateTime ? `更新时间：${notes.updateTime}` : undefined}
        color={notes?.id ? TEXT_COLOR.TEXT_VVII_COLOR : undefined}
        onPress={withCertification(() => {
          // Without saved notes there is nothing to open, so the tap has no effect. The button is
          // not disabled then; only its grey colour tells the difference.
          if (notes?.id) NavigationService.goPage({ noteOutputVO: notes, name }, 'EstateNotesDetail');
        })}
      />
      {isGranted('estateOperationAddReportBtn') && (
        <BarButton
          text="报备"
          icon={AppImages.houseDetailReport}
          color={estate.isAllowReport ? THEME_COLOR : undefined}
          disabled={!estate.isAllowReport}
          isNarrow
          onPress={() =>
            NavigationService.goPage({ newHouseData: estate, newHouseId: houseId }, 'EstateAddReport')
          }
        />
      )}
    </View>
  );
}

interface BarButtonProps {
  text: string;
  icon: typeof AppImages.houseDetailReport;
  /** A second line of text. */
  note?: string;
  /** The background; grey by default. */
  color?: string;
  /**
   * Blocks the press but does not change the look, so the caller should also leave out `color` to
   * get the grey background.
   */
  disabled?: boolean;
  /** Whether the button takes only the width it needs. */
  isNarrow?: boolean;
  onPress: () => void;
}

/**
 * The default for `color` applies only to `undefined`; null would not trigger it. Unless
 * `isNarrow` is set, the button grows to fill the free width of the bar.
 */
const BarButton = ({
  text,
  icon,
  note,
  color = TEXT_COLOR.TEXT_X_COLOR,
  disabled,
  isNarrow,
  onPress,
}: BarButtonProps) => (
  <Touchable
    onPress={onPress}
    disabled={disabled}
    accessibilityRole="button"
    style={[styles.button, { backgroundColor: color }, !isNarrow && styles.wide]}
  >
    <View style={styles.line}>
      <Image source={icon} style={styles.icon} />
      <Text style={styles.text}>{text}</Text>
    </View>
    {note && <FittedText style={styles.note}>{note}</FittedText>}
  </Touchable>
);

/** Shows the estate to customers, or hides it. */
function DisplaySwitch({ isShown, isLocked }: { isShown: boolean; isLocked: boolean }) {
  // One flag serves both dialogs, and `isShown` picks which of them opens. It has to be cleared
  // through `onClose`: if `isShown` changed while the flag was still set, the other dialog would
  // open.
  const [isAsked, setAsked] = useState(false);
  const close = () => setAsked(false);
  return (
    <>
      <BarIcon
        text={isShown ? '下架' : '上架'}
        icon={isShown ? AppImages.housePutOffline : AppImages.housePutOnline}
        disabled={isLocked}
        onPress={() => setAsked(true)}
      />
      <HouseOfflineConfirmModal modalVisible={isAsked && isShown} confirm={toggleDisplay} onClose={close} />
      <AlertDialog
        type="confirm"
        modalVisible={isAsked && !isShown}
        content="确认上架该楼盘项目吗？"
        rightBtnClick={toggleDisplay}
        onClose={close}
      />
    </>
  );
}

/**
 * `windowInsets.bottom` is read once, when the module loads. It keeps the bar above the system's
 * area at the bottom of the screen. The heights are minimums, so a button can grow when it has a
 * note below its text.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: scaleSize(120),
    marginBottom: windowInsets.bottom,
    paddingHorizontal: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  button: {
    minHeight: scaleSize(88),
    paddingVertical: scaleSize(8),
    paddingHorizontal: scaleSize(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(48),
  },
  wide: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  icon: { width: scaleSize(36), height: scaleSize(36) },
  text: {
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
  },
  note: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
});
