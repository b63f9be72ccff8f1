import { listFilters } from './listFilters';

/** What can be chosen for a list that is filtered by a range of days and one status. */
export interface DatedChoices {
  /** The days being picked, and those in force. */
  dateRange: string[];
  usedDateRange: string[];
  /** The status being picked, and the one in force. */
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
