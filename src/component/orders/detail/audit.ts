import type { BarAction } from '@/component/records/ActionBar';
import { AppImages } from '@/component/zvComponent/images';
import type { AuthorityKey } from '@/utils/authority';

interface Audit {
  grant?: AuthorityKey;
  onReject: () => void;
  onPass: () => void;
}

/** The two answers of a checker, for the bar of an order that waits for one. */
export const auditActions = ({ grant, onReject, onPass }: Audit): BarAction[] => [
  { text: '驳回', type: 'danger', icon: AppImages.subscribeEditReject, grant, onPress: onReject },
  { text: '通过', type: 'success', icon: AppImages.subscribeEditAdopt, grant, onPress: onPass },
];
