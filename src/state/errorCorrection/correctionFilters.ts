/*
 * Defines the filters of the correction list: one panel with a group for the status and one for
 * the type. Each group keeps the choice being made in a pending field and the one in force in an
 * applied field, and turns an entry into its part of the query.
 */
import type { EnumEntry } from '@/core/AppStorage';
import type { FilterDefinition } from '@/store/filters/definition';
import { correctionCodes } from './correctionStatus';
import { knownCorrectionTypes } from './correctionTypes';

export interface CorrectionFilterState {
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
export const correctionFilters: FilterDefinition<CorrectionFilterState> = {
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
          // An entry with key 2 gives { correctStatus: 2 }. Without an entry the field is null,
          // not absent.
          query: (entry?: EnumEntry) => ({ correctStatus: entry?.key ?? null }),
        },
        {
          title: '纠错类型',
          options: knownCorrectionTypes,
          text: 'value',
          by: 'key',
          pending: 'type',
          applied: 'typeFilter',
          // This group's options are passed as a function, so storage is read when they are needed
          // and not when the module loads.
          query: (entry?: EnumEntry) => ({ correctType: entry?.key ?? null }),
        },
      ],
    },
  ],
};
