/*
 * Hands the search pages to `testPages`, listing both routes for `agent`.
 */
import { testPages } from '../../../phoneTests/testPages';
import { searchPages } from './pages';

testPages(searchPages, { agent: () => [['SearchPage'], ['SearchList']] });
