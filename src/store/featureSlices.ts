import { companyReducer } from '@/data/company/reducer';
import { createStateMentReducer } from '@/data/createStateMent/reducer';
import { customerReducer } from '@/data/customer/reducer';
import { customerListReducer } from '@/data/customerList/reducer';
import { findMapReducer } from '@/data/findMap/reducer';
import { homeReducer } from '@/data/home/reducer';
import { houseReducer } from '@/data/house/reducer';
import { houseEditReducer } from '@/data/houseEdit/reducer';
import { innerCanalDataReducer } from '@/data/innerCanalData/reducer';
import { innerCanalReportReducer } from '@/data/innerCanalReport/reducer';
import { messageCategoryReducer } from '@/data/messageCategory/reducer';
import { partnerStoreReducer } from '@/data/partnerStore/reducer';
import { pointsActivityReducer } from '@/data/pointsActivity/reducer';
import { registerReducer } from '@/data/register/reducer';
import { searchReducer } from '@/data/search/reducer';

/** The slices that the launch and login page don't need. */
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
