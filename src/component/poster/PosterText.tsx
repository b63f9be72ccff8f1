import { Text, type TextProps } from 'react-native';

/** A poster is a picture for others, so its texts ignore this phone's text size. */
export const PosterText = (props: TextProps) => <Text {...props} allowFontScaling={false} />;
