import { onlyAsShown } from '@/core/onlyAsShown';
import { ErrorCorrectionApi } from './ErrorCorrectionApi';
import type { CorrectionRecord } from './types';

/** Whoever settles a correction answers for what was reported, not for the state of its audit. */
export const onlyCorrectionAsShown = (shown: CorrectionRecord) =>
  onlyAsShown({
    shown,
    load: () => ErrorCorrectionApi.errorCorrectDetail(shown.id),
    facts: [
      'houseName',
      'houseAddress',
      'correctOptionsList',
      'correctTypeName',
      'correctContent',
      'correctAttachmentList',
      'fileUrl',
    ],
  });
