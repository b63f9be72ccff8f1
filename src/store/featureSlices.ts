import { customerReducer } from '@/data/customer/form/reducer';
import { customerListReducer } from '@/data/customer/reducer';
import { houseEditReducer } from '@/data/estate/form/reducer';
import { findMapReducer } from '@/data/findMap/reducer';
import { homeReducer } from '@/data/home/reducer';
import { houseReducer } from '@/data/house/reducer';
import { innerCanalReportReducer } from '@/data/innerCanalManager/reports/reducer';
import { innerCanalDataReducer } from '@/data/innerCanalManager/statistics/reducer';
import { registerReducer } from '@/data/login/register/reducer';
import { messageCategoryReducer } from '@/data/message/reducer';
import { companyReducer } from '@/data/partner/company/reducer';
import { partnerStoreReducer } from '@/data/partner/store/reducer';
import { pointsActivityReducer } from '@/data/pointsActivity/reducer';
import { searchReducer } from '@/data/search/reducer';
import { createStateMentReducer } from '@/data/stateMent/reducer';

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
