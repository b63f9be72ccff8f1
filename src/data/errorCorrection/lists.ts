import type { EnumEntry } from '@/core/AppStorage';
import type { FilterDefinition } from '@/core/lists/filters/definition';
import type { ListFamily } from '@/core/lists/listsDefinition';
import { correctionCodes } from './correctionStatus';
import { knownCorrectionTypes } from './correctionTypes';
import { ErrorCorrectionApi } from './ErrorCorrectionApi';
import type { CorrectionListRow } from './types';

interface CorrectionChoices {
  /** What is being picked, and what is in force. */
  status: number | null;
  statusFilter: number | null;
  type: EnumEntry['key'] | null;
  typeFilter: EnumEntry['key'] | null;
}

const statuses = [
  { key: correctionCodes.pending, value: '待处理' },
  { key: correctionCodes.settled, value: '处理完成' },
];

/** Choices that weren't confirmed are still there when the panel opens again. */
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
          by: 'key',
          pending: 'status',
          applied: 'statusFilter',
        },
        {
          title: '纠错类型',
          options: knownCorrectionTypes,
          text: 'value',
          by: 'key',
          pending: 'type',
          applied: 'typeFilter',
        },
      ],
    },
  ],
};

/** Reports that something about an estate is wrong: the user's own, or all that he may see. */
export const correctionLists = (
  isMyCorrect: boolean,
): ListFamily<'correction', CorrectionChoices, CorrectionListRow> => ({
  lists: { correction: { filters } },
  keyOf: ({ id }) => id,
  shows: ['estates'],
  keepRows: true,
  request: ({ word, statusFilter, typeFilter }, _, paging) =>
    ErrorCorrectionApi.errorCorrectList({
      ...paging,
      isMyCorrect,
      search: word,
      correctStatus: statusFilter,
      correctType: typeFilter,
    }),
});
