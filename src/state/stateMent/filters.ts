/*
 * Defines the filter menu of the statement list: a range of days, the statuses and, unless a store
 * owner is looking, the channel. Each choice names the state field that is being picked and the
 * one in force, and `listFilters` builds the menu from these names.
 */
import type { ChoiceGroup, FilterDefinition } from '@/store/filters/definition';
import { listFilters } from '@/store/filters/listFilters';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import type { StateMentState } from './reducer';
import { StateMentStatusData } from './StateMentStatusData';

/**
 * Both field names are the same, so a pick needs no confirming. The field holds a `refId` such as
 * 102, not a position.
 */
const channel: ChoiceGroup<StateMentState> = {
  title: '渠道',
  options: [
    { name: '外渠', refId: 102 },
    { name: '内渠', refId: 100 },
  ],
  text: 'name',
  by: 'refId',
  pending: 'refIndexKeys',
  applied: 'refIndexKeys',
  none: '',
};

/** The filter menu of the statement list. Store owners know their channel. */
export function stateMentFilters(isShop: boolean, isShopKeeper: boolean): FilterDefinition<StateMentState> {
  const status: ChoiceGroup<StateMentState> = {
    title: '状态',
    options: StateMentStatusData[isShop ? 'shopStatusData' : 'houseStatusData'],
    text: 'name',
    by: 'status',
    multiple: true,
    pending: 'statusIndexKeys',
    applied: 'statusIndex',
  };
  return listFilters<StateMentState>({
    days: {
      pending: 'ListDateRange',
      applied: 'UsedListDateRange',
      sameDayTwice: true,
      keepsDraft: true,
      captionColor: TEXT_COLOR.TEXT_VVV_COLOR,
    },
    groups: isShopKeeper ? [status] : [status, channel],
    panel: { isHighlighted: ({ statusIndex }) => statusIndex.length > 0 },
  });
}
