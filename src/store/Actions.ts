/*
 * Merges the action creators of the features into one flat object and binds it to the store. The
 * modules are spread one after another, so a later creator would silently replace an earlier one
 * of the same name; names therefore have to be unique across all of them. `Actions` holds the
 * plain creators, whose results still have to be dispatched, while calling one of `actions`
 * dispatches at once and returns the result.
 */
import * as CityActions from '@/data/city/actions';
import * as CustomerListActions from '@/data/customer/actions';
import * as CustomerActions from '@/data/customer/form/actions';
import * as HouseEditActions from '@/data/estate/form/actions';
import * as FindMapActions from '@/data/findMap/actions';
import * as HomeActions from '@/data/home/actions';
import * as HouseActions from '@/data/house/actions';
import * as InnerCanalReportActions from '@/data/innerCanalManager/reports/actions';
import * as InnerCanalDataActions from '@/data/innerCanalManager/statistics/actions';
import * as RegisterActions from '@/data/login/register/actions';
import * as MessageActions from '@/data/message/actions';
import * as CompanyActions from '@/data/partner/company/actions';
import * as PartnerStoreActions from '@/data/partner/store/actions';
import * as PointsActivityActions from '@/data/pointsActivity/actions';
import * as SearchActions from '@/data/search/actions';
import * as CreateStateMentActions from '@/data/stateMent/actions';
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
