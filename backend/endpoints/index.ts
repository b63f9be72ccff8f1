import type { EndpointTable } from '../endpoint.ts';
import { accountEndpoints } from './account.ts';
import { agencyEndpoints } from './agencies.ts';
import { appEndpoints } from './app.ts';
import { cashOutEndpoints } from './cashOut.ts';
import { certificationEndpoints } from './certification.ts';
import { channelStoreEndpoints } from './channelStores.ts';
import { companyEndpoints } from './companies.ts';
import { contactEndpoints } from './contacts.ts';
import { correctionEndpoints } from './corrections.ts';
import { customerDealEndpoints } from './customerDeals.ts';
import { customerPhoneEndpoints } from './customerPhones.ts';
import { customerPoolEndpoints } from './customerPool.ts';
import { customerEndpoints } from './customers.ts';
import { dataBoardEndpoints } from './dataBoard.ts';
import { estateEditEndpoints } from './estateEdit.ts';
import { estateManageEndpoints } from './estateManage.ts';
import { fileEndpoints } from './files.ts';
import { galleryEndpoints } from './gallery.ts';
import { gatewayEndpoints } from './gateway.ts';
import { homeEndpoints } from './home.ts';
import { houseEndpoints } from './house.ts';
import { innerCanalEndpoints } from './innerCanal.ts';
import { innerCanalOrderEndpoints } from './innerCanalOrders.ts';
import { innerCanalStoreEndpoints } from './innerCanalStores.ts';
import { ledgerEndpoints } from './ledger.ts';
import { mapEndpoints } from './map.ts';
import { messageEndpoints } from './messages.ts';
import { mineEndpoints } from './mine.ts';
import { orderListEndpoints } from './orderLists.ts';
import { partnerFormEndpoints } from './partnerForms.ts';
import { placeEndpoints } from './places.ts';
import { pointsEndpoints } from './points.ts';
import { projectAwardEndpoints } from './projectAwards.ts';
import { reconciliationChangeEndpoints } from './reconciliationChanges.ts';
import { regionEndpoints } from './region.ts';
import { registerEndpoints } from './register.ts';
import { reportEndpoints } from './reports.ts';
import { robotEndpoints } from './robot.ts';
import { roleEndpoints } from './roles.ts';
import { searchEndpoints } from './search.ts';
import { sellingChangeEndpoints } from './sellingChanges.ts';
import { shareEndpoints } from './share.ts';
import { shopStatementEndpoints } from './shopStatements.ts';
import { statementEndpoints } from './statements.ts';
import { subscriptionEndpoints } from './subscriptions.ts';
import { takeLookEndpoints } from './takeLooks.ts';
import { visitorEndpoints } from './visitors.ts';

/** The services that the app calls, by path prefix. */
export const services: Record<string, EndpointTable> = {
  '/fetch/zvnh': {
    ...accountEndpoints,
    ...registerEndpoints,
    ...roleEndpoints,
    ...certificationEndpoints,
    ...appEndpoints,
    ...regionEndpoints,
    ...galleryEndpoints,
    ...homeEndpoints,
    ...searchEndpoints,
    ...mapEndpoints,
    ...houseEndpoints,
    ...shareEndpoints,
    ...estateManageEndpoints,
    ...estateEditEndpoints,
    ...correctionEndpoints,
    ...placeEndpoints,
    ...customerEndpoints,
    ...customerPoolEndpoints,
    ...customerDealEndpoints,
    ...visitorEndpoints,
    ...subscriptionEndpoints,
    ...takeLookEndpoints,
    ...reportEndpoints,
    ...orderListEndpoints,
    ...customerPhoneEndpoints,
    ...statementEndpoints,
    ...shopStatementEndpoints,
    ...reconciliationChangeEndpoints,
    ...sellingChangeEndpoints,
    ...companyEndpoints,
    ...agencyEndpoints,
    ...partnerFormEndpoints,
    ...ledgerEndpoints,
    ...channelStoreEndpoints,
    ...dataBoardEndpoints,
    ...innerCanalEndpoints,
    ...innerCanalOrderEndpoints,
    ...innerCanalStoreEndpoints,
    ...pointsEndpoints,
    ...cashOutEndpoints,
    ...projectAwardEndpoints,
    ...messageEndpoints,
    ...contactEndpoints,
    ...mineEndpoints,
  },
  '/gateway': gatewayEndpoints,
  '/img': fileEndpoints,
  '/robot': robotEndpoints,
};
