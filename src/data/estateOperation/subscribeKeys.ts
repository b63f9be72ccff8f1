import { chosen } from '@/core/comparedFields';
import type { SubscribeForm } from './types';

/** What is sent of a subscription as it was filled in. The papers go along as attachments. */
export const subscribeKeys = chosen<keyof SubscribeForm>({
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
