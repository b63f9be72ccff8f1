import { first } from '../../../phoneTests/records';
import { drawPages } from '../../../phoneTests/testPages';
import { reconciliationChangePages } from './pages';

drawPages(reconciliationChangePages, {
  finance: ({ reconciliationChanges, houseStatements }) => {
    const { id } = first(reconciliationChanges);
    return [
      ['ReconciliationChangeTabList'],
      ['ReconciliationChangeDetail', { id }],
      ['ReconciliationChangeReasonList', { changeId: id, settlementNo: first(houseStatements).number }],
    ];
  },
});
