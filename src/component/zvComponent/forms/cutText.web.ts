import type { TextStyle } from 'react-native';

/** Browsers would cut through a letter instead of ending the text with "…". */
export const cutText = { textOverflow: 'ellipsis' } as TextStyle;
