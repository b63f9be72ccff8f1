/*
 * Draws a sale status as a small white label, with the text from `returnsaleStatus` on a
 * background picked from `colours` by the status number.
 */
import { StyleSheet, Text } from 'react-native';
import { returnsaleStatus } from '@/utils/codeTexts';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/** By status: on sale, upcoming, sold out. */
const colours = [THEME_COLOR, TEXT_COLOR.TEXT_VVII_COLOR, TEXT_COLOR.TEXT_VVIII_COLOR];

interface SaleStatusProps {
  status?: number;
  unknownColour?: string;
}

/**
 * The status is a position in `colours`, so the order of that array matters. Without a status, the
 * lookup at -1 finds nothing and `unknownColour` applies, as it does for 3.
 */
export const SaleStatus = ({ status, unknownColour = TEXT_COLOR.TEXT_VVIII_COLOR }: SaleStatusProps) => (
  <Text style={[styles.status, { backgroundColor: colours[status ?? -1] ?? unknownColour }]}>
    {returnsaleStatus(status)}
  </Text>
);

const styles = StyleSheet.create({
  status: {
    paddingHorizontal: scaleSize(10),
    lineHeight: scaleSize(34),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
    borderRadius: scaleSize(4),
    overflow: 'hidden',
  },
});
