import { Text, type TextProps } from 'react-native';

/** One line of text that shrinks to fit, so that no digit of an amount is cut. */
export const FittedText = (props: TextProps) => <Text {...props} numberOfLines={1} adjustsFontSizeToFit />;
