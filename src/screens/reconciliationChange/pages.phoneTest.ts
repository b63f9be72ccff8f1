/*
 * Runs the page tests for statement changes as a finance user, covering the list, the detail page
 * and the history.
 */
import { first } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { reconciliationChangePages } from './pages';

testPages(reconciliationChangePages, {
  finance: ({ reconciliationChanges, houseStatements }) => {
    // `first` supplies the change whose id both later pages need.
    const { id } = first(reconciliationChanges);
    return [
      ['ReconciliationChangeTabList'],
      ['ReconciliationChangeDetail', { id }],
      ['ReconciliationChangeReasonList', { changeId: id, settlementNo: first(houseStatements).number }],
    ];
  },
});
