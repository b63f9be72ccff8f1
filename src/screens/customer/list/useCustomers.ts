/*
 * Joins the state of filters and search box with a paged list, then splits the result for the page
 * frame and the list.
 */
import { useState } from 'react';
import { useFilterState } from '@/component/filterMenu/useFilterMenu';
import { filterQuery } from '@/core/lists/filters/choices';
import type { PageReply, Paging } from '@/core/lists/pagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import { customerFilters } from '@/data/customer/customerFilters';
import { hasListResult } from '@/utils/RefreshState';

interface CustomersOptions<Row> {
  /**
   * Gets paging and keyword; the filter choices are merged into the same object.
   */
  request: (query: Paging & { keyword: string }) => Promise<PageReply<Row>>;
  keepPreviousRows?: boolean;
}

/** A customer list with search and filters: `page` is for `CustomerListPage`, `list` for the list in it. */
export function useCustomers<Row extends { id: string }>({
  request,
  keepPreviousRows,
}: CustomersOptions<Row>) {
  const [filters, changeFilter] = useFilterState(customerFilters);
  const [searchText, changeSearchText] = useState('');
  const { list, rows, total, refreshState, appliedKeyword, restart } = usePagedList({
    query: {},
    keyword: searchText,
    // Uses the keyword handed in by the list, not `searchText`, which may be typed but not yet
    // applied. Filters are spread last, so one named like a paging property would replace it.
    request: (paging, keyword) => request({ ...paging, keyword, ...filterQuery(customerFilters, filters) }),
    keyOf: ({ id }) => id,
    reloadOn: ['customers', 'orders'],
    keepPreviousRows,
  });
  // `total` is held back until there is a result, so no count appears before it.
  return {
    rows,
    list,
    page: {
      total: hasListResult(refreshState, rows) ? total : undefined,
      filters,
      changeFilter,
      searchText,
      changeSearchText,
      appliedKeyword,
      restart,
    },
  };
}
