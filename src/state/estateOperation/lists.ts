/*
 * Defines the seven order lists of the estateOperation slice and the filter menu of each. The
 * family puts the list's name before the fields of OrderList, so the rows of takeLook are kept in
 * takeLookListData. Choices are held twice, as pending while the user picks and as applied once in
 * force, and requestOf builds its queries from the applied ones. Every menu has a range of days,
 * its own status group and, last, the agencies.
 */
import type { ChoiceGroup } from '@/store/filters/definition';
import { listFilters } from '@/store/filters/listFilters';
import { type FamilyState, listFamily } from '@/store/listFamily';
import type { MarkedDates } from '@/utils/dayRange';
import { auditCodes, dealStates, signSaleCodes, statusChoices, subscribeCodes } from '@/utils/orderStatus';
import type { RefreshState } from '@/utils/RefreshState';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import type { OperationListItem } from './types';

interface Choice {
  key: number | string;
  value: string;
}

/** What the slice keeps of each list, behind the list's name. */
export interface OrderList {
  ListSearchText: string;
  /** The days being picked, and those in force. */
  TimeModalShowData: MarkedDates;
  ListDateRange: string[];
  UsedListDateRange: string[];
  /**
   * The picked states; ListStatus holds those in force, which requests use.
   */
  ListStatusKeys: number[];
  ListStatus: number[];
  ListCompanyKeys: string[];
  /**
   * A single id, or '' for none, though the pending ListCompanyKeys is an array.
   */
  ListCompanyId: string;
  /** How many revisits there were; in the list of revisits alone. */
  ListCountKeys?: number[];
  ListCount?: number[];
  ListPage: number;
  ListData: OperationListItem[];
  ListLoading: RefreshState;
  /** The agencies that the page offers. */
  companies?: Choice[];
}

/**
 * Object.entries gives the codes as strings. They are turned back into numbers because
 * ListStatusKeys and ListStatus hold numbers.
 */
const dealChoices = Object.entries(dealStates).map(([code, { text }]) => ({
  key: Number(code),
  value: text,
}));

/**
 * Keys count from 1, so '一次' is 1, '五次' is 5 and '五次以上', more than five, is 6.
 */
const countChoices = ['一次', '二次', '三次', '四次', '五次', '五次以上'].map((count, index) => ({
  key: index + 1,
  value: `复访${count}`,
}));

const status = (title: string, options: Choice[]): ChoiceGroup<OrderList> => ({
  title,
  options,
  text: 'value',
  by: 'key',
  pending: 'ListStatusKeys',
  applied: 'ListStatus',
});
const several = { multiple: true };
/**
 * Leaves out `multiple`. For revisits that matters, as requestOf sends only the first status and
 * the first count.
 */
const one = { listed: true, column: 3 };

const revisitCount: ChoiceGroup<OrderList> = {
  ...one,
  title: '复访次数',
  options: countChoices,
  text: 'value',
  by: 'key',
  pending: 'ListCountKeys',
  applied: 'ListCount',
};

const agency: ChoiceGroup<OrderList> = {
  title: '代理商渠道',
  // Read from the list's state rather than fixed here; undefined as long as no agencies have been
  // put there.
  options: ({ companies }) => companies,
  text: 'value',
  by: 'key',
  listed: true,
  // Their names are long.
  column: 2,
  pending: 'ListCompanyKeys',
  applied: 'ListCompanyId',
  keeps: 'key',
  keepsNone: '',
};

/**
 * Takes the groups that differ between lists and adds what they share. Picking the same day twice
 * is allowed, which gives a range of one day.
 */
const filters = (...groups: ChoiceGroup<OrderList>[]) =>
  listFilters<OrderList>({
    days: {
      pending: 'ListDateRange',
      applied: 'UsedListDateRange',
      marks: 'TimeModalShowData',
      sameDayTwice: true,
      keepsDraft: true,
      captionColor: TEXT_COLOR.TEXT_VVV_COLOR,
    },
    groups: [...groups, agency],
  });

/**
 * A new list needs an entry here and, unless it gets a branch of its own in requestOf, a request
 * of the same name in orderCreators.
 */
export const orderLists = listFamily({
  keyOf: ({ id }) => id,
  kinds: {
    report: {
      type: 'ESTATE_OPERATION_REPORT',
      filters: filters({ ...status('报备单状态', statusChoices(auditCodes)), ...several }),
    },
    takeLook: {
      type: 'ESTATE_OPERATION_TAKE_LOOK',
      filters: filters({ ...status('带看单状态', statusChoices(auditCodes)), ...several }),
    },
    takeLookAgain: {
      type: 'ESTATE_OPERATION_TAKE_LOOK_AGAIN',
      filters: filters({ ...status('复访单状态', statusChoices(auditCodes)), ...one }, revisitCount),
    },
    subscribe: {
      type: 'ESTATE_OPERATION_SUBSCRIBE',
      filters: filters({ ...status('认购单状态', statusChoices(subscribeCodes)), ...several }),
    },
    draft: {
      type: 'ESTATE_OPERATION_DRAFT',
      filters: filters({ ...status('草网签状态', statusChoices(signSaleCodes)), ...several }),
    },
    finishedSale: {
      type: 'ESTATE_OPERATION_FINISHED_SALE',
      filters: filters({ ...status('成销单状态', statusChoices(signSaleCodes)), ...several }),
    },
    agent: {
      type: 'ESTATE_OPERATION_AGENT',
      filters: filters({ ...status('成交单状态', dealChoices), ...one }),
    },
  },
});

export type OrderListName = keyof typeof orderLists.lists;
/**
 * The reducer's state extends this type, so a field added to OrderList appears there once for each
 * list.
 */
export type OrderLists = FamilyState<OrderListName, OrderList>;
