import { listFilters } from './listFilters';

/** The state of a list that is filtered by a range of days and one status. */
export interface DatedChoices {
  /** The picked days; `usedDateRange` has the applied ones. */
  dateRange: string[];
  usedDateRange: string[];
  /** The picked status; `type` is the applied one. */
  typeKey: number | null;
  type: number | null;
}

export const datedFilters = (options: { status: number; name: string }[]) =>
  listFilters<DatedChoices>({
    days: { pending: 'dateRange', applied: 'usedDateRange' },
    groups: [
      { title: '状态', options, text: 'name', valueField: 'status', pending: 'typeKey', applied: 'type' },
    ],
  });
