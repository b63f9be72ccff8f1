import { StyleSheet, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

interface RejectBoxProps {
  checkTime?: string | null;
  checkRemark?: string | null;
}

/** When and why an order was rejected. */
export const RejectBox = ({ checkTime, checkRemark }: RejectBoxProps) => (
  <View style={styles.ground}>
    <View style={styles.box}>
      <RecordRows
        rows={[
          { label: '驳回时间', value: checkTime },
          { label: '驳回原因', value: checkRemark, lines: 100 },
        ]}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  ground: { padding: scaleSize(24), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  box: { borderRadius: scaleSize(8), backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
