import type { Change } from '@/component/forms/fields';
import { PhotoUploadBlock } from '@/component/wizard/PhotoUploadBlock';

interface PhotosRow {
  isRequired?: boolean;
  tip?: string;
  /** Most photos of a list. Without it the field holds the address of one photo. */
  limit?: number;
  /** Nothing stands below that it has to be set apart from. */
  isLast?: boolean;
}

/** A group of photos in a form. */
export function photosRow<Values, Key extends keyof Values & string>(
  key: Key,
  title: string,
  { isRequired = false, tip, limit, isLast }: PhotosRow = {},
) {
  const photosOf = (values: Values) => [values[key] || []].flat() as string[];
  return {
    kind: 'custom' as const,
    key,
    title,
    isRequired,
    describe: (values: Values) => ({ photos: photosOf(values) }),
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
