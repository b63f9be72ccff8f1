import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { VisibilityProvider } from '@/core/visibility';

/** One of several views in the same place. A hidden one keeps its scroll position. */
export const SwitchedView = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <View style={[styles.view, !isShown && styles.hidden]}>
    <VisibilityProvider isShown={isShown}>{children}</VisibilityProvider>
  </View>
);

const styles = StyleSheet.create({
  view: StyleSheet.absoluteFill,
  hidden: Platform.select<ViewStyle>({
    // In browsers, `display: none` would lose a list's scroll position.
    web: { visibility: 'hidden' } as ViewStyle,
    default: { display: 'none' },
  }),
});
