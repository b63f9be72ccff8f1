import { drawPages } from '../../phone/drawPages';
import { shellPages } from './pages';

drawPages(shellPages, { agent: () => [['MainTab'], ['NoAuthorityPage']] });
