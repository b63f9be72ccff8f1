import { ApiPaths } from '@/core/ApiPaths';
import { httpRequest } from '@/core/httpRequest';
import type { PageResult } from '@/core/types';
import type {
  CorrectionAttachment,
  CorrectionListQuery,
  CorrectionListRow,
  CorrectionOption,
  CorrectionRecord,
} from './types';

const post = <Answer>(url: string, params: object) =>
  httpRequest<Answer | null>({ url, method: 'POST', params });

/** The requests about wrong facts of estates. */
export const ErrorCorrectionApi = {
  errorCorrectAdd: (body: { houseId: string; correctChannel: 1; correctOptionsList: CorrectionOption[] }) =>
    post<unknown>(ApiPaths.POST_ERROR_CORRECTION_ADD, body),
  errorCorrectList: (body: CorrectionListQuery) =>
    post<PageResult<CorrectionListRow>>(ApiPaths.POST_ERROR_CORRECTION_LIST, body),
  errorCorrectDetail: (id: string) =>
    httpRequest<CorrectionRecord | null>({ url: ApiPaths.POST_ERROR_CORRECTION_DETAIL, params: { id } }),
  errorCorrectDeal: (body: {
    correctResult: string;
    correctAttachmentList: CorrectionAttachment[];
    correctId: string;
  }) => post<unknown>(ApiPaths.POST_ERROR_CORRECTION_DEAL, body),
};
