/*
 * Shows a viewing as a card and, once it has passed the audit, offers the next steps and lists
 * what was recorded for it. Subscriptions arrive inside the order, so opening them only flips a
 * state. Revisits are fetched when the user opens them. Both states belong to the parent and are
 * keyed by the viewing's id.
 */
import { Collapsible } from '@/component/orders/Collapsible';
import { OrderCard } from '@/component/orders/OrderCard';
import { SubscribeEntry } from '@/component/orders/SubscribeEntry';
import type { Expanded } from '@/component/orders/useExpanded';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { OrderKind, revisitCodes } from '@/data/estateOperation/codes';
import type { OperationListItem, OperationViewFlags } from '@/data/estateOperation/types';
import { TakeLookAgainCard } from '@/screens/estateOperation/takeLook/TakeLookAgainCard';
import { auditCodes, auditStates } from '@/utils/orderStatus';
import type { Revisits } from './useRevisits';

interface TakeLookCardProps {
  order: OperationListItem;
  flags: OperationViewFlags;
  /** Which viewings show their subscriptions. */
  subscriptions: Expanded;
  /**
   * The revisits loaded so far, by viewing. Having an entry here is also what makes a viewing
   * count as open.
   */
  revisits: Revisits;
}

/** A viewing, with its subscriptions and revisits. */
export function TakeLookCard({ order, flags, subscriptions, revisits }: TakeLookCardProps) {
  const { id, reportId = '', status, takeLookAgain } = order;
  // Guards both actions and both collapsible parts, so a viewing with any other status shows just
  // the card.
  const isPassed = status === auditCodes.passed;
  return (
    <OrderCard
      order={order}
      kind={OrderKind.takeLook}
      state={auditStates[status ?? -1]}
      isCheck={flags.isCheck}
      onPress={() =>
        NavigationService.pushPage(
          { add: false, id, status, reportId, takeLookAgain: takeLookAgain ?? undefined, ...flags },
          'EstateTakeLookPage',
        )
      }
      actions={[
        isPassed &&
          takeLookAgain === revisitCodes.possible && {
            text: '录复访',
            onPress: () => NavigationService.pushPage({ id }, 'AddFollowupForm'),
          },
        isPassed &&
          (order.isSubscribe || order.canInputSubscribe) && {
            text: '录认购',
            grant: 'estateOperationAddSubscribeBtn',
            // Passes the viewing's id as `takeLookId`, since the form needs it beside the report's
            // id to tie the subscription to both.
            onPress: () =>
              NavigationService.pushPage({ reportId, takeLookId: id, ...flags }, 'EstateSubscribeEdit'),
          },
      ]}
    >
      {isPassed && <SubscriptionPart order={order} flags={flags} subscriptions={subscriptions} />}
      {isPassed && <RevisitPart order={order} revisits={revisits} />}
    </OrderCard>
  );
}

/**
 * Renders nothing without entries or without the grant to read them. A list that is null counts as
 * empty.
 */
function SubscriptionPart({ order, flags, subscriptions }: Omit<TakeLookCardProps, 'revisits'>) {
  const granted = useGrants();
  const { id, reportId = '', newHouseSubscribeListVOS } = order;
  const entries = newHouseSubscribeListVOS ?? [];
  if (entries.length === 0 || !granted('estateOperationReadSubscribeBtn')) return null;
  return (
    <Collapsible
      title={`已录认购(${entries.length})`}
      isOpen={subscriptions.has(id)}
      onToggle={() => subscriptions.toggle(id)}
    >
      {!order.ableSubscribe &&
        entries.map((entry) => (
          <SubscribeEntry
            key={entry.subscribeId}
            {...entry}
            onOpen={() =>
              NavigationService.pushPage(
                { id: entry.subscribeId, reportId, takeLookId: id, ...flags },
                'EstateSubscribeDetail',
              )
            }
          />
        ))}
    </Collapsible>
  );
}

/**
 * The title's count comes from the order, so it can be shown before any revisit is loaded. A
 * viewing with a count of 3 shows 3 while closed, and the first toggle fetches the records.
 */
function RevisitPart({ order, revisits }: Pick<TakeLookCardProps, 'order' | 'revisits'>) {
  const { id, takeLookAgain } = order;
  // Undefined means closed. An empty array is truthy, so a viewing whose request returned no
  // revisits still opens, with no cards inside. When a request fails, nothing is stored and the
  // part stays closed.
  const expanded = revisits.of(id);
  // Converts the count so that a string "0" is also caught by the strict comparison below; null or
  // undefined becomes 0.
  const count = Number(order.takeLookAgainCount ?? 0);
  if (takeLookAgain === revisitCodes.none || count === 0) return null;
  return (
    <Collapsible title={`已录复访(${count})`} isOpen={!!expanded} onToggle={() => revisits.toggle(id)}>
      {expanded?.map((revisit) => (
        <TakeLookAgainCard key={revisit.id} itemData={revisit} />
      ))}
    </Collapsible>
  );
}
