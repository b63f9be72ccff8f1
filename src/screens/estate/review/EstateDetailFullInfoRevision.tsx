/*
 * Puts a single estate review under a plain header, without tabs; loading, status and actions are
 * all left to Review.
 */
import { StyleSheet, View } from 'react-native';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { Review } from './Review';

/** An estate's details, to edit or audit them for its release. */
export default function EstateDetailFullInfoRevision() {
  // Passed on whole, so the param names must match the props of Review, including the optional
  // status of the list row.
  const params = useParams('EstateDetailFullInfoRevision');
  return (
    <View style={styles.page}>
      <PageHeader title="楼盘信息" />
      <WatermarkView>
        <Review {...params} />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
