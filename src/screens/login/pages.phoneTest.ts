/*
 * Passes the login pages to testPages, with the loginName that FindPassword requires.
 */
import { testPages } from '../../../phoneTests/testPages';
import { loginPages } from './pages';

testPages(loginPages, {
  agent: () => [
    ['Register'],
    ['FindPassword', { loginName: '13800000000' }],
    ['ChooseAccountType'],
    ['ChooseRole'],
  ],
});
