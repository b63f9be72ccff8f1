import { Text, type TextProps } from 'react-native';

/** A poster is a picture that others receive: its texts don't follow the text size of this phone. */
export const PosterText = (props: TextProps) => <Text {...props} allowFontScaling={false} />;
