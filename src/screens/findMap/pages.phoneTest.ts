import { drawPages } from '../../../phoneTests/testPages';
import { findMapPages } from './pages';

drawPages(findMapPages, { agent: () => [['FindHouseMap'], ['FindMap']] });
