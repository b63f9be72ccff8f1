/*
 * Creates the action that sets a field of the report state.
 */
import { fieldSetter } from '@/store/fieldSetter';

export const innerCanalTimeTableChangeParam = fieldSetter('INNER_CANAL_REPORT_TIME_TABLE_CHANGE_PARAM');
