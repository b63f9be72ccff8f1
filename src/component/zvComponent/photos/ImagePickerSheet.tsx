import { StyleSheet, Text, View } from 'react-native';
import { CommonApi, type Transfer } from '@/core/CommonApi';
import { navigationRef } from '@/core/NavigationService';
import { jumpToSetting, offerSettings } from '@/core/offerSettings';
import { currentRouteKey } from '@/core/openPages';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { trackUpload } from '@/core/pendingUploads';
import { type Photo, pickPhotos, preparePhoto, takePhoto } from '@/platform/album';
import { deviceInfo } from '@/platform/deviceInfo';
import { files, formFile } from '@/platform/files';
import { Device } from '@/utils/Device';
import { limitConcurrency } from '@/utils/limitConcurrency';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { isGivenUp, type useUploads } from '../forms/useUploads';
import { sheetSlot } from '../overlays/BottomSheet';
import { Toast } from '../overlays/Toast';
import { SeparatorLine } from '../SeparatorLine';
import { Touchable } from '../Touchable';

export interface StoredImage {
  path: string;
  id: string;
}

interface ImageList<Entry> {
  /** The caller's images. The array isn't changed. */
  imageArray?: Entry[];
  /** Receives a new array: the caller's images and the uploaded ones. */
  callBackFun?: (images: Entry[]) => void;
}

export type ImagePickerOptions = {
  /** "uploadImage", the default, offers camera and album. */
  type?: string;
  /** The sheet's buttons. By default, `type` decides which ones it has. */
  modalBtnArr?: SheetButton[] | null;
  /** The maximum number of images, including those in `imageArray`. */
  limitNum?: number;
  /** Lets the user choose only one image, and crop it. */
  isPictureClipping?: boolean;
  croppingWidth?: number;
  croppingHeight?: number;
  /** Uploads the images and shows the progress. By default, a toast covers the page during the upload. */
  upload?: ReturnType<typeof useUploads>['upload'];
  /** Replace the usual texts if the camera or the album can't be used. */
  permissionTexts?: {
    /** Comes before the permission's name, as in "请开启相册权限". */
    request: string;
    /** The button that leads to the phone's settings. */
    settings: string;
  };
} & (
  | ({ isBackImageId?: false } & ImageList<string>)
  // With `isBackImageId`, the images contain the ids of the stored files, too.
  | ({ isBackImageId: true } & ImageList<StoredImage>)
);

interface SheetButton {
  text: string;
  onPress: (options: ImagePickerOptions) => void;
}

const CAMERA = 1;
const ALBUM = 2;
const MAX_BYTES = 10485760;
const quality = Device.isAndroid ? 0.8 : 0.7;

const buttonsByType: Record<string, SheetButton[]> = {
  uploadImage: [
    { text: '拍照', onPress: (options) => checkPermission(CAMERA, options) },
    { text: '相册', onPress: (options) => checkPermission(ALBUM, options) },
  ],
};

const sheet = sheetSlot();

/** Lets the user take or choose images, and uploads them. */
export const ImagePickerSheet = {
  show(options: ImagePickerOptions = {}) {
    const buttons = options.modalBtnArr ?? buttonsByType[options.type ?? 'uploadImage'] ?? [];
    sheet.show((close) => (
      <>
        {buttons.map(({ text, onPress }) => (
          <View key={text}>
            <Row text={text} onPress={() => onPress(options)} />
            <SeparatorLine type={1} />
          </View>
        ))}
        <View style={styles.band} />
        <Row text="取消" onPress={close} />
      </>
    ));
  },
  hide: sheet.hide,
  checkPermission,
  jumpToSetting,
};

const Row = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable style={styles.row} accessibilityRole="button" onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

/** Opens the camera (kind 1) or the album once the user has given permission. */
function checkPermission(kind: number, options: ImagePickerOptions) {
  const isCamera = kind === CAMERA;
  const source = isCamera ? (Device.isAndroid ? '相机和相册' : '相机') : '相册';
  PermissionUtil.checkMultiplePermission(
    isCamera ? permissions.useCamera : permissions.useAlbum,
    `${options.permissionTexts?.request ?? '请您开启'}${source}权限`,
    () => {
      sheet.hide();
      // A camera or an album that fails to open counts as cancelled.
      (isCamera ? openCamera(options) : openAlbum(options)).catch(() => undefined);
    },
    () => {
      sheet.hide();
      offerSettings(source, options.permissionTexts?.settings);
    },
  );
}

/**
 * Covers the page with a toast while photos are read. The page's form can't be submitted meanwhile, even if
 * another toast replaces this one.
 */
export function coverPage() {
  const end = trackUpload({ page: currentRouteKey(), isSent: () => true });
  const hide = Toast.loading('处理中，请稍后...');
  return () => {
    end();
    hide();
  };
}

