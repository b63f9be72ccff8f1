import { AppStorage } from '@/core/AppStorage';
import { Notice } from '../Notice';

/** Customers belong to the user's store: without a store, the form can't be saved. */
export const NoStoreNotice = () =>
  !AppStorage.get('userData')?.storeId && <Notice text="您还没有绑定门店，暂时无法新增客源。" />;
