import { type ReactNode, useEffect } from 'react';
import { type DimensionValue, Keyboard, StyleSheet, View } from 'react-native';
import { navigationRef } from '@/core/NavigationService';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages } from '../images';
import { PressableIcon } from '../PressableIcon';
import { InitialFocusText } from './InitialFocusText';
import { overlaySlot } from './Overlay';
import { type PanelContent, ZVModalBox } from './ZVModalBox';

interface SheetOptions {
  /** Shown in a header with a close button. */
  title?: string;
  /** Defaults to the content's height. */
  height?: DimensionValue;
  /** Fixed below the content. */
  footer?: ReactNode;
  /** A tap on the dimmed screen closes the sheet, unless this is false. */
  backdropCloses?: boolean;
}

interface BottomSheetProps extends SheetOptions {
  isOpen: boolean;
  /** Runs after closing, and must set `isOpen` to false. */
  onClosed: () => void;
  children: ReactNode | PanelContent;
}

/** A panel that rises from the lower edge of the screen, above all pages. The back button closes it. */
export function BottomSheet(props: BottomSheetProps) {
  const { isOpen, onClosed, title, height, footer, backdropCloses, children } = props;
  return (
    <ZVModalBox
      isOpen={isOpen}
      onClosed={onClosed}
      entry="bottom"
      coverScreen
      duration={200}
      backdropPressToClose={backdropCloses}
      style={[styles.sheet, { height }]}
      contentView={(close) => (
        <>
          {title !== undefined && <Header title={title} onClose={close} />}
          {typeof children === 'function' ? children(close) : children}
        </>
      )}
      hasFooter={!!footer}
      footerView={footer}
    />
  );
}

const Header = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.header}>
    <InitialFocusText style={styles.title} numberOfLines={1} role="heading">
      {title}
    </InitialFocusText>
    <PressableIcon icon={AppImages.closeIcon} label="关闭" size={scaleSize(48)} onPress={onClose} />
  </View>
);

/** A sheet that closes when the user leaves the page on which it was opened. */
function SlotSheet(props: BottomSheetProps) {
  const { onClosed } = props;
  useEffect(() => navigationRef.addListener('state', onClosed), [onClosed]);
  return <BottomSheet {...props} />;
}

/** A sheet that any code can open. Opening it again replaces its content. */
export function sheetSlot() {
  const slot = overlaySlot();
  return {
    show(content: PanelContent, options?: SheetOptions) {
      Keyboard.dismiss();
      slot.show(
        <SlotSheet {...options} isOpen onClosed={slot.hide}>
          {content}
        </SlotSheet>,
      );
    },
    /** Closes the sheet without animation. */
    hide: slot.hide,
  };
}

const styles = StyleSheet.create({
  sheet: {
    maxHeight: '90%',
    paddingBottom: windowInsets.bottom,
    borderTopLeftRadius: scaleSize(20),
    borderTopRightRadius: scaleSize(20),
    overflow: 'hidden',
  },
  header: {
    height: scaleSize(100),
    paddingLeft: scaleSize(88),
    paddingRight: scaleSize(24),
    gap: scaleSize(16),
    flexDirection: 'row',
    alignItems: 'center',
  },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '600',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
