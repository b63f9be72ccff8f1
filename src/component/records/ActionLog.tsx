import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { logPieces } from './logPieces';

/** The lines of a log entry. Highlights names in 【】 or, in lines without 【, the value after the colon. */
export const ActionLog = ({ texts }: { texts: string[] }) => (
  <View style={styles.lines}>
    {[...texts.entries()].map(([position, text]) => (
      <Text key={position} style={styles.line}>
        {[...logPieces(text).entries()].map(([index, piece]) => (
          <Text key={index} style={piece.look && styles[piece.look]}>
            {piece.text}
          </Text>
        ))}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  lines: { marginTop: scaleSize(8), gap: scaleSize(4) },
  line: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  name: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  value: { color: '#F5A623' },
});
