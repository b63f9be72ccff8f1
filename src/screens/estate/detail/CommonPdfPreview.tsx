/*
 * Shows the PDF at the route's `httpPath` inside a watermark, under a header with the route's
 * `title`. The params are destructured without a fallback, so the page has to be opened with them.
 */
import { StyleSheet } from 'react-native';
import { PdfView } from '@/component/PdfView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

export default function CommonPdfPreview() {
  const { httpPath, title } = useParams('CommonPdfPreview');
  return (
    <WatermarkView style={styles.page}>
      <PageHeader title={title} />
      <PdfView url={httpPath} />
    </WatermarkView>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
