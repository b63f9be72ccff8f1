/*
 * Shows one store statement with its confirmation steps and lets the user confirm it or withdraw a
 * confirmation. The loaded record's audit flow gives the current step, and that step decides the
 * button, its grant and what is sent to the backend. Pressing the button goes through
 * `askToConfirm`, which either asks a question or first opens the company page; both ways end in
 * `confirm`. Confirming and withdrawing are both wrapped in `ifShopUnchanged`, which gets the
 * statement as it was shown. Separately, an effect logs that a full phone number was seen.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StatusSteps } from '@/component/forms/StatusSteps';
import { RecordPage } from '@/component/records/RecordPage';
import { useGrants } from '@/core/grants';
import { OUT_OF_DATE_TEXT, refuse } from '@/core/ifUnchanged';
import { NavigationService } from '@/core/NavigationService';
import { ifStillOnPage } from '@/core/openPages';
import { type Action, runAction } from '@/core/runAction';
import { useRowStatus } from '@/core/useRowStatus';
import { ifShopUnchanged } from '@/data/stateMent/ifUnchanged';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import type { ShopStateMentDetail } from '@/data/stateMent/types';
import { useShopStateMent } from '@/data/stateMent/useStateMentDetail';
import { isAdvance } from '@/utils/orderStatus';
import { type StatusFlowStep, stateMentShopStatus } from '@/utils/statusFlow';
import { ShopStateMentSheet } from './ShopStateMentSheet';
import { StoreCompany } from './StoreCompany';

/**
 * The `operateType` of the step in which the store owner confirms.
 */
const STORE_OWNER = 2;

/**
 * The list status, the button and the step bar all take their step from here, so they agree for
 * the same record.
 */
const flowOf = ({ settlementAuditFlow, settlementWay }: ShopStateMentDetail) =>
  stateMentShopStatus(settlementAuditFlow, isAdvance(settlementWay));

/**
 * A store's statement. Internal audit confirms it before the store owner does. An advance (垫佣) needs the
 * director's confirmation in between.
 */
export function ShopStateMent({ combinationId, status }: { combinationId?: string; status?: string }) {
  /** How often a confirmation was withdrawn (撤回). Each time, the statement is hidden until it reloads. */
  const [withdrawals, setWithdrawals] = useState(0);
  const result = useShopStateMent(combinationId, withdrawals);
  // Until a record is loaded, the falsy `result.record` is passed on instead of a status text.
  useRowStatus('statements', status, result.record && flowOf(result.record).currentFlow?.listStatusText);
  const granted = useGrants();
  usePhoneRecord(result.record);

  const withdraw = (stateMent: ShopStateMentDetail) =>
    runAction({
      loading: '撤回中...',
      request: ifShopUnchanged(
        stateMent,
        true,
      )(() => StateMentApi.withdrawSettlementSecondVersion({ id: stateMent.combinationId })),
      success: '撤回成功',
      failure: '撤回失败',
      // The new count is an argument of `useShopStateMent`, which is what makes the statement load
      // again.
      onSuccess: () => setWithdrawals(withdrawals + 1),
    });

  return (
    <RecordPage
      title="对账单"
      result={result}
      skeleton="renderStateMentDetail"
      actions={(stateMent) => {
        // Returns early, so the confirm button is not offered next to the withdrawal. Without the
        // grant, the current step below decides as usual.
        if (stateMent.isWithdrawn && granted('stateMentShopDetailPassBtn'))
          return [{ text: '撤回', onPress: () => withdraw(stateMent) }];
        const step = flowOf(stateMent).currentFlow;
        // `!!` turns a missing step or an `operateType` of 0 into a plain false entry, which means
        // no button.
        return [
          !!step?.operateType && {
            text: step.btnText ?? '确认',
            grant: step.authorityBtn,
            onPress: () => askToConfirm(stateMent, step),
          },
        ];
      }}
    >
      {(stateMent) => {
        const { flowList, flowIndex } = flowOf(stateMent);
        return (
          <ShopStateMentSheet
            stateMent={stateMent}
            status={<StatusSteps steps={flowList} current={flowIndex} />}
            company={<StoreCompany stateMent={stateMent} />}
          />
        );
      }}
    </RecordPage>
  );
}

