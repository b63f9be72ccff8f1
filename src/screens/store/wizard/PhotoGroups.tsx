import { PhotoUploadBlock } from '@/component/wizard/PhotoUploadBlock';

interface PhotoField<Key extends string> {
  key: Key;
  title: string;
  isRequired?: boolean;
  tip?: string;
  /** Most photos of a list. Without it the field holds the address of one photo. */
  limit?: number;
}

interface PhotoGroupsProps<Key extends string> {
  fields: readonly PhotoField<Key>[];
  values: Partial<Record<Key, string | string[] | null>>;
  onChange: (changes: Partial<Record<Key, string | string[]>>) => void;
}

/** The photos that a form asks for, group by group. */
export const PhotoGroups = <Key extends string>({ fields, values, onChange }: PhotoGroupsProps<Key>) =>
  fields.map(({ key, title, isRequired = false, tip, limit }) => (
    <PhotoUploadBlock
      key={key}
      title={title}
      isRequire={isRequired}
      tipStr={tip}
      imgModelArr={[values[key] || []].flat()}
      limitCount={limit ?? 1}
      uploadImgCallBack={(photos) =>
        onChange({ [key]: limit ? photos : photos[0] } as Partial<Record<Key, string | string[]>>)
      }
    />
  ));
