import type { IfUnchanged } from '@/core/ifUnchanged';
import type { Pages } from '@/core/routes';
import type { ContactField, MapPointResult } from '@/data/estate/form/types';
import type { DictionaryEstateEntry } from '@/data/estate/types';

declare module '@/core/routes' {
  interface RouteParams {
    Estate: undefined | { verify?: boolean };
    EstateRevision: undefined | { verify?: boolean };
    /**
     * `type`: the estate's stage: 0 no contract yet, 1 audit of the contract, 2 release; `status`: the
     * contract's status in the tapped row
     */
    EstateDetail: { id: string; status?: number; type: number };
    EstateUploadContract: { id: string; isEdit?: boolean };
    EditEstateDetail: { isEdit?: boolean; id?: string };
    /** `type`: 1 contract rejections, 2 release rejections */
    EstateRejectRecordsList: { id: string; type: number };
    GetPositionOnMap:
      | undefined
      | {
          longitude?: number | string;
          latitude?: number | string;
          /** the place's name, passed back to `callBack` unless the user chooses another place */
          addressName?: string;
          callBack?: (point: MapPointResult) => void;
        };
    HousePolicyEdit: {
      content?: string | null;
      disclaimer?: string | null;
      effectiveDate?: string | null;
      newHouseId: string;
      /** true: commission policy, false: incentive policy */
      isCommissionPolicy: boolean;
    };
    HouseOperationLogList: { id: string };
    CommonPdfPreview: { httpPath: string; title: string };
    AddErrorCorrection: { buildingAdress: string; houseName: string; houseId: string };
    /** with "我" in its title, the list has only the user's own corrections */
    ErrorCorrectionList: undefined | { title?: string };
    /** `status`: the status in the tapped row */
    ErrorCorrectionDetail: { correctId: string; status?: number | string; enterIsMy: boolean };
    ErrorCorrectionDeal: { correctId: string; ifUnchanged?: IfUnchanged };
    /** `isEdit`: true by default; `dictionaryId`: the `DictionaryEstateEntry` for a new estate */
    EditHouseDetail: { id?: string; dictionaryId?: string; isEdit?: boolean };
    EstateDetailRevision: { id: string; type: number };
    ChooseHouseUserList: {
      userType?: string;
      title?: string;
      selectedList?: ContactField[];
      callBackFun: (users: ContactField[]) => void;
    };
    /** `status`: the release status in the tapped row */
    EstateDetailFullInfoRevision: { id: string; status?: number; type: number };
    AddNewHouse: undefined;
    ChooseNewHouseList: { title?: string; callBackFun: (entry: DictionaryEstateEntry) => void };
  }
}

export const estatePages = {
  Estate: () => import('./lists/Estate'),
  EstateRevision: () => import('./lists/EstateRevision'),
  EstateDetail: () => import('./detail/EstateDetail'),
  EstateUploadContract: () => import('./detail/EstateUploadContract'),
  EditEstateDetail: () => import('./form/EditEstateDetail'),
  EstateRejectRecordsList: () => import('./detail/EstateRejectRecordsList'),
  GetPositionOnMap: () => import('./pickers/GetPositionOnMap'),
  HousePolicyEdit: () => import('./policy/HousePolicyEdit'),
  HouseOperationLogList: () => import('./policy/HouseOperationLogList'),
  CommonPdfPreview: () => import('./detail/CommonPdfPreview'),
  AddErrorCorrection: () => import('./corrections/AddErrorCorrection'),
  ErrorCorrectionList: () => import('./corrections/ErrorCorrectionList'),
  ErrorCorrectionDetail: () => import('./corrections/ErrorCorrectionDetail'),
  ErrorCorrectionDeal: () => import('./corrections/ErrorCorrectionDeal'),
  EditHouseDetail: () => import('./form/EditHouseDetail'),
  EstateDetailRevision: () => import('./review/EstateDetailRevision'),
  ChooseHouseUserList: () => import('./pickers/ChooseHouseUserList'),
  EstateDetailFullInfoRevision: () => import('./review/EstateDetailFullInfoRevision'),
  AddNewHouse: () => import('./pickers/AddNewHouse'),
  ChooseNewHouseList: () => import('./pickers/ChooseNewHouseList'),
} satisfies Pages;
