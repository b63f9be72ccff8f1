/*
 * Hands the search pages to `drawPages`, listing both routes for `agent`.
 */
import { drawPages } from '../../../phoneTests/drawPages';
import { searchPages } from './pages';

drawPages(searchPages, { agent: () => [['SearchPage'], ['SearchList']] });
