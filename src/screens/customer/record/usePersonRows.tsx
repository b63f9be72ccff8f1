/*
 * Turns a customer's detail response into labelled rows, returned under fixed keys. Plain fields
 * pass straight into a row, while phoneRow builds the rows that can be pressed to call. Such a row
 * hands over either the number from the response or a request to CustomerApi for it.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { RecordRow } from '@/component/records/RecordRows';
import { Tag } from '@/component/records/Tag';
import { callablePhones, useCall } from '@/component/useCall';
import { brand } from '@/core/brand';
import { CustomerApi } from '@/data/customer/CustomerApi';
import type { CustomerDetailInfo } from '@/data/customer/types';
import { scaleTextHeight } from '@/utils/ScreenUtil';
import { statusColors } from '@/utils/statusColors';
import { PublicStyles, THEME_COLOR } from '@/utils/ThemeTokens';

/** Rows with a customer's personal data. The phone numbers can be called. */
export function usePersonRows(id: string, data: CustomerDetailInfo) {
  const { menu } = data;
  const custom = data.custom ?? {};
  const call = useCall();
  const phoneRow = (
    label: string,
    phone: string | null | undefined,
    ask: () => Promise<string>,
  ): RecordRow => ({
    label,
    value: phone,
    color: THEME_COLOR,
    // The number itself is passed on only if privatePhoneMenu is set and callablePhones finds
    // something in it. Otherwise call gets ask, so a missing phone also leads to the request.
    call: () => call(menu?.privatePhoneMenu && callablePhones(phone).length ? phone : ask),
  });
  // Positions in customerTels matter to the request: the first number asks with 0 and the others
  // with index + 1, so the third entry, at index 1 of otherPhones, asks with 2. An empty list
  // still yields a main phone row, without a value.
  const [mainPhone, ...otherPhones] = custom.customerTels ?? [];
  return {
    name: { label: '姓名', value: custom.name, stars: custom.customerWishes, lines: 2 },
    sex: { label: '性别', value: custom.sex },
    phone: phoneRow('手机号码', mainPhone?.tel, () => CustomerApi.getCustomPrivateMobile(id, 0)),
    otherPhones: otherPhones.map(({ tel }, index) =>
      phoneRow('备用号码', tel, () => CustomerApi.getCustomPrivateMobile(id, index + 1)),
    ),
    contactPhone: phoneRow('备用联系人电话', custom.customerTel, () =>
      CustomerApi.getCustomStandbyPrivateMobile(id),
    ),
    source: { label: '委托来源', value: <Source /> },
    demand: { label: '客户需求', value: <Demand text={custom.required || '新房'} /> },
    maintenance: { label: '维护情况', value: custom.maintenance },
    createTime: { label: '首次委托时间', value: custom.createTime },
    remark: { label: '备注', value: custom.remark, lines: 2 },
  } satisfies Record<string, RecordRow | RecordRow[]>;
}

const Source = () => (
  <View style={styles.value}>
    <View style={[PublicStyles.qyldView, styles.source]}>
      <Text style={PublicStyles.qyldText}>{brand.mark}</Text>
    </View>
  </View>
);

const Demand = ({ text }: { text: string }) => (
  <View style={styles.value}>
    <Tag text={text} {...statusColors.pending} />
  </View>
);

const styles = StyleSheet.create({
  /** Rows with a tag are as high as rows with a line of text. */
  value: { height: scaleTextHeight(42), justifyContent: 'center' },
  source: { height: 'auto', marginLeft: 0, paddingTop: 0 },
});
