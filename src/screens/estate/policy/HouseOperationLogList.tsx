/*
 * Shows who did what to an estate and when, as a timeline grouped by day. The entries are loaded
 * in pages of 15 for the estate in the page's params, and each one is turned into a time, a name,
 * a role tag and its log lines. Missing logs count as none, and empty lines are left out before
 * drawing.
 */
import { StyleSheet, View } from 'react-native';
import { ActionLog } from '@/component/records/ActionLog';
import { DayTimeline } from '@/component/records/DayTimeline';
import { tagColors } from '@/component/records/Tag';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { HousePolicyApi } from '@/data/estate/HousePolicyApi';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

export default function HouseOperationLogList() {
  const { id } = useParams('HouseOperationLogList');
  const { list } = usePagedList({
    reloadOn: ['estates'],
    query: { newHouseId: id },
    request: HousePolicyApi.postHouseOperationLogList,
    size: 15,
    // Joins three fields so that entries sharing an id still get different keys if their time or
    // text differs. An array of logs is joined by commas: id 7 with logs "a" and "b" ends in
    // "a,b".
    keyOf: (entry) => `${entry.id} ${entry.createTime} ${entry.actionLogs}`,
  });
  return (
    <View style={styles.page}>
      <PageHeader title="操作日志" />
      <WatermarkView>
        <DayTimeline
          {...list}
          footerFailureComponent={<EmptyState Type="loadingFailed" TabBar />}
          describe={({ createTime, userName, userRole, actionLogs }) => ({
            time: createTime,
            name: userName,
            tags: [{ ...tagColors.plain, text: userRole }],
            text: <ActionLog texts={(actionLogs ?? []).filter((line) => !!line)} />,
          })}
        />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
