import { type ReactNode, type Ref, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SnapSheet, type SnapSheetHandle } from '@/component/SnapSheet';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { LocateButton } from './LocateButton';

/** Leaves room for the handle and an estate's card. */
export const CARD_SHEET_HEIGHT = scaleSize(344) + windowInsets.bottom;

interface MapSheetProps {
  ref: Ref<SnapSheetHandle>;
  /** The open sheet's heights, the highest first. Initially, the sheet is closed. */
  heights: number[];
  onClosed?: () => void;
  onTopChange?: (isAtTop: boolean) => void;
  handleLabel: string;
  isHandleUp?: boolean;
  onHandlePress: () => void;
  onLocate: () => void;
  children: ReactNode;
}

/**
 * Shows the selected estate's card over the map. While the sheet is closed, a button locates the user.
 * `onClosed` also runs on unmounting.
 */
export function MapSheet(props: MapSheetProps) {
  const [isOpen, setOpen] = useState(false);
  const leave = useEffectEvent(() => {
    props.onTopChange?.(false);
    props.onClosed?.();
  });
  useEffect(() => () => leave(), []);
  return (
    <>
      {!isOpen && <LocateButton onPress={props.onLocate} />}
      <SnapSheet
        ref={props.ref}
        snapPoints={[...props.heights, 0]}
        initialIndex={props.heights.length}
        onOpenStart={() => setOpen(true)}
        onCloseEnd={() => {
          setOpen(false);
          props.onClosed?.();
        }}
        onOpenEnd={() => props.onTopChange?.(true)}
        onCloseStart={() => props.onTopChange?.(false)}
      >
        <Touchable
          onPress={props.onHandlePress}
          accessibilityRole="button"
          accessibilityLabel={props.handleLabel}
          style={styles.handle}
        >
          <Image source={AppImages.arrowDownShort} style={[styles.arrow, props.isHandleUp && styles.up]} />
        </Touchable>
        {/* A hidden skeleton's animation would keep the phone busy. */}
        {isOpen && props.children}
      </SnapSheet>
    </>
  );
}

const styles = StyleSheet.create({
  // Overlaps the card, to be large enough for a finger.
  handle: {
    height: scaleSize(88),
    marginBottom: -scaleSize(24),
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { width: scaleSize(72), height: scaleSize(24) },
  up: { transform: [{ rotate: '180deg' }] },
});
