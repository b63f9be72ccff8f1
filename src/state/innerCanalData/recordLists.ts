import { listFilters } from '@/store/filters/listFilters';
import { type FamilyState, listFamily } from '@/store/storedFamily';
import type { MarkedDates } from '@/utils/dayRange';
import { auditCodes, channelEnds, statusChoices, visitCodes } from '@/utils/orderStatus';
import type { RefreshState } from '@/utils/RefreshState';
import type { OperationRecordRow } from './types';

/** What the slice keeps of each list of orders, behind the list's name. */
export interface RecordList {
  ListSearchText: string;
  /** The days being picked, and those in force. */
  TimeModalShowData: MarkedDates;
  ListDateRange: string[];
  UsedListDateRange: string[];
  ListStatusKeys: number[];
  ListStatus: number[];
  ListPage: number;
  ListData: OperationRecordRow[];
  /** How many orders there are. */
  ListCount: number | undefined;
  ListLoading: RefreshState;
}

const audited = statusChoices(auditCodes);
const ended = statusChoices(channelEnds);
/** Lists can also be asked for orders by what has grown from them. */
const visited = { key: 4, value: '带看' };
const signed = { key: 6, value: '草网签' };
const sold = { key: 7, value: '成销' };

const filters = (caption: string, title: string, options: object[]) =>
  listFilters<RecordList>({
    days: {
      caption,
      atEnd: true,
      pending: 'ListDateRange',
      applied: 'UsedListDateRange',
      marks: 'TimeModalShowData',
      sameDayTwice: true,
    },
    groups: [
      {
        title,
        options,
        text: 'value',
        by: 'key',
        multiple: true,
        pending: 'ListStatusKeys',
        applied: 'ListStatus',
      },
    ],
  });

/** The orders behind the figures of an agent, by kind. */
export const recordLists = listFamily({
  names: { total: 'ListCount' },
  keyOf: ({ id }) => id,
  kinds: {
    report: {
      type: 'INNER_CANAL_DATA_REPORT',
      filters: filters('报备单创建时间', '报备单状态', [...audited, visited]),
    },
    takeLook: {
      type: 'INNER_CANAL_DATA_TAKE_LOOK',
      filters: filters('带看时间', '带看单状态', audited),
    },
    subscribe: {
      type: 'INNER_CANAL_DATA_SUBSCRIBE',
      filters: filters('认购时间', '认购单状态', [...statusChoices(visitCodes), signed, sold, ...ended]),
    },
    draft: {
      type: 'INNER_CANAL_DATA_DRAFT',
      filters: filters('草网签日期', '草网签状态', [...audited, sold, ...ended]),
    },
    finishedSale: {
      type: 'INNER_CANAL_DATA_FINISHED_SALE',
      filters: filters('成销日期', '成销单状态', [...audited, ...ended]),
    },
  },
});

export type RecordListName = keyof typeof recordLists.lists;
export type RecordLists = FamilyState<RecordListName, RecordList>;
export const recordListNames = Object.keys(recordLists.lists) as RecordListName[];
