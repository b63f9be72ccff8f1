import { SubscribeEntry } from '@/component/orders/SubscribeEntry';
import { NavigationService } from '@/core/NavigationService';
import type { DealSubscribeEntry } from '@/data/customer/pool/types';

interface DealSubscriptionProps {
  entry: DealSubscribeEntry;
  /** The viewing that led to the subscription. */
  takeLook: { reportId?: string; takeLookId?: string };
  showTriangle?: boolean;
}

/** A subscription, shown with a customer's viewing. A tap on the status opens the subscription, read-only. */
export const DealSubscription = ({ entry, takeLook, showTriangle }: DealSubscriptionProps) => (
  <SubscribeEntry
    {...entry}
    subscribeNum={entry.subscribeNo}
    statusText={entry.statusDec ?? ''}
    showTriangle={showTriangle}
    onOpen={() => {
      const { reportId = '', takeLookId = '' } = takeLook;
      NavigationService.goPage({ id: entry.subscribeId, reportId, takeLookId }, 'CustomeSubscribeDetail');
    }}
  />
);
