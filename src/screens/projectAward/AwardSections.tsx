/*
 * Provides the blocks from which the award detail page is built: the award itself, the viewing
 * that earned it, and the reasons for a rejection. The index of the list that opened the award is
 * passed down and decides which rows appear, so the same record reads differently for an applicant
 * and an auditor. The blocks display what they are given; the one request made here fetches the
 * customer's full phone number, and its result stays in local state.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { Stamp } from '@/component/records/Stamp';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { runAction } from '@/core/runAction';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import type { ProjectAwardDetail } from '@/data/projectAward/types';
import { yuan } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Which list opened an award: awards to apply for, the agent's applications, or applications to audit. */
export const awardTabs = { applicable: 0, applied: 1, audit: 2 } as const;

/**
 * Shared by the award and viewing blocks, so that both get the same `tabIndex` and show rows for
 * the same kind of reader.
 */
interface AwardSectionProps {
  award: ProjectAwardDetail;
  tabIndex: number;
}

/**
 * Rows that don't suit the list are passed as false. An applicable award has its expiry text in
 * the head and no application time; an applied one adds the application and payment times; an
 * audited one adds the channel and the application time. The stamp depends on `isDel` alone,
 * whichever list the award came from.
 */
export const AwardSection = ({ award, tabIndex }: AwardSectionProps) => (
  <View style={styles.award}>
    <View style={styles.head}>
      <Text style={styles.title} numberOfLines={2} role="heading">
        {award.newHouseName || NO_VALUE_TEXT}
      </Text>
      {tabIndex === awardTabs.applicable && <Text style={styles.until}>{award.overdueTime}</Text>}
    </View>
    <RecordRows
      rows={[
        { label: '报备单号', value: award.reportNum },
        { label: '项目奖类型', value: award.projectDes },
        tabIndex === awardTabs.audit && { label: '内/外渠', value: award.externalChannel },
        { label: '金额', value: yuan(award.lookPrize), color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
        tabIndex !== awardTabs.applicable && { label: '申请时间', value: award.applyTime },
        tabIndex === awardTabs.applied && { label: '打款时间', value: award.paymentTime },
      ]}
    />
    {!!award.isDel && <Stamp word="已过期" style={styles.stamp} />}
  </View>
);

/**
 * The photos come in as children because the page owns their editing state; this block just gives
 * them a place below the rows.
 */
interface TakeLookSectionProps extends AwardSectionProps {
  /** The photos of the viewing sheet (带看单). */
  children: ReactNode;
}

/**
 * Auditors get the details of the person and company behind the viewing, while other users get the
 * viewing time and the time of its check. Only auditors are offered the link that fetches the full
 * phone number.
 */
export function TakeLookSection({ award, tabIndex, children }: TakeLookSectionProps) {
  // Undefined until the number has been fetched. It lives in this component, so leaving the page
  // drops it and the next visit starts with the number from the record again.
  const [customerPhoneFull, setCustomerPhoneFull] = useState<string>();
  const isAudit = tabIndex === awardTabs.audit;
  // Fetches the full number on request instead of with the page. Once it is stored, the row shows
  // it and the link disappears, so it isn't fetched twice.
  const reveal = () =>
    runAction({
      loading: '获取中...',
      // Identifies the viewing by `takeLookId`, sent as `sourceId`, along with the customer, the
      // house and the report number from the same award.
      request: () =>
        EstateOperationApi.getCustomerPhone({
          channel: 2,
          customId: award.customerId,
          newHouseId: award.newHouseId,
          occurPageType: 16,
          operType: 1,
          reportNum: award.reportNum,
          sourceId: award.takeLookId,
          sourceType: 2,
        }),
      changesNothing: true,
      failure: '获取失败',
      // An empty answer changes nothing on screen: both the value and the link test for a
      // non-empty string, so the number from the record and the link stay.
      next: (phone) => setCustomerPhoneFull(phone),
    });
  return (
    <Section title="带看信息">
      <RecordRows
        rows={[
          { label: '客源姓名', value: award.customerName },
          { label: '客源性别', value: award.customerSex },
          {
            label: '客源电话',
            value: customerPhoneFull || award.customerPhone,
            link: isAudit && !customerPhoneFull ? { text: '查看', onPress: reveal } : undefined,
          },
          ...(isAudit
            ? [
                { label: '带看人姓名', value: award.lookUserName },
                { label: '带看人电话', value: award.lookUserPhone },
                { label: '带看品牌', value: award.brandName },
                { label: '带看公司', value: award.companyName, lines: 2 },
                { label: '带看门店', value: award.storeName },
                { label: '带看保护期', value: award.protectEndTime },
                { label: '带看时间', value: award.takeLookTime },
              ]
            : [
                { label: '带看时间', value: award.takeLookTime },
                { label: '带看审核时间', value: award.checkTime },
              ]),
        ]}
      />
      <View style={styles.pictures}>
        <Text style={styles.label}>带看单：</Text>
        {children}
      </View>
    </Section>
  );
}

/**
 * The double negation turns a missing or empty list into false, which renders nothing. A plain
 * length of 0 would be rendered as text, which React Native rejects outside a Text element. Causes
 * are keyed by their position in the list.
 */
export const RejectSection = ({ causes }: { causes: ProjectAwardDetail['rejectCauseList'] }) =>
  !!causes?.length && (
    <Section title="驳回原因">
      {[...causes.entries()].map(([position, { rejectCause, createTime }]) => (
        <View key={position}>
          <View style={styles.cause}>
            <Text style={styles.text}>{rejectCause}</Text>
            <Text style={styles.time}>{createTime}</Text>
          </View>
          <SeparatorLine type={1} />
        </View>
      ))}
    </Section>
  );

/**
 * The stamp is positioned absolutely over the award block, so it takes no room from the rows, and
 * `pointerEvents: 'none'` lets touches through to whatever lies beneath it.
 */
const styles = StyleSheet.create({
  award: { backgroundColor: '#FFFFFF' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingTop: scaleSize(24),
    paddingHorizontal: scaleSize(24),
  },
  title: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  until: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  stamp: {
    position: 'absolute',
    top: scaleSize(72),
    right: scaleSize(24),
    width: scaleSize(140),
    height: scaleSize(140),
    pointerEvents: 'none',
  },
  pictures: { gap: scaleSize(16), paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(8) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  cause: { gap: scaleSize(12), padding: scaleSize(24) },
  text: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
