import { includedNames } from '@/core/comparedFields';
import type { SubscribeForm } from './types';

/** The form fields that are sent under their own names. Photos are sent as `attachmentList`. */
export const subscribeKeys = includedNames<keyof SubscribeForm>({
  block: true,
  blockCell: true,
  floor: true,
  roomNumber: true,
  buildingArea: true,
  subscribeTime: true,
  money: true,
  payment: true,
  commission: true,
  companyIncome: true,
  dealPrize: true,
  commissionAgreement: true,
  remark: true,
  subscribeArray: false,
  customIdArray: false,
  paymentVoucherArray: false,
  subscribeNum: false,
});
