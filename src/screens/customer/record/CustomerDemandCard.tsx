/*
 * Shows what a customer looks for in a new home, mostly as pairs of short values side by side.
 * Codes, ranges and free texts each pass through a helper that turns them into something a row can
 * show. The card keeps no state; editing happens on another page, which receives a copy of the
 * customer's data.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import { Tag } from '@/component/records/Tag';
import { NavigationService } from '@/core/NavigationService';
import {
  returnPaymentMode,
  returnPropertyPurpose,
  returnPropertyType,
  returnRoomType,
} from '@/utils/codeTexts';
import { scaleSize } from '@/utils/ScreenUtil';
import { statusColors } from '@/utils/statusColors';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { rangeText, roomsText } from '../customerTexts';
import { CardHead } from './CardHead';
import type { CustomerCardProps } from './CustomerBasicInfoCard';

/** 0 and missing codes mean that nothing was chosen. */
const codeText = (read: (code: unknown) => string, code: unknown) => (code ? read(code) : '');

/** Wraps texts that narrow columns would cut. */
const wrapped = (text: string | null | undefined) => text && <Text style={styles.wrapped}>{text}</Text>;

/** The new home a customer wants. */
export function CustomerDemandCard({ id, data, isCustomerPool }: CustomerCardProps) {
  // A customer without these details still gets the full set of rows. Every field is then
  // undefined, and `codeText` returns an empty text without calling its reader. The same happens
  // for a `paymentMode` of 0, while a code of 2 is passed to `returnPaymentMode`.
  const demand = data.customNewHouseDetail ?? {};
  // The customer's id travels as `customId` here, whereas `editBasics` sends it as `id`.
  // `mainData` holds the whole customer, not just the demand.
  const edit = () =>
    NavigationService.goPage({ customId: id, uploadType: 1, mainData: { ...data } }, 'AddCustomersDemand');
  // The title is a tag rather than a string, so `CardHead` draws it unchanged and adds no heading
  // role. Editing depends on `requiredMenu`, which is separate from the `baseInfoMenu` of the
  // basic card: a user may see one button without the other. `wrapped` returns an empty value
  // unchanged, so the row receives no empty `Text` element.
  return (
    <View style={styles.card}>
      <CardHead
        title={<Tag text="新房不限" {...statusColors.pending} />}
        links={[!isCustomerPool && data.menu?.requiredMenu === 1 && { text: '修改', onPress: edit }]}
      />
      <Text style={styles.time}>{data.custom?.createTime}</Text>
      <RecordRows
        rows={[
          [
            { label: '置业目的', value: codeText(returnPropertyPurpose, demand.propertyPurpose) },
            { label: '总预算', value: rangeText(demand.totalBudgetFrom, demand.totalBudgetTo, '万', '0') },
          ],
          [
            { label: '意向楼盘', value: wrapped(demand.wantBuilding) },
            { label: '付款方式', value: codeText(returnPaymentMode, demand.paymentMode) },
          ],
          [
            { label: '交房类型', value: codeText(returnRoomType, demand.houseCheckoutType) },
            {
              label: '首付预算',
              value: rangeText(demand.firstPayBudgetFrom, demand.firstPayBudgetTo, '万', '0'),
            },
          ],
          [
            { label: '物业类型', value: codeText(returnPropertyType, demand.propertyType) },
            { label: '装修', value: wrapped(demand.decoration) },
          ],
          [
            { label: '居室', value: roomsText(demand.roomsFrom, demand.roomsTo) },
            { label: '朝向', value: wrapped(demand.face) },
          ],
          [
            { label: '面积', value: rangeText(demand.squareFrom, demand.squareTo, 'm²') },
            { label: '楼层', value: wrapped(demand.floor) },
          ],
          { label: '城市', value: demand.cityName },
          { label: '商圈', value: demand.tradeInfo, lines: 3 },
        ]}
      />
    </View>
  );
}

/**
 * React Native does not shrink items by default. `flexShrink` in `wrapped` lets a long text narrow
 * to its column and break into lines instead of running past it.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  wrapped: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  time: {
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
