/*
 * Maps an order kind and a deal's ids to a page and its route parameters. The opened order's own
 * id is passed as `id`, except for a report, whose page takes `reportId`.
 */
import { NavigationService } from '@/core/NavigationService';
import { OrderKind } from '@/data/estateOperation/codes';

/**
 * All ids are optional, so callers can pass a whole row. A missing or null id reaches the page as
 * ''.
 */
interface Ids {
  reportId?: string | null;
  takeLookId?: string | null;
  subscribeId?: string | null;
  signId?: string | null;
  sellId?: string | null;
}

/** Opens one of a deal's orders, from report to sale. */
export function openRecord(kind: OrderKind, ids: Ids) {
  const reportId = ids.reportId ?? '';
  const takeLookId = ids.takeLookId ?? '';
  const subscribeId = ids.subscribeId ?? '';
  const { goPage } = NavigationService;
  switch (kind) {
    case OrderKind.report:
      return goPage({ reportId }, 'InnerCanalReportDetail');
    case OrderKind.takeLook:
      return goPage({ id: takeLookId, reportId }, 'InnerCanalTakeLookDetail');
    case OrderKind.subscribe:
      return goPage({ id: subscribeId, reportId, takeLookId }, 'InnerCanalSubscriptionDetail');
    // Drafts and sales get the same parameters apart from `type`, 0 for a draft and 1 for a sale.
    case OrderKind.draft:
      return goPage({ id: ids.signId ?? '', reportId, subscribeId, type: 0 }, 'InnerCanalSignDetail');
    case OrderKind.finishedSale:
      return goPage({ id: ids.sellId ?? '', reportId, subscribeId, type: 1 }, 'InnerCanalSalesDetail');
  }
}
