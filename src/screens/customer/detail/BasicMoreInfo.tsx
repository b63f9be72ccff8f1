/*
 * Turns a customer record into a fixed list of labelled rows, with an edit button if the record's
 * menu allows it. The record comes from the route params or, for the same customer, from the
 * `customerList` slice. Rows from `usePersonRows` are mixed with rows built here, and the edit
 * button hands on the same record that the rows show.
 */
import { StyleSheet, View } from 'react-native';
import { type RecordRow, RecordRows } from '@/component/records/RecordRows';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import type { CustomerDetailInfo, CustomRecord } from '@/data/customer/types';
import { windowInsets } from '@/platform/windowInsets';
import { aptitudeText } from '@/screens/customer/customerTexts';
import { CardHead } from '@/screens/customer/record/CardHead';
import { editBasics } from '@/screens/customer/record/CustomerBasicInfoCard';
import { usePersonRows } from '@/screens/customer/record/usePersonRows';
import { useSlice } from '@/store/appStore';
import { BACKGROUND_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';

/** A customer's personal details. */
export default function BasicMoreInfo() {
  const { id, data } = useParams('BasicMoreInfo');
  const given: CustomerDetailInfo = data;
  // If `CustomerDetail` opened this page, the slice holds the current record.
  const { customerDetailInfo: held } = useSlice('customerList');
  // The slice wins only when it holds this very customer. With 7 in the slice and 9 in the params,
  // `given` is shown; the same goes for a slice without `custom`.
  const record = held.custom && held.custom.id === given.custom?.id ? held : given;
  const { menu } = record;
  // The empty object lets the rows below read their fields as undefined when the record has no
  // `custom`.
  const custom = record.custom ?? {};
  // The rows below appear in the order in which the object literal lists them, since
  // `Object.values` keeps that order and drops the keys. The keys serve the `satisfies` check: a
  // field added to `CustomRecord` stops compiling here until it gets a row or is excluded by name.
  // `customerTels` stands for several rows, which `flat` merges into the list.
  const rows = usePersonRows(id, record);
  return (
    <View style={styles.page}>
      <PageHeader
        title="基本信息"
        rightTitle={menu?.baseInfoMenu === 1 ? '修改' : undefined}
        rightTitleColor={THEME_COLOR}
        rightClick={() => editBasics(id, record)}
      />
      <WatermarkView>
        <ScrollPage showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <CardHead title="基本信息" />
          <RecordRows
            rows={Object.values({
              name: rows.name,
              sex: rows.sex,
              customerTels: [rows.phone, ...rows.otherPhones, rows.source],
              required: rows.demand,
              customerHouseInfo: { label: '名下房产', value: custom.customerHouseInfo },
              loanRecord: { label: '贷款记录', value: custom.loanRecord },
              customerAge: { label: '客户年龄', value: custom.customerAge },
              marriageInfo: { label: '婚姻状况', value: custom.marriageInfo },
              buyAptitude: { label: '购房资质', value: aptitudeText(custom.buyAptitude) },
              createTime: rows.createTime,
              maintenance: rows.maintenance,
              remark: rows.remark,
              remark2: { label: '备用联系人', value: custom.remark2 },
              customerSex: { label: '备用联系人性别', value: custom.customerSex },
              customerTel: rows.contactPhone,
            } satisfies Record<
              Exclude<keyof CustomRecord, 'id' | 'customerWishes' | 'takeLookCount'>,
              RecordRow | RecordRow[]
            >).flat()}
          />
        </ScrollPage>
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  content: { paddingBottom: windowInsets.bottom },
});
