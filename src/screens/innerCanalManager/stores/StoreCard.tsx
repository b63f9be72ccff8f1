/*
 * Renders one store as a card that opens the store's detail page and can take part in row picking.
 * The record becomes label and value rows; storeTexts supplies the status and region texts and
 * decides when the card is dimmed.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { RowPick } from '@/component/lists/useRowPicking';
import { RecordCard } from '@/component/records/RecordCard';
import { NavigationService } from '@/core/NavigationService';
import type { InnerCanalStoreRecord } from '@/data/innerCanalManager/stores/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { hasClosedUnopened, regionOf, StoreState } from './storeTexts';

/**
 * Drops missing parts, so a lone phone number has no leading space, and a person with neither
 * gives an empty string.
 */
const person = (name?: string, phone?: string) => [name, phone].filter(Boolean).join(' ');

/**
 * The follow-up row is left out when there is no message; with a message but no date, it starts
 * with "[]". pick is spread last, so a prop it carries replaces the card's own, and undefined adds
 * nothing.
 */
export const StoreCard = ({ store, pick }: { store: InnerCanalStoreRecord; pick: RowPick | undefined }) => (
  <View style={hasClosedUnopened(store) && styles.dimmed}>
    <RecordCard
      title={store.storeName}
      rows={[
        {
          label: '状态',
          value: (
            <Text style={styles.state}>
              <StoreState store={store} />
            </Text>
          ),
        },
        { label: '品牌', value: store.brandName, lines: 1 },
        { label: '区域商圈', value: regionOf(store), lines: 1 },
        { label: '门店地址', value: store.storeAddress, lines: 1 },
        { label: '负责人', value: person(store.managerName, store.managerPhone), lines: 1 },
        { label: '内渠运营', value: person(store.operateUserName, store.operateUserPhone), lines: 1 },
        !!store.latestFollowUpMessage && {
          label: '跟进信息',
          value: `[${store.latestFollowUpDate?.slice(0, 10) ?? ''}]${store.latestFollowUpMessage}`,
          lines: 1,
        },
      ]}
      onPress={() => NavigationService.goPage({ id: store.storeId }, 'InnerCanalStoreDetail')}
      {...pick}
    />
  </View>
);

const styles = StyleSheet.create({
  dimmed: { opacity: 0.6 },
  state: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42) },
});
