import type { ComponentProps } from 'react';
import type { RowPick } from '@/component/lists/useRowPicking';
import { RecordCard } from '@/component/records/RecordCard';
import { auditStatus, type CompanyListItem } from '@/data/partner/company/types';
import { stateOf } from '../audit/stateOf';

interface PartnerCardProps
  extends Pick<ComponentProps<typeof RecordCard>, 'icon' | 'rows' | 'actions' | 'onPress'> {
  item: CompanyListItem;
  /** While rows can be picked, a tap on the card doesn't open it. */
  pick: RowPick | undefined;
}

/** A company's or a store's card in a list. */
export const PartnerCard = ({ item, pick, onPress, ...card }: PartnerCardProps) => (
  <RecordCard
    {...card}
    picked={pick?.picked}
    onPick={pick?.onPress}
    onPress={pick ? undefined : onPress}
    title={item.name}
    isStruck={item.status?.statusId === auditStatus.rejected}
    tag={stateOf(item.status)}
    rejectReason={item.reason || undefined}
  />
);
