/*
 * Hands changed pictures to the owner at once and checks the added ones for watermarks afterwards,
 * so the form doesn't wait for the check. Results collect in `doubtful`, and the dialog about them
 * is derived from that list and the current `pictures`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { PhotosCell } from '@/component/zvComponent/forms/PhotosCell';
import { AlertDialog } from '@/component/zvComponent/overlays/AlertDialog';
import { EstateApi } from '@/data/estate/EstateApi';

interface PicturesFieldProps {
  title: string;
  limit: number;
  pictures: string[];
  onChange: (pictures: string[]) => void;
}

/** Uploads an estate's pictures, and offers to remove those with a watermark. */
export function PicturesField({ title, limit, pictures, onChange }: PicturesFieldProps) {
  /** Pictures that "重新上传" removes: they have a watermark, or couldn't be checked. */
  const [doubtful, setDoubtful] = useState<{ url: string; isMarked: boolean }[]>([]);
  // Asks only while a marked picture is still in the form, so deleting it by hand also ends the
  // question. A picture that merely couldn't be checked doesn't cause one.
  const isAsking = doubtful.some(({ url, isMarked }) => isMarked && pictures.includes(url));

  /** While another page covers the form, the dialog about watermarks waits. */
  const isFocused = useIsFocused();

  const check = async (added: string[]) => {
    // A failed check counts as undefined, so that one failure doesn't discard the other answers.
    const answers = await Promise.all(
      added.map((url) => EstateApi.postHouseImageHasMark({ url }).catch(() => undefined)),
    );
    // Answers of true, false and undefined store the first and third picture; false and undefined
    // alone store nothing.
    if (!answers.includes(true)) return;
    const checked = added.map((url, index) => ({ url, isMarked: answers[index] === true }));
    // Appends to the current state, since checks of several uploads may overlap.
    setDoubtful((others) => [...others, ...checked.filter((_, index) => answers[index] !== false)]);
  };
  return (
    <>
      <PhotosCell
        title={title}
        isRequired
        limit={limit}
        value={pictures}
        onChange={(changed) => {
          onChange(changed);
          // Relies on new pictures being at the end: going from 3 to 5 checks the last two. After
          // a deletion the slice is empty, and `check` stops without a request.
          check(changed.slice(pictures.length));
        }}
      />
      <AlertDialog
        type="confirm"
        modalVisible={isFocused && isAsking}
        showTitle={false}
        content={`经检测，您上传的图片【楼盘图片-${title}】包含水印，可能会影响浏览体验，建议上传无水印图片。`}
        leftBtnText="重新上传"
        rightBtnText="继续上传"
        leftBtnClick={() =>
          onChange(pictures.filter((url) => !doubtful.some((picture) => picture.url === url)))
        }
        onClose={() => setDoubtful([])}
      />
    </>
  );
}
