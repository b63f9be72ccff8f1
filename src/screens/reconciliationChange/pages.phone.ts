/*
 * Draws the three pages for statement changes as a finance user, with ids from the phone test
 * records.
 */
import { drawPages } from '../../../phoneTests/drawPages';
import { first } from '../../../phoneTests/records';
import { reconciliationChangePages } from './pages';

drawPages(reconciliationChangePages, {
  finance: ({ reconciliationChanges, houseStatements }) => {
    // The same change serves the detail page and the history, so both show one record.
    const { id } = first(reconciliationChanges);
    return [
      ['ReconciliationChangeTabList'],
      ['ReconciliationChangeDetail', { id }],
      ['ReconciliationChangeReasonList', { changeId: id, settlementNo: first(houseStatements).number }],
    ];
  },
});
