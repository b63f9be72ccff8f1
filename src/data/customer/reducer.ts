import { sliceReducer } from '@/store/sliceReducer';
import type { CustomerDetailInfo } from './types';

interface CustomerListState {
  /** The id of the requested customer or visitor. */
  detailId: string;
  /** Empty until the customer is loaded. */
  customerDetailInfo: CustomerDetailInfo;
}

const noDetail: CustomerListState = { detailId: '', customerDetailInfo: {} };

export const customerListReducer = sliceReducer(noDetail, {
  CUSTOMER_DETAIL_GET_SUCCESS: ['customerDetailInfo'],
  CUSTOMER_RESET_DATAIL_DATA: ({ detailId = '' }: { detailId?: string }) => ({ ...noDetail, detailId }),
});
