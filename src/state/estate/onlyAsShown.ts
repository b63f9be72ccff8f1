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

/** What the page tells of the house. The record has more, which changes unseen: who follows it, when it was edited. */
const houseKeys = [
  'name',
  'buildingStatus',
  'price',
  'openDate',
  'checkDate',
  'decorationStandard',
  'propertyType',
  'developer',
  'buildingBreaks',
  'isShowOutSide',
  'isPrivacyReport',
  'countryAreaName',
  'tradeAreaName',
  'buildingAdress',
  'saleAdress',
  'gcjLongitude',
  'gcjLatitude',
  'locationAddress',
  'houseKeeperType',
  'equityYears',
  'volumeRata',
  'greenRata',
  'houseNum',
  'parkNum',
  'propertyCpy',
  'weg',
  'propertyFee',
  'heatMethod',
] as const;

export const onlyReviewAsShown = (id: string, shown: EstateReview) =>
  onlyAsShown({
    shown,
    load: () => EstateApi.getEstateReview(id),
    passed: ({ houseInfo, contractFileInfo, buildingPhoto, CustomerRule, inspiritPolicyInfo, roleInfo }) => [
      houseKeys.map((key) => houseInfo?.[key]),
      contractFileInfo,
      buildingPhoto,
      CustomerRule,
      inspiritPolicyInfo?.incentivePolicy,
      inspiritPolicyInfo?.incentivePolicyEffectiveTime,
      roleInfo,
    ],
  });
