import { Toast } from '@/component/zvComponent/layers/Toast';
import { pageInFront } from './pageInFront';

/** How many files each page is uploading. */
const counts = new Map<string | undefined, number>();

/** Counts an upload of that page. Returns the function that ends it. */
export function countUpload(page: string | undefined) {
  counts.set(page, (counts.get(page) ?? 0) + 1);
  return () => {
    const others = (counts.get(page) ?? 1) - 1;
    if (others) counts.set(page, others);
    else counts.delete(page);
  };
}

/** Tells the user when the page in front can't be submitted yet, since a file of it is still on its way. */
export function awaitsUpload() {
  if (!counts.has(pageInFront())) return false;
  Toast.show('文件上传中，请稍候再提交');
  return true;
}
