import { OrderCard } from '@/component/orders/OrderCard';
import { SubscribeEntry } from '@/component/orders/SubscribeEntry';
import { TakeLookAgainCard } from '@/component/orders/TakeLookAgainCard';
import { Unfolding } from '@/component/orders/Unfolding';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { OrderKind, revisitCodes } from '@/state/estateOperation/codes';
import type { OperationListItem, OperationViewFlags } from '@/state/estateOperation/types';
import { actions } from '@/store/Actions';
import { auditCodes, auditStates } from '@/utils/orderStatus';

interface TakeLookCardProps {
  order: OperationListItem;
  /** Its place in the list. */
  index: number;
  flags: OperationViewFlags;
}

/** A viewing, with the subscriptions and revisits that grew from it. */
export function TakeLookCard({ order, index, flags }: TakeLookCardProps) {
  const { id, reportId = '', status, takeLookAgain } = order;
  const isPassed = status === auditCodes.passed;
  return (
    <OrderCard
      order={order}
      kind={OrderKind.takeLook}
      state={auditStates[status ?? -1]}
      isCheck={flags.isCheck}
      onPress={() =>
        NavigationService.goPage(
          { add: false, id, reportId, takeLookAgain: takeLookAgain ?? undefined, ...flags },
          'EstateTakeLookPage',
        )
      }
      actions={[
        isPassed &&
          takeLookAgain === revisitCodes.possible && {
            text: '录复访',
            onPress: () => NavigationService.goPage({ id }, 'AddFollowupForm'),
          },
        isPassed &&
          (order.isSubscribe || order.canInputSubscribe) && {
            text: '录认购',
            grant: 'estateOperationAddSubscribeBtn',
            onPress: () =>
              NavigationService.goPage({ reportId, takeLookId: id, ...flags }, 'EstateSubscribeEdit'),
          },
      ]}
    >
      {isPassed && <Subscriptions order={order} index={index} flags={flags} />}
      {isPassed && <Revisits order={order} index={index} />}
    </OrderCard>
  );
}

function Subscriptions({ order, index, flags }: TakeLookCardProps) {
  const granted = useGrants();
  const { id, reportId = '', isUnfold = false, newHouseSubscribeListVOS } = order;
  const entries = newHouseSubscribeListVOS ?? [];
  if (entries.length === 0 || !granted('estateOperationReadSubscribeBtn')) return null;
  return (
    <Unfolding
      title={`已录认购(${entries.length})`}
      isOpen={isUnfold}
      onToggle={() => actions.reloadTakeLookList(index, order)}
    >
      {!order.ableSubscribe &&
        entries.map((entry) => (
          <SubscribeEntry
            key={entry.subscribeId}
            {...entry}
            onOpen={() =>
              NavigationService.goPage(
                { id: entry.subscribeId, reportId, takeLookId: id, ...flags },
                'EstateSubscribeDetail',
              )
            }
          />
        ))}
    </Unfolding>
  );
}

function Revisits({ order, index }: Omit<TakeLookCardProps, 'flags'>) {
  const { takeLookAgainList = [], takeLookAgain } = order;
  const count = Number(order.takeLookAgainCount ?? 0);
  if (takeLookAgain === revisitCodes.none || count === 0) return null;
  return (
    <Unfolding
      title={`已录复访(${count})`}
      isOpen={takeLookAgainList.length > 0}
      onToggle={() =>
        runAction({
          request: () => actions.getTakeLookAgainList(index, order),
          changesNothing: true,
        })
      }
    >
      {takeLookAgainList.map((revisit) => (
        <TakeLookAgainCard key={revisit.id} itemData={revisit} />
      ))}
    </Unfolding>
  );
}
