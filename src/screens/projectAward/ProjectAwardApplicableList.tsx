/*
 * Lists the awards open for application and runs in two modes. Normally a press on a card opens
 * the detail page, and the card offers its own buttons. After '批量申请', the cards turn into choices,
 * and the bar applies for the picked ones in one go. The list and the picks share one object that
 * tells how to identify, name and re-read a viewing. Cancelling or a successful application clears
 * the picks and returns to the normal mode.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBar } from '@/component/records/ActionBar';
import { PickManyList } from '@/component/records/PickManyList';
import { RecordCard } from '@/component/records/RecordCard';
import { usePicks } from '@/component/records/usePicks';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { ProjectAwardApi } from '@/data/projectAward/ProjectAwardApi';
import type { ProjectAwardApplication } from '@/data/projectAward/types';
import { yuan } from '@/utils/format';
import { APPLY_QUESTION, applyForAwards, deleteAward } from './applyForAwards';

/** Viewings that earn an award. The agent can apply for several awards at once, and delete expired ones. */
export function ProjectAwardApplicableList() {
  // Also reloads when awards or orders change elsewhere, so a viewing that has been applied for
  // doesn't linger here with old data.
  const { list } = usePagedList({
    query: {},
    // City and user are read at each request, not once at mount, so a reload uses the values that
    // are current then.
    request: (paging) =>
      ProjectAwardApi.getApplicationAddList({
        ...paging,
        cityCode: currentCityCode(),
        agentId: AppStorage.get('userId'),
        isCheck: false,
        status: null,
        isStatus: null,
        applyTimeStart: null,
        applyTimeEnd: null,
      }),
    keyOf: applicable.keyOf,
    reloadOn: ['awards', 'orders'],
    size: 15,
  });
  const [isSelecting, setIsSelecting] = useState(false);
  // `applicable` is declared further down the module, which works because it is read when the
  // component renders, after the module has run.
  const { picked: selectedList, pick: setSelectedList, onApiError } = usePicks(applicable);
  // Leaves the picking mode and empties the picks together. Without the second step, the old picks
  // would still be there when the mode is next switched on.
  const stop = () => {
    setIsSelecting(false);
    setSelectedList([]);
  };

  return (
    <>
      <PickManyList
        {...list}
        loaderSkeletonType="estateOperationList"
        showsVerticalScrollIndicator={false}
        isPicking={isSelecting}
        canPick={({ isApply }) => !!isApply}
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
            // Passes on just the ids. `stop` runs after success, so a failed application keeps the
            // mode and the picks for another try.
            onPress: () =>
              applyForAwards(
                selectedList.map(({ takeLookId }) => takeLookId),
                { onSuccess: stop, onApiError },
              ),
          },
        ]}
        renderRow={(award, pick) => <ApplicableCard award={award} pick={pick} />}
      />
      {!isSelecting && <ActionBar actions={[{ text: '批量申请', onPress: () => setIsSelecting(true) }]} />}
    </>
  );
}

/** Lets `usePicks` check whether the agent can still apply for the awards of the picked viewings. */
const applicable = {
  // Serves the list and the picks alike, so a picked viewing can be matched with its row after a
  // reload.
  keyOf: ({ takeLookId }: ProjectAwardApplication) => takeLookId,
  nameOf: ({ newHouseName }: ProjectAwardApplication) => newHouseName,
  // Fetches the viewing again and returns the fresh record if it can still be applied for, or null
  // if it can't. An empty answer is passed on as it is.
  async read({ takeLookId }: ProjectAwardApplication) {
    const now = await ProjectAwardApi.getApplicationAddDetail({ tabIndex: 0, takeLookId });
    return now && (now.isApply ? now : null);
  },
};

/**
 * `pick` is present in picking mode and absent otherwise; the card derives its whole behaviour
 * from that.
 */
interface ApplicableCardProps {
  award: ProjectAwardApplication;
  pick?: { picked: boolean; onPress: () => void };
}

/**
 * With `pick`, the buttons and the expiry note go away and a press picks the card instead of
 * opening it. A card that can't be applied for is dimmed in that mode and gets no picked state.
 */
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
                  // Applies for this one viewing, as an array of one, and asks the question first;
                  // the batch button passes no question of its own.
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
