import type { TextStyle } from 'react-native';

/** Phones need no style for text that doesn't fit its field. */
export const cutText: TextStyle = {};
