/*
 * Turns the link of a message into a page. `openLink` picks an entry of `pages` by `para.type` and
 * passes it the link and the flags made from the user's grants; the entry then chooses the ids its
 * page needs.
 */
import { grantedFlags } from '@/component/orders/detail/viewFlags';
import { granted } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { revisitsOf } from '@/data/estateOperation/revisits';
import type { OperationViewFlags } from '@/data/estateOperation/types';
import type { MessageLink, MessagePath } from '@/data/message/MessageApi';

type Open = (link: MessageLink, flags: OperationViewFlags) => void;

/**
 * Keyed by `para.type`. Entries 4 and 5 share a page: 4 passes `signId` with `type: 0`, 5 passes
 * `sellId` with `type: 1`.
 */
const pages: Record<number, Open> = {
  1: ({ reportId }, flags) => NavigationService.goPage({ reportId, ...flags }, 'EstateReportDetail'),
  2: ({ takeLookId, takeLookAgainId, reportId }, flags) => {
    const openVisit = () =>
      NavigationService.goPage({ add: false, id: takeLookId, reportId, ...flags }, 'EstateTakeLookPage');
    // Without this id the link is about the visit itself, and no request is needed.
    if (!takeLookAgainId) return openVisit();
    runAction({
      request: () => revisitsOf(takeLookId),
      changesNothing: true,
      next: (revisits) => {
        // The page needs the whole record, but the link holds only its id. With id 7, a list of 5
        // and 7 opens 7; a list of only 5 falls back to the visit.
        const revisit = revisits.find(({ id }) => id === takeLookAgainId);
        if (!revisit) return openVisit();
        NavigationService.goPage(
          { id: takeLookId, takeLookAgainInfo: { ...revisit } },
          'EstateTakeLookAgainPage',
        );
      },
    });
  },
  3: ({ subscribeId, reportId, takeLookId }, flags) =>
    NavigationService.goPage({ id: subscribeId, reportId, takeLookId, ...flags }, 'EstateSubscribeDetail'),
  4: ({ signId, reportId, subscribeId }, flags) =>
    NavigationService.goPage({ reportId, subscribeId, id: signId, type: 0, ...flags }, 'EstateDraftDetail'),
  5: ({ sellId, reportId, subscribeId }, flags) =>
    NavigationService.goPage({ reportId, subscribeId, id: sellId, type: 1, ...flags }, 'EstateDraftDetail'),
};

/** Opens what a message is about: an order, or the list of awards. */
export function openLink({ para, list }: MessagePath) {
  // A type without an entry does nothing, because of `?.`. `list` is read only when `para` is
  // missing.
  if (para) pages[para.type]?.(para, grantedFlags(granted));
  else if (list === 'projectAwards')
    NavigationService.goPage(
      { isCheck: granted('projectAwardAuditBtn'), isApplied: true },
      'ProjectAwardTabList',
    );
}
