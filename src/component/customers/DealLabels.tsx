import { StyleSheet, Text, View } from 'react-native';
import type { CustomerListItem } from '@/state/customerList/types';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Says what kinds of deals a customer has closed. */
export function DealLabels({ dealTrade, dealRent, dealNew }: CustomerListItem) {
  const kinds = [dealTrade && '二手', dealRent && '租赁', dealNew && '新房'].filter(Boolean);
  if (kinds.length === 0) return null;
  return (
    <View style={styles.strip}>
      <Text style={[styles.text, styles.head]}>成交</Text>
      <Text style={styles.text}>{kinds.join('、')}</Text>
    </View>
  );
}

const RED = TEXT_COLOR.TEXT_RED_VIII_COLOR;

const styles = StyleSheet.create({
  strip: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    marginTop: scaleSize(12),
    borderWidth: pixelRatio(1),
    borderColor: RED,
    borderRadius: scaleSize(8),
    overflow: 'hidden',
  },
  text: {
    paddingHorizontal: scaleSize(12),
    lineHeight: scaleSize(34),
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: RED,
  },
  head: { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR, backgroundColor: RED },
});
