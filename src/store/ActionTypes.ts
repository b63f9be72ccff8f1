import type { AppTypes } from '@/state/app/actionTypes';
import type { ChannelStoreTypes } from '@/state/channelStore/actionTypes';
import type { ChooseRoleTypes } from '@/state/chooseRole/actionTypes';
import type { CommonTypes } from '@/state/common/actionTypes';
import type { CompanyTypes } from '@/state/company/actionTypes';
import type { CooperativeCompanyTypes } from '@/state/cooperativeCompany/actionTypes';
import type { CreateStateMentTypes } from '@/state/createStateMent/actionTypes';
import type { CustomerTypes } from '@/state/customer/actionTypes';
import type { CustomerListTypes } from '@/state/customerList/actionTypes';
import type { CustomerPoolTypes } from '@/state/customerPool/actionTypes';
import type { DataBoardTypes } from '@/state/dataBoard/actionTypes';
import type { EstateTypes } from '@/state/estate/actionTypes';
import type { EstateOperationTypes } from '@/state/estateOperation/actionTypes';
import type { FindMapTypes } from '@/state/findMap/actionTypes';
import type { HomeTypes } from '@/state/home/actionTypes';
import type { HouseTypes } from '@/state/house/actionTypes';
import type { HouseEditTypes } from '@/state/houseEdit/actionTypes';
import type { HouseListTypes } from '@/state/houseList/actionTypes';
import type { InnerCanalDataTypes } from '@/state/innerCanalData/actionTypes';
import type { InnerCanalReportTypes } from '@/state/innerCanalReport/actionTypes';
import type { InnerCanalStoreTypes } from '@/state/innerCanalStore/actionTypes';
import type { LoginTypes } from '@/state/login/actionTypes';
import type { MessageCategoryTypes } from '@/state/messageCategory/actionTypes';
import type { ParameterTypes } from '@/state/parameter/actionTypes';
import type { PointsActivityTypes } from '@/state/pointsActivity/actionTypes';
import type { ProjectAwardTypes } from '@/state/projectAward/actionTypes';
import type { ReconciliationChangeTypes } from '@/state/reconciliationChange/actionTypes';
import type { RegisterTypes } from '@/state/register/actionTypes';
import type { SearchTypes } from '@/state/search/actionTypes';
import type { SellingChangeTypes } from '@/state/sellingChange/actionTypes';
import type { StateMentTypes } from '@/state/stateMent/actionTypes';
import type { StoreTypes } from '@/state/store/actionTypes';
import type { TakeLookTypes } from '@/state/takeLook/actionTypes';

/** Every action type of the store. A type's value is its own name. */
export type ActionType =
  | 'SESSION_END'
  | 'CITY_CHANGE'
  | AppTypes
  | CommonTypes
  | LoginTypes
  | ChooseRoleTypes
  | EstateTypes
  | RegisterTypes
  | HouseTypes
  | HouseListTypes
  | FindMapTypes
  | CompanyTypes
  | MessageCategoryTypes
  | HomeTypes
  | StoreTypes
  | CustomerListTypes
  | CustomerTypes
  | EstateOperationTypes
  | TakeLookTypes
  | SearchTypes
  | StateMentTypes
  | CreateStateMentTypes
  | CooperativeCompanyTypes
  | ParameterTypes
  | ChannelStoreTypes
  | InnerCanalStoreTypes
  | InnerCanalDataTypes
  | InnerCanalReportTypes
  | DataBoardTypes
  | ReconciliationChangeTypes
  | HouseEditTypes
  | CustomerPoolTypes
  | SellingChangeTypes
  | PointsActivityTypes
  | ProjectAwardTypes;

/** The names in code. They are made as they are read, since a table of them would weigh on the start. */
export const ActionTypes = new Proxy({}, { get: (_, name) => name }) as {
  readonly [Name in ActionType]: Name;
};
