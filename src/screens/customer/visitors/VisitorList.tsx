/*
 * Shows the visitors of one type as cards and connects the cards' buttons to the helpers in
 * useVisitor. Entering first checks isCustomer: a visitor who is already a customer is kept in
 * state, which opens a dialog, while any other goes on to the AddCustomer page.
 */
import { useState } from 'react';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { AlertDialog } from '@/component/zvComponent/overlays/AlertDialog';
import { usePagedList } from '@/core/lists/usePagedList';
import { VisitorApi, type VisitorRecord } from '@/data/customer/VisitorApi';
import { enterVisitor, isCustomer, openCustomer, useVisitorCall } from './useVisitor';
import { VisitorCard } from './VisitorCard';

/** `type` 0 lists the visitors not yet added as customers, 1 those already added. */
export function VisitorList({ type }: { type: 0 | 1 }) {
  const { list } = usePagedList({
    reloadOn: ['customers'],
    query: { type },
    request: VisitorApi.visitorManagerList,
    keepPreviousRows: true,
    keyOf: ({ id }) => id,
  });
  const call = useVisitorCall();
  /** Set while a dialog says that this visitor is already a customer. */
  const [existingCustomer, setKnown] = useState<VisitorRecord>();

  const enter = (visitor: VisitorRecord) => (isCustomer(visitor) ? setKnown(visitor) : enterVisitor(visitor));
  return (
    <>
      <RefreshListView
        {...list}
        isShowProView
        onEndReachedThreshold={0.2}
        showsVerticalScrollIndicator={false}
        renderItem={({ item }) => (
          <VisitorCard
            visitor={item}
            onCall={() => call(item)}
            onEnter={type === 0 ? () => enter(item) : undefined}
          />
        )}
      />
      <AlertDialog
        modalVisible={existingCustomer !== undefined}
        content="该客源已存在，可去【已录入】列表或【客源列表】查看详情"
        alertBtnClick={() => {
          // openCustomer returns the result of goPage, and the dialog closes only if that is
          // truthy. Otherwise it stays open and its button can be pressed again.
          if (existingCustomer && openCustomer(existingCustomer)) setKnown(undefined);
        }}
      />
    </>
  );
}
