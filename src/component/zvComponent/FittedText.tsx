import { Text, type TextProps } from 'react-native';

/** One line that shrinks where it has too little room, so that no digit of an amount is lost. */
export const FittedText = (props: TextProps) => <Text {...props} numberOfLines={1} adjustsFontSizeToFit />;
