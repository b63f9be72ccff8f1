/*
 * Shows a small bordered strip with a red head and the kinds of closed deals beside it, or nothing
 * if there are none.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { CustomerListItem } from '@/data/customer/types';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Shows what kinds of deals a customer has closed. */
export function DealLabels({ dealTrade, dealRent, dealNew }: CustomerListItem) {
  // Flags that aren't set leave falsy entries, which `filter(Boolean)` removes. With `dealTrade`
  // and `dealNew` set, the strip reads "二手、新房".
  const kinds = [dealTrade && '二手', dealRent && '租赁', dealNew && '新房'].filter(Boolean);
  // Without this, customers without deals would get a strip with only its head.
  if (kinds.length === 0) return null;
  return (
    <View style={styles.strip}>
      <View style={[styles.part, styles.head]}>
        <Text style={[styles.text, styles.headText]}>成交</Text>
      </View>
      <View style={styles.part}>
        <Text style={styles.text}>{kinds.join('、')}</Text>
      </View>
    </View>
  );
}

/**
 * Border, text and head share this colour, so the head's own text needs `headText`.
 */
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
  part: { minHeight: scaleSize(34), paddingHorizontal: scaleSize(12), justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: RED },
  head: { backgroundColor: RED },
  headText: { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
});
