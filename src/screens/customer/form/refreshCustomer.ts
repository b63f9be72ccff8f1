import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';

/** Brings up to date what shows the edited customer. */
export function refreshCustomer(id: string) {
  const { detailId, customerDetailInfo } = appStore.getState().customerList;
  // The page of a customer who was a visitor is kept by the visitor's id.
  const isVisitor = detailId !== id && customerDetailInfo.custom?.id === id;
  // Without an answer the detail asks again when it comes back into sight.
  actions
    .getCustomerDetailInfo(isVisitor ? detailId : id, isVisitor)
    .catch(() => actions.resetCustomerDetailData());
  actions.refreshCustomerList();
}
