/*
 * Fills its parent with a message that loading has failed; a tap anywhere on it calls `onRetry`,
 * which has to start the loading again.
 */
import { StyleSheet } from 'react-native';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { Touchable } from '@/component/zvComponent/Touchable';

export const LoadingFailed = ({ onRetry }: { onRetry: () => void }) => (
  <Touchable onPress={onRetry} accessibilityRole="button" style={styles.page}>
    <EmptyState Type="loadingFailed" StatesText="加载失败，点击重新加载" _Flex />
  </Touchable>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
