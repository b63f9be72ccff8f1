import { combineReducers } from 'redux';
import { appReducer } from '@/state/app/reducer';
import { chooseRoleReducer } from '@/state/chooseRole/reducer';
import { loginReducer } from '@/state/login/reducer';
import { createSlice, emptySlice } from './createSlice';

export const rootReducer = combineReducers({
  app: appReducer,
  common: emptySlice,
  login: loginReducer,
  chooseRole: chooseRoleReducer,
  estate: emptySlice,
  register: emptySlice,
  house: emptySlice,
  houseList: emptySlice,
  findMap: emptySlice,
  company: emptySlice,
  messageCategory: messageCategoryReducer,
  home: emptySlice,
  store: emptySlice,
  customerList: emptySlice,
  customer: emptySlice,
  estateOperation: emptySlice,
  takeLook: emptySlice,
  search: emptySlice,
  stateMent: emptySlice,
  createStateMent: emptySlice,
  cooperativeCompany: emptySlice,
  parameter: emptySlice,
  channelStore: emptySlice,
  innerCanalStore: emptySlice,
  innerCanalData: emptySlice,
  innerCanalPeople: emptySlice,
  innerCanalReport: emptySlice,
  dataBoard: emptySlice,
  addressBook: emptySlice,
  reconciliationChange: emptySlice,
  houseEdit: emptySlice,
  customerPool: emptySlice,
  sellingChange: emptySlice,
  pointsActivity: emptySlice,
  projectAward: emptySlice,
});

export type RootState = ReturnType<typeof rootReducer>;
