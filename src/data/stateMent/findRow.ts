import { type PageRequest, receivedFrom } from '@/core/lists/pagedList';

const SIZE = 10;

/**
 * Searches a list page by page. Returns null if no page has the row, undefined if the account has no login
 * right.
 */
export async function findRow<Row>(request: PageRequest<Row>, isWanted: (row: Row) => boolean) {
  for (let page = 1; ; page += 1) {
    const received = receivedFrom(await request({ page, size: SIZE }), page, SIZE);
    const found = received?.rows.find(isWanted);
    if (!received || found) return found;
    if (received.isLast) return null;
  }
}
