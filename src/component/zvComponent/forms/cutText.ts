import type { TextStyle } from 'react-native';

/** Style for text that doesn't fit its field. Phones add "…" by themselves. */
export const cutText: TextStyle = {};
