import { comingSoon } from '@/component/comingSoon';
import type { Pages } from '@/core/routes';
import type { ServerRecord } from '@/core/types';
import type { ChannelSpecialistItem } from '@/state/store/types';

declare module '@/core/routes' {
  interface RouteParams {
    StoreMain: undefined;
    CompanyDetail: { companyId: string };
    /** `reasonType`: 1 company (default), 2 store */
    RejectReason: { reasonType?: number; companyId?: string; storeId?: string };
    StoreDetail: { storeId: string };
    /** params only when a rejected company is submitted again */
    AddCompanyInfo: undefined | { companyId?: string; companyInfo?: ServerRecord };
    AddCompanyRelevant: undefined;
    AddAccountInfo: undefined;
    /** with `enterFromCompany` the ids are company ids; `enterFromList` changes all of `storeIds` */
    ChannelSpecialist: {
      selectedData?: Partial<ChannelSpecialistItem>;
      storeId?: string;
      storeIds?: string[];
      enterFromCompany?: boolean;
      enterFromList?: boolean;
      cityCode?: string;
      isShowLog?: boolean;
      /** gets the chosen specialist after a single change, nothing after a batch change */
      channelCallBack: (specialist?: ChannelSpecialistItem) => void;
    };
    /** `id`: the store, or with `enterFromCompany` the company */
    StoreChangeLog: { id: string; enterFromCompany?: boolean };
    StoreQRcode: { storeDetailData: ServerRecord };
    /** `isEditStore` submits the rejected store `storeDetailData` again */
    AddStoreCompany: { companyId: string; storeDetailData?: ServerRecord; isEditStore?: boolean };
    AddStoreInfo: undefined;
    AddCompanyCertificates: undefined;
    AddStoreCertificates: undefined;
    /** `id`: the company; the fields of `currentItem` are empty without a store owner */
    CompanyBindExecutives: {
      id: string;
      currentItem: { userId?: string; userName?: string; userPhone?: string; userCode?: string };
      enterFromDetail?: boolean;
    };
  }
}

export const storePages = {
  StoreMain: comingSoon('公司门店'),
  CompanyDetail: comingSoon('公司信息'),
  RejectReason: comingSoon('历史驳回原因'),
  StoreDetail: comingSoon('门店信息'),
  AddCompanyInfo: comingSoon('公司信息'),
  AddCompanyRelevant: comingSoon('公司信息'),
  AddAccountInfo: comingSoon('公司信息'),
  ChannelSpecialist: comingSoon('外渠人员'),
  StoreChangeLog: comingSoon('外渠更换日志'),
  StoreQRcode: comingSoon('门店二维码'),
  AddStoreCompany: comingSoon('公司信息'),
  AddStoreInfo: comingSoon('公司信息'),
  AddCompanyCertificates: comingSoon('公司信息'),
  AddStoreCertificates: comingSoon('公司信息'),
  CompanyBindExecutives: comingSoon('绑定店东'),
} satisfies Pages;
