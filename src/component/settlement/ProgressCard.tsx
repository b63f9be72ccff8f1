import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordCard } from '@/component/records/RecordCard';
import { RecordRows } from '@/component/records/RecordRows';
import { scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR } from '@/utils/ThemeTokens';

interface ProgressCardProps extends Omit<Parameters<typeof RecordCard>[0], 'children'> {
  /** Stands at the right of the rows: a `ProgressColumn`, or nothing for a record that has ended. */
  progress?: ReactNode;
}

/** A record in a list with the steps it has gone beside its rows. */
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
  /** Takes back the room that the rows around it leave, since it brings its own. */
  body: { flexDirection: 'row', marginVertical: -scaleSize(24) },
  /** The steps may be higher. */
  rows: { flex: 1, justifyContent: 'center' },
  progress: {
    alignSelf: 'flex-start',
    marginVertical: scaleSize(24),
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
});
