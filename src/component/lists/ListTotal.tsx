/*
 * Shows a caption and a count with its unit on one line, which stays empty until the count is
 * known.
 */
import { StyleSheet, Text } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface ListTotalProps {
  caption?: string;
  /** Undefined until the list has loaded. */
  total: number | undefined;
}

/**
 * Only undefined hides the text; a total of 0 is a result and shows as 总数0个.
 */
export const ListTotal = ({ caption = '总数', total }: ListTotalProps) => (
  <Text style={styles.text} numberOfLines={1}>
    {total !== undefined && (
      <>
        {caption}
        <Text style={styles.number}>{total}</Text>个
      </>
    )}
  </Text>
);

const styles = StyleSheet.create({
  text: {
    flexShrink: 1,
    marginLeft: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  number: { color: THEME_COLOR },
});
