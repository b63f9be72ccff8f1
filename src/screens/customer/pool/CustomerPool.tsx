/*
 * Shows the customers of the pool as a paged list and hands one or several of them to `assign`,
 * which opens the page for choosing an agent. A user with the grant can assign a single customer
 * from its card, or switch to picking mode and assign a selection. The selection lives here
 * because the list, the sheet that reviews it and the reload event all change it. Assigning only
 * navigates: a customer leaves the selection when the event names its id.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ActionBar } from '@/component/records/ActionBar';
import { PickedSheet } from '@/component/records/PickedSheet';
import { PickManyList } from '@/component/records/PickManyList';
import { Tick } from '@/component/records/Tick';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { useGrants } from '@/core/grants';
import { useAppEvent } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { CustomerPoolApi } from '@/data/customer/pool/CustomerPoolApi';
import type { PoolCustomer } from '@/data/customer/pool/types';
import { CustomerCard } from '@/screens/customer/list/CustomerCard';
import { CustomerListPage } from '@/screens/customer/list/CustomerListPage';
import { useCustomers } from '@/screens/customer/list/useCustomers';
import { splitStrings } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { assign } from './assign';

/** Customers without an agent. Those of one store can be assigned together. */
export default function CustomerPool() {
  const canAssign = useGrants()('customerPoolDistribution');
  const { list, rows, page } = useCustomers({
    request: CustomerPoolApi.customerPoolList,
    keepPreviousRows: true,
  });

  // `isPicking` and `picked` are separate on purpose of use: leaving picking mode does not empty
  // the selection by itself, so a selection sent to the agent page is still there when picking
  // starts again.
  const [isPicking, setPicking] = useState(false);
  const [picked, pick] = useState<PoolCustomer[]>([]);
  const [isReviewing, setReviewing] = useState(false);
  // Drops customers that the event names, so that they can't be assigned again from an old
  // selection. With A, B and C picked and an event for A and C, only B stays picked.
  useAppEvent('reloadCustomerPool', ({ customerIds }) => {
    pick(picked.filter(({ id }) => !customerIds.includes(id)));
  });

  // An empty selection stops here with a toast, since `assign` reads the store from the first
  // customer. Picking mode ends only if `assign` returns a truthy result; otherwise the ticks stay
  // on screen.
  const assignPicked = () => {
    if (!picked.length) return Toast.show('请选择客源');
    if (assign(picked)) setPicking(false);
  };
  // `refuse` compares a customer's store with that of the first one picked. With nothing picked
  // `first` is undefined, so a customer of any store may start the selection; after that, another
  // `storeId` gets the message. This keeps the rule that `assign` relies on when it sends a single
  // `storeId` for all.
  return (
    <CustomerListPage title="客源池" customers={page}>
      <PickManyList
        {...list}
        loaderSkeletonType="renderCustomerList"
        onEndReachedThreshold={0.2}
        showsVerticalScrollIndicator={false}
        isShowProView={!canAssign}
        renderRow={(customer, props) => (
          <CustomerCard
            customer={customer}
            leading={props && <Tick on={props.picked} label={customer.name} onPress={props.onPress} />}
            labels={!!customer.storeName && <Text style={styles.store}>{customer.storeName}</Text>}
            onPress={() => NavigationService.goPage({ id: customer.id }, 'CustomerPoolDetail')}
            actions={canAssign ? [{ text: '分配', onPress: () => assign([customer]) }] : []}
          />
        )}
        isPicking={isPicking}
        picked={picked}
        onPick={pick}
        refuse={({ storeId }, [first]) => first && first.storeId !== storeId && '请选择同一门店客源进行分配'}
        canPickAll
        countText={(count) => `已选择${count}个客源`}
        countIcon={AppImages.customerSelectIcon}
        onCountPress={() => setReviewing(true)}
        actions={[
          {
            text: '取消',
            plain: true,
            // Cancelling also clears the selection, unlike assigning, which leaves `picked` as it
            // is.
            onPress: () => {
              pick([]);
              setPicking(false);
            },
          },
          { text: '分配', onPress: assignPicked },
        ]}
      />
      {!isPicking && rows.length > 0 && (
        <ActionBar
          actions={[{ text: '批量分配', grant: 'customerPoolDistribution', onPress: () => setPicking(true) }]}
        />
      )}
      {isReviewing && (
        <PickedSheet
          confirmText="完成"
          rows={picked}
          summary={({ name, createTime }) => ({ title: name, detail: splitStrings(createTime) })}
          countText={() => '客源明细'}
          onConfirm={pick}
          onClosed={() => setReviewing(false)}
        />
      )}
    </CustomerListPage>
  );
}

const styles = StyleSheet.create({
  store: {
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
});
