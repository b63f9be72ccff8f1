import { createSlice } from '@/store/createSlice';
import type { CustomerDetailInfo } from './types';

interface CustomerListState {
  /** The customer, or visitor, for whose page the detail is kept. */
  detailId: string;
  /** Has no key until the customer is there. */
  customerDetailInfo: CustomerDetailInfo;
}

const noDetail: CustomerListState = { detailId: '', customerDetailInfo: {} };

export const customerListReducer = createSlice(noDetail, {
  CUSTOMER_DETAIL_GET_SUCCESS: ['customerDetailInfo'],
  CUSTOMER_RESET_DATAIL_DATA: ({ detailId = '' }: { detailId?: string }) => ({ ...noDetail, detailId }),
});
