import { useSyncExternalStore } from 'react';
import { AppStorage } from '@/core/AppStorage';
import { listen } from '@/core/events';
import { Notice } from './Notice';

/** Shown to users without a store. They can't save a customer, because customers belong to a store. */
export function NoStoreNotice() {
  const storeId = useSyncExternalStore(
    (notify) => listen('recordsChanged', notify),
    () => AppStorage.get('userData')?.storeId,
  );
  return !storeId && <Notice text="您还没有绑定门店，暂时无法新增客源。" />;
}
