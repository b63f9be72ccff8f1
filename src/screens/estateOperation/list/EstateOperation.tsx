/*
 * Builds the tabs of the order lists from the route's flags and the user's grants, and drops those
 * tabs whose `grant` the user lacks. The flags are fixed when the page mounts and travel through
 * each card into the pages it opens. What the user has expanded is held here rather than in the
 * cards, so the list request can renew open revisits along with the viewings.
 */
import { type ComponentProps, useState } from 'react';
import { FilteredTabs, type ListTab } from '@/component/lists/FilteredTabs';
import { useExpanded } from '@/component/orders/useExpanded';
import { AppImages } from '@/component/zvComponent/images';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { trackReload } from '@/core/reloads';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { type OrderChoices, type OrderKindName, orderLists } from '@/data/estateOperation/lists';
import type { OperationListItem, OperationViewFlags } from '@/data/estateOperation/types';
import type { AuthorityKey } from '@/utils/authority';
import { DealCard, ReportCard, RevisitCard, SignSaleCard, SubscribeCard } from './orderCards';
import { TakeLookCard } from './TakeLookCard';
import { useAgencies } from './useAgencies';
import { useRevisits } from './useRevisits';

type Tab = ListTab<OrderKindName, OrderChoices, OperationListItem> & { grant: AuthorityKey };

/** The orders that the user may see, from report to sale. */
export default function EstateOperation() {
  const params = useParams('EstateOperation');
  // Keeps the first flags: after an action, `orderCommand` returns to this page with other ones.
  const [flags] = useState(() => viewFlags(params));
  const granted = useGrants();
  const { agencies, load } = useAgencies();
  usePageViewWhileMounted({ pageName: 'EstateOperation', pageUrl: './estateOperation/estateOperation' });

  const revisits = useRevisits();
  // Starts the renewal of revisits without making the list wait for it. Page 1 marks a fresh load
  // of the list; loading page 2 or 3 while scrolling leaves open revisits alone.
  const definition: typeof orderLists = {
    ...orderLists,
    request(choices, kind, paging) {
      // The cards show revisits, which the list's response doesn't contain.
      if (kind === 'takeLook' && paging.page === 1) trackReload(revisits.reload());
      return orderLists.request(choices, kind, paging);
    },
  };
  // Shared by the cards of all viewings, which look up their own part by the viewing's id.
  const expanded = { subscriptions: useExpanded(), revisits };
  const tabs = tabsOf(
    flags,
    expanded,
    granted('estateOperationTakeLookAgainTab'),
    granted('estateOperationAddReportBtn'),
  );
  return (
    <FilteredTabs
      definition={definition}
      tabs={tabs.filter(({ grant }) => granted(grant))}
      restoresOnCancel
      placeholder="报备单号、楼盘名称、地址、客源姓名、电话"
      offers={{ companies: agencies }}
      beforeOpen={() => {
        // Does something only after a failed load, so opening the filters again is the way to
        // retry. The result of `load` can be `false`, and is kept from `FilteredTabs` by returning
        // undefined.
        load();
        return undefined;
      }}
    />
  );
}

/**
 * Accepts only a literal `true`: a missing object, a missing flag or a value such as 1 gives
 * false, so the three flags are always booleans.
 */
const viewFlags = (params?: OperationViewFlags) => ({
  isCheck: params?.isCheck === true,
  hasReportInfo: params?.hasReportInfo === true,
  hasCaseInfo: params?.hasCaseInfo === true,
});

/**
 * Viewings and revisits are arranged in one of three ways. With `isCheck` they are two tabs, each
 * with its own grant. Otherwise, a user who may see revisits gets one tab with two lists, and
 * other users get the viewings alone. The nested lists carry no grant that the caller could filter
 * by, which is why `seesRevisits` is needed here.
 */
function tabsOf(
  flags: OperationViewFlags,
  expanded: Pick<ComponentProps<typeof TakeLookCard>, 'subscriptions' | 'revisits'>,
  seesRevisits: boolean,
  mayReport: boolean,
): Tab[] {
  const skeleton = 'estateOperationList';
  const takeLooks = {
    kind: 'takeLook',
    skeleton,
    renderCard: (order: OperationListItem) => <TakeLookCard order={order} flags={flags} {...expanded} />,
  } as const;
  const revisits = {
    kind: 'takeLookAgain',
    skeleton,
    renderCard: (order: OperationListItem) => <RevisitCard order={order} flags={flags} />,
  } as const;

  // Kept apart from `takeLooks` because the tab with two lists needs this title and grant, but no
  // `kind` or card of its own.
  const takeLookTab = { title: '带看', grant: 'estateOperationTakeLookTab' } as const;
  return [
    {
      title: '报备',
      grant: 'estateOperationReportTab',
      kind: 'report',
      skeleton,
      renderCard: (order) => <ReportCard order={order} flags={flags} />,
      action: mayReport
        ? {
            icon: AppImages.add,
            label: '新增报备',
            onPress: () => NavigationService.goPage({}, 'EstateAddReport'),
          }
        : undefined,
    },
    ...(flags.isCheck
      ? [
          { ...takeLookTab, ...takeLooks },
          { title: '复访', grant: 'estateOperationTakeLookAgainTab', ...revisits } as const,
        ]
      : seesRevisits
        ? [
            {
              ...takeLookTab,
              lists: [
                { label: '首访', ...takeLooks },
                { label: '复访', ...revisits },
              ],
            },
          ]
        : [{ ...takeLookTab, ...takeLooks }]),
    {
      title: '认购',
      grant: 'estateOperationSubscribeTab',
      kind: 'subscribe',
      skeleton,
      renderCard: (order) => <SubscribeCard order={order} flags={flags} />,
    },
    {
      title: '草网签',
      grant: 'estateOperationDraftTab',
      kind: 'draft',
      skeleton,
      renderCard: (order) => <SignSaleCard order={order} flags={flags} />,
    },
    {
      title: '成销',
      grant: 'estateOperationFinishedSaleTab',
      kind: 'finishedSale',
      skeleton,
      renderCard: (order) => <SignSaleCard order={order} flags={flags} isSale />,
    },
    {
      title: '成交',
      grant: 'estateOperationAgentTab',
      kind: 'agent',
      skeleton,
      renderCard: (order) => <DealCard order={order} flags={flags} />,
    },
  ];
}
