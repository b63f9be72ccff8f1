import { AppStorage } from '@/core/AppStorage';
import { Notice } from '../Notice';

/** Shown to users without a store. They can't save a customer, because customers belong to a store. */
export const NoStoreNotice = () =>
  !AppStorage.get('userData')?.storeId && <Notice text="您还没有绑定门店，暂时无法新增客源。" />;
