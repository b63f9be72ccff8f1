/*
 * Hands both map pages to `drawPages`, listing their routes under `agent`.
 */
import { drawPages } from '../../../phoneTests/drawPages';
import { findMapPages } from './pages';

drawPages(findMapPages, { agent: () => [['FindHouseMap'], ['FindMap']] });
