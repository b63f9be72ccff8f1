import { companyReducer } from '@/state/company/reducer';
import { createStateMentReducer } from '@/state/createStateMent/reducer';
import { customerReducer } from '@/state/customer/reducer';
import { customerListReducer } from '@/state/customerList/reducer';
import { findMapReducer } from '@/state/findMap/reducer';
import { homeReducer } from '@/state/home/reducer';
import { houseReducer } from '@/state/house/reducer';
import { houseEditReducer } from '@/state/houseEdit/reducer';
import { innerCanalDataReducer } from '@/state/innerCanalData/reducer';
import { innerCanalReportReducer } from '@/state/innerCanalReport/reducer';
import { messageCategoryReducer } from '@/state/messageCategory/reducer';
import { partnerStoreReducer } from '@/state/partnerStore/reducer';
import { pointsActivityReducer } from '@/state/pointsActivity/reducer';
import { registerReducer } from '@/state/register/reducer';
import { searchReducer } from '@/state/search/reducer';

/** The slices that nothing needs before the first page behind the login. */
export const featureSlices = {
  register: registerReducer,
  house: houseReducer,
  findMap: findMapReducer,
  company: companyReducer,
  messageCategory: messageCategoryReducer,
  home: homeReducer,
  store: partnerStoreReducer,
  customerList: customerListReducer,
  customer: customerReducer,
  search: searchReducer,
  createStateMent: createStateMentReducer,
  innerCanalData: innerCanalDataReducer,
  innerCanalReport: innerCanalReportReducer,
  houseEdit: houseEditReducer,
  pointsActivity: pointsActivityReducer,
};
