/*
 * Defines the store tab for `usePartnerTab`: how a store's row is read and drawn. Its cards have
 * no actions of their own; a tap opens the store with the row's status.
 */
import { AppImages } from '@/component/zvComponent/images';
import { NavigationService } from '@/core/NavigationService';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import { PartnerCard } from './PartnerCard';
import type { PartnerTab } from './usePartnerTab';

/**
 * Has no `empty`, so `usePartnerTab` passes undefined on to the list.
 */
export const storeTab: PartnerTab = {
  kind: 'store',
  title: '门店管理',
  rowName: '门店',
  changeGrant: 'storeChangeChannelSpecialistBtn',
  // For this tab a row's `id` is a store's, so it goes out as `storeId`.
  read: ({ id }) => CompanyApi.getStoreDetail({ storeId: id }),
  renderCard: (store, pick) => (
    <PartnerCard
      item={store}
      icon={AppImages.storemd}
      rows={[
        { label: '公司名称', value: store.companyName },
        { label: '法人代表', value: store.legalPersonName },
        { label: '门店地址', value: store.address },
      ]}
      onPress={() =>
        NavigationService.goPage({ storeId: store.id, status: store.status?.statusId }, 'StoreDetail')
      }
      pick={pick}
    />
  ),
};
