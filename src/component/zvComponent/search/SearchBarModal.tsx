import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useHardwareBack } from '@/core/hooks';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { KitTokens } from '../KitTokens';
import { OverlayPortal } from '../overlays/Overlay';
import { useEscape } from '../overlays/useEscape';
import { useIsVisible } from '../overlays/useIsVisible';
import { SearchBar, searchBarStyles } from './SearchBar';

interface SearchBarModalProps {
  searchBarVisible: boolean;
  searchText?: string | null;
  placeholder?: string;
  /** Runs on every change, with '' after clearing. Returning false refuses the change. */
  reloadSearchText: (text: string) => unknown;
  /** Runs after the clear button has emptied the text. */
  onClear?: () => void;
  /** Runs on "取消" instead of `closeSearch`. */
  onCancel?: () => void;
  closeSearch: () => void;
  operateGoSearch: () => void;
  /** Shown below the bar instead of the dimmed page. */
  children?: ReactNode;
}

/** A search bar over the dimmed page, shown while `searchBarVisible` is set. */
export function SearchBarModal(props: SearchBarModalProps) {
  const { searchBarVisible, closeSearch, children } = props;
  const isVisible = useIsVisible();
  useHardwareBack(() => {
    closeSearch();
    return true;
  }, searchBarVisible && isVisible);
  useEscape(closeSearch, searchBarVisible && isVisible);
  if (!searchBarVisible) return null;
  return (
    <OverlayPortal>
      <View style={styles.window} role="dialog" aria-modal>
        <Pressable style={StyleSheet.absoluteFill} onPress={closeSearch} accessible={false} tabIndex={-1} />
        <View style={[searchBarStyles.header, styles.belowStatusBar]} pointerEvents="box-none">
          <SearchBar
            autoFocus
            text={props.searchText}
            placeholder={props.placeholder}
            onChangeText={props.reloadSearchText}
            onClear={props.onClear}
            onSubmit={() => {
              closeSearch();
              props.operateGoSearch();
            }}
            onCancel={props.onCancel ?? closeSearch}
          />
        </View>
        {children && <View style={styles.results}>{children}</View>}
      </View>
    </OverlayPortal>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, backgroundColor: KitTokens.MASK[50] },
  belowStatusBar: { paddingTop: windowInsets.top, minHeight: windowInsets.top + scaleSize(84) },
  results: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
