import { listFilters } from '@/store/filters/listFilters';
import type { RefreshState } from '@/utils/RefreshState';
import { listFamily } from './storedFamily';

export interface DatedList<Row> {
  ListSearchText: string;
  /** The days being picked, and those in force. */
  TimeModalShowData: string[];
  UsedListDateRange: string[];
  /** The status being picked, and the one in force. */
  ListTypeKey: number | null;
  ListType: number | null;
  ListPage: number;
  ListData: Row[];
  ListLoading: RefreshState;
}

/** The `listFamily` for lists that are filtered by a range of days and one status. */
export function datedLists<Row extends { id?: unknown }, Kind extends string>(
  types: Record<Kind, string>,
  statuses: { status: number; name: string }[],
) {
  const filters = listFilters<DatedList<Row>>({
    days: { pending: 'TimeModalShowData', applied: 'UsedListDateRange' },
    groups: [
      {
        title: '状态',
        options: statuses,
        text: 'name',
        by: 'status',
        pending: 'ListTypeKey',
        applied: 'ListType',
      },
    ],
  });
  const kinds = Object.fromEntries(
    Object.entries<string>(types).map(([kind, type]) => [kind, { type, filters }]),
  ) as Record<Kind, { type: string; filters: typeof filters }>;
  return listFamily({ kinds, keyOf: ({ id }) => id });
}
