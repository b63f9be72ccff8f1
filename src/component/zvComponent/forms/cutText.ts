import type { TextStyle } from 'react-native';

/** For text that doesn't fit its field. Only browsers need a style. */
export const cutText: TextStyle = {};
