/*
 * Passes the shell pages to `drawPages`, with two routes for `agent`.
 */
import { drawPages } from '../../phoneTests/drawPages';
import { shellPages } from './pages';

drawPages(shellPages, { agent: () => [['MainTab'], ['NoAuthorityPage']] });
