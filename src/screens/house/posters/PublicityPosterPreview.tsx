/*
 * Shows a finished publicity picture in a PosterPage, with one of two lower parts chosen by
 * whether the card has a newHouseId. With an id, usePosterCode fetches a QR code, and EstateCard
 * draws the estate's figures, the agent and that code. Without one no code is requested, and a
 * checkbox in the footer decides whether AgentRow is added below the picture. The route parameters
 * supply all the poster data, so only the code is loaded here.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useParams } from '@/core/hooks';
import type { PosterCard } from '@/data/house/PublicityPosterApi';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { PosterPage } from './PosterPage';
import { AgentRow, EstateCard } from './ReadyPoster';
import { usePosterCode } from './usePosterCode';

/** A poster with the user's contact details. On a poster without an estate, they are optional. */
export default function PublicityPosterPreview() {
  const { imgUrl, title = '海报', cardData = {} } = useParams('PublicityPosterPreview') ?? {};
  const card = cardData as PosterCard;
  // Called before the branch below, since hooks must run in the same order on every render.
  // Without an id, isWanted is false, so the result is null and nothing is requested.
  const code = usePosterCode(card.newHouseId ?? '', !!card.newHouseId);
  const [isShowPersonalInfo, setShowPersonalInfo] = useState(false);

  // EstateCard gets the raw code because undefined (loading) and null (none) look different there;
  // for hasCode both count as false.
  if (card.newHouseId) {
    return (
      <PosterPage title={title} picture={imgUrl} hasCode={!!code}>
        <EstateCard card={card} code={code} />
      </PosterPage>
    );
  }
  return (
    <PosterPage
      title={title}
      picture={imgUrl}
      hasCode={false}
      footer={
        <PersonalInfoSwitch
          isOn={isShowPersonalInfo}
          onPress={() => setShowPersonalInfo(!isShowPersonalInfo)}
        />
      }
    >
      {isShowPersonalInfo && <AgentRow />}
    </PosterPage>
  );
}

const PersonalInfoSwitch = ({ isOn, onPress }: { isOn: boolean; onPress: () => void }) => (
  <Touchable style={styles.switch} onPress={onPress} role="checkbox" aria-checked={isOn}>
    <Image
      source={isOn ? AppImages.commonSelectBlueIcon : AppImages.commonUnselectTransparentIcon}
      style={styles.tick}
    />
    <Text style={styles.text}>是否展示人员信息</Text>
  </Touchable>
);

/**
 * alignSelf keeps the touch area as wide as its content instead of the whole footer.
 */
const styles = StyleSheet.create({
  switch: {
    height: scaleSize(96),
    marginLeft: scaleSize(48),
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
  },
  tick: { width: scaleSize(36), height: scaleSize(36) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
