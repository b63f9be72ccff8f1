import { onlyAsShown } from '@/core/onlyAsShown';
import { EstateApi } from './EstateApi';
import type { EstateContractInfo, EstateReview } from './types';

// What was handed in is compared, not the state of its audit: one out of turn is refused by the backend, which says why.

export const onlyContractAsShown = (id: string, shown: EstateContractInfo) =>
  onlyAsShown({
    shown,
    load: () => EstateApi.getEstateDetailContractInfo(id),
    facts: [
      'presellImgs',
      'teamworkImgs',
      'enterImgs',
      'url',
      'pdfFiles',
      'name',
      'imgUrl',
      'contractType',
      'agreementType',
    ],
  });

/** What the page tells of the house. The record has more, which changes unseen: who follows it, when it was edited. */
const houseNames = [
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

const ruleNames = [
  'takeLookTime',
  'reportTime',
  'reportNumber',
  'developerReset',
  'reportProtectTime',
  'takeLookProtectTime',
  'groupBuyProtectTime',
  'customerConform',
] as const;

export const onlyReviewAsShown = (id: string, shown: EstateReview) =>
  onlyAsShown({
    shown,
    load: () => EstateApi.getEstateReview(id),
    facts: [
      'houseInfo',
      ...houseNames,
      'contractFileInfo',
      'title',
      'list',
      'imgUrl',
      'buildingPhoto',
      'images',
      'CustomerRule',
      ...ruleNames,
      'inspiritPolicyInfo',
      'incentivePolicy',
      'incentivePolicyEffectiveTime',
      'roleInfo',
      'phoneNumber',
    ],
  });
