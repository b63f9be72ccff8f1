import { ActionTypes } from '@/store/ActionTypes';
import type { ParameterFilter } from './reducer';

/** The ledger loads anew, even if the filter is the same. */
export const parameterChangePara = (filter: Partial<ParameterFilter>) => ({
  type: ActionTypes.PARAMETER_CHANGE_PARA,
  filter,
});

export const resetParameterData = () => ({ type: ActionTypes.RESET_PARAMETER_STATE });
