/*
 * Tests the home pages for each role, taking the id for `OperateDetail` from the first of the
 * agent's positions.
 */
import { first } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { homePages } from './pages';

testPages(homePages, {
  agent: ({ operatePositions }) => [
    ['WebViewH5'],
    ['OperateDetail', { operateList: { id: first(operatePositions).id } }],
    ['OperateWebViewh5', { url: 'https://example.com/' }],
  ],
  shopkeeper: () => [['ReportStoreKanbanDetail']],
});
