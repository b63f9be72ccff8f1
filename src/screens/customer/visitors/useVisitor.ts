import { useCall } from '@/component/useCall';
import { NavigationService } from '@/core/NavigationService';
import { VisitorApi, type VisitorRecord } from '@/data/customer/VisitorApi';

export const isCustomer = ({ isEnter }: VisitorRecord) => isEnter === 1;

export const enterVisitor = ({ id, scene }: VisitorRecord) =>
  NavigationService.goPage({ sourceId: id, scene, isEnterFromVisitor: true }, 'AddCustomer');

export const openCustomer = ({ id }: VisitorRecord) =>
  NavigationService.goPage({ id, isVisitor: true }, 'CustomerDetail');

/** Returns a function that phones a visitor. Each attempt is counted, even if the user cancels the call. */
export function useVisitorCall() {
  const call = useCall();
  return ({ id, phone }: VisitorRecord) => {
    VisitorApi.visitorManagerCall({ id }).catch(() => undefined);
    call(phone);
  };
}
