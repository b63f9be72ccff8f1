/*
 * Lists, for each of three roles, the pages to open with params built from test records.
 */
import { first } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { stateMentPages } from './pages';

testPages(stateMentPages, {
  // The guard given to the reject page returns the request as it is, so no comparison with a
  // loaded statement takes place.
  finance: ({ houseStatements }) => {
    const { id: settlementId, number: settlementNo } = first(houseStatements);
    return [
      ['StateMent', { isShop: false }],
      ['StateMentDetail', { settlementId }],
      ['AddRejectReason', { settlementId, settlementNo, ifUnchanged: (request) => request }],
      ['StateMentRejectReason', { settlementNo }],
    ];
  },
  // If no shop statement is a combination, the second detail entry gets an undefined id.
  auditor: ({ shopStatements }) => [
    ['StateMent', { isShop: true }],
    ['StateMentShopDetail', { combinationId: first(shopStatements).id }],
    ['StateMentShopDetail', { combinationId: shopStatements.find((entry) => entry.isCombination)?.id }],
    ['StateMentSelectList'],
  ],
  operator: ({ sales }) => [
    ['CreateStateMent'],
    ['EditStateMent', { editType: 2, selectedData: [{ sellId: first(sales).id, currentCommission: 1234 }] }],
    ['ConfirmCompany', { storeId: 'store-1', companyInfo: {} }],
  ],
});
