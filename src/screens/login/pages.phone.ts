/*
 * Passes the login pages to drawPages, with the loginName that FindPassword requires.
 */
import { drawPages } from '../../../phoneTests/drawPages';
import { loginPages } from './pages';

drawPages(loginPages, {
  agent: () => [
    ['Register'],
    ['FindPassword', { loginName: '13800000000' }],
    ['ChooseAccountType'],
    ['ChooseRole'],
  ],
});
