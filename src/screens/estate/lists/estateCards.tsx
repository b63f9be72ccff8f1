/*
 * Turns the rows of the estate lists into cards, one component for each stage: without a contract,
 * with a submitted contract, and in release. The first two share one row type and one mapping,
 * while release rows name their fields differently and are mapped on their own. Each card opens a
 * detail page and passes the stage as `type`: 0, 1 or 2.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/core/NavigationService';
import { estateAudit } from '@/data/estate/estateStatuses';
import type { CooperativeEstateItem, EstateListItem } from '@/data/estate/types';
import { EstateCard } from './EstateCard';

/**
 * Maps what to-do and contract rows have in common. Only the rejected status strikes out name and
 * price. A missing address leaves the label 地址： with nothing after it, so the card keeps its line.
 */
const factsOf = ({ name, status, type, price, adress }: EstateListItem) => ({
  name,
  status,
  isStruck: status === estateAudit.rejected,
  propertyType: type,
  price,
  places: [`地址：${adress ?? ''}`],
});

/** An estate without a contract. */
export const TodoCard = ({ estate, onFollow }: { estate: EstateListItem; onFollow: () => void }) => (
  <EstateCard
    {...factsOf(estate)}
    hidesStatus
    onPress={() => NavigationService.goPage({ id: estate.id, type: 0 }, 'EstateDetail')}
    actions={[
      {
        text: '上传合同',
        grant: 'estateOperateBtn',
        // Both actions name the grant they need and leave the check to the card's base.
        onPress: () => NavigationService.goPage({ id: estate.id }, 'EstateUploadContract'),
      },
      { text: '写跟进', plain: true, grant: 'estateOperateBtn', onPress: onFollow },
    ]}
  />
);

/** An estate whose contract was submitted. */
export const ContractCard = ({ estate }: { estate: EstateListItem }) => (
  <EstateCard
    {...factsOf(estate)}
    reason={estate.reason}
    onPress={() =>
      NavigationService.goPage({ id: estate.id, status: estate.status, type: 1 }, 'EstateDetail')
    }
  />
);

/** An estate with the status of its release. */
export function ReleaseCard({ estate }: { estate: CooperativeEstateItem }) {
  // Compared with the same rejected code as the contract status, but read from `operStatus`. A
  // rejected release is faded and stamped, not struck out like a rejected contract.
  const isRejected = estate.operStatus === estateAudit.rejected;
  return (
    <View style={isRejected && styles.faded}>
      <EstateCard
        name={estate.newHouseName}
        status={estate.operStatus}
        propertyType={estate.houseKeeperType}
        price={estate.salePrice}
        places={[
          estate.newHouseAddress || '暂无数据',
          `${estate.areaName ?? ''}-${estate.tradeAreaName ?? ''}`,
        ]}
        stamp={isRejected ? '驳回' : undefined}
        onPress={() => {
          // The detail page expects `id` and `status`, so the row's own names are changed here.
          const { newHouseId: id, operStatus: status } = estate;
          NavigationService.goPage({ id, status, type: 2 }, 'EstateDetailFullInfoRevision');
        }}
      />
    </View>
  );
}

/**
 * Set on the wrapping view, so it dims the whole card, including its stamp.
 */
const styles = StyleSheet.create({ faded: { opacity: 0.7 } });
