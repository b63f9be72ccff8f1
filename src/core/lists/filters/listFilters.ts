import { TEXT_COLOR } from '@/utils/ThemeTokens';
import type { ChoiceGroup, DayGroup, FilterDefinition, FilterPanel } from './definition';

interface ListFilters<State> {
  /** The panel with a range of days. */
  days?: Omit<DayGroup<State>, 'calendar'> &
    Pick<FilterPanel<State>, 'label'> & {
      /** Whether the panel reopens with days that were chosen without "确定". */
      keepsDraft?: boolean;
      captionColor?: string;
      /** By default "日期筛选". */
      caption?: string;
      atEnd?: boolean;
    };
  /** The groups of the panel "筛选". */
  groups?: readonly ChoiceGroup<State>[];
  /** Overrides settings of the panel "筛选". */
  panel?: Partial<FilterPanel<State>>;
}

/** The range of days in the filters of orders and statements. */
export const orderDays = {
  pending: 'dateRange',
  applied: 'usedDateRange',
  sameDayTwice: true,
  keepsDraft: true,
  captionColor: TEXT_COLOR.TEXT_VVV_COLOR,
} as const;

/** The usual filter menu of a list page: "日期筛选" and "筛选". */
export function listFilters<State>({ days, groups, panel }: ListFilters<State>): FilterDefinition<State> {
  const panels: FilterPanel<State>[] = [];
  if (days) {
    const { keepsDraft, captionColor, caption = '日期筛选', atEnd, label, ...group } = days;
    panels.push({
      name: 'days',
      caption,
      captionColor,
      atEnd,
      label,
      opening: keepsDraft ? 'pending' : 'applied',
      groups: [{ ...group, calendar: true }],
    });
  }
  if (groups) panels.push({ name: 'screen', caption: '筛选', icon: 'filter', groups, ...panel });
  return { panels, opening: 'applied', leaving: 'pending' };
}
