import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBar } from '@/component/records/ActionBar';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

interface OrderSheetProps {
  children: ReactNode;
  actions?: Parameters<typeof ActionBar>[0]['actions'];
}

/** The sections of an order, with its action buttons at the bottom. */
export const OrderSheet = ({ children, actions = [] }: OrderSheetProps) => (
  <View style={styles.sheet}>
    <ScrollPage contentContainerStyle={styles.sections}>{children}</ScrollPage>
    <ActionBar actions={actions} />
  </View>
);

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  sections: { gap: scaleSize(16), paddingVertical: scaleSize(16) },
});
