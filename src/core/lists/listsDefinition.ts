import type { RecordKind } from '@/core/events';
import type { FilterDefinition } from './filters/definition';
import type { KeyOf, PageReply, Paging } from './pagedList';

interface FilteredList<Choices> {
  filters: FilterDefinition<Choices>;
  initial?: Partial<Choices>;
}

/** For `FilteredTabs`: one list with its search and filters, or several behind tabs. */
export interface ListsDefinition<Kind extends string, Choices, Row> {
  lists: Record<Kind, FilteredList<Choices>>;
  keyOf: KeyOf<Row>;
  /** The list reloads when records of these kinds change. */
  reloadOn: readonly RecordKind[];
  /** Rows per page. */
  size?: number;
  /** Keeps the rows during a pull-to-refresh. */
  keepPreviousRows?: boolean;
  /** Requests one page, for the applied keyword and choices. */
  request: (list: Choices & { keyword: string }, kind: Kind, paging: Paging) => Promise<PageReply<Row>>;
}
