import * as CityActions from '@/state/common/actions';
import * as CompanyActions from '@/state/company/actions';
import * as CreateStateMentActions from '@/state/createStateMent/actions';
import * as CustomerActions from '@/state/customer/actions';
import * as CustomerListActions from '@/state/customerList/actions';
import * as FindMapActions from '@/state/findMap/actions';
import * as HomeActions from '@/state/home/actions';
import * as HouseActions from '@/state/house/actions';
import * as HouseEditActions from '@/state/houseEdit/actions';
import * as InnerCanalDataActions from '@/state/innerCanalData/actions';
import * as InnerCanalReportActions from '@/state/innerCanalReport/actions';
import * as MessageActions from '@/state/messageCategory/actions';
import * as PartnerStoreActions from '@/state/partnerStore/actions';
import * as PointsActivityActions from '@/state/pointsActivity/actions';
import * as RegisterActions from '@/state/register/actions';
import * as SearchActions from '@/state/search/actions';
import { bindToStore } from './appStore';
import { StartActions } from './startActions';
import type { Creators } from './types';

/** Every action creator under its own name. */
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

/** The same creators as screens call them. */
export const actions = bindToStore(Actions);
