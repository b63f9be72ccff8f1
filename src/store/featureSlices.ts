import { channelStoreReducer } from '@/state/channelStore/reducer';
import { companyReducer } from '@/state/company/reducer';
import { createStateMentReducer } from '@/state/createStateMent/reducer';
import { customerReducer } from '@/state/customer/reducer';
import { customerListReducer } from '@/state/customerList/reducer';
import { customerPoolReducer } from '@/state/customerPool/reducer';
import { dataBoardReducer } from '@/state/dataBoard/reducer';
import { estateReducer } from '@/state/estate/reducer';
import { findMapReducer } from '@/state/findMap/reducer';
import { homeReducer } from '@/state/home/reducer';
import { houseReducer } from '@/state/house/reducer';
import { houseEditReducer } from '@/state/houseEdit/reducer';
import { houseListReducer } from '@/state/houseList/reducer';
import { innerCanalDataReducer } from '@/state/innerCanalData/reducer';
import { innerCanalReportReducer } from '@/state/innerCanalReport/reducer';
import { messageCategoryReducer } from '@/state/messageCategory/reducer';
import { parameterReducer } from '@/state/parameter/reducer';
import { partnerStoreReducer } from '@/state/partnerStore/reducer';
import { pointsActivityReducer } from '@/state/pointsActivity/reducer';
import { projectAwardReducer } from '@/state/projectAward/reducer';
import { reconciliationChangeReducer } from '@/state/reconciliationChange/reducer';
import { registerReducer } from '@/state/register/reducer';
import { searchReducer } from '@/state/search/reducer';
import { sellingChangeReducer } from '@/state/sellingChange/reducer';
import { stateMentReducer } from '@/state/stateMent/reducer';

/** The slices that nothing needs before the first page behind the login. */
export const featureSlices = {
  estate: estateReducer,
  register: registerReducer,
  house: houseReducer,
  houseList: houseListReducer,
  findMap: findMapReducer,
  company: companyReducer,
  messageCategory: messageCategoryReducer,
  home: homeReducer,
  store: partnerStoreReducer,
  customerList: customerListReducer,
  customer: customerReducer,
  search: searchReducer,
  stateMent: stateMentReducer,
  createStateMent: createStateMentReducer,
  parameter: parameterReducer,
  channelStore: channelStoreReducer,
  innerCanalData: innerCanalDataReducer,
  innerCanalReport: innerCanalReportReducer,
  dataBoard: dataBoardReducer,
  reconciliationChange: reconciliationChangeReducer,
  customerPool: customerPoolReducer,
  houseEdit: houseEditReducer,
  sellingChange: sellingChangeReducer,
  pointsActivity: pointsActivityReducer,
  projectAward: projectAwardReducer,
};
