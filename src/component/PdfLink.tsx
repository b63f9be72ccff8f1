/*
 * Shows a PDF's name as a row that opens the preview page, passing the URL and using the name as
 * title.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages } from './zvComponent/images';

interface PdfLinkProps {
  name: string;
  url: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * A long name is shortened in the middle, so its end, often the file extension, stays readable.
 * The caller's `style` comes last and can override the row's own.
 */
export const PdfLink = ({ name, url, style }: PdfLinkProps) => (
  <Touchable
    accessibilityRole="button"
    style={[styles.file, style]}
    onPress={() => {
      // With an empty URL the row still shows, but a press does nothing.
      if (url) NavigationService.goPage({ httpPath: url, title: name }, 'CommonPdfPreview');
    }}
  >
    <Image source={AppImages.commonPdfIcon} style={styles.icon} />
    <Text style={styles.name} numberOfLines={1} ellipsizeMode="middle">
      {name}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  file: { minHeight: scaleSize(88), flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
