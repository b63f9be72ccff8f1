import type { RecordKind } from '@/core/events';
import type { FilterDefinition } from './filters/definition';
import type { KeyOf, PageReply, Paging } from './pagedList';

interface FilteredList<Choices> {
  filters: FilterDefinition<Choices>;
  /** Choices with which the list starts. */
  initial?: Partial<Choices>;
}

/** One list with its search and filters, or several behind tabs: `FilteredTabs` shows them. */
export interface ListsDefinition<Kind extends string, Choices, Row> {
  lists: Record<Kind, FilteredList<Choices>>;
  /** What a row is known by, however else it changes. */
  keyOf: KeyOf<Row>;
  /** The kinds of records whose changes the rows show. */
  reloadOn: readonly RecordKind[];
  /** Rows of a page. */
  size?: number;
  /** The old rows stay until the same list is answered anew. */
  keepPreviousRows?: boolean;
  /** Sends one page's request, for the word and the choices in force. */
  request: (list: Choices & { keyword: string }, kind: Kind, paging: Paging) => Promise<PageReply<Row>>;
}
