/*
 * Hands this folder's pages to `testPages`, with sample parameters for the page that needs them:
 * one date, two series.
 */
import { testPages } from '../../../phoneTests/testPages';
import { dataBoardPages } from './pages';

const chartInfo = { keyWords: ['到访', '认购'], dataList: [[3], [1]], coordinates: ['12/1'], conversion: 3 };

testPages(dataBoardPages, {
  manager: () => [['DataBoard'], ['DataBoardOrientation', { title: '每日到访认购数据', chartInfo }]],
});
