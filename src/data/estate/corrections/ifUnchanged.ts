/*
 * Guards the settling of a correction by loading it again and comparing it with the record on
 * display.
 */
import { ifUnchanged } from '@/core/ifUnchanged';
import { ErrorCorrectionApi } from './ErrorCorrectionApi';
import type { CorrectionRecord } from './types';

/** A correction can be settled only while its content is unchanged. The status isn't compared. */
export const ifCorrectionUnchanged = (shown: CorrectionRecord) =>
  ifUnchanged({
    shown,
    // Fetches by the shown record's id, so the comparison is with the server's current data.
    // Fields marked true are compared, down to each attachment's `fileUrl`; a new field that
    // matters for the decision must be marked true as well.
    load: () => ErrorCorrectionApi.errorCorrectDetail(shown.id),
    comparedFields: {
      houseName: true,
      houseAddress: true,
      correctOptionsList: {
        correctTypeName: true,
        correctContent: true,
        correctAttachmentList: { fileUrl: true, fileType: false },
        correctType: false,
      },
      id: false,
      correctNum: false,
      correctSubmitTime: false,
      correctChannel: false,
      createBy: false,
      createCellPhone: false,
      cityName: false,
      caseFieldUserName: false,
      caseFieldCellPhone: false,
      correctStatus: false,
      correctHandlingTime: false,
      correctResult: false,
      correctResultAttachmentList: false,
    },
  });
