/*
 * Draws the head of the visitor page: avatar, name, a phone line and two figures. isCustomer
 * decides whether PhoneLine is rendered at all, and PhoneLine in turn checks whether there is a
 * number to show and copy. Everything comes from the visitor passed in, without state or requests.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { copyText } from '@/component/zvComponent/overlays/copyText';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import type { VisitorRecord } from '@/data/customer/VisitorApi';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { isCustomer } from './useVisitor';

/** The visitor's details. Hides phone number and call count if the visitor is already a customer. */
export const VisitorSummary = ({ visitor }: { visitor: VisitorRecord }) => (
  <View style={styles.card}>
    <View style={styles.person}>
      <Image source={AppImages.defaultAvatar} style={styles.avatar} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {visitor.nickName}
        </Text>
        {!isCustomer(visitor) && <PhoneLine {...visitor} />}
      </View>
    </View>
    <SeparatorLine />
    <View style={styles.figures}>
      <Figure caption="扫码次数" value={visitor.shareOpenNumber} />
      <Figure caption="浏览时长" value={visitor.scanTime} />
    </View>
  </View>
);

/**
 * Number, copy button and divider appear together or not at all, so the divider cannot stand alone
 * before the call count. The count is shown in both cases, and a missing callNum reads 0. The
 * inner Text changes only the colour; size and line height come from the grey Text around it.
 */
const PhoneLine = ({ phone, callNum }: VisitorRecord) => (
  <View style={styles.line}>
    {!!phone && (
      <>
        <Text style={styles.grey}>{phone}</Text>
        <PressableIcon
          icon={AppImages.visitorManagerCopy}
          label="复制手机号码"
          size={scaleSize(32)}
          onPress={() => copyText(phone)}
        />
        <View style={styles.divider} />
      </>
    )}
    <Text style={styles.grey}>
      拨打<Text style={styles.calls}>{callNum ?? 0}</Text>次
    </Text>
  </View>
);

/**
 * Only null and undefined become 0; a string is shown as it comes.
 */
const Figure = ({ caption, value }: { caption: string; value?: string | number | null }) => (
  <View style={styles.figure}>
    <Text style={styles.value}>{value ?? 0}</Text>
    <Text style={styles.grey}>{caption}</Text>
  </View>
);

/**
 * The thick bottom border of card has a background colour, so it looks like a gap before the
 * content that follows. The avatar's radius of 56 is half its size of 112, which makes it a
 * circle. figure has flex 1, so the two figures share the width equally.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: scaleSize(16),
    borderBottomColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24), padding: scaleSize(24) },
  avatar: { width: scaleSize(112), height: scaleSize(112), borderRadius: scaleSize(56) },
  texts: { flex: 1, gap: scaleSize(8) },
  name: {
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    lineHeight: scaleSize(50),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  grey: {
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    lineHeight: scaleSize(38),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  divider: { width: pixelRatio(1), height: scaleSize(24), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  calls: { color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  figures: { flexDirection: 'row', paddingVertical: scaleSize(24) },
  figure: { flex: 1, alignItems: 'center', gap: scaleSize(8) },
  value: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(48),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
