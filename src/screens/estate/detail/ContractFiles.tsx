/*
 * Lists the pictures of a contract part as a photo group and its documents as PDF links below. The
 * title shows in either case: the photo group carries it when there are pictures, otherwise a text
 * line does, with `emptyText` after the colon only if there are no documents either.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PdfLink } from '@/component/PdfLink';
import { PhotoGroup } from '@/component/records/PhotoGroup';
import type { ContractFile } from '@/data/estate/types';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface ContractFilesProps {
  title: string;
  pictures?: string[];
  /**
   * Names and URLs may repeat, since the links are keyed by their position in this list.
   */
  documents?: Pick<ContractFile, 'name' | 'imgUrl'>[];
  /** Shown beside the title if there are no files. */
  emptyText?: string;
}

/** The files of one part of a contract. A tap opens them. */
export const ContractFiles = (props: ContractFilesProps) => {
  // The defaults replace undefined but not null, so callers must turn a null list into an empty
  // one first.
  const { title, pictures = [], documents = [], emptyText = '暂无图片' } = props;
  return (
    <View>
      {pictures.length > 0 ? (
        <PhotoGroup title={title} photos={pictures} />
      ) : (
        <Text style={styles.title}>
          {title}：{documents.length === 0 && emptyText}
        </Text>
      )}
      {[...documents.entries()].map(([position, { name, imgUrl }]) => (
        <PdfLink key={position} name={name} url={imgUrl} style={styles.document} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  document: {
    minHeight: scaleSize(96),
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
});
