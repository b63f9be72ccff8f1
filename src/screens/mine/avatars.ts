import { Toast } from '@/component/zvComponent/overlays/Toast';
import { ImagePickerSheet, type StoredImage } from '@/component/zvComponent/photos/ImagePickerSheet';

/** The user's two photos, by `avatarType`. */
export const avatars = {
  1: { name: '1:1头像', missing: '请上传1:1的头像', height: 750 },
  2: { name: '3:4头像', missing: '请上传3:4的头像', height: 1000 },
} as const;

export type AvatarType = keyof typeof avatars;

const WIDTH = 750;

export const CAMERA = 1;
export const ALBUM = 2;

/** Takes or picks a photo, crops it to the avatar's shape, and uploads it. */
export const uploadAvatar = (
  source: typeof CAMERA | typeof ALBUM,
  type: AvatarType,
  onUploaded: (image: StoredImage) => void,
) =>
  ImagePickerSheet.checkPermission(source, {
    type: 'uploadImage',
    imageArray: [],
    isBackImageId: true,
    limitNum: 1,
    isPictureClipping: true,
    croppingWidth: WIDTH,
    croppingHeight: avatars[type].height,
    callBackFun: ([image]) => {
      if (!image) return;
      Toast.show(`${avatars[type].name}上传成功`);
      onUploaded(image);
    },
  });
