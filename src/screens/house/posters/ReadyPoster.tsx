/*
 * Draws what stands below a poster's picture: an estate's name, three figures, type tag and agent
 * strip with QR code, or the agent strip alone. EstateCard turns the card's raw values into texts
 * through posterTexts and passes each to a Figure. It and AgentRow share Agent, which takes the
 * signed-in user from AppStorage rather than from props. Agent returns loose children, so the row
 * around it must supply direction, gap and padding.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages } from '@/component/zvComponent/images';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { useEnum } from '@/core/useEnum';
import type { PosterCard } from '@/data/house/PublicityPosterApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { PosterCode } from './PosterCode';
import { PosterText } from './PosterText';
import { formatRoomInfo, priceText, returnArea } from './posterTexts';

interface EstateCardProps {
  card: PosterCard;
  /** URL of the QR code: undefined while it loads, null if there is none. */
  code?: string | null;
  /**
   * In design units, before scaleSize. If left out, Agent's default of 96 applies.
   */
  avatarSize?: number;
}

/** The lower part of an estate's poster, below the picture. */
export function EstateCard({ card, code, avatarSize }: EstateCardProps) {
  // useEnum gives a lookup function, called at once with the card's type. Without a match, type is
  // undefined and the tag reads 标签.
  const type = useEnum('houseKeeperType')(card.houseKeeperType)?.value;
  // Only a code of null removes the code and its padding. While code is undefined the space stays
  // reserved, so the agent's texts don't move when the URL arrives.
  return (
    <View>
      <PosterText style={styles.name} numberOfLines={1}>
        {card.newHouseName}
      </PosterText>
      <View style={styles.figures}>
        <Figure value={priceText(card.salePrice)} caption="参考均价（元/m²）" isPrice />
        <View style={styles.rule} />
        <Figure value={formatRoomInfo(card.rooms)} caption="居室（居）" isFitted />
        <View style={styles.rule} />
        <Figure value={returnArea(card.minArea, card.maxArea)} caption="建筑面积（m²）" />
      </View>
      <View style={styles.tag}>
        <PosterText style={styles.tagText}>{type ?? '标签'}</PosterText>
      </View>
      <View style={[styles.greyRow, code !== null && styles.besideCode]}>
        <Agent avatarSize={avatarSize} />
        {code !== null && <PosterCode url={code} size={170} style={styles.code} />}
      </View>
    </View>
  );
}

interface FigureProps {
  value: string;
  caption: string;
  /**
   * Changes the colour only; the text must already be formatted.
   */
  isPrice?: boolean;
  /** Makes this figure narrower if there isn't room for all figures. */
  isFitted?: boolean;
}

/**
 * All figures grow to share spare width, but React Native doesn't shrink items by default, so only
 * one with isFitted gives way. In EstateCard that is the room list, which can be long, e.g. "1居 2居
 * 3居 4居". Font scaling is off for the value because its line height is fixed.
 */
const Figure = ({ value, caption, isPrice, isFitted }: FigureProps) => (
  <View style={[styles.figure, isFitted && styles.fitted]}>
    <FittedText style={[styles.value, isPrice && styles.price]} allowFontScaling={false}>
      {value}
    </FittedText>
    <PosterText style={styles.caption} numberOfLines={1}>
      {caption}
    </PosterText>
  </View>
);

/**
 * The agent strip for a poster without an estate: white and 134 high, where EstateCard's is grey
 * and 160 high, and with no room kept for a code.
 */
export const AgentRow = () => (
  <View style={styles.plainRow}>
    <Agent />
  </View>
);

/** The current user, shown as the contact for customers. */
function Agent({ avatarSize = 96 }: { avatarSize?: number }) {
  // The initialiser runs once per mount, so a later change to userData shows only after a remount.
  // If nothing is stored, the empty object leaves each field undefined, which gives the default
  // avatar and blank texts.
  const [user] = useState(
    () =>
      (AppStorage.get('userData') ?? {}) as Partial<
        Record<'onePhotoUrl' | 'photoUrl' | 'name' | 'cellPhone', string>
      >,
  );
  // With || an empty onePhotoUrl also falls back to photoUrl, which ?? would not do.
  const photo = user.onePhotoUrl || user.photoUrl;
  const size = scaleSize(avatarSize);
  // The size suffix is added only to an existing photo; otherwise the text "undefined" would
  // become part of a URL and hide the missing photo from FallbackImage.
  return (
    <>
      <FallbackImage
        isCaptured
        url={photo && photo + config.IMAGE_XSMALL}
        imageSource={AppImages.defaultAvatar}
        imageStyle={{ width: size, height: size, borderRadius: size / 2 }}
      />
      <View style={styles.agentTexts}>
        <PosterText style={styles.agentName} numberOfLines={1}>
          {user.name}
        </PosterText>
        <PosterText style={styles.phone}>{user.cellPhone}</PosterText>
      </View>
    </>
  );
}

/**
 * Without "as const", 'row' and 'center' would widen to string, and the styles that spread this
 * object would no longer type-check.
 */
const row = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: scaleSize(16),
  paddingHorizontal: scaleSize(28),
} as const;

/**
 * In figures, a value line of 38 and a caption of 28 fill 66 of the 70 units, and space-between
 * puts the other 4 between them. besideCode replaces only the right padding: the left stays at 28,
 * while 210 on the right keeps the texts clear of the code, which is placed absolutely 24 from the
 * edge. The code's negative top lifts it 82 above the grey strip.
 */
const styles = StyleSheet.create({
  name: {
    height: scaleSize(76),
    marginHorizontal: scaleSize(24),
    lineHeight: scaleSize(76),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  figures: {
    height: scaleSize(70),
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
  },
  rule: { width: StyleSheet.hairlineWidth, height: scaleSize(64), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  figure: { flexGrow: 1, height: '100%', justifyContent: 'space-between' },
  fitted: { flexShrink: 1 },
  value: {
    lineHeight: scaleSize(38),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  price: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
  caption: {
    lineHeight: scaleSize(28),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  tag: {
    height: scaleSize(34),
    marginLeft: scaleSize(24),
    marginBottom: scaleSize(24),
    paddingHorizontal: scaleSize(12),
    alignSelf: 'flex-start',
    justifyContent: 'center',
    borderRadius: scaleSize(4),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  tagText: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  greyRow: { ...row, height: scaleSize(160), backgroundColor: BACKGROUND_COLOR.BACKGROUND_V_COLOR },
  besideCode: { paddingRight: scaleSize(210) },
  plainRow: { ...row, height: scaleSize(134), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  agentTexts: { flex: 1, gap: scaleSize(8) },
  agentName: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  code: { position: 'absolute', right: scaleSize(24), top: -scaleSize(82) },
});
