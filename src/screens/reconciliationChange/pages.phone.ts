import { drawPages } from '../../../phone/drawPages';
import { first } from '../../../phone/records';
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
