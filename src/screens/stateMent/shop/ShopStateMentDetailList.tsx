/*
 * Draws one sale of a statement for platform staff: a head with number and total, then the sale
 * with its rows. The line is adapted for `StateMentSale` on the way: a missing `currentCommission`
 * falls back to `commission`, and `companyCommission` is passed as `currentCompanyCommission`. The
 * room gets its units by position, so 3-1-12-1201 becomes 3幢-1单元-12层-1201; an empty part stays
 * empty, and parts after the fourth are dropped.
 */
import { StyleSheet, View } from 'react-native';
import type { CombinationLine } from '@/data/stateMent/sales';
import { StateMentHead, StateMentSale } from '@/screens/stateMent/detail/StateMentSale';
import { yuan } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/**
 * Keyed by a sale's `refId`. A missing `refId` is looked up as 0, which has no entry, so the
 * channel's value is then undefined.
 */
const channels: Record<number, string> = { 100: '内渠', 102: '外渠' };

/** Formats a room that the backend sends as block-unit-floor-number. */
const formatRoomInfo = (room?: string | null) =>
  room
    ?.split('-')
    .slice(0, 4)
    .map((part, position) => part && part + ['幢', '单元', '层', ''][position])
    .join('-');

/** A sale for which a store is paid, as the platform's staff see it. */
export const ShopStateMentDetailList = ({ detailData: line }: { detailData: CombinationLine }) => (
  <>
    <StateMentHead of={line} number={line.combinationNo} total={line.totalCommission} />
    <View style={styles.sale}>
      <StateMentSale
        line={{
          ...line,
          currentCommission: line.currentCommission ?? line.commission,
          currentCompanyCommission: line.companyCommission,
        }}
        source={line.businessCustomSource}
        rows={[
          { label: '客源姓名', value: line.customName },
          { label: '成销时间', value: line.sellCheckTime },
          { label: '房间', value: formatRoomInfo(line.roomInfo) },
          { label: '面积', value: `${line.roomArea || 0}m²` },
          { label: '成交佣金', value: yuan(line.commission) },
          { label: '成交GMV', value: yuan(line.gmv) },
          { label: '渠道', value: channels[line.refId ?? 0] },
        ]}
      />
    </View>
  </>
);

const styles = StyleSheet.create({
  sale: { paddingBottom: scaleSize(24), backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
