import { Toast } from '@/component/zvComponent/layers/Toast';
import { CommonApi } from '@/core/CommonApi';
import { PermissionUtil, permissions } from '@/core/PermissionUtil';
import { runAction } from '@/core/runAction';
import { type PickedDocument, pickPdf } from '@/platform/documents';
import { formFile } from '@/platform/files';

const MOST_MEGABYTES = 100;

/** The way from the user's files to a stored PDF. */
export const uploadPdf = (onStored: (file: { name: string; url: string }) => void) =>
  PermissionUtil.checkMultiplePermission(
    permissions.savePhotos,
    '请开启存储权限',
    async () => {
      try {
        const file = await pickPdf();
        if (file) upload(file, onStored);
      } catch {
        Toast.fail('上传失败');
      }
    },
    () => Toast.show('请前往设置开启存储权限'),
  );

const upload = ({ uri, name, type, size }: PickedDocument, onStored: Parameters<typeof uploadPdf>[0]) =>
  runAction({
    checks: [
      [type !== 'application/pdf', '文件类型错误，应为pdf'],
      [size / 1024 / 1024 > MOST_MEGABYTES, `文件不得超过${MOST_MEGABYTES}M`],
    ],
    changesNothing: true,
    loading: '上传中...',
    request: async () => {
      const form = new FormData();
      form.append('file', await formFile(uri, 'pdf.pdf', 'multipart/form-data'));
      return CommonApi.uploadHMFile(form);
    },
    success: '上传成功',
    failure: '上传失败',
    onSuccess: ({ httpPath }) => onStored({ name, url: httpPath }),
  });
