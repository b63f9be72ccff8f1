/*
 * Gives `testPages` the routes to open as `operator`; the detail page appears twice, for an
 * existing change and for new ones from a sale.
 */
import { first } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { sellingChangePages } from './pages';

testPages(sellingChangePages, {
  operator: ({ sellingChanges, sales }) => [
    ['SellingChangeTabList'],
    ['SellingChangeDetail', { id: first(sellingChanges).id, tabIndex: 0 }],
    ['SellingChangeDetail', { selectedIdList: [first(sales).id], tabIndex: 0 }],
    ['SellingChangeSelectList', { tabIndex: 0, tabText: '加佣' }],
  ],
});
