import { Pressable, StyleSheet } from 'react-native';
import { fading } from '@/component/zvComponent/fading';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';

/** Says that a page's content couldn't be loaded; a tap tries again. */
export const LoadingFailed = ({ onRetry }: { onRetry: () => void }) => (
  <Pressable onPress={onRetry} accessibilityRole="button" style={fading(styles.page)}>
    <EmptyState Type="loadingFailed" StatesText="加载失败，点击重新加载" _Flex />
  </Pressable>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
