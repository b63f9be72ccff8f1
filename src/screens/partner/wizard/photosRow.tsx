/*
 * Builds a schema row for uploading photos, whose field holds either one URL or an array. The
 * upload block works with arrays, so values are converted on the way in and out.
 */
import type { Change } from '@/component/forms/fields';
import { PhotoUploadBlock } from './PhotoUploadBlock';

interface PhotosRow {
  isRequired?: boolean;
  tip?: string;
  /** Maximum number of photos in the field's array. Undefined: the field holds one photo's URL. */
  limit?: number;
  /** Omits the separator line below. */
  isLast?: boolean;
}

export function photosRow<Values, Key extends keyof Values & string>(
  key: Key,
  title: string,
  { isRequired = false, tip, limit, isLast }: PhotosRow = {},
) {
  // Gives [] for an empty or undefined field, ['/1.png'] for '/1.png', and an array's own items
  // for an array.
  const photosOf = (values: Values) => [values[key] || []].flat() as string[];
  return {
    kind: 'custom' as const,
    key,
    title,
    isRequired,
    describe: (values: Values) => ({ photos: photosOf(values) }),
    // Without a limit, the first photo is stored. If the list is emptied, that is undefined, which
    // photosOf turns into [] again.
    render: (values: Values, change: Change<Values>) => (
      <PhotoUploadBlock
        title={title}
        isRequire={isRequired}
        tipStr={tip}
        imgModelArr={photosOf(values)}
        limitCount={limit ?? 1}
        isHiddenLine={isLast}
        uploadImgCallBack={(photos) => change({ [key]: limit ? photos : photos[0] } as Partial<Values>)}
      />
    ),
  };
}
