/*
 * Hands both map pages to `testPages`, listing their routes under `agent`.
 */
import { testPages } from '../../../phoneTests/testPages';
import { findMapPages } from './pages';

testPages(findMapPages, { agent: () => [['FindHouseMap'], ['FindMap']] });
