import { READ_BY_CALLER } from '@/core/httpRequest';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import type { SellOrder } from '@/core/settlement';
import { settlementBody } from '@/state/createStateMent/settlementBody';
import { actions } from '@/store/Actions';

interface Submission {
  orders: readonly SellOrder[];
  pickedIds: readonly string[];
  /** The number of the statement that gets new lines. */
  editedNo?: string;
  /** What the page shows has changed meanwhile. The user has been told. */
  onOutdated: () => void;
}

/** Makes a statement of the picked sales and goes back to the list. */
export const submitStateMent = ({ orders, pickedIds, editedNo, onOutdated }: Submission) =>
  runAction({
    checks: [[pickedIds.length === 0, '至少选中一个成销单']],
    request: () => actions.updateSettlement(settlementBody(orders, pickedIds, editedNo)),
    refresh: () => actions.refreshStateMentList(),
    next: () => NavigationService.goPage({}, 'StateMent'),
    onRefused: ({ code }) => code === READ_BY_CALLER && onOutdated(),
  });
