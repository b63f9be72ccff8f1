import { Text, type TextProps } from 'react-native';

/** A poster is a picture for others, so its texts ignore the text size set on this phone. */
export const PosterText = (props: TextProps) => <Text {...props} allowFontScaling={false} />;
