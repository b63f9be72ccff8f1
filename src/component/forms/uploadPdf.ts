/*
 * Takes one PDF from the picker to the server: `uploadPdf` picks it, `store` checks its type and
 * size and reports the outcome, and `send` makes the request when `upload` runs it. `onStored` is
 * called only after an upload that returned a result. If nothing was picked, the process ends
 * without a message.
 */
import { isGivenUp, type useUploads } from '@/component/zvComponent/forms/useUploads';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { CommonApi, type Transfer } from '@/core/CommonApi';
import { shownErrorMessage } from '@/core/requestErrors';
import type { ContractFile } from '@/data/estate/types';
import { type PickedDocument, pickPdf } from '@/platform/documents';
import { files, formFile } from '@/platform/files';

const MOST_MEGABYTES = 100;

type Upload = ReturnType<typeof useUploads>['upload'];
type OnStored = (file: ContractFile) => void;

/** Lets the user choose a PDF and uploads it. The system's file picker needs no permission. */
export async function uploadPdf(upload: Upload, onStored: OnStored) {
  try {
    const file = await pickPdf();
    // `await` keeps a rejection from `store` inside this `try`.
    if (file) await store(file, upload, onStored);
  } catch {
    Toast.fail('上传失败');
  }
}

async function store(file: PickedDocument, upload: Upload, onStored: OnStored) {
  if (file.type !== 'application/pdf') return Toast.show('文件类型错误，应为pdf');
  // Exactly 100 MB, counted in steps of 1024, still passes.
  if (file.size / 1024 / 1024 > MOST_MEGABYTES) return Toast.show(`文件不得超过${MOST_MEGABYTES}M`);
  const [outcome] = await upload([file], send);
  // A failed upload gets the general message only if it wasn't given up and `shownErrorMessage`
  // returns nothing for it.
  if (outcome?.status === 'fulfilled') {
    if (!outcome.value) return;
    Toast.success('上传成功');
    onStored({ name: file.name, imgType: 4, imgUrl: outcome.value.httpPath });
  } else if (!isGivenUp(outcome?.reason) && !shownErrorMessage(outcome?.reason)) Toast.fail('上传失败');
}

async function send({ uri }: PickedDocument, transfer: Transfer) {
  const form = new FormData();
  form.append('file', await formFile(uri, 'pdf.pdf', 'multipart/form-data'));
  try {
    // Without `await`, `finally` would delete the file while the upload is still running.
    return await CommonApi.uploadHMFile(form, false, transfer);
  } finally {
    // Deletes the picker's copy: contracts mustn't stay on the phone.
    files.delete(uri).catch(() => undefined);
  }
}
