import type { ComponentRef, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog } from '@/component/zvComponent/Dialog';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/Toast';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { saveToAlbum } from '@/platform/album';
import { captureView } from '@/platform/captureView';
import { type ChatScene, chatShare } from '@/platform/chatShare';
import { permissionService } from '@/platform/permissions';
import { HouseApi } from '@/state/house/HouseApi';
import { Device } from '@/utils/Device';
import { scaleSize } from '@/utils/ScreenUtil';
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
    try {
      const imageUrl = await captureView(poster, format);
      record();
      await chatShare.shareImage({ imageUrl, scene });
    } catch {
      // The chat app itself tells what became of it.
    }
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
      Dialog.show({
        type: 'confirm',
        title: '提示',
        content: '请前往设置中打开相册存储权限',
        rightText: settingsText,
        onConfirm: () => {
          Dialog.hide();
          permissionService.openSettings();
        },
      }),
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
    paddingBottom: Device.isiOSX_pro ? scaleSize(68) : 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#EEEEEE',
    backgroundColor: '#FFFFFF',
  },
});
