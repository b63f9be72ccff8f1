import type { TextStyle } from 'react-native';

/** The look of a field's text that is too long for it: phones end it by themselves. */
export const cutText: TextStyle = {};
