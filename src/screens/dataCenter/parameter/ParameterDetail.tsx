/*
 * Shows one deal of the ledger, loaded by the id and type in the route. `RecordPage` receives the
 * result of `useRecord` and calls its child function with the record. There `rowsOf` turns the
 * label tables into rows, each entry of `stages` becomes a `Stage` that folds on its own, and
 * `MoneyCard` ends the page if the user's grants allow it. The tables set what is shown and in
 * which order, so one more plain field takes just one more entry.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { RecordPage } from '@/component/records/RecordPage';
import { type RecordRow, RecordRows } from '@/component/records/RecordRows';
import { AppImages } from '@/component/zvComponent/images';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { ParameterApi } from '@/data/dataCenter/parameter/ParameterApi';
import type { LedgerStage, ParameterDetailRecord } from '@/data/dataCenter/parameter/types';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { MoneyCard } from './MoneyCard';

/**
 * One line of the tables below. `keyof` ties the field to the record's type, so a misspelt or
 * removed field fails to compile.
 */
type Row = [label: string, field: keyof ParameterDetailRecord, color?: string];

const BLUE = TEXT_COLOR.TEXT_BLUE_VIII_COLOR;

const orderRows: Row[] = [
  ['报备编号', 'reportNo'],
  ['认购编号', 'subscribeNo'],
  ['楼盘名称', 'newHouseName'],
  ['楼盘区域', 'newHouseRegion'],
  ['代理商名称', 'cooperative', BLUE],
  ['客源姓名', 'customerName'],
  ['楼栋单元楼层', 'buildingName'],
  ['房间号', 'houseNo'],
  ['面积', 'square'],
];
const storeRows: Row[] = [
  ['公司名称', 'companyName'],
  ['门店名称', 'storeName'],
  ['门店区域', 'storeRegion'],
];
const channelRows: Row[] = [
  ['内渠/外渠', 'externalChannel', BLUE],
  ['经纪人姓名', 'agentName'],
];

/**
 * In display order. The first part is more than a key: `Stage` builds field names from it, so
 * 'look' leads to `lookTime`, `lookExternal` and `lookCourtIds`. A new stage therefore needs
 * record fields that follow the same pattern.
 */
const stages: [stage: LedgerStage, name: string][] = [
  ['report', '报备'],
  ['look', '带看'],
  ['subscribe', '认购'],
  ['sign', '草网签'],
  ['sell', '成销'],
];

/** A deal of the ledger: its people and home, its steps, and its amounts. */
export default function ParameterDetail() {
  const { subscribeId, type } = useParams('ParameterDetail');
  const result = useRecord({
    id: subscribeId,
    // The hook passes in only the id; `type` comes from the route through the closure.
    request: (id) => ParameterApi.getParameterDetail({ subscribeId: id, type }),
  });
  // Two grants are asked for below. The first decides whether the amounts appear at all, the
  // second only whether the totals are among them, so the second has no effect without the first.
  const granted = useGrants();
  return (
    <RecordPage title="台账详情" result={result} skeleton="renderParameterDetail">
      {(record) => {
        // Defined inside the child function because it reads `record`. The line ['房间号', 'houseNo']
        // becomes a row with the label 房间号, the value of `record.houseNo` and no color.
        const rowsOf = (rows: Row[]) =>
          rows.map(([label, field, color]): RecordRow => ({ label, value: record[field], color }));
        return (
          <ScrollView
            showsVerticalScrollIndicator={false}
            style={styles.scroll}
            contentContainerStyle={styles.content}
          >
            <View style={styles.top}>
              <Text style={styles.time} numberOfLines={1}>
                {record.subscribeTime}
              </Text>
              <Text style={styles.status} numberOfLines={1}>
                {record.status}
              </Text>
            </View>
            <SeparatorLine type={1} />
            <View style={styles.block}>
              <RecordRows rows={rowsOf(orderRows)} />
            </View>
            <View style={[styles.block, styles.apart]}>
              <RecordRows rows={rowsOf(storeRows)} />
              <SeparatorLine type={1} />
              <RecordRows rows={rowsOf(channelRows)} />
            </View>
            <View style={[styles.block, styles.apart]}>
              {stages.map(([stage, name]) => (
                <Stage key={stage} record={record} stage={stage} name={name} />
              ))}
            </View>
            {granted('dataCenterParameterShowPriceInfo') && (
              <MoneyCard record={record} showsTotals={granted('dataCenterParameterShowTotalPrice')} />
            )}
          </ScrollView>
        );
      }}
    </RecordPage>
  );
}

interface StageProps {
  record: ParameterDetailRecord;
  stage: LedgerStage;
  /**
   * Stands before 信息 in the header and before 审核时间 in the first row, so 认购 gives 认购信息 and 认购审核时间.
   */
  name: string;
}

/**
 * One step of the deal. The header and the time are always visible; a tap on the header adds the
 * rows of people below or removes them.
 */
function Stage({ record, stage, name }: StageProps) {
  // Each stage has its own flag and starts closed, so opening one leaves the others as they are.
  const [isOpen, setOpen] = useState(false);
  // For 'sign' and 'Manager' this reads `signManagerIds` and joins its entries, so ['A', 'B']
  // shows as A、B. A missing list gives undefined instead of an error.
  const people = (group: 'Court' | 'Manager' | 'Director') => record[`${stage}${group}Ids`]?.join('、');
  // The subscribe stage takes its time from `checkTime`; the others have a field named after them,
  // such as `reportTime`.
  const time = stage === 'subscribe' ? record.checkTime : record[`${stage}Time`];
  return (
    <>
      <Touchable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.stage}
      >
        <Text style={styles.stageName}>{name}信息</Text>
        <Image source={AppImages.arrowDownGreyIcon} style={[styles.arrow, isOpen && styles.turned]} />
      </Touchable>
      <RecordRows
        rows={[
          { label: `${name}审核时间`, value: time },
          ...(isOpen
            ? [
                { label: '外渠人员', value: record[`${stage}External`], lines: 10 },
                { label: '新房案场', value: people('Court'), lines: 10 },
                { label: '新房经理', value: people('Manager'), lines: 10 },
                { label: '新房总监', value: people('Director'), lines: 10 },
              ]
            : []),
        ]}
      />
      <SeparatorLine type={1} />
    </>
  );
}

/**
 * The negative margin of `stage` pulls the time row up under the header: of its height of 88, only
 * 64 pushes the next row down. `content` adds the bottom inset to its padding, so that the last
 * card can be scrolled clear of the screen's lower edge.
 */
const styles = StyleSheet.create({
  scroll: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { paddingBottom: scaleSize(24) + windowInsets.bottom },
  top: {
    height: scaleSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  time: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  status: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVII_COLOR },
  block: { backgroundColor: '#FFFFFF' },
  apart: { marginTop: scaleSize(16) },
  stage: {
    height: scaleSize(88),
    marginBottom: -scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(24),
  },
  stageName: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  arrow: { width: scaleSize(40), height: scaleSize(40) },
  turned: { transform: [{ rotate: '180deg' }] },
});