/** Asks to confirm the statement. The first time, store owners check their company's data instead. */
function askToConfirm(stateMent: ShopStateMentDetail, step: StatusFlowStep) {
  const { storeId = '', shopIsFirstConfirm } = stateMent;
  // The plain question is used for every other role, and for store owners who have confirmed
  // before. Only a store owner's first confirmation goes on to the company page.
  if (step.operateType !== STORE_OWNER || !shopIsFirstConfirm) {
    confirm(stateMent, step, { question: '是否确认该结佣单' });
    return;
  }
  runAction({
    request: () => StateMentApi.getCompanyInfoByStoreId({ storeId }),
    changesNothing: true,
    // Nothing is confirmed yet: the confirmation is handed over as `callBack` and runs when the
    // company page calls it. It carries an error handler instead of a question.
    next: (companyInfo) =>
      NavigationService.goPage(
        {
          storeId,
          companyInfo: companyInfo ?? {},
          callBack: () =>
            confirm(stateMent, step, {
              // If the statement is outdated, returns to its page, which shows the changes.
              onApiError: ifStillOnPage(({ errorMsg }) => {
                // Other errors don't navigate, so the user stays on the company page.
                if (errorMsg === OUT_OF_DATE_TEXT) NavigationService.goBack();
              }),
            }),
        },
        'ConfirmCompany',
      ),
  });
}

/**
 * Sends the confirmation of one step. `asked` holds what differs between the two callers: a
 * question from the direct way, an error handler from the company page.
 */
function confirm(
  stateMent: ShopStateMentDetail,
  step: StatusFlowStep,
  asked: Pick<Action<unknown>, 'question' | 'onApiError'>,
) {
  const { orderType, reportNo, combinationId, combinationNo } = stateMent;
  // Also names the results: a `btnText` of 审核 gives 审核成功 and 审核失败. Without one, 确认 is used.
  const name = step.btnText ?? '确认';
  runAction({
    ...asked,
    loading: '确认中...',
    request: ifShopUnchanged(stateMent)(async ({ company }) => {
      // `company` is the one handed to this callback, not the one in the shown statement. Photos
      // or a start date alone are enough here, and a statement without a company isn't held back.
      const lacksContract = company && !company.agreementImgList?.length && !company.contractStartTime;
      // Only the internal audit step is stopped. This relies on `refuse` not returning, since the
      // update follows directly.
      if (step.roleText === '内审' && lacksContract)
        refuse('请补齐门店合作分销合同和合作周期后，再确认该结佣单');
      return StateMentApi.updateSettlementStatusSecondVersion({
        message: '',
        operateType: step.operateType,
        orderType,
        reportNo,
        combinationId,
        combinationNo,
        settlementStatus: step.settlementStatus,
      });
    }),
    success: `${name}成功`,
    failure: `${name}失败`,
    returnsTo: 'StateMent',
  });
}

/** Logs that a store owner has seen a customer's full phone number: once, even if the statement reloads. */
function usePhoneRecord(stateMent?: ShopStateMentDetail) {
  const granted = useGrants();
  // As an effect event, this reads the current grants without making them a dependency of the
  // effect, so a change of grants alone logs nothing.
  const note = useEffectEvent((seen: ShopStateMentDetail) => {
    // The third grant works the other way round: whoever has it gets the number masked, so there
    // is nothing to log.
    const seesNumber =
      granted('stateMentReportDimension') &&
      granted('showCustomerPhoneDetail') &&
      !granted('desensitizationCustomerPhoneDetail');
    if (!seesNumber) return;
    const { customId, customName, customPhone, houseId, reportNo, settlementNo = '' } = seen;
    // A failed log is swallowed: the user sees no error, and the page goes on working.
    StateMentApi.savePhoneRecord({
      channel: 2,
      customId,
      customName,
      customPhone,
      newHouseId: houseId,
      occurPageType: 13,
      reportNum: reportNo,
      settlementNo,
    }).catch(() => undefined);
  });
  // A ref survives reloads and doesn't cause a render when it is set.
  const noted = useRef<string>(undefined);
  useEffect(() => {
    // After a withdrawal the record may go from A to undefined and back to A. The undefined is
    // skipped and the ref still holds A, so the second A isn't logged again.
    if (!stateMent || noted.current === stateMent.combinationId) return;
    // Set before `note` runs, so an id counts as handled whatever comes of the log.
    noted.current = stateMent.combinationId;
    note(stateMent);
  }, [stateMent]);
}
