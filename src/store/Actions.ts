import * as CityActions from '@/state/common/actions';
import * as CreateStateMentActions from '@/state/createStateMent/actions';
import * as CustomerActions from '@/state/customer/actions';
import * as CustomerListActions from '@/state/customerList/actions';
import * as CustomerPoolActions from '@/state/customerPool/actions';
import * as EstateActions from '@/state/estate/actions';
import * as EstateOperationActions from '@/state/estateOperation/actions';
import * as FindMapActions from '@/state/findMap/actions';
import * as HomeActions from '@/state/home/actions';
import * as HouseActions from '@/state/house/actions';
import * as HouseEditActions from '@/state/houseEdit/actions';
import * as HouseListActions from '@/state/houseList/actions';
import * as MessageActions from '@/state/messageCategory/actions';
import * as ReconciliationChangeActions from '@/state/reconciliationChange/actions';
import * as RegisterActions from '@/state/register/actions';
import * as SearchActions from '@/state/search/actions';
import * as SellingChangeActions from '@/state/sellingChange/actions';
import * as StateMentActions from '@/state/stateMent/actions';
import * as TakeLookActions from '@/state/takeLook/actions';
import { bindToStore } from './appStore';
import { StartActions } from './startActions';

/** Every action creator under its own name. */
export const Actions = {
  ...StartActions,
  ...CityActions,
  ...HomeActions,
  ...FindMapActions,
  ...RegisterActions,
  ...MessageActions,
  ...SearchActions,
  ...HouseListActions,
  ...HouseActions,
  ...CustomerListActions,
  ...CustomerActions,
  ...CustomerPoolActions,
  ...EstateOperationActions,
  ...TakeLookActions,
  ...EstateActions,
  ...HouseEditActions,
  ...StateMentActions,
  ...CreateStateMentActions,
  ...ReconciliationChangeActions,
  ...SellingChangeActions,
};

/** The same creators as screens call them. */
export const actions = bindToStore(Actions);
