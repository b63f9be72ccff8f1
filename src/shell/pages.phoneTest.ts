import { drawPages } from '../../phoneTests/testPages';
import { shellPages } from './pages';

drawPages(shellPages, { agent: () => [['MainTab'], ['NoAuthorityPage']] });
