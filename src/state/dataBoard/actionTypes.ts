/**
 * Names two of the action types that the data board's reducer handles.
 */
export type DataBoardTypes = 'DATA_BOARD_CHANGE_PARA' | 'DATA_BOARD_CLEAR_INFO';
