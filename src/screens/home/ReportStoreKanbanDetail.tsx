/*
 * Shows the work figures of a store for a chosen period, with one card for the store and one for
 * each agent listed in the answer. The time range hook holds the period, and its dates flow into
 * `useKanban`, which builds the request from them. Its record then drives both the store table and
 * the agent cards. Until there is a record, the page shows either a retry screen or a skeleton.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { TimeRangeFrame } from '@/component/TimeRangeFrame';
import { useTimeRange } from '@/component/useTimeRange';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useRecord } from '@/core/useRecord';
import { HomeApi } from '@/data/home/HomeApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { KanbanTable } from './KanbanTable';

const WEEK = 2;
const MONTH = 3;

/** The figures of the store and each of its agents for a period. */
export default function ReportStoreKanbanDetail() {
  const time = useTimeRange({
    types: [WEEK, MONTH],
    start: 0,
    secondTap: 'ignore',
    // Nothing to do here, because the dates are read from `time.range` on each render and reach
    // the request that way.
    onChange: () => undefined,
  });
  const { startTime, endTime } = time.range;
  // A non-empty list of dates switches the request to the user-defined date fields.
  const isCustom = time.range.usedListDateRange.length > 0;
  // The record is checked before the failure flag, so figures that are present stay on screen even
  // if `hasFailed` is set.
  const { record: infoData, hasFailed, reload } = useKanban(startTime, endTime, isCustom);
  return (
    <View style={styles.page}>
      <PageHeader title="店内作业明细" />
      <TimeRangeFrame time={time}>
        <WatermarkView>
          {infoData ? (
            <ScrollPage contentContainerStyle={styles.content}>
              <View style={styles.card}>
                <Text style={styles.title}>门店作业</Text>
                <SeparatorLine type={1} style={styles.separator} />
                <KanbanTable infoData={infoData} isStore isHighlighted />
              </View>
              {infoData.agentWorkFlowVOS?.map((agent, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: agents may share a name and have no id here
                <View key={index} style={styles.card}>
                  <View style={styles.mark} />
                  <Text style={styles.agent} numberOfLines={1}>{`经纪人：${agent.userName}`}</Text>
                  <KanbanTable infoData={agent} />
                </View>
              ))}
            </ScrollPage>
          ) : hasFailed ? (
            <LoadingFailed onRetry={reload} />
          ) : (
            <SkeletonLoader _Type="list" />
          )}
        </WatermarkView>
      </TimeRangeFrame>
    </View>
  );
}

function useKanban(startDate: string, endDate: string, isCustom: boolean) {
  // The two dates go out under different field names depending on how the period was chosen, never
  // under both.
  const days = isCustom
    ? { userDefinedStartDate: startDate, userDefinedEndDate: endDate }
    : { startDate, endDate };
  // The id is the JSON of the date fields. The same two dates give one id as a preset period and
  // another as a custom one, since the field names differ, so the two answers are not mixed up.
  return useRecord({
    id: JSON.stringify(days),
    request: async () => {
      const figures = await HomeApi.getReportStoreInfo({ ...days, isStore: true });
      // An empty object is truthy, so a null answer renders the store card without agent cards.
      // Null itself would leave the page on its skeleton.
      return figures === null ? {} : figures;
    },
  });
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { paddingVertical: scaleSize(24), gap: scaleSize(24) },
  card: {
    marginHorizontal: scaleSize(24),
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  separator: { marginLeft: 0, marginRight: 0, marginVertical: scaleSize(24) },
  mark: {
    position: 'absolute',
    left: 0,
    top: scaleSize(28),
    width: scaleSize(6),
    height: scaleSize(28),
    backgroundColor: THEME_COLOR,
  },
  agent: {
    marginBottom: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
