/*
 * Turns the two callbacks of an audit into entries for an `ActionBar`, reject first.
 */
import type { BarAction } from '@/component/records/ActionBar';
import { AppImages } from '@/component/zvComponent/images';
import type { AuthorityKey } from '@/utils/authority';

interface Audit {
  /**
   * Goes to both buttons alike, so rejecting and passing depend on the same grant.
   */
  grant?: AuthorityKey;
  onReject: () => void;
  onPass: () => void;
}

/** The reject and pass buttons for an order awaiting an audit. */
export const auditActions = ({ grant, onReject, onPass }: Audit): BarAction[] => [
  { text: '驳回', type: 'danger', icon: AppImages.subscribeEditReject, grant, onPress: onReject },
  { text: '通过', type: 'success', icon: AppImages.subscribeEditAdopt, grant, onPress: onPass },
];
