/*
 * Defines the paged list of corrections with its filter panel for status and type. A tap in the
 * panel changes only the pending fields; confirming copies them to the applied ones, and the
 * request reads just those. Choosing "处理完成" thus puts 2 in `status`, then in `statusFilter`, and
 * finally in the query as `correctStatus`.
 */
import type { EnumEntry } from '@/core/AppStorage';
import type { FilterDefinition } from '@/core/lists/filters/definition';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import { correctionCodes } from './correctionStatus';
import { knownCorrectionTypes } from './correctionTypes';
import { ErrorCorrectionApi } from './ErrorCorrectionApi';
import type { CorrectionListRow } from './types';

interface CorrectionChoices {
  /** The status chosen in the panel. "确定" copies it to `statusFilter`. */
  status: number | null;
  /**
   * Null means that no status is in force, and it is sent to the backend as null.
   */
  statusFilter: number | null;
  type: EnumEntry['key'] | null;
  typeFilter: EnumEntry['key'] | null;
}

/**
 * The keys come from `correctionCodes`, so the filter and the status tests can't drift apart.
 */
const statuses = [
  { key: correctionCodes.pending, value: '待处理' },
  { key: correctionCodes.settled, value: '处理完成' },
];

/** Unconfirmed choices are kept when the panel opens again. */
const filters: FilterDefinition<CorrectionChoices> = {
  opening: 'pending',
  leaving: 'pending',
  panels: [
    {
      name: 'screen',
      caption: '筛选',
      icon: 'filter',
      groups: [
        {
          title: '状态',
          options: statuses,
          text: 'value',
          valueField: 'key',
          pending: 'status',
          applied: 'statusFilter',
        },
        {
          title: '纠错类型',
          options: knownCorrectionTypes,
          text: 'value',
          valueField: 'key',
          pending: 'type',
          applied: 'typeFilter',
        },
      ],
    },
  ],
};

/** Corrections of estates' information: the user's own, or all that they may see. */
export const correctionLists = (
  isMyCorrect: boolean,
): ListsDefinition<'correction', CorrectionChoices, CorrectionListRow> => ({
  lists: { correction: { filters } },
  keyOf: ({ id }) => id,
  reloadOn: ['estates'],
  keepPreviousRows: true,
  // Takes `statusFilter` and `typeFilter`, not `status` and `type`; otherwise unconfirmed choices
  // would already narrow the list. The keyword is sent as `search`.
  request: ({ keyword, statusFilter, typeFilter }, _, paging) =>
    ErrorCorrectionApi.errorCorrectList({
      ...paging,
      isMyCorrect,
      search: keyword,
      correctStatus: statusFilter,
      correctType: typeFilter,
    }),
});
