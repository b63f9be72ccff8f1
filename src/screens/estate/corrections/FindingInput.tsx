/*
 * Edits one finding, a text with photos, as a controlled input: the value comes in through
 * `finding`, and an edit goes out through `onChange` with only the field that changed. The parent
 * has to merge that partial into its own state. `attachmentsOf` converts the photos to
 * attachments.
 */
import { StyleSheet, View } from 'react-native';
import { CountedInput } from '@/component/zvComponent/forms/CountedInput';
import { AppImages } from '@/component/zvComponent/images';
import { ImageUploadGrid } from '@/component/zvComponent/photos/ImageUploadGrid';
import type { CorrectionAttachment } from '@/data/estate/corrections/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { THEME_COLOR } from '@/utils/ThemeTokens';

/** An error in an estate's data, or the result of its correction. */
export interface Finding {
  inputText: string;
  imageArray: string[];
}

/**
 * Keeps the order of the photos; no photos give an empty list. ['a', 'b'] becomes [{ fileType: 1,
 * fileUrl: 'a' }, { fileType: 1, fileUrl: 'b' }].
 */
export const attachmentsOf = ({ imageArray }: Finding): CorrectionAttachment[] =>
  imageArray.map((fileUrl) => ({ fileType: 1, fileUrl }));

interface FindingInputProps {
  finding: Finding;
  /**
   * Replacing the whole finding with `changes` would drop the other field.
   */
  onChange: (changes: Partial<Finding>) => void;
  label: string;
  placeholder: string;
}

export const FindingInput = ({ finding, onChange, label, placeholder }: FindingInputProps) => (
  <View style={styles.box}>
    <CountedInput
      aria-label={label}
      placeholder={placeholder}
      limit={50}
      countColor={THEME_COLOR}
      value={finding.inputText}
      onChange={(inputText) => onChange({ inputText })}
    />
    <ImageUploadGrid
      imageArray={finding.imageArray}
      limitNum={5}
      uploadCenterImage={AppImages.problemAddImg}
      containerStyle={styles.photos}
      updateCallBack={(imageArray) => onChange({ imageArray })}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { padding: scaleSize(24), paddingBottom: scaleSize(8) },
  photos: { marginTop: scaleSize(16) },
});
