import { FormScroll } from '@/component/forms/FormScroll';
import { ActionBar, type BarAction } from '@/component/records/ActionBar';
import { LatestReject } from '@/component/records/LatestReject';
import { LoadedTab } from '@/component/records/LoadedTab';
import { RecordStatus } from '@/component/records/RecordStatus';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { useFirstAnswer } from '@/core/useFirstAnswer';
import { type RecordResult, useRecord } from '@/core/useRecord';
import { useRowStatus } from '@/core/useRowStatus';
import { EstateApi } from '@/data/estate/EstateApi';
import { contractState, estateAudit, estateStatuses } from '@/data/estate/estateStatuses';
import { ifReviewUnchanged } from '@/data/estate/ifUnchanged';
import type { EstateContractInfo, EstateReview } from '@/data/estate/types';
import { useEstateAudit } from '@/screens/estate/detail/useEstateAudit';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { ReviewSections, reviewTitles } from './ReviewSections';

/** The `type` with which the page `EstateRejectRecordsList` shows the contract's rejections. */
const CONTRACT = 1;

interface ReviewProps {
  id: string;
  /** The rejection history to open: 1 contract, 2 release. */
  type: number;
  /** The release status in the list row that opened the page. */
  status?: number;
}

/** An estate's details and their audit status. */
export function Review(props: ReviewProps) {
  const result = useRecord({ id: props.id, request: EstateApi.getEstateReview });
  const contract = useRecord({
    id: props.id,
    request: async (id) => {
      const found = await EstateApi.getEstateDetailContractInfo(id);
      return found === null ? {} : found;
    },
  });
  // The contract's status would push the tabs below it down.
  const isReady = useFirstAnswer(!!contract.record || contract.hasFailed);
  useRowStatus('estates', props.status, result.record?.houseInfo?.releaseAuditStatusCode);
  const retry = () => {
    result.reload();
    if (contract.hasFailed) contract.reload();
  };
  return (
    <LoadedTab result={isReady ? result : { ...result, record: undefined }} onRetry={retry}>
      {(estate) => <Loaded {...props} estate={estate} contract={contract} />}
    </LoadedTab>
  );
}

interface LoadedReview {
  estate: EstateReview;
  contract: RecordResult<EstateContractInfo>;
}

function Loaded({ id, type, estate, contract }: ReviewProps & LoadedReview) {
  const house = estate.houseInfo ?? {};
  const status = Number(house.releaseAuditStatusCode);
  const mayEdit = useGrants()('estateEditFullDetailBtn');
  const audit = useEstateAudit({
    subject: { houseId: id, type: 0 },
    grant: 'estateAuditDetailBtn',
    passText: '通过',
    isPending: status === estateAudit.pending,
    ifUnchanged: ifReviewUnchanged(id, estate),
    failure: '审核失败',
  });
  const edit: BarAction = {
    text: '编辑',
    onPress: () => NavigationService.goPage({ id }, 'EditHouseDetail'),
  };
  const isEditable = mayEdit && status > 0 && status !== estateAudit.passed;
  return (
    <>
      <RecordStatus
        state={{
          text: house.releaseAuditStatusName ?? '',
          color: estateStatuses[status]?.color ?? TEXT_COLOR.TEXT_X_COLOR,
        }}
      />
      {status === estateAudit.rejected && (
        <LatestReject
          time={house.releaseAuditTime}
          reason={house.releaseAuditRemark}
          onHistory={() => NavigationService.goPage({ id, type }, 'EstateRejectRecordsList')}
        />
      )}
      <ContractStatus id={id} result={contract} />
      <SeparatorLine />
      <FormScroll tabs={reviewTitles}>
        <ReviewSections estate={estate} />
      </FormScroll>
      <ActionBar actions={isEditable ? [edit] : status === estateAudit.pending ? audit.actions : []} />
      {audit.dialog}
    </>
  );
}

/** The contract's status. An estate can't be approved while its contract is rejected. */
function ContractStatus({ id, result }: { id: string; result: RecordResult<EstateContractInfo> }) {
  const { record: contract, hasFailed, isStale, reload } = result;
  if (hasFailed || isStale) return <RetryLine what="合同状态" onRetry={reload} />;
  const state = contractState(contract?.status);
  // Keeps the line's place while the contract still loads.
  if (contract && !state) return null;
  return (
    <>
      <RecordStatus label="合同状态" state={state} />
      {contract?.status === estateAudit.rejected && <ContractReject id={id} reason={contract.remark} />}
    </>
  );
}

/** Takes the rejection's time from the history, as the contract's record lacks it. */
function ContractReject({ id, reason }: { id: string; reason?: string | null }) {
  const { record: rejections } = useRecord({
    id,
    request: () => EstateApi.getContractRejectList({ id, page: 1, size: 10 }),
  });
  return (
    <LatestReject
      time={rejections?.data?.find(({ remark }) => remark === reason)?.auditTime}
      reason={reason}
      onHistory={() => NavigationService.goPage({ id, type: CONTRACT }, 'EstateRejectRecordsList')}
    />
  );
}
