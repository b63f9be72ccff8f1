import { createStateMentReducer } from '@/state/createStateMent/reducer';
import { customerReducer } from '@/state/customer/reducer';
import { customerListReducer } from '@/state/customerList/reducer';
import { customerPoolReducer } from '@/state/customerPool/reducer';
import { estateReducer } from '@/state/estate/reducer';
import { estateOperationReducer } from '@/state/estateOperation/reducer';
import { findMapReducer } from '@/state/findMap/reducer';
import { homeReducer } from '@/state/home/reducer';
import { houseReducer } from '@/state/house/reducer';
import { houseEditReducer } from '@/state/houseEdit/reducer';
import { houseListReducer } from '@/state/houseList/reducer';
import { messageCategoryReducer } from '@/state/messageCategory/reducer';
import { reconciliationChangeReducer } from '@/state/reconciliationChange/reducer';
import { registerReducer } from '@/state/register/reducer';
import { searchReducer } from '@/state/search/reducer';
import { sellingChangeReducer } from '@/state/sellingChange/reducer';
import { stateMentReducer } from '@/state/stateMent/reducer';
import { takeLookReducer } from '@/state/takeLook/reducer';
import { emptySlice } from './createSlice';

/** The slices that nothing needs before the first page behind the login. */
export const featureSlices = {
  estate: estateReducer,
  register: registerReducer,
  house: houseReducer,
  houseList: houseListReducer,
  findMap: findMapReducer,
  company: emptySlice,
  messageCategory: messageCategoryReducer,
  home: homeReducer,
  store: emptySlice,
  customerList: customerListReducer,
  customer: customerReducer,
  estateOperation: estateOperationReducer,
  takeLook: takeLookReducer,
  search: searchReducer,
  stateMent: stateMentReducer,
  createStateMent: createStateMentReducer,
  cooperativeCompany: emptySlice,
  parameter: emptySlice,
  channelStore: emptySlice,
  innerCanalStore: emptySlice,
  innerCanalData: emptySlice,
  innerCanalPeople: emptySlice,
  innerCanalReport: emptySlice,
  dataBoard: emptySlice,
  addressBook: emptySlice,
  reconciliationChange: reconciliationChangeReducer,
  customerPool: customerPoolReducer,
  houseEdit: houseEditReducer,
  sellingChange: sellingChangeReducer,
  pointsActivity: emptySlice,
  projectAward: emptySlice,
};
