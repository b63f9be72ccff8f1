/*
 * Shows a customer's basic data, with links for editing it and for seeing more. `usePersonRows`
 * prepares the rows, and this card chooses their order and which ones share a line. For a pool
 * customer both links and the maintenance row are left out.
 */
import { StyleSheet, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import { NavigationService } from '@/core/NavigationService';
import type { CustomerDetailInfo } from '@/data/customer/types';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { takeLookText } from '../customerTexts';
import { CardHead } from './CardHead';
import { usePersonRows } from './usePersonRows';

/**
 * `CustomerRecord` passes the same props on to the demand and role cards, so a change here affects
 * them too.
 */
export interface CustomerCardProps {
  id: string;
  data: CustomerDetailInfo;
  /** For a customer in the pool: hides some data and buttons, such as "修改". */
  isCustomerPool?: boolean;
}

/**
 * The copy of `data` is shallow: nested objects such as `custom` are still the ones this page
 * shows.
 */
export const editBasics = (id: string, data: CustomerDetailInfo) =>
  NavigationService.goPage({ id, uploadType: 1, mainData: { ...data } }, 'AddCustomer');

/**
 * Editing needs `baseInfoMenu` to be exactly 1, so a missing `menu` hides the link. "查看更多" depends
 * on `isCustomerPool` alone.
 */
export function CustomerBasicInfoCard({ id, data, isCustomerPool }: CustomerCardProps) {
  const rows = usePersonRows(id, data);
  const visits = { label: '带看次数', value: takeLookText(data.custom?.takeLookCount) };
  return (
    <View style={styles.card}>
      <CardHead
        title="基本信息"
        links={[
          !isCustomerPool &&
            data.menu?.baseInfoMenu === 1 && { text: '修改', onPress: () => editBasics(id, data) },
          !isCustomerPool && {
            text: '查看更多',
            isMore: true,
            onPress: () => NavigationService.goPage({ id, data: { ...data } }, 'BasicMoreInfo'),
          },
        ]}
      />
      <RecordRows
        rows={[
          rows.name,
          rows.sex,
          rows.phone,
          [rows.source, visits],
          isCustomerPool ? rows.demand : [rows.demand, rows.maintenance],
          ...rows.otherPhones,
          rows.createTime,
          rows.remark,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
