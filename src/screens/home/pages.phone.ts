/*
 * Draws the home pages for each role, with route params built from that role's records where a
 * page needs them.
 */
import { drawPages } from '../../../phoneTests/drawPages';
import { first } from '../../../phoneTests/records';
import { homePages } from './pages';

drawPages(homePages, {
  agent: ({ operatePositions }) => [
    ['WebViewH5'],
    ['OperateDetail', { operateList: { id: first(operatePositions).id } }],
    ['OperateWebViewh5', { url: 'https://example.com/' }],
  ],
  shopkeeper: () => [['ReportStoreKanbanDetail']],
});
