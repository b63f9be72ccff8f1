import type { ComponentRef, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { offerSettings } from '@/core/offerSettings';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { saveToAlbum } from '@/platform/album';
import { captureView } from '@/platform/captureView';
import { type ChatScene, chatShare } from '@/platform/chatShare';
import { windowInsets } from '@/platform/windowInsets';
import { HouseApi } from '@/state/house/HouseApi';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/utils/ThemeTokens';
import { ShareButton } from './ShareButton';

/** Posters that the agent puts together, and those that come ready-made. */
const presets = {
  own: {
    format: 'jpg',
    texts: ['分享给微信好友', '分享到朋友圈', '本地保存'],
    saveIcon: 'shareSave',
    settingsText: '确认',
    savingText: '',
    onSaved: Toast.show,
    onFailed: Toast.show,
  },
  ready: {
    format: 'png',
    texts: ['分享到微信', '分享朋友圈', '下载海报'],
    saveIcon: 'getImage',
    settingsText: '确定',
    savingText: '保存中...',
    onSaved: Toast.success,
    onFailed: Toast.fail,
  },
} as const;

interface PosterActionsProps {
  kind: keyof typeof presets;
  /** The view that becomes the picture. */
  poster: RefObject<ComponentRef<typeof View> | null>;
  /** Only a poster with a code brings customers whose way is recorded. */
  hasCode: boolean;
}

/** The bar that sends a poster to the chats or saves it. */
export function PosterActions({ kind, poster, hasCode }: PosterActionsProps) {
  const { format, texts, saveIcon, settingsText, savingText, onSaved, onFailed } = presets[kind];

  const record = () => {
    if (hasCode) HouseApi.saveShareNewHouseRecord().catch(() => undefined);
  };

  const share = async (scene: ChatScene) => {
    if (!(await chatShare.isInstalled('image'))) return Toast.show('您尚未安装微信');
    const imageUrl = await captureView(poster, format).catch(() => undefined);
    if (!imageUrl) return onFailed('生成海报失败');
    record();
    // The chat app itself tells what became of it.
    chatShare.shareImage({ imageUrl, scene }).catch(() => undefined);
  };

  const save = async () => {
    if (savingText) Toast.loading(savingText);
    try {
      await saveToAlbum(await captureView(poster, format));
      record();
      onSaved('保存成功');
    } catch {
      onFailed('保存失败');
    }
  };

  const askAndSave = () =>
    PermissionUtil.checkMultiplePermission(permissions.savePhotos, '请开启相册存储权限', save, () =>
      offerSettings('相册存储', settingsText),
    );

  return (
    <View style={styles.bar}>
      <ShareButton icon={AppImages.shareWechat} text={texts[0]} onPress={() => share(0)} />
      <ShareButton icon={AppImages.shareFriends} text={texts[1]} onPress={() => share(1)} />
      <ShareButton icon={AppImages[saveIcon]} text={texts[2]} onPress={askAndSave} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingBottom: windowInsets.bottom,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
