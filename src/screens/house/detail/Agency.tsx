/*
 * Lays out the selling company's contact name, phone and remarks under a title with its name, or
 * 暂无 when the name is empty. The data comes straight from `houseCoopCompanyInfo` in the house
 * state, and `RecordRows` draws the rows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import type { HouseState } from '@/data/house/reducer';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { Section } from './Section';

/** The company that sells the estate for the developer. */
export const Agency = ({ house: { houseCoopCompanyInfo: agency } }: { house: HouseState }) => (
  <Section title={`代理商：${agency.coopCompanyName || '暂无'}`}>
    <View style={styles.line}>
      <Text style={styles.tag}>联系人</Text>
    </View>
    <RecordRows
      rows={[
        { label: '联系人', value: agency.coopCompanyContactName },
        { label: '联系电话', value: agency.coopCompanyContactPhone, call: true },
        { label: '备注', value: agency.coopCompanyRemarks, lines: 100 },
      ]}
    />
  </Section>
);

/**
 * The tag hangs from the line above it: `line` draws a top border and pushes its child to the
 * right, and the tag rounds only its bottom corners.
 */
const styles = StyleSheet.create({
  line: {
    marginHorizontal: scaleSize(24),
    alignItems: 'flex-end',
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  tag: {
    paddingHorizontal: scaleSize(12),
    lineHeight: scaleSize(34),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: THEME_COLOR,
    backgroundColor: '#FFF1E9',
    borderBottomLeftRadius: scaleSize(8),
    borderBottomRightRadius: scaleSize(8),
  },
});
