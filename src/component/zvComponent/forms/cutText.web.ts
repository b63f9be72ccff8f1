import type { TextStyle } from 'react-native';

/** Ends text that doesn't fit its field with "…". Browsers would cut through a letter. */
export const cutText = { textOverflow: 'ellipsis' } as TextStyle;
