/*
 * Draws one entry of a customer's deal lists as an order card. The same component serves three
 * kinds of order, and `kind` decides which page a tap opens and which extras appear. A passed
 * report can link to its viewing, and a passed viewing can unfold its subscriptions.
 */
import { Collapsible } from '@/component/orders/Collapsible';
import { OrderCard } from '@/component/orders/OrderCard';
import type { Expanded } from '@/component/orders/useExpanded';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import type { CustomerDealListItem } from '@/data/customer/pool/types';
import { OrderKind } from '@/data/estateOperation/codes';
import { auditCodes, subscribeStates } from '@/utils/orderStatus';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { DealSubscription } from './DealSubscription';

interface CustomerDealItemProps {
  deal: CustomerDealListItem;
  /**
   * The caller must pass the kind of the list that `deal` comes from, as the deal itself is not
   * asked for it.
   */
  kind: OrderKind;
  /** The viewings whose subscriptions are expanded. */
  subscriptions: Expanded;
}

/** A report, viewing or subscription of a customer. */
export function CustomerDealItem({ deal, kind, subscriptions }: CustomerDealItemProps) {
  const granted = useGrants();
  // `id` belongs to the order itself, so its meaning changes with `kind`: for a report it is the
  // report's id, and `reportId` is used only for the other kinds.
  const { id, status, reportId = '', takeLookId = '' } = deal;
  const entries = deal.subscribeLists ?? [];
  // The last branch takes every kind other than report and viewing.
  const open = () => {
    if (kind === OrderKind.report) NavigationService.goPage({ reportId: id }, 'CustomerReportDetail');
    else if (kind === OrderKind.takeLook)
      NavigationService.goPage({ add: false, id, reportId }, 'CustomerTakeLookDetail');
    else NavigationService.goPage({ id, reportId, takeLookId }, 'CustomeSubscribeDetail');
  };
  // The subscriptions need four things at once: a viewing, the passed status, at least one entry
  // and the grant. Whether they are unfolded is kept by the caller under the deal's id, so it
  // outlasts this card when the list removes it.
  return (
    <OrderCard
      order={{ ...deal, subscribeNum: deal.subscribeNo }}
      kind={kind}
      state={subscribeStates[status]}
      customerColor={TEXT_COLOR.TEXT_BLUE_CARD_COLOR}
      onPress={open}
      actions={[
        kind === OrderKind.report &&
          status === auditCodes.passed &&
          !!deal.isTakeLook && {
            text: '查看带看单',
            grant: 'estateOperationReadTookLookBtn',
            // The ids swap roles here: the viewing's id becomes `id`, and the report's own id is
            // sent as `reportId`.
            onPress: () =>
              NavigationService.goPage({ id: takeLookId, reportId: id }, 'CustomerTakeLookDetail'),
          },
      ]}
    >
      {kind === OrderKind.takeLook &&
        status === auditCodes.passed &&
        entries.length > 0 &&
        granted('estateOperationReadSubscribeBtn') && (
          <Collapsible
            title={`已录认购(${entries.length})`}
            isOpen={subscriptions.has(id)}
            onToggle={() => subscriptions.toggle(id)}
          >
            {entries.map((entry) => (
              <DealSubscription key={entry.subscribeId} entry={entry} takeLook={deal} />
            ))}
          </Collapsible>
        )}
    </OrderCard>
  );
}
