/*
 * Loads one statement by its id and report number and shows its progress, its latest rejection and
 * a block for each sale. The loaded status decides what the user can do: pending or rejected
 * statements can be edited, and the bottom buttons are chosen from the same status together with
 * the user's grants. Pass and invalidate send their request from here through `decide`, while
 * reject and edit hand over to another page. In all four cases the action carries a guard built by
 * `ifHouseUnchanged` from the statement as it was shown, so the decision is tied to what the user
 * saw.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LatestReject } from '@/component/records/LatestReject';
import { RecordPage } from '@/component/records/RecordPage';
import { StatusHead } from '@/component/settlement/Progress';
import { AppImages } from '@/component/zvComponent/images';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { useRowStatus } from '@/core/useRowStatus';
import { ifHouseUnchanged } from '@/data/stateMent/ifUnchanged';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import type { StateMentLine } from '@/data/stateMent/sales';
import type { HouseStateMentDetail } from '@/data/stateMent/types';
import { useHouseStateMent } from '@/data/stateMent/useStateMentDetail';
import { amountOf } from '@/utils/amounts';
import { yuan } from '@/utils/format';
import { developersSettleTypeDesc } from '@/utils/orderStatus';
import { scaleSize } from '@/utils/ScreenUtil';
import { houseStateMentProgress, stateMentCodes } from '@/utils/statusFlow';
import { BACKGROUND_COLOR, TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { StateMentHead, StateMentSale } from './StateMentSale';

const EDIT_EXISTING = 3;

/** A developer's statement, with its audit. */
export default function StateMentDetail() {
  // The page can be opened without params, so the fallback object keeps the destructuring from
  // throwing, and `reportNo` becomes an empty string because the calls below expect a string.
  const { settlementId, status, reportNo = '', isShop } = useParams('StateMentDetail') ?? {};
  const result = useHouseStateMent(settlementId, reportNo);
  // Gets both the status that the list row had and the one just loaded. The second is undefined
  // until the record has arrived.
  useRowStatus('statements', status, result.record?.settlementStatus);
  const granted = useGrants();
  // Lives in this page rather than in the reject page, so a typed reason outlasts the closing of
  // that page. A ref fits because changing the text needs no render here.
  const draft = useRef('');
  // Either grant is enough to get the audit buttons. Each button still names its own grant, so a
  // user with one of the two is not given both.
  const mayAudit = granted('stateMentHouseDetailRejectedBtn') || granted('stateMentHouseDetailPassBtn');

  /** Submits a decision and returns to the list. */
  const decide = (request: () => Promise<unknown>, question?: string) =>
    runAction({ question, confirmText: '确认', request, returnsTo: 'StateMent' });

  // Approves without a question first, unlike `invalidate`. The body takes its id and number from
  // the loaded statement, but `reportNo` from the route params.
  const pass = (stateMent: HouseStateMentDetail) => {
    const { settlementId, settlementNo } = stateMent;
    const body = {
      message: '',
      reportNo,
      settlementId,
      settlementNo,
      settlementStatus: stateMentCodes.passed,
    } as const;
    // `ifHouseUnchanged` returns a wrapper: it takes the request and gives back the guarded one
    // that `decide` runs.
    const asShown = ifHouseUnchanged(stateMent, reportNo);
    decide(asShown(() => StateMentApi.updateSettlementStatus(body)));
  };
  // Asks for confirmation first, then sends just the statement's id, wrapped in the same kind of
  // guard as `pass`.
  const invalidate = (stateMent: HouseStateMentDetail) =>
    decide(
      ifHouseUnchanged(
        stateMent,
        reportNo,
        true,
      )(() => StateMentApi.updateSettlementInvalid({ id: stateMent.settlementId })),
      '是否确认无效该对账单',
    );
  // Sends nothing itself. The reason page gets the guard and the shared draft, because the request
  // can be made only once a reason has been typed. The guard is built here, from the statement on
  // screen, and not when the reason is submitted.
  const reject = (stateMent: HouseStateMentDetail) => {
    const { settlementId, settlementNo = '' } = stateMent;
    const ifUnchanged = ifHouseUnchanged(stateMent, reportNo);
    NavigationService.goPage({ settlementId, isShop, settlementNo, ifUnchanged, draft }, 'AddRejectReason');
  };

  return (
    <RecordPage
      title="对账单"
      result={result}
      skeleton="renderStateMentDetail"
      headerAction={(stateMent) =>
        (stateMent.settlementStatus === stateMentCodes.pending ||
          stateMent.settlementStatus === stateMentCodes.rejected) &&
        granted('stateMentEditBtn') && {
          rightTitle: '编辑',
          rightTitleColor: THEME_COLOR,
          onPress: () => edit(stateMent, reportNo),
        }
      }
      actions={(stateMent) => {
        const { settlementStatus } = stateMent;
        // Statements in any other status, such as passed or invalid, get no buttons.
        if (settlementStatus !== stateMentCodes.pending && settlementStatus !== stateMentCodes.rejected)
          return [];
        // Invalidating is offered when there is nothing to audit: the statement is already
        // rejected, or the user has neither audit grant. For example, a pending statement shows
        // this button to a user without audit grants, but reject and pass to a user with one of
        // them, even if that user also holds the invalidate grant.
        if (settlementStatus === stateMentCodes.rejected || !mayAudit)
          return [
            {
              text: '无效对账单',
              plain: true,
              grant: 'stateMentHouseDetailInvalidBtn',
              onPress: () => invalidate(stateMent),
            },
          ];
        return [
          {
            text: '驳回',
            type: 'danger',
            icon: AppImages.storeRefuse,
            grant: 'stateMentHouseDetailRejectedBtn',
            onPress: () => reject(stateMent),
          },
          {
            text: '审核通过',
            type: 'success',
            icon: AppImages.storeAuditPass,
            grant: 'stateMentHouseDetailPassBtn',
            onPress: () => pass(stateMent),
          },
        ];
      }}
    >
      {(stateMent) => <Content stateMent={stateMent} />}
    </RecordPage>
  );
}

