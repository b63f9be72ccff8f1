import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBar } from '@/component/records/ActionBar';
import { PickManyList } from '@/component/records/PickManyList';
import { RecordCard } from '@/component/records/RecordCard';
import { usePicks } from '@/component/records/usePicks';
import { NavigationService } from '@/core/NavigationService';
import { useFollowing } from '@/core/sight';
import { ProjectAwardApi } from '@/state/projectAward/ProjectAwardApi';
import { projectAwardCreators } from '@/state/projectAward/projectAwardCreators';
import type { ProjectAwardApplication } from '@/state/projectAward/types';
import { appStore, useSlice } from '@/store/appStore';
import { yuan } from '@/utils/format';
import { APPLY_QUESTION, applyForAwards, deleteAward } from './applyForAwards';

/** The take-looks for which an agent can apply for an award, one by one or several at once. */
export function ProjectAwardApplicableList() {
  const { applicationAddListData, applicationAddListLoading } = useSlice('projectAward');
  const [isSelecting, setIsSelecting] = useState(false);
  const { picked: selectedList, pick: setSelectedList, onRefused } = usePicks(applicable);
  const { dispatch } = appStore;
  const restart = () => dispatch(projectAwardCreators.restart('applicationAdd', false));
  const start = useEffectEvent(restart);
  useEffect(() => {
    start();
  }, []);
  useFollowing(projectAwardCreators.shows, () =>
    dispatch(projectAwardCreators.reload('applicationAdd', false)),
  );
  const stop = () => {
    setIsSelecting(false);
    setSelectedList([]);
  };

  return (
    <>
      <PickManyList
        data={applicationAddListData}
        refreshState={applicationAddListLoading}
        onHeaderRefresh={restart}
        onFooterRefresh={() => dispatch(projectAwardCreators.load('applicationAdd'))}
        loaderSkeletonType="estateOperationList"
        showsVerticalScrollIndicator={false}
        keyExtractor={applicable.keyOf}
        isPicking={isSelecting}
        canPick={({ isApply }) => isApply === true}
        canPickAll
        picked={selectedList}
        onPick={setSelectedList}
        countText={(count) => `已选择${count}个带看`}
        sheetText={(count) => `已选择${count}带看`}
        summary={({ newHouseName, reportNum }) => ({ title: newHouseName, detail: reportNum })}
        actions={[
          { text: '取消', plain: true, onPress: stop },
          {
            text: '申请',
            onPress: () =>
              applyForAwards(
                selectedList.map(({ takeLookId }) => takeLookId),
                { onSuccess: stop, onRefused },
              ),
          },
        ]}
        renderRow={(award, pick) => <ApplicableCard award={award} pick={pick} />}
      />
      {!isSelecting && <ActionBar actions={[{ text: '批量申请', onPress: () => setIsSelecting(true) }]} />}
    </>
  );
}

/** For picked take-looks that were refused. */
const applicable = {
  keyOf: ({ takeLookId }: ProjectAwardApplication) => takeLookId,
  nameOf: ({ newHouseName }: ProjectAwardApplication) => newHouseName,
  async read({ takeLookId }: ProjectAwardApplication) {
    const now = await ProjectAwardApi.getApplicationAddDetail({ tabIndex: 0, takeLookId });
    return now && (now.isApply ? now : null);
  },
};

interface ApplicableCardProps {
  award: ProjectAwardApplication;
  pick?: { picked: boolean; onPress: () => void };
}

function ApplicableCard({ award, pick }: ApplicableCardProps) {
  const { takeLookId, isApply, isDel, overdueTime } = award;
  const open = () =>
    NavigationService.goPage(
      { takeLookId, tabIndex: 0, isCheck: false, tabText: '可申请列表' },
      'ProjectAwardDetail',
    );
  return (
    <View style={!!pick && !isApply && styles.barred}>
      <RecordCard
        title={award.newHouseName}
        picked={isApply ? pick?.picked : undefined}
        rows={[
          { label: '报备单号', value: award.reportNum, copy: true },
          { label: '项目奖类型', value: award.projectDes, lines: 2 },
          { label: '金额', value: yuan(award.lookPrize) },
        ]}
        note={!pick && overdueTime}
        actions={
          pick
            ? []
            : [
                isApply && {
                  text: '申请',
                  onPress: () => applyForAwards([takeLookId], { question: APPLY_QUESTION }),
                },
                isDel && { text: '删除', plain: true, onPress: () => deleteAward(takeLookId) },
              ]
        }
        onPress={pick ? pick.onPress : open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  barred: { opacity: 0.6 },
});
