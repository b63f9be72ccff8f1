export type ParameterTypes = 'PARAMETER_CHANGE_PARA' | 'RESET_PARAMETER_STATE';
