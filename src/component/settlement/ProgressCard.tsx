import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordCard } from '@/component/records/RecordCard';
import { RecordRows } from '@/component/records/RecordRows';
import { scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR } from '@/utils/ThemeTokens';

interface ProgressCardProps extends Omit<Parameters<typeof RecordCard>[0], 'children'> {
  /** Shown to the right of the card's text, usually a `ProgressColumn`. */
  progress?: ReactNode;
}

/** A record in a list, with its progress beside its rows. */
export const ProgressCard = ({ progress, rows, muted, ...card }: ProgressCardProps) => (
  <RecordCard
    {...card}
    muted={muted}
    rows={[
      <View key="body" style={styles.body}>
        <View style={styles.rows}>
          <RecordRows rows={rows} muted={muted} />
        </View>
        {progress && <View style={styles.progress}>{progress}</View>}
      </View>,
    ]}
  />
);

const styles = StyleSheet.create({
  /** Cancels the card's space above and below, because the rows inside have their own. */
  body: { flexDirection: 'row', marginVertical: -scaleSize(24) },
  /** If the progress beside the rows is taller, the rows are centred. */
  rows: { flex: 1, justifyContent: 'center' },
  progress: {
    alignSelf: 'flex-start',
    marginVertical: scaleSize(24),
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
});
