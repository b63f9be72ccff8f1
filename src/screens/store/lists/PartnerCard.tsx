/*
 * Turns a partner's list item into a record card with its name, audit tag and reject reason. These
 * are set after the caller's props are spread, and rejected partners are struck through.
 */
import type { ComponentProps } from 'react';
import { RecordCard } from '@/component/records/RecordCard';
import { auditStatus, type CompanyListItem } from '@/data/company/types';
import { stateOf } from '../audit/stateOf';

interface PartnerCardProps
  extends Pick<ComponentProps<typeof RecordCard>, 'icon' | 'rows' | 'actions' | 'picked' | 'onPress'> {
  item: CompanyListItem;
}

/** A company's or a store's card in a list. */
export const PartnerCard = ({ item, ...card }: PartnerCardProps) => (
  <RecordCard
    {...card}
    title={item.name}
    isStruck={item.status?.statusId === auditStatus.rejected}
    tag={stateOf(item.status)}
    rejectReason={item.reason || undefined}
  />
);