async function openCamera(options: ImagePickerOptions) {
  const page = currentRouteKey();
  const photo = await takePhoto({ cover: coverPage });
  if (photo && page === currentRouteKey()) await cropOrUpload([photo], options);
}

async function openAlbum(options: ImagePickerOptions) {
  // Huawei's album can't return several images.
  const isSingle = options.isPictureClipping || deviceInfo.brand === 'HUAWEI';
  const limit = isSingle ? 1 : Math.max(1, roomIn(options));
  const page = currentRouteKey();
  const photos = await pickPhotos({ limit, cover: coverPage });
  if (photos.length > 0 && page === currentRouteKey()) await cropOrUpload(photos, options);
}

async function cropOrUpload(photos: Photo[], options: ImagePickerOptions) {
  const [photo] = photos;
  if (!options.isPictureClipping || !photo) return upload(photos, options);
  const { cropPhoto } = await import('./ImageCropper');
  const { croppingWidth: width = 400, croppingHeight: height = 300 } = options;
  const uri = await cropPhoto(photo.uri, { width, height }, quality).catch(() => {
    Toast.show('图片无法读取');
  });
  if (uri) await upload([{ uri, size: 0 }], options);
}

const roomIn = ({ limitNum = 1, imageArray = [] }: ImagePickerOptions) => limitNum - imageArray.length;

async function upload(photos: Photo[], options: ImagePickerOptions) {
  const room = roomIn(options);
  if (room <= 0) return Toast.show(`最多上传${options.limitNum ?? 1}张图片`);
  const outcomes = await (options.upload ?? uploadUnderToast)(photos.slice(0, room), uploadPhoto);
  const stored = outcomes.flatMap((outcome) => (outcome.status === 'fulfilled' ? (outcome.value ?? []) : []));
  const fault = faultOf(outcomes);
  if (fault) Toast.show(fault);
  else if (photos.length > room) Toast.show(`最多上传${options.limitNum ?? 1}张图片`);
  if (stored.length === 0) return;

  const images = stored.map(({ httpPath, id }) => ({ path: httpPath, id }));
  if (options.isBackImageId) options.callBackFun?.([...(options.imageArray ?? []), ...images]);
  else options.callBackFun?.([...(options.imageArray ?? []), ...images.map(({ path }) => path)]);
}

/** Covers the page with a toast while photos upload. Leaving the page aborts the upload. */
async function uploadUnderToast<Stored>(
  photos: Photo[],
  send: (photo: Photo, transfer: Transfer) => Promise<Stored>,
) {
  const hideLoading = Toast.loading('上传中...');
  const source = new AbortController();
  const page = currentRouteKey();
  const unfollow = navigationRef.addListener('state', () => {
    if (page !== currentRouteKey()) source.abort();
  });
  const outcomes = await Promise.allSettled(photos.map((photo) => send(photo, { source })));
  unfollow();
  hideLoading();
  return outcomes;
}

/** A photo that can't be uploaded, with the reason. */
class Unfit extends Error {}
const TOO_LARGE = '超过10M';

/** Uploads two at a time: more would be too slow on a weak network. */
const takeTurn = limitConcurrency(2);

/** Uploads the photo, then deletes the app's copy, as that may show a customer's papers. */
export const uploadPhoto = (photo: Photo, transfer?: Transfer) =>
  takeTurn(async () => {
    const { uri, size } = await preparePhoto(photo, quality).catch(() => {
      throw new Unfit('无法读取');
    });
    try {
      if (size > MAX_BYTES) throw new Unfit(TOO_LARGE);
      const form = new FormData();
      // The gateway expects this name and type for images of any format.
      form.append('file', await formFile(uri, 'image.png', 'multipart/form-data'));
      return await CommonApi.uploadFile(form, transfer);
    } finally {
      files.delete(uri).catch(() => undefined);
    }
  });

/** Returns the message about the photos that failed to upload, or '' if there are none. */
export function faultOf(outcomes: PromiseSettledResult<unknown>[]) {
  const failures = outcomes.map((outcome) =>
    outcome.status === 'rejected' && !isGivenUp(outcome.reason) ? outcome.reason : undefined,
  );
  const causes = failures.map((failure) => (failure instanceof Unfit ? failure.message : undefined));
  if (causes.every((cause) => cause === TOO_LARGE)) return '图片不超过10M';
  const unfit = [...new Set(causes)]
    .filter((cause) => cause !== undefined)
    .map((cause) => {
      const numbers = causes.flatMap((other, index) => (other === cause ? index + 1 : []));
      return `${outcomes.length > 1 ? `第${numbers.join('、')}张` : ''}图片${cause}`;
    });
  const hasFailed = failures.some((failure) => failure && !(failure instanceof Unfit));
  return [...unfit, ...(hasFailed ? ['上传文件失败,请重新上传'] : [])].join('，');
}

const styles = StyleSheet.create({
  row: { height: scaleSize(96), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  band: { height: scaleSize(8), backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
