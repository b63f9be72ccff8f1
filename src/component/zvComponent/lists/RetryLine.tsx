import { StyleSheet, Text } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Touchable } from '../Touchable';

interface RetryLineProps {
  /** The name of what failed to load. */
  what?: string;
  onRetry: () => void;
}

/** Says that a part of the page failed to load. A tap retries. */
export const RetryLine = ({ what = '', onRetry }: RetryLineProps) => (
  <Touchable onPress={onRetry} accessibilityRole="button" style={styles.line}>
    <Text style={styles.text}>{`${what}加载失败，点击重新加载`}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  line: { height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
