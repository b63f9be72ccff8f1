/*
 * Loads a change by its id and shows it as one page. The record is an array of statements: the
 * first supplies what holds for the whole change, namely status, latest rejection and reason, and
 * then every statement is drawn with its own sales. `RecordPage` receives the loading result and
 * passes the statements to its child function. From a rejected change the user can go on to the
 * list of all its rejections.
 */
import { StyleSheet, View } from 'react-native';
import { LatestReject } from '@/component/records/LatestReject';
import { RecordPage } from '@/component/records/RecordPage';
import { RecordRows } from '@/component/records/RecordRows';
import { RecordStatus } from '@/component/records/RecordStatus';
import { AmountRow } from '@/component/settlement/AmountRow';
import { SaleBlock } from '@/component/settlement/SaleBlock';
import { Total } from '@/component/settlement/Total';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { changeCodes } from '@/data/reconciliationChange/lists';
import { ReconciliationChangeApi } from '@/data/reconciliationChange/ReconciliationChangeApi';
import type {
  ReconciliationChangeLine,
  ReconciliationChangeStatement,
} from '@/data/reconciliationChange/types';
import { yuan } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/utils/ThemeTokens';
import { ChangeReason } from './ChangeReason';
import { changeState } from './changeState';

/** A change of statements (对账变更): its reason, who submitted it, and the new amounts of each sale. */
export default function ReconciliationChangeDetail() {
  const { id } = useParams('ReconciliationChangeDetail');
  // `useRecord` passes the bare id to `request`, while the API expects an object, hence the small
  // wrapper.
  const result = useRecord({
    id,
    request: (changeId) => ReconciliationChangeApi.getReconciliationChangeDetail({ id: changeId }),
  });
  // This line runs on every render, also before the record has arrived, so both fallbacks are
  // needed: `[]` for a missing record and `{}` for an empty array. Without the second, reading
  // `change.changeStatus` would throw. With the empty object the status is undefined, which
  // `changeState` turns into the pending state.
  const [change = {}] = result.record ?? [];
  // The rejection block appears only for the rejected status and reads the first entry of
  // `changeRejectList`; the optional chaining covers a rejected change without entries.
  // `settlementNo` falls back to an empty string because the route of the history page requires a
  // string.
  return (
    <RecordPage title="变更详情" result={result}>
      {(statements) => (
        <ScrollPage style={styles.page} contentContainerStyle={styles.sections}>
          <RecordStatus state={changeState(change.changeStatus)} />
          {change.changeStatus === changeCodes.rejected && (
            <LatestReject
              time={change.changeRejectList?.[0]?.rejectTime}
              reason={change.changeRejectList?.[0]?.rejectReason}
              onHistory={() =>
                NavigationService.goPage(
                  { changeId: id, settlementNo: change.settlementNo ?? '' },
                  'ReconciliationChangeReasonList',
                )
              }
            />
          )}
          <ChangeReason change={change} />
          {[...statements.entries()].map(([position, statement]) => (
            <Statement key={position} statement={statement} />
          ))}
        </ScrollPage>
      )}
    </RecordPage>
  );
}

/**
 * One statement: the facts about the estate on a white block, then a `Line` for each sale. A
 * statement without `list` shows just its facts. The position serves as key, so no field of a line
 * has to be unique; that suits rows which hold no state of their own and are not reordered here.
 */
const Statement = ({ statement }: { statement: ReconciliationChangeStatement }) => (
  <View>
    <View style={styles.facts}>
      <RecordRows
        rows={[
          { label: '楼盘名称', value: statement.houseName },
          { label: '楼盘地址', value: statement.houseAddress, lines: 2 },
          { label: '结佣单号', value: statement.settlementNo, copy: true },
          { label: '本次总计可结', value: <Total amount={statement.changeTotalCommission} /> },
        ]}
      />
    </View>
    {[...(statement.list ?? []).entries()].map(([position, line]) => (
      <Line key={position} line={line} />
    ))}
  </View>
);

/**
 * One sale, with its identifying rows above and the changed amounts below. The name of the agency
 * is tied to the grant `stateMentShowCompanyName`, which must keep this exact spelling to match. A
 * missing area is shown as 0m². The GMV comes from `changeGmv`, whereas 成交佣金 comes from
 * `commission`, a field without the `change` prefix.
 */
const Line = ({ line }: { line: ReconciliationChangeLine }) => (
  <SaleBlock
    rows={[
      { label: '报备单号', value: line.reportNo },
      { label: '认购编号', value: line.subscribeNum },
      {
        label: '代理商渠道',
        value: line.cooperativeCompanyName,
        color: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
        grant: 'stateMentShowCompanyName',
      },
      { label: '客源姓名', value: line.customName },
      { label: '成销时间', value: line.sellTime },
      { label: '房间', value: line.roomInfo },
      { label: '面积', value: `${line.area || 0}m²` },
      { label: '成交佣金', value: yuan(line.commission) },
      { label: '成交GMV', value: yuan(line.changeGmv) },
    ]}
  >
    <AmountRow
      red
      amounts={[
        ['本次成交佣金', line.changeCurrentCommission],
        ['公司收入', line.changeCurrentCompanyCommission],
        ['成交奖', line.changeDealPrize],
      ]}
    />
  </SaleBlock>
);

/**
 * The gap lets the grey page show between the white sections. `facts` needs its own white
 * background for the same reason.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  sections: { gap: scaleSize(16), paddingBottom: scaleSize(48) },
  facts: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
