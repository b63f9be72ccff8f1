/*
 * Shows an exchange code in large, selectable text above a button that copies it. The button also
 * closes PointsModal, so the card belongs inside that modal.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { copyExchangeCode } from '../copyExchangeCode';
import { FestiveButton } from './FestiveButton';
import { PointsModal } from './PointsModal';

/** The code with which the user gets the product from a store. */
export const ExchangeCode = ({ code }: { code: string }) => (
  <View style={styles.card}>
    <Image source={AppImages.pointsExchangeModalWrap} style={styles.head} contentFit="fill" />
    <Text style={styles.title}>您的兑换码为</Text>
    <Text style={styles.code} selectable>
      {code}
    </Text>
    <FestiveButton
      text="复制兑换码"
      style={styles.button}
      onPress={() => {
        // The handler holds the code in its closure, so the code can still be copied after the
        // modal has been told to close.
        PointsModal.hide();
        copyExchangeCode(code);
      }}
    />
  </View>
);

/**
 * The card has no fixed height and grows with its content. The head picture repeats the card's
 * width of 580, so the two have to change together.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSize(580),
    alignItems: 'center',
    paddingBottom: scaleSize(48),
    borderRadius: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  head: { width: scaleSize(580), height: scaleSize(220) },
  title: { marginTop: scaleSize(32), fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  code: {
    marginVertical: scaleSize(24),
    fontSize: setSpText(64),
    fontWeight: 'bold',
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
  button: { width: scaleSize(460), height: scaleSize(92) },
});
