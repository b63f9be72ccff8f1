/*
 * Registers this folder's pages for the phone tests, each with sample params where its route
 * requires them.
 */
import { testPages } from '../../../phoneTests/testPages';
import { minePages } from './pages';

// The `agent` entries pair a route's name with its params.
testPages(minePages, {
  agent: () => [
    ['Setting'],
    ['ChangePassword'],
    ['AboutUs'],
    ['PersonalEdit'],
    ['PersonalAvatar', { imgUrl: '', avatarType: 1 }],
    ['Privacy'],
    ['Contract'],
    ['Feedback'],
    ['QualificationDetail'],
    ['ChangeCompanyList'],
    ['CancelWarning'],
    ['CancelWarningMore', { isPass: true }],
    ['CancelWarningSubmit', { cellPhone: '13800000000' }],
  ],
});
