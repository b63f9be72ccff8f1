/*
 * Offers the three things to do with a poster: send it to a friend, post it for everyone, or save
 * it to the album. The poster's view is turned into a picture at the moment of the tap, so the
 * buttons wait until the images inside it have loaded, and a retry bar replaces them if loading
 * fails. Texts, picture format and messages depend on the kind of poster, while the steps are the
 * same for both.
 */
import type { ComponentRef, RefObject } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { sharePicture } from '@/component/sharePicture';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useBusy } from '@/component/zvComponent/useBusy';
import { offerSettings } from '@/core/offerSettings';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { HouseApi } from '@/data/house/HouseApi';
import { saveToAlbum } from '@/platform/album';
import type { useCapturedImages } from '@/platform/CapturedImage';
import { captureView } from '@/platform/captureView';
import type { ChatScene } from '@/platform/chatShare';
import { windowInsets } from '@/platform/windowInsets';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { SHARE_HEIGHT, ShareButton } from './ShareButton';

/** `own` is for posters that agents design themselves, `ready` for ready-made ones. */
const presets = {
  own: {
    format: 'jpg',
    texts: ['分享给微信好友', '分享到朋友圈', '本地保存'],
    saveIcon: 'shareSave',
    settingsText: '确认',
    onSaved: Toast.show,
    onFailed: Toast.show,
  },
  ready: {
    format: 'png',
    texts: ['分享到微信', '分享朋友圈', '下载海报'],
    saveIcon: 'getImage',
    settingsText: '确定',
    onSaved: Toast.success,
    onFailed: Toast.fail,
  },
} as const;

interface PosterActionsProps {
  kind: keyof typeof presets;
  /** The view that becomes the picture. */
  poster: RefObject<ComponentRef<typeof View> | null>;
  /**
   * Must come from the same `useCapturedImages` call whose `watch` is given to the
   * `CapturedImages` around the poster; otherwise the buttons would follow other images than those
   * being captured.
   */
  images: ReturnType<typeof useCapturedImages>;
  /** Sharing or saving a poster with a QR code is recorded. */
  hasCode: boolean;
}

/** Buttons to share or save a poster. They are disabled until its images have loaded. */
export function PosterActions({ kind, poster, images, hasCode }: PosterActionsProps) {
  // `as const` on the presets keeps `saveIcon` a literal key, so it can index `AppImages`, and
  // makes `texts` a tuple of exactly three.
  const { format, texts, saveIcon, settingsText, onSaved, onFailed } = presets[kind];

  // Not awaited, and a failure is ignored, so recording neither delays nor spoils the sharing or
  // saving.
  const record = () => {
    if (hasCode) HouseApi.saveShareNewHouseRecord().catch(() => undefined);
  };

  // Recording is tied to `onCaptured`, so it depends on the picture having been made and not on
  // what happens in the chat app.
  const share = (scene: ChatScene) =>
    sharePicture({
      view: poster,
      format,
      scene,
      onCaptured: record,
      onFailed: () => onFailed('生成海报失败'),
    });

  // Each button has its own `useBusy`, whose first result isn't needed here.
  const [, shareWithFriend] = useBusy(() => share(0));
  const [, shareWithAll] = useBusy(() => share(1));

  // The order matters: capture, write to the album, then record and report. If capturing or
  // writing throws, the remaining steps are skipped and the failure message is shown, so a poster
  // that wasn't saved isn't recorded.
  const save = async () => {
    Toast.loading('保存中...');
    try {
      await saveToAlbum(await captureView(poster, format));
      record();
      onSaved('保存成功');
    } catch {
      onFailed('保存失败');
    }
  };

  // `save` is handed over as a callback of the permission check, not called here. The other
  // callback offers the settings.
  const [, askAndSave] = useBusy(() =>
    PermissionUtil.checkMultiplePermission(permissions.savePhotos, '请开启相册存储权限', save, () =>
      offerSettings('相册存储', settingsText),
    ),
  );

  // Has to stay below the hooks: returning before them would change their number between renders,
  // which React forbids.
  if (images.haveFailed)
    return (
      <Touchable style={styles.bar} onPress={images.retry} accessibilityRole="button">
        <Text style={styles.failure}>图片加载失败，点击重新加载</Text>
      </Touchable>
    );
  // A capture taken earlier would have blank places where images are still loading.
  const disabled = !images.areLoaded;
  return (
    <View style={styles.bar}>
      <ShareButton
        icon={AppImages.shareWechat}
        text={texts[0]}
        disabled={disabled}
        onPress={shareWithFriend}
      />
      <ShareButton icon={AppImages.shareFriends} text={texts[1]} disabled={disabled} onPress={shareWithAll} />
      <ShareButton icon={AppImages[saveIcon]} text={texts[2]} disabled={disabled} onPress={askAndSave} />
    </View>
  );
}

/**
 * The failure text is one line of `SHARE_HEIGHT`, which centres it vertically without padding.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingBottom: windowInsets.bottom,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  failure: {
    flex: 1,
    textAlign: 'center',
    lineHeight: SHARE_HEIGHT,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: THEME_COLOR,
  },
});
