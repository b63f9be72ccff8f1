import type { TextStyle } from 'react-native';

/** A browser cuts a letter in two unless it is told to end the text with "…". */
export const cutText = { textOverflow: 'ellipsis' } as TextStyle;
