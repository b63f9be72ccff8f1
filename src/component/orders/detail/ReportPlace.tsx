import { StyleSheet, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { Section } from '@/component/records/Section';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { scaleSize } from '@/utils/ScreenUtil';

interface ReportPlaceProps {
  hasFailed: boolean;
  onRetry: () => void;
}

/** Shown instead of a report until it has loaded. The rest of the page is usable meanwhile. */
export const ReportPlace = ({ hasFailed, onRetry }: ReportPlaceProps) => (
  <Section title="报备信息">
    <View style={styles.place}>
      {hasFailed ? <LoadingFailed onRetry={onRetry} /> : <SkeletonLoader _Type="estateOperationDetail" />}
    </View>
  </Section>
);

const styles = StyleSheet.create({ place: { height: scaleSize(560), overflow: 'hidden' } });
