/*
 * Shows one award and offers whatever step its status allows. The list that opened the page picks
 * the request and the visible sections, while `isCheck` separates applicants, who apply or delete,
 * from staff, who confirm, pass or reject. Edits to the photos are kept as a difference from the
 * stored ones and merged at each render, so a reload of the record doesn't lose them. The merged
 * photos go both to the grid and to the confirmation.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { StatusSteps } from '@/component/forms/StatusSteps';
import type { BarAction } from '@/component/records/ActionBar';
import { RecordPage } from '@/component/records/RecordPage';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { ImageUploadGrid } from '@/component/zvComponent/photos/ImageUploadGrid';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { useRowStatus } from '@/core/useRowStatus';
import { ProjectAwardApi } from '@/data/projectAward/ProjectAwardApi';
import type { ProjectAwardDetail as Detail } from '@/data/projectAward/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { awardCodes, projectAwardStatus } from '@/utils/statusFlow';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { AwardSection, awardTabs, RejectSection, TakeLookSection } from './AwardSections';
import { APPLY_QUESTION, applyForAwards, deleteAward } from './applyForAwards';
import { confirmAwards, passAwards } from './decideAwards';
import { RejectDialog } from './RejectDialog';

/**
 * Handed to the grid together with the sheet photos and the project photos in one array.
 */
const MOST_PICTURES = 8;

/** The request that loads the award. It depends on the list from which the user opened this page. */
const requests = {
  [awardTabs.applicable]: ProjectAwardApi.getApplicationAddDetail,
  [awardTabs.applied]: ProjectAwardApi.getApplicationDetail,
  [awardTabs.audit]: ProjectAwardApi.getApplicationCheckDetail,
};

/**
 * Tells whether the current step is the one that passes or rejects. It governs the buttons and
 * also whether the reject dialog gets the award.
 */
const isWithFinance = ({ status }: Detail) => projectAwardStatus(status).currentFlow?.operateType === 2;

/** The award for a viewing, with its status and the user's next step. */
export default function ProjectAwardDetail() {
  const params = useParams('ProjectAwardDetail');
  // Without these parameters the page acts as for an applicant coming from the applicable list,
  // with no staff buttons.
  const { takeLookId, tabIndex = awardTabs.applicable, isCheck = false } = params;
  // `tabIndex` both selects the request and is sent along with it.
  const result = useRecord({ id: takeLookId, request: () => requests[tabIndex]({ tabIndex, takeLookId }) });
  // Gets the status the page was opened with and the loaded one, which is undefined until the
  // record arrives.
  useRowStatus('awards', params.status, result.record?.status);
  /** Only the user's changes to the photos, since others may change the stored photos meanwhile. */
  const [edited, setEdited] = useState<{ added: string[]; deleted: string[] }>();
  const rejectDialog = useRef<DialogHandle>(null);

  const canConfirm = useGrants()('projectAwardComfirmBtn');
  // Needs the staff view, the grant and a status of applied or rejected. If one is missing, the
  // grid is read-only and the edits are ignored.
  const canEdit = ({ status }: Detail) =>
    isCheck && canConfirm && (status === awardCodes.applied || status === awardCodes.rejected);
  // Merges the edits into the stored photos. With a and b stored, a deleted and c added, the
  // result is b, c; if a reload brings d as well, it is b, d, c.
  const picturesOf = (award: Detail) => {
    const { urlProjectList } = award;
    // Once the award can't be edited any more, only the stored photos count.
    const { added = [], deleted = [] } = (canEdit(award) && edited) || {};
    const stored = (urlProjectList ?? []).filter((url) => !deleted.includes(url));
    // An added photo that is stored by now is skipped, so it doesn't appear twice.
    return [...stored, ...added.filter((url) => !stored.includes(url))];
  };
  // Works out the difference anew from the full list the grid reports. Earlier deletions are kept
  // even if the photo is missing from the current record, and a photo that is back in the list
  // stops counting as deleted.
  const editPictures = ({ urlProjectList }: Detail, pictures: string[]) => {
    const stored = urlProjectList ?? [];
    setEdited({
      added: pictures.filter((url) => !stored.includes(url)),
      deleted: [...(edited?.deleted ?? []), ...stored].filter((url) => !pictures.includes(url)),
    });
  };

  // Decides in order: applicants first, then the finance step, then confirming. Entries that are
  // false stand for no button.
  const actionsOf = (award: Detail): (BarAction | false)[] => {
    if (!isCheck)
      return [
        award.isApply
          ? {
              text: '申请',
              // Goes back after success, as does deleting, because this page has nothing more to
              // offer for the viewing then.
              onPress: () =>
                applyForAwards([takeLookId], { question: APPLY_QUESTION, next: NavigationService.goBack }),
            }
          : !!award.isDel && {
              text: '删除',
              plain: true,
              onPress: () => deleteAward(takeLookId, NavigationService.goBack),
            },
      ];
    const step = projectAwardStatus(award.status).currentFlow;
    const grant = step?.authorityBtn;
    // Returns before the code for confirming, so the step below can't be of type 2.
    if (isWithFinance(award))
      return [
        { text: '驳回', type: 'danger', grant, onPress: () => rejectDialog.current?.open() },
        { text: '通过', grant, onPress: () => passAwards({ awards: [award] }) },
      ];
    const pictures = picturesOf(award);
    // A status without a step gives no button. Type 1 is a first submission; another type reaching
    // this point is a new submission.
    return [
      !!step?.operateType && {
        text: step.operateType === 1 ? '确认提交' : '重新提交',
        grant,
        // Null means that there are no photos and the user changed none. Once there are edits, the
        // list is sent even if it is empty, so removing the last photo differs from not touching
        // the photos.
        onPress: () => confirmAwards({ awards: [award] }, edited || pictures.length > 0 ? pictures : null),
      },
    ];
  };

  return (
    <>
      <RecordPage title="项目奖详情" result={result} actions={actionsOf}>
        {(award) => {
          const { flowList, flowIndex } = projectAwardStatus(award.status);
          // The sheet photos come first in the grid and can't be edited. With two of them, editing
          // starts at index 2, and the callback cuts off the first two before working out the
          // edits.
          const sheet = award.urlList ?? [];
          return (
            <ScrollPage style={styles.page} contentContainerStyle={styles.sections}>
              {tabIndex !== awardTabs.applicable && <StatusSteps steps={flowList} current={flowIndex} />}
              <AwardSection award={award} tabIndex={tabIndex} />
              <TakeLookSection award={award} tabIndex={tabIndex}>
                <ImageUploadGrid
                  imageArray={[...sheet, ...picturesOf(award)]}
                  limitNum={MOST_PICTURES}
                  ableEditStartIndex={sheet.length}
                  isOnlyShow={!canEdit(award)}
                  updateCallBack={(pictures) => editPictures(award, pictures.slice(sheet.length))}
                />
              </TakeLookSection>
              {award.status === awardCodes.rejected && <RejectSection causes={award.rejectCauseList} />}
            </ScrollPage>
          );
        }}
      </RecordPage>
      <RejectDialog
        ref={rejectDialog}
        awards={result.record && isWithFinance(result.record) ? [result.record] : []}
      />
    </>
  );
}

/**
 * The gap separates the sections, so they need no margins of their own, and the bottom padding
 * leaves space after the last one.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  sections: { gap: scaleSize(16), paddingBottom: scaleSize(48) },
});
