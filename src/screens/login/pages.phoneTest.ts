import { drawPages } from '../../../phoneTests/testPages';
import { loginPages } from './pages';

drawPages(loginPages, {
  agent: () => [
    ['Register'],
    ['FindPassword', { loginName: '13800000000' }],
    ['ChooseAccountType'],
    ['ChooseRole'],
  ],
});
