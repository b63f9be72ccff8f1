/*
 * Sends the requests for reporting wrong facts of an estate, listing and reading the reports, and
 * settling them. The two that write also give post options: both name 'estates' as what they
 * change, and each names the field of the body that holds the id concerned.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { get, post } from '@/core/api';
import type { PageResult } from '@/core/types';
import type {
  CorrectionAttachment,
  CorrectionListQuery,
  CorrectionListRow,
  CorrectionOption,
  CorrectionRecord,
} from './types';

/** The requests about wrong facts of estates. */
export const ErrorCorrectionApi = {
  errorCorrectAdd: (body: { houseId: string; correctChannel: 1; correctOptionsList: CorrectionOption[] }) =>
    post<unknown>(ApiPaths.POST_ERROR_CORRECTION_ADD, body, {
      changes: 'estates',
      creates: '纠错',
      adds: true,
      about: 'houseId',
    }),
  errorCorrectList: (body: CorrectionListQuery) =>
    post<PageResult<CorrectionListRow> | null>(ApiPaths.POST_ERROR_CORRECTION_LIST, body),
  // The answer may be null, so a caller has to be ready for a missing record.
  errorCorrectDetail: (id: string) =>
    get<CorrectionRecord | null>(ApiPaths.POST_ERROR_CORRECTION_DETAIL, { id }),
  errorCorrectDeal: (body: {
    correctResult: string;
    correctAttachmentList: CorrectionAttachment[];
    correctId: string;
  }) => post<unknown>(ApiPaths.POST_ERROR_CORRECTION_DEAL, body, { changes: 'estates', sets: 'correctId' }),
};
