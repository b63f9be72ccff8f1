import { fieldSetter } from '@/store/fieldSetter';
import type { InnerCanalReportState } from './reducer';

export const innerCanalTimeTableChangeParam = fieldSetter<InnerCanalReportState>(
  'INNER_CANAL_REPORT_TIME_TABLE_CHANGE_PARAM',
);
