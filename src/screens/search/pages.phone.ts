import { drawPages } from '../../../phone/drawPages';
import { searchPages } from './pages';

drawPages(searchPages, { agent: () => [['SearchPage'], ['SearchList']] });
