import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface LatestRejectProps {
  time?: string | null;
  reason?: string | null;
  onHistory: () => void;
}

/** A record's latest rejection, with a button that opens the rejection history. */
export const LatestReject = ({ time, reason, onHistory }: LatestRejectProps) => (
  <View style={styles.block}>
    <View style={styles.texts}>
      <Text style={styles.label}>驳回原因：{time}</Text>
      <Text style={styles.reason} numberOfLines={2}>
        {reason || NO_VALUE_TEXT}
      </Text>
    </View>
    <Button type="primary" line size="small" text="历史驳回" style={styles.button} onPress={onHistory} />
  </View>
);

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    padding: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  texts: { flex: 1, gap: scaleSize(12) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  reason: {
    lineHeight: scaleSize(42),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  button: { width: scaleSize(160), borderRadius: scaleSize(48) },
});
