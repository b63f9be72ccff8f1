import { READ_BY_CALLER } from '@/core/httpRequest';
import { NavigationService } from '@/core/NavigationService';
import type { OnlyAsShown } from '@/core/onlyAsShown';
import { runAction } from '@/core/runAction';
import type { SellOrder } from '@/core/settlement';
import { settlementBody } from '@/state/createStateMent/settlementBody';
import { actions } from '@/store/Actions';

interface Submission {
  orders: readonly SellOrder[];
  pickedIds: readonly string[];
  /** The number of the statement that gets new lines. */
  editedNo?: string;
  /** Whoever edits a statement replaces only what he has seen of it. */
  onlyAsShown?: OnlyAsShown;
  /** What the page shows has changed meanwhile. The user has been told, and the picks follow by themselves. */
  onOutdated?: () => void;
  /** The backend has refused the amounts, which may no longer be what is left. */
  onRefused?: () => void;
}

/** Makes a statement of the picked sales and goes back to the list. */
export function submitStateMent({ orders, pickedIds, editedNo, onlyAsShown, ...others }: Submission) {
  const save = () => actions.updateSettlement(settlementBody(orders, pickedIds, editedNo));
  runAction({
    checks: [[pickedIds.length === 0, '至少选中一个成销单']],
    request: onlyAsShown?.(save) ?? save,
    next: () => NavigationService.goPage({}, 'StateMent'),
    onRefused: ({ code }) => (code === READ_BY_CALLER ? others.onOutdated?.() : others.onRefused?.()),
  });
}
