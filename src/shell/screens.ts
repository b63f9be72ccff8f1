import type { Page, RouteName } from '@/core/routes';
import { addressBookPages } from '@/screens/addressBook/pages';
import { authenticationPages } from '@/screens/authentication/pages';
import { cityPages } from '@/screens/city/pages';
import { cooperativeCompanyPages } from '@/screens/cooperativeCompany/pages';
import { customerPages } from '@/screens/customer/pages';
import { dataBoardPages } from '@/screens/dataBoard/pages';
import { dataCenterPages } from '@/screens/dataCenter/pages';
import { estatePages } from '@/screens/estate/pages';
import { estateOperationPages } from '@/screens/estateOperation/pages';
import { findMapPages } from '@/screens/findMap/pages';
import { homePages } from '@/screens/home/pages';
import { housePages } from '@/screens/house/pages';
import { innerCanalManagerPages } from '@/screens/innerCanalManager/pages';
import { loginPages } from '@/screens/login/pages';
import { messagePages } from '@/screens/message/pages';
import { minePages } from '@/screens/mine/pages';
import { partnerPages } from '@/screens/partner/pages';
import { pointsActivityPages } from '@/screens/pointsActivity/pages';
import { projectAwardPages } from '@/screens/projectAward/pages';
import { reconciliationChangePages } from '@/screens/reconciliationChange/pages';
import { searchPages } from '@/screens/search/pages';
import { sellingChangePages } from '@/screens/sellingChange/pages';
import { stateMentPages } from '@/screens/stateMent/pages';
import { shellPages } from './pages';

/** Every page of release builds, except the launch and login page. */
export const screens: Record<Exclude<RouteName, 'LoginSwiper' | 'Login'>, Page | Page['load']> = {
  ...shellPages,
  ...cityPages,
  ...loginPages,
  ...authenticationPages,
  ...homePages,
  ...searchPages,
  ...findMapPages,
  ...housePages,
  ...customerPages,
  ...estateOperationPages,
  ...estatePages,
  ...stateMentPages,
  ...reconciliationChangePages,
  ...sellingChangePages,
  ...partnerPages,
  ...cooperativeCompanyPages,
  ...dataCenterPages,
  ...dataBoardPages,
  ...innerCanalManagerPages,
  ...pointsActivityPages,
  ...projectAwardPages,
  ...minePages,
  ...messagePages,
  ...addressBookPages,
};
