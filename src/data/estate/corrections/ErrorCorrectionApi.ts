/*
 * Submits, lists, loads and settles corrections, where submitting refers to an estate and settling
 * to a single correction.
 */
import { get, post } from '@/core/api';
import type { PageResult } from '@/core/types';
import type {
  CorrectionAttachment,
  CorrectionListQuery,
  CorrectionListRow,
  CorrectionOption,
  CorrectionRecord,
} from './types';

/** Corrections: what users found wrong in estates' information. */
export const ErrorCorrectionApi = {
  // One submission can cover several parts of an estate, one option for each. The literal type
  // fixes `correctChannel` to 1, the code for this app.
  errorCorrectAdd: (body: { houseId: string; correctChannel: 1; correctOptionsList: CorrectionOption[] }) =>
    post<unknown>('/correct/addHouseCorrect', body, {
      changes: 'estates',
      creates: '纠错',
      adds: true,
      identifiedBy: 'houseId',
    }),
  errorCorrectList: (body: CorrectionListQuery) =>
    post<PageResult<CorrectionListRow> | null>('/correct/getCorrectListByPage', body),
  errorCorrectDetail: (id: string) =>
    get<CorrectionRecord | null>('/correct/getNewHouseCorrectDetail', { id }),
  // `correctId` is the correction's own id, not the estate's.
  errorCorrectDeal: (body: {
    correctResult: string;
    correctAttachmentList: CorrectionAttachment[];
    correctId: string;
  }) =>
    post<unknown>('/correct/handleCorrectResult', body, {
      changes: 'estates',
      sets: { correction: 'correctId' },
    }),
};
