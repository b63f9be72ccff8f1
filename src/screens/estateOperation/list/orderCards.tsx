/*
 * Maps an order from the lists to an `OrderCard`, choosing the kind, the table that turns its
 * status into a state, and the page that a press opens. The cards keep no state of their own. Most
 * of them pass the view flags on, so that the opened page works in the same mode as the list.
 * Subscriptions and deals open the same page and differ in the parameters.
 */
import { OrderCard } from '@/component/orders/OrderCard';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { OrderKind } from '@/data/estateOperation/codes';
import type { OperationListItem, OperationViewFlags } from '@/data/estateOperation/types';
import {
  auditCodes,
  auditStates,
  dealState,
  dealSubscriptionCodes,
  signSaleStates,
  subscribeStates,
} from '@/utils/orderStatus';

interface CardProps {
  order: OperationListItem;
  flags: OperationViewFlags;
}

export function ReportCard({ order, flags }: CardProps) {
  const { id, status, takeLookId } = order;
  const isPassed = status === auditCodes.passed;
  const granted = useGrants();
  // Checks the grant here instead of leaving it to the action's `grant` field, because the second
  // action depends on the outcome. For example, a passed report with both `isTakeLook` and
  // `ableTakeLook` offers recording to a user with this grant, and viewing to one without it.
  // `EstateReportDetail` makes the same choice for its buttons, so change both together.
  const mayRecord =
    isPassed && (order.isTakeLook || order.canInputTakeLook) && granted('estateOperationAddTookLookBtn');
  return (
    <OrderCard
      order={order}
      kind={OrderKind.report}
      state={auditStates[status ?? -1]}
      isCheck={flags.isCheck}
      onPress={() => NavigationService.pushPage({ reportId: id, status, ...flags }, 'EstateReportDetail')}
      actions={[
        mayRecord && {
          text: '录带看',
          onPress: () =>
            NavigationService.pushPage(
              { add: true, reportData: { ...order }, ...flags },
              'EstateTakeLookPage',
            ),
        },
        isPassed &&
          !mayRecord &&
          order.ableTakeLook && {
            text: '查看带看单',
            grant: 'estateOperationReadTookLookBtn',
            onPress: () =>
              NavigationService.pushPage({ id: takeLookId, reportId: id, ...flags }, 'EstateTakeLookPage'),
          },
      ]}
    />
  );
}

/**
 * Opens the page with the viewing's id, not the revisit's own `id`; the revisit itself travels
 * whole in `takeLookAgainInfo`, as a copy.
 */
export const RevisitCard = ({ order, flags }: CardProps) => (
  <OrderCard
    order={order}
    kind={OrderKind.takeLook}
    state={auditStates[order.status ?? -1]}
    isCheck={flags.isCheck}
    onPress={() =>
      NavigationService.pushPage(
        { id: order.takeLookId ?? '', takeLookAgainInfo: { ...order } },
        'EstateTakeLookAgainPage',
      )
    }
  />
);

/**
 * Spreads `params` last, so the flags, and `isAgent` for a deal, are added to the ids taken from
 * the order. Ids missing from the order become empty strings, as the route's type requires
 * strings.
 */
const openSubscription = (
  { id, status, reportId = '', takeLookId = '' }: OperationListItem,
  params: object,
) => NavigationService.pushPage({ id, status, reportId, takeLookId, ...params }, 'EstateSubscribeDetail');

export const SubscribeCard = ({ order, flags }: CardProps) => (
  <OrderCard
    order={order}
    kind={OrderKind.subscribe}
    state={subscribeStates[order.status ?? -1]}
    isCheck={flags.isCheck}
    onPress={() => openSubscription(order, flags)}
  />
);

/** A subscription, with the status of the whole deal. */
export const DealCard = ({ order, flags }: CardProps) => (
  <OrderCard
    order={order}
    kind={OrderKind.subscribe}
    state={dealState(order.status)}
    isCheck={flags.isCheck}
    hidesReason={order.status !== dealSubscriptionCodes.rejected}
    onPress={() => openSubscription(order, { ...flags, isAgent: true })}
  />
);

/** A draft contract (草网签) or a sale. */
export const SignSaleCard = ({ order, flags, isSale = false }: CardProps & { isSale?: boolean }) => (
  <OrderCard
    order={order}
    kind={isSale ? OrderKind.finishedSale : OrderKind.draft}
    state={signSaleStates[order.status ?? -1]}
    isCheck={flags.isCheck}
    onPress={() => {
      // The detail page tells the two kinds apart by `type`: `Number(isSale)` gives 0 for a draft
      // contract and 1 for a sale.
      const { id, status, reportId = '', subscribeId = '' } = order;
      NavigationService.pushPage(
        { id, status, reportId, subscribeId, type: Number(isSale), ...flags },
        'EstateDraftDetail',
      );
    }}
  />
);
