import { drawPages } from '../../../phone/drawPages';
import { findMapPages } from './pages';

drawPages(findMapPages, { agent: () => [['FindHouseMap'], ['FindMap']] });
