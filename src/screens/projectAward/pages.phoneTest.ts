/*
 * Opens the award pages on the phone once as an agent and once as finance, with parameters taken
 * from the test records.
 */
import { first } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { projectAwardPages } from './pages';

testPages(projectAwardPages, {
  agent: ({ estates }) => [
    ['ProjectAwardTabList'],
    ['ProjectTakeLookAwardList', { houseId: first(estates).id }],
  ],
  // `tabIndex` 2 and `isCheck` open the detail page as the audit list would.
  finance: ({ awardApplications }) => [
    ['ProjectAwardTabList', { isCheck: true }],
    [
      'ProjectAwardDetail',
      { takeLookId: first(awardApplications).takeLook.id, tabIndex: 2, isCheck: true, tabText: '审核列表' },
    ],
    ['ProjectAwardBatchList', { type: 1 }],
  ],
});
