/*
 * Lays out one points exchange with its buttons below. Whether the record is already handed out
 * decides most of what appears: an open record gets a cancel and a confirm button, while a
 * handed-out one gets a taller card, a struck-through code and name, two more lines, a stamp and a
 * single close button. The card sends no request itself; confirming closes the modal and then
 * calls the callback from its props. It has to be shown through PointsModal, because that is the
 * modal its buttons close.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Stamp } from '@/component/records/Stamp';
import { AppImages } from '@/component/zvComponent/images';
import { useTappingOn } from '@/component/zvComponent/overlays/Overlay';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import type { PointsExchangeRecord } from '@/data/pointsActivity/types';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize, setSpText } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { agentOf, isHandedOut, known } from '../exchangeTexts';
import { PointsModal } from './PointsModal';

interface ExchangeCardProps {
  record: PointsExchangeRecord;
  /** Records that the store has handed out the product. */
  onConfirm: () => void;
}

/** A product that an agent got for points, as shown to the store that hands it out. */
export function ExchangeCard({ record, onConfirm }: ExchangeCardProps) {
  const isTappingOn = useTappingOn('确认核销');
  const isDone = isHandedOut(record);
  // For an open record this is false, which React Native skips in a style array. For a handed-out
  // one it comes last in the array, so its color replaces that of the code and the product name.
  const struck = isDone && styles.struck;
  return (
    <View style={[styles.card, isDone && styles.tall]}>
      <Image source={AppImages.pointsAwardModalWrap} style={StyleSheet.absoluteFill} contentFit="fill" />
      <View style={styles.head}>
        <Text style={styles.label}>兑换码</Text>
        <Text style={[styles.code, struck]}>{known(record.exchangeCode)}</Text>
      </View>
      <View style={styles.body}>
        <Text style={[styles.product, struck]} numberOfLines={2}>
          {known(record.awardName)}
        </Text>
        <Line title="经纪人" text={agentOf(record)} />
        <Line title="门店名称" text={known(record.storeName)} />
        <Line title="兑换时间" text={known(record.operateTime)} />
        {isDone && (
          <>
            <Line title="核销人" text={known(record.verifyUserName)} />
            <Line title="核销时间" text={known(record.verifyTime)} />
          </>
        )}
      </View>
      {isDone && <Stamp word="已核销" style={styles.stamp} />}
      <View style={styles.buttons}>
        <PressableThrottle onPress={PointsModal.hide} style={styles.button}>
          <Text style={styles.cancel}>{isDone ? '关闭' : '取消'}</Text>
        </PressableThrottle>
        {!isDone && (
          <PressableThrottle
            onPress={() => {
              // A true result ends the handler early, so the card stays open and onConfirm isn't
              // called.
              if (isTappingOn()) return false;
              // The card goes away before the callback starts its work. If the request in
              // verify.tsx then fails, the user sees only the error and has to open the exchange
              // again to retry.
              PointsModal.hide();
              onConfirm();
            }}
            style={[styles.button, styles.right]}
          >
            <Text style={styles.confirm}>确认核销</Text>
          </PressableThrottle>
        )}
      </View>
    </View>
  );
}

/**
 * Title and value form a single string, so a value that is too long is cut at its end while the
 * title stays readable.
 */
const Line = ({ title, text }: { title: string; text: string }) => (
  <Text style={styles.line} numberOfLines={1}>{`${title}：${text}`}</Text>
);

/**
 * In the style array, tall follows card and replaces only the height, 740 instead of 640, to make
 * room for the two extra lines. The head is a percentage because the background stretches with the
 * card: 30.5% gives about 195 units of 640 and about 226 of 740. The stamp is placed from the top
 * of the taller card, the only one that shows it.
 */
const styles = StyleSheet.create({
  card: { width: scaleSize(620), height: scaleSize(640) },
  tall: { height: scaleSize(740) },
  head: { height: '30.5%', alignItems: 'center', justifyContent: 'center', gap: scaleSize(8) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  code: { fontSize: setSpText(56), fontWeight: 'bold', color: THEME_COLOR },
  struck: { color: TEXT_COLOR.TEXT_VVV_COLOR, textDecorationLine: 'line-through' },
  body: { flex: 1, paddingTop: scaleSize(36), paddingHorizontal: scaleSize(48), gap: scaleSize(16) },
  product: { fontSize: TEXT_FONTSIZE.TEXT_17_SIZE, fontWeight: 'bold', color: TEXT_COLOR.TEXT_VVI_COLOR },
  line: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  stamp: {
    position: 'absolute',
    right: scaleSize(32),
    top: scaleSize(440),
    width: scaleSize(140),
    height: scaleSize(140),
    opacity: 0.8,
  },
  buttons: {
    height: scaleSize(100),
    flexDirection: 'row',
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  right: { borderLeftWidth: pixelRatio(1), borderLeftColor: LINE_COLOR.LINE_EEEEEE },
  cancel: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  confirm: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: 'bold', color: THEME_COLOR },
});