/** Opens the statement for editing, with some of its fields copied to each sale. */
function edit(stateMent: HouseStateMentDetail, reportNo: string) {
  const { houseId, houseName, houseAddress, cooperativeCompanyId, developersSettleType } = stateMent;
  const { settlementWay, settlementNo } = stateMent;
  // The statement's fields come after the spread, so they win over fields of the same name in a
  // sale. A statement without a list gives an empty selection. `currentSettlementPrice` starts
  // from the sale's `totalCommission`, so the edit page opens with the amount already settled for
  // that sale.
  const selectedData = (stateMent.list ?? []).map((line) => ({
    ...line,
    houseId,
    houseName,
    houseAddress,
    cooperativeCompanyId,
    developersSettleType,
    settlementWay,
    settlementNo,
    currentSettlementPrice: line.totalCommission,
    areaInfo: line.area,
  }));
  NavigationService.goPage(
    {
      editType: EDIT_EXISTING,
      selectedData,
      selectedIds: selectedData.map(({ sellId }) => sellId),
      selectedHouseId: houseId,
      ifUnchanged: ifHouseUnchanged(stateMent, reportNo),
    },
    'EditStateMent',
  );
}

function Content({ stateMent }: { stateMent: HouseStateMentDetail }) {
  const { settlementStatus, settlementNo = '', list } = stateMent;
  // A pending statement counts too if it was rejected before and submitted again: `rejectCount` 2
  // shows the reason, 0 does not. A missing count becomes NaN, which is not greater than 0, so it
  // hides the reason as well.
  const wasRejected =
    settlementStatus === stateMentCodes.rejected ||
    (settlementStatus === stateMentCodes.pending && Number(stateMent.rejectCount) > 0);
  // Each sale gets a head of its own above it, keyed by `sellId`, which must therefore be unique
  // within the list. A sale whose total counts as zero passes undefined, so that `Head` falls back
  // to the statement's total. Without sales, a single head still shows the statement.
  return (
    <ScrollPage
      style={styles.page}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      <StatusHead
        leadsOn
        progress={houseStateMentProgress(settlementStatus, stateMent.settlementAuditFlow)}
        end={
          settlementStatus === stateMentCodes.invalid
            ? { text: '无效', color: TEXT_COLOR.TEXT_X_COLOR }
            : undefined
        }
      />
      {wasRejected && (
        <LatestReject
          time={stateMent.rejectTime}
          reason={stateMent.rejectReason}
          onHistory={() => NavigationService.goPage({ settlementNo }, 'StateMentRejectReason')}
        />
      )}
      {list?.length ? (
        list.map((line) => (
          <View key={line.sellId}>
            <Head
              stateMent={stateMent}
              total={amountOf(line.totalCommission) ? line.totalCommission : undefined}
            />
            <Sale line={line} />
          </View>
        ))
      ) : (
        <Head stateMent={stateMent} />
      )}
    </ScrollPage>
  );
}

interface HeadProps {
  stateMent: HouseStateMentDetail;
  total?: StateMentLine['totalCommission'];
}

/**
 * The default applies only when `total` is undefined, which is why the caller turns an empty sale
 * total into undefined instead of passing it on.
 */
const Head = ({ stateMent, total = stateMent.totalCommission }: HeadProps) => (
  <StateMentHead of={stateMent} number={stateMent.settlementNo} total={total} />
);

/**
 * Adds the rows that are specific to a developer's sale to the shared block. The unit is appended
 * only if there is an area: 89 reads 89m², while a missing one stays undefined instead of reading
 * "undefinedm²".
 */
const Sale = ({ line }: { line: StateMentLine }) => (
  <StateMentSale
    line={line}
    source={line.businessCustomResource}
    rows={[
      { label: '开发商结算方式', value: developersSettleTypeDesc(line.developersSettleType), lines: 10 },
      { label: '客源姓名', value: line.customName },
      { label: '成销时间', value: line.sellTime },
      { label: '房间', value: line.roomInfo },
      { label: '面积', value: line.area && `${line.area}m²` },
      { label: '成交佣金', value: yuan(line.commission) },
      { label: '成交GMV', value: yuan(line.gmv) },
    ]}
  />
);

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { gap: scaleSize(16), paddingBottom: scaleSize(24) },
});
