/*
 * Draws the card that `StoreQRcode` shows on screen and also renders a second time for its
 * picture. The card keeps no state: the store supplies the text and the code's URL, and `onRetry`
 * decides whether a retry panel lies over the code. All its pictures are `CapturedImage`s, so the
 * page around it can follow their loading.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { StoreDetail } from '@/data/partner/store/types';
import { CapturedImage } from '@/platform/CapturedImage';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface StoreCodeCardProps {
  /**
   * `qrUrl` may be empty. The image then gets no source, but its fixed style keeps the square
   * free, so the layout stays the same.
   */
  store: StoreDetail;
  /** Set only if the QR code or another picture on the card is missing. */
  onRetry?: () => void;
}

/** A store's name, address and QR code. */
export const StoreCodeCard = ({ store, onRetry }: StoreCodeCardProps) => (
  <View style={styles.card}>
    <CapturedImage source={AppImages.storeCodeBgImg} style={StyleSheet.absoluteFill} contentFit="fill" />
    <CapturedImage source={AppImages.storeHeaderIcon} style={styles.icon} />
    <Text style={styles.name}>{store.name}</Text>
    <Text style={styles.address}>{store.address}</Text>
    <View>
      <CapturedImage
        source={store.qrUrl ? { uri: store.qrUrl } : undefined}
        style={styles.code}
        accessibilityLabel="门店二维码"
      />
      {onRetry && (
        <Touchable accessibilityRole="button" style={styles.failed} onPress={onRetry}>
          <Text style={styles.retry}>二维码加载失败，点击重试</Text>
        </Touchable>
      )}
    </View>
  </View>
);

/**
 * `card` has a minimum height, not a fixed one, so a long name or address makes it grow, and the
 * absolutely filled background grows with it. `failed` fills the view around the code, whose size
 * comes from `code`, and its opaque colour hides the image below.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: scaleSize(900),
    alignItems: 'center',
    paddingTop: scaleSize(72),
    paddingHorizontal: scaleSize(48),
    paddingBottom: scaleSize(48),
  },
  icon: { width: scaleSize(120), height: scaleSize(120), marginTop: scaleSize(48) },
  name: {
    marginTop: scaleSize(24),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  address: {
    marginTop: scaleSize(12),
    marginBottom: scaleSize(24),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  code: { width: scaleSize(440), height: scaleSize(440) },
  failed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F5F5F5',
  },
  retry: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
});
