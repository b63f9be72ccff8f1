import * as CityActions from '@/data/common/actions';
import * as CompanyActions from '@/data/company/actions';
import * as CreateStateMentActions from '@/data/createStateMent/actions';
import * as CustomerActions from '@/data/customer/actions';
import * as CustomerListActions from '@/data/customerList/actions';
import * as FindMapActions from '@/data/findMap/actions';
import * as HomeActions from '@/data/home/actions';
import * as HouseActions from '@/data/house/actions';
import * as HouseEditActions from '@/data/houseEdit/actions';
import * as InnerCanalDataActions from '@/data/innerCanalData/actions';
import * as InnerCanalReportActions from '@/data/innerCanalReport/actions';
import * as MessageActions from '@/data/messageCategory/actions';
import * as PartnerStoreActions from '@/data/partnerStore/actions';
import * as PointsActivityActions from '@/data/pointsActivity/actions';
import * as RegisterActions from '@/data/register/actions';
import * as SearchActions from '@/data/search/actions';
import { bindToStore } from './appStore';
import { StartActions } from './startActions';
import type { Creators } from './types';

export const Actions = {
  ...StartActions,
  ...CityActions,
  ...HomeActions,
  ...FindMapActions,
  ...RegisterActions,
  ...MessageActions,
  ...SearchActions,
  ...HouseActions,
  ...CustomerListActions,
  ...CustomerActions,
  ...HouseEditActions,
  ...CreateStateMentActions,
  ...CompanyActions,
  ...PartnerStoreActions,
  ...InnerCanalDataActions,
  ...InnerCanalReportActions,
  ...PointsActivityActions,
} satisfies Creators;

export const actions = bindToStore(Actions);
