/*
 * Loads the change log of one subscription and shows it as a timeline, with the time, the author
 * and the changed lines of each entry. The request's outcome is translated into the list's refresh
 * state, and `Changes` splits each line into coloured parts.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DayTimeline } from '@/component/records/DayTimeline';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import { RefreshState } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { changeParts } from './changeParts';

/** The log of changes to a subscription's home and amounts. */
export default function EstateSubscribeLog() {
  const { subscribeId } = useParams('EstateSubscribeLog');
  const { record, hasFailed, reload } = useRecord({
    id: subscribeId,
    request: (id) => EstateOperationApi.getSubscribeLog({ subscribeId: id }),
  });
  // The state for a list without rows. A loaded but empty log is empty data, a failed request
  // without a record is a failure, and everything else counts as still loading. The record is
  // tested first, so an empty log isn't taken for a failure.
  const stateWithoutRows = record
    ? RefreshState.EmptyData
    : hasFailed
      ? RefreshState.Failure
      : RefreshState.HeaderRefreshing;
  // Rows on hand always make the list idle. The refresh handler is passed only after a failure, so
  // pulling down serves as a retry and not as a general reload.
  return (
    <View style={styles.page}>
      <PageHeader title="日志" />
      <WatermarkView>
        <DayTimeline
          data={record ?? []}
          refreshState={record?.length ? RefreshState.Idle : stateWithoutRows}
          onHeaderRefresh={hasFailed ? reload : undefined}
          describe={({ createTime, createBy, changeLogList }) => ({
            time: createTime,
            name: createBy,
            text: <Changes lines={changeLogList ?? []} />,
          })}
        />
      </WatermarkView>
    </View>
  );
}

/**
 * The parts are nested inside one text element, so they flow and wrap as a single line of prose
 * while each keeps its colour. Positions serve as keys because the same text can occur twice.
 */
const Changes = ({ lines }: { lines: string[] }) => (
  <View style={styles.changes}>
    {[...lines.entries()].map(([position, line]) => (
      <Text key={position} style={styles.change}>
        {[...changeParts(line).entries()].map(([index, { text, color }]) => (
          <Text key={index} style={{ color }}>
            {text}
          </Text>
        ))}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  changes: { marginTop: scaleSize(8) },
  change: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
