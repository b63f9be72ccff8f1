/*
 * Passes the shell pages to `testPages`, with the same `agent` routes.
 */
import { testPages } from '../../phoneTests/testPages';
import { shellPages } from './pages';

testPages(shellPages, { agent: () => [['MainTab'], ['NoAuthorityPage']] });
