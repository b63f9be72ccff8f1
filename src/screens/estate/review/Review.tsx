/*
 * Loads an estate's review data and shows its release status, the latest rejection if there is
 * one, the detail sections and a bar of actions. The status code decides what appears: it picks
 * the colour, reveals the rejection and, together with the user's grants, chooses between editing
 * and auditing.
 */
import { FormScroll } from '@/component/forms/FormScroll';
import { ActionBar, type BarAction } from '@/component/records/ActionBar';
import { LatestReject } from '@/component/records/LatestReject';
import { LoadedTab } from '@/component/records/LoadedTab';
import { RecordStatus } from '@/component/records/RecordStatus';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { useRowStatus } from '@/core/useRowStatus';
import { EstateApi } from '@/data/estate/EstateApi';
import { estateAudit, estateStatuses } from '@/data/estate/estateStatuses';
import { ifReviewUnchanged } from '@/data/estate/ifUnchanged';
import type { EstateReview } from '@/data/estate/types';
import { useEstateAudit } from '@/screens/estate/detail/useEstateAudit';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { ReviewSections, reviewTitles } from './ReviewSections';

/**
 * The id and the type serve different ends: the id loads the estate, while the type is just passed
 * on to the rejection history.
 */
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
  // The second status is undefined until the record has loaded, and also if it has no houseInfo.
  useRowStatus('estates', props.status, result.record?.houseInfo?.releaseAuditStatusCode);
  return <LoadedTab result={result}>{(estate) => <Loaded {...props} estate={estate} />}</LoadedTab>;
}

/**
 * Split from Review so that its hooks start with a loaded estate.
 */
function Loaded({ id, type, estate }: ReviewProps & { estate: EstateReview }) {
  const house = estate.houseInfo ?? {};
  // A missing code becomes NaN, which equals no status and isn't above 0. The page then shows the
  // fallback colour and no actions.
  const status = Number(house.releaseAuditStatusCode);
  const mayEdit = useGrants()('estateEditFullDetailBtn');
  // Called for any status, as hooks must be; its actions reach the bar only while the audit is
  // pending. The estate as loaded here goes into ifUnchanged, the basis for comparing it later.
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
  // Needs the grant, a code above 0 and a status other than passed. Editing takes precedence: when
  // this is true the bar holds just the edit button, and audit actions appear only for a pending
  // estate that isn't editable.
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
      <SeparatorLine />
      <FormScroll tabs={reviewTitles}>
        <ReviewSections estate={estate} />
      </FormScroll>
      <ActionBar actions={isEditable ? [edit] : status === estateAudit.pending ? audit.actions : []} />
      {audit.dialog}
    </>
  );
}
