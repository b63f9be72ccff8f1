/*
 * Shows one estate in a bottom sheet with a poster button and, for some estates and users, a
 * button that sends a mini program card. The poster button only navigates, handing the next page
 * the estate and the stored contact data. The card button requests an access id, checks that the
 * chat app can take a mini program, records the share and sends the card that cardOf builds around
 * that id. A missing app or a failed share closes the sheet and then shows a toast.
 */
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { sheetSlot } from '@/component/zvComponent/overlays/BottomSheet';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { AppStorage } from '@/core/AppStorage';
import { brand } from '@/core/brand';
import { config } from '@/core/config';
import { granted } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { HouseApi } from '@/data/house/HouseApi';
import type { HouseInfo } from '@/data/house/types';
import { chatShare, type MiniProgramShareCard } from '@/platform/chatShare';
import { ShareButton } from '@/screens/house/posters/ShareButton';
import { scaleSize } from '@/utils/ScreenUtil';

interface SharedEstate {
  cardData: HouseInfo;
  cardId: string;
}

/**
 * Created once when the module loads, so all calls of openShareSheet show through the same slot.
 */
const sheet = sheetSlot();

/** Offers the ways to send an estate to a customer. */
export const openShareSheet = (estate: SharedEstate) =>
  sheet.show((close) => <HouseShareSheet {...estate} close={close} />);

function HouseShareSheet({ cardData, cardId, close }: SharedEstate & { close: () => void }) {
  // The estate must be open to outside display and the user must hold the grant; otherwise the
  // sheet has only the poster button.
  const hasCard = cardData.isShowOutSide && granted('houseDetailShareWeChatMiniBtn');
  return (
    <View style={styles.row}>
      {hasCard && (
        <ShareButton
          icon={AppImages.shareWechat}
          text="微信好友"
          onPress={() => shareWechatMini({ cardData, cardId }, close)}
        />
      )}
      <ShareButton
        icon={AppImages.getImage}
        text="分享海报"
        onPress={() => NavigationService.goPage({ cardData, cardId, userInfo: agent() }, 'ShareNewHouse')}
      />
    </View>
  );
}

/**
 * Runs at each press, so the poster gets the values stored at that moment.
 */
const agent = () => ({
  name: AppStorage.get('name') ?? '',
  photoId: AppStorage.get('photoUrl') ?? '',
  cellPhone: AppStorage.get('cellPhone') ?? '',
});

const shareWechatMini = (estate: SharedEstate, close: () => void) =>
  runAction({
    request: () => HouseApi.getAppletCodePre({ houseId: estate.cardId, type: 0 }),
    changesNothing: true,
    next: async (accessId) => {
      const fail = (text: string) => {
        close();
        Toast.show(text);
      };
      // Checked before the record is saved, so a share that cannot start is not recorded.
      if (!(await chatShare.isInstalled('miniProgram'))) return fail(chatShare.missingText);
      // Not awaited and its failure is swallowed, so that bookkeeping can neither delay nor stop
      // the share.
      HouseApi.saveShareNewHouseRecord().catch(() => undefined);
      chatShare.shareMiniProgram(cardOf(estate, accessId ?? '')).catch(() => fail('分享失败'));
    },
  });

/**
 * An environment not listed here gets 0 in cardOf: 'dev' gives 1, 'test' gives 2, anything else 0.
 */
const programTypes: Record<string, MiniProgramShareCard['miniProgramType']> = { dev: 1, test: 2 };

/**
 * The first picture serves as thumbnail, or the configured one if there is none; both get the
 * small-image suffix. House h1 with access id a1 gives a path with
 * houseId=h1&shareAccessInfoId=a1.
 */
function cardOf({ cardData, cardId }: SharedEstate, accessId: string): MiniProgramShareCard {
  const { name = brand.mark, buildingAdress, image } = cardData;
  const brokerId = AppStorage.get('userId');
  return {
    title: name,
    description: buildingAdress ?? '新房房源',
    userName: config.WECHAT_MINI_PROGRAM,
    webpageUrl: config.DOWNLOAD_PAGE,
    thumbImageUrl: (image?.[0]?.url ?? config.SHARE_THUMBNAIL) + config.IMAGE_SMALL,
    path: `/pagesA/house_details/index?houseId=${cardId}&shareAccessInfoId=${accessId}&brokerId=${brokerId}&scene=1`,
    scene: 0,
    miniProgramType: programTypes[config.APP_ENV] ?? 0,
  };
}

const styles = StyleSheet.create({
  row: { height: scaleSize(200), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
