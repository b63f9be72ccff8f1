import { drawPages } from '../../../phoneTests/testPages';
import { searchPages } from './pages';

drawPages(searchPages, { agent: () => [['SearchPage'], ['SearchList']] });
