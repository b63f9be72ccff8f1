/*
 * Heads an order's page with its status and, if the order was rejected, a block with the time and
 * remark of the check. The wording comes ready-made in `state`, whereas the rejection block
 * depends on the raw `status` of `order`, so callers pass both.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RecordStatus } from '@/component/records/RecordStatus';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import type { OrderState } from '@/utils/orderStatus';
import { auditCodes } from '@/utils/orderStatus';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface RecordHeadProps {
  state: OrderState;
  /**
   * All fields may be missing. A null or empty `checkRemark` is shown as `NO_VALUE_TEXT`.
   */
  order: { status?: number | null; checkTime?: string | null; checkRemark?: string | null };
}

/** An order's status, and the reason for a rejection. */
export const RecordHead = ({ state, order: { status, checkTime, checkRemark } }: RecordHeadProps) => (
  <View>
    <RecordStatus state={state} />
    {status === auditCodes.rejected && (
      <View style={styles.reject}>
        <Text style={styles.time}>驳回原因：{checkTime}</Text>
        <Text style={styles.remark}>{checkRemark || NO_VALUE_TEXT}</Text>
      </View>
    )}
  </View>
);

/**
 * Shared by both texts of the rejection block. It must stand above `styles`, which spreads it as
 * the module loads.
 */
const line = { lineHeight: scaleSize(42), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE };

const styles = StyleSheet.create({
  reject: {
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  time: { ...line, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  remark: { ...line, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
