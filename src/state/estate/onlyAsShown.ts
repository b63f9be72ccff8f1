import { onlyAsShown } from '@/core/onlyAsShown';
import { EstateApi } from './EstateApi';
import type { EstateContractInfo, EstateReview } from './types';

// What was handed in is compared, not the state of its audit: one out of turn is refused by the backend, which says why.

export const onlyContractAsShown = (id: string, shown: EstateContractInfo) =>
  onlyAsShown({
    shown,
    load: () => EstateApi.getEstateDetailContractInfo(id),
    passed: ({ presellImgs, teamworkImgs, enterImgs, pdfFiles, contractType, agreementType }) => [
      presellImgs,
      teamworkImgs,
      enterImgs,
      pdfFiles,
      contractType,
      agreementType,
    ],
  });

export const onlyReviewAsShown = (id: string, shown: EstateReview) =>
  onlyAsShown({
    shown,
    load: () => EstateApi.getEstateReview(id),
    passed: ({ houseInfo, ...others }) => {
      const facts = Object.entries(houseInfo ?? {}).filter(([key]) => !key.startsWith('releaseAudit'));
      return [facts, others];
    },
  });
