/*
 * Shows the pictures of a contract part as a photo group and its PDFs as rows below. The title is
 * drawn once: by PhotoGroup when there are pictures, otherwise as a line of text here. Tapping a
 * PDF row goes to the preview page with the file's address and name.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PhotoGroup } from '@/component/orders/detail/PhotoGroup';
import { AppImages } from '@/component/zvComponent/images';
import { NavigationService } from '@/core/NavigationService';
import type { ContractFile } from '@/state/estate/types';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

type Document = Pick<ContractFile, 'name' | 'imgUrl'>;

interface ContractFilesProps {
  title: string;
  /**
   * The default covers undefined but not null, which would fail at the length check.
   */
  pictures?: string[];
  /**
   * Rows are keyed by position, so two documents may share a name.
   */
  documents?: Document[];
  /** Stands beside the title when there are no files. */
  emptyText?: string;
}

/** The files of one part of a contract. A tap shows them large. */
export const ContractFiles = (props: ContractFilesProps) => {
  const { title, pictures = [], documents = [], emptyText = '暂无图片' } = props;
  // With documents but no pictures the line reads just the title and its colon; emptyText joins it
  // when both lists are empty.
  return (
    <View>
      {pictures.length > 0 ? (
        <PhotoGroup title={title} photos={pictures} />
      ) : (
        <Text style={styles.title}>
          {title}：{documents.length === 0 && emptyText}
        </Text>
      )}
      {[...documents.entries()].map(([position, document]) => (
        <PdfRow key={position} document={document} />
      ))}
    </View>
  );
};

/** A PDF by its name. A tap opens it. */
const PdfRow = ({ document: { name, imgUrl } }: { document: Pick<ContractFile, 'name' | 'imgUrl'> }) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.document, pressed && styles.pressed]}
    onPress={() => {
      // A document without an address still gets its row, but a tap on it leads nowhere.
      if (imgUrl) NavigationService.goPage({ httpPath: imgUrl, title: name }, 'CommonPdfPreview');
    }}
  >
    <Image source={AppImages.commonPdfIcon} style={styles.icon} />
    <Text style={styles.name} numberOfLines={1} ellipsizeMode="middle">
      {name}
    </Text>
  </Pressable>
);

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
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { opacity: 0.6 },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
