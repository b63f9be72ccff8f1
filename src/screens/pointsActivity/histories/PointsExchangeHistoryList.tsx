/*
 * Lists the user's exchanges with a product picture and an exchange code. Both `Product` and
 * `Code` ask `isHandedOut` about the record: an open exchange has a bright picture and a code that
 * can be copied, a completed one a dimmed picture with a label and a plain grey code. Loading and
 * paging are left to `HistoryPage`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import type { PointsExchangeRecord } from '@/data/pointsActivity/types';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { copyExchangeCode } from '../copyExchangeCode';
import { isHandedOut } from '../exchangeTexts';
import { HistoryPage } from './HistoryPage';
import { HistoryRow } from './HistoryRow';

/**
 * The record is spread into `Product` and `Code`, so its fields are their props.
 */
export default function PointsExchangeHistoryList() {
  return (
    <HistoryPage
      title="兑换记录"
      request={PointsActivityApi.pointActivityExchangeList}
      skeleton="messageNotice"
      emptyText="您还没有兑换记录"
      renderRow={(record) => (
        <HistoryRow title={record.awardName} time={record.operateTime} leading={<Product {...record} />}>
          <Code {...record} />
        </HistoryRow>
      )}
    />
  );
}

/**
 * The image fills the box, and the label comes after it so that it is drawn on top. Without a
 * picture address the source stays undefined and the grey background shows; appending the size
 * suffix to null would give a false address.
 */
const Product = (record: PointsExchangeRecord) => (
  <View style={styles.picture}>
    <Image
      source={record.awardImgUrl ? { uri: record.awardImgUrl + config.IMAGE_SMALL } : undefined}
      style={[StyleSheet.absoluteFill, isHandedOut(record) && styles.dimmed]}
    />
    {isHandedOut(record) && <Text style={styles.done}>已兑换</Text>}
  </View>
);

/**
 * An open exchange without a code can still be tapped: `copyExchangeCode` then shows a toast.
 */
function Code(record: PointsExchangeRecord) {
  const { exchangeCode } = record;
  // Returning here leaves a code that has been used without a button or copy icon.
  if (isHandedOut(record)) return <Text style={styles.code}>{exchangeCode}</Text>;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityHint="复制兑换码"
      hitSlop={12}
      style={styles.copy}
      onPress={() => copyExchangeCode(exchangeCode)}
    >
      <Text style={[styles.code, styles.openCode]}>{exchangeCode}</Text>
      <Image source={AppImages.copyOrangeIcon} style={styles.icon} />
    </Touchable>
  );
}

/**
 * `openCode` overrides the grey of `code`, so it must come later in the style array.
 */
const styles = StyleSheet.create({
  picture: {
    width: scaleSize(120),
    height: scaleSize(120),
    justifyContent: 'center',
    borderRadius: scaleSize(12),
    backgroundColor: '#EEEEEE',
    overflow: 'hidden',
  },
  dimmed: { opacity: 0.5 },
  done: {
    paddingVertical: scaleSize(6),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: '#FFFFFF',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  copy: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  code: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  openCode: { fontWeight: 'bold', color: THEME_COLOR },
  icon: { width: scaleSize(32), height: scaleSize(32) },
});
