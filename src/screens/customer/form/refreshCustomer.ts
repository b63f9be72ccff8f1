import { actions } from '@/store/Actions';

/** Brings up to date what shows the edited customer. */
export function refreshCustomer(id: string) {
  // Without an answer the detail asks again when it comes back into sight.
  actions.getCustomerDetailInfo(id).catch(() => actions.resetCustomerDetailData());
  actions.refreshCustomerList();
}
