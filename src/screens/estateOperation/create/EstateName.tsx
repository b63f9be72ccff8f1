/*
 * Puts name and grade side by side, for the entries of the report form, with one line of text, and
 * for the estate list, which allows ten.
 */
import { StyleSheet, Text, View } from 'react-native';
import { HouseGradeWarningModal } from '@/component/house/HouseGradeWarningModal';
import type { ReportEstate } from '@/data/estateOperation/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** An estate's name, followed by its grade (楼盘等级). */
export const EstateName = ({ estate, lines = 1 }: { estate: ReportEstate; lines?: number }) => (
  <View style={styles.line}>
    <Text style={styles.name} numberOfLines={lines}>
      {estate.name}
    </Text>
    <HouseGradeWarningModal showData={estate} isShowLevelText />
  </View>
);

/**
 * Both the line and the name may shrink, so a long name wraps or is cut off before it pushes the
 * grade out of the row.
 */
const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
