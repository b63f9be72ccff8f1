import { appReducer } from '@/state/app/reducer';
import { chooseRoleReducer } from '@/state/chooseRole/reducer';
import { commonReducer } from '@/state/common/reducer';
import { findMapReducer } from '@/state/findMap/reducer';
import { homeReducer } from '@/state/home/reducer';
import { houseReducer } from '@/state/house/reducer';
import { houseListReducer } from '@/state/houseList/reducer';
import { loginReducer } from '@/state/login/reducer';
import { messageCategoryReducer } from '@/state/messageCategory/reducer';
import { registerReducer } from '@/state/register/reducer';
import { searchReducer } from '@/state/search/reducer';
import { emptySlice } from './createSlice';
import type { StoreAction } from './types';

const slices = {
  app: appReducer,
  common: commonReducer,
  login: loginReducer,
  chooseRole: chooseRoleReducer,
  estate: emptySlice,
  register: registerReducer,
  house: houseReducer,
  houseList: houseListReducer,
  findMap: findMapReducer,
  company: emptySlice,
  messageCategory: messageCategoryReducer,
  home: homeReducer,
  store: emptySlice,
  customerList: emptySlice,
  customer: emptySlice,
  estateOperation: emptySlice,
  takeLook: emptySlice,
  search: searchReducer,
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
};

type Slices = typeof slices;

export type RootState = { [Key in keyof Slices]: ReturnType<Slices[Key]> };

type AnySlice = (state: unknown, action: StoreAction) => unknown;

export const rootReducer = (state: RootState | undefined, action: StoreAction) =>
  Object.fromEntries(
    Object.entries(slices).map(([key, slice]) => [
      key,
      (slice as AnySlice)(state?.[key as keyof RootState], action),
    ]),
  ) as RootState;
