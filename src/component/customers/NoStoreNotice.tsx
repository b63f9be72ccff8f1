import { AppStorage } from '@/core/AppStorage';
import { Notice } from '../Notice';

/** A customer belongs to the store of whoever enters him: without one the form can't be saved. */
export const NoStoreNotice = () =>
  !AppStorage.get('userData')?.storeId && <Notice text="您还没有绑定门店，暂时无法新增客源。" />;
