/*
 * Shows applications waiting for a decision and lets the user decide several together. The route's
 * type chooses between auditing and confirming, which sets the title, the request and the buttons.
 * Picks are held apart from the rows, then matched with them on each render, so decisions use
 * reloaded data where there is some. The buttons first check that something is picked, then hand
 * the same batch to the confirm, pass or reject step.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PickManyList } from '@/component/records/PickManyList';
import { usePicks } from '@/component/records/usePicks';
import { Dialog, type DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { ProjectAwardApi } from '@/data/projectAward/ProjectAwardApi';
import type { ProjectAwardApplication } from '@/data/projectAward/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { AwardCard } from './AwardCard';
import { APPLY_QUESTION } from './applyForAwards';
import { awardPicks, confirmAwards, passAwards } from './decideAwards';
import { RejectDialog } from './RejectDialog';

/** Several applications at once: on-site staff confirm them, finance audits them. */
export default function ProjectAwardBatchList() {
  // Type 1 means auditing; any other value, or none, gives the confirming variant.
  const isAudit = useParams('ProjectAwardBatchList').type === 1;
  // Both variants share the paging, the key and the reload topics, and differ in the request
  // alone.
  const { rows, list } = usePagedList({
    reloadOn: ['awards', 'orders'],
    query: {},
    request: isAudit ? ProjectAwardApi.getWaitCheckList : ProjectAwardApi.getWaitConfirmList,
    keepPreviousRows: true,
    keyOf: awardPicks.keyOf,
  });
  const { picked: selected, pick: setSelected, onApiError } = usePicks<ProjectAwardApplication>(awardPicks);
  // The picked applications, updated if the list has reloaded.
  const awards = selected.map((award) => rows.find((row) => row.takeLookId === award.takeLookId) ?? award);
  // Bundled so that the buttons and the reject dialog work on the same applications and report
  // errors to the same handler.
  const batch = { awards, onApiError };
  // The dialog stays rendered at the end of the page and is opened through this handle, so no
  // state is needed here for its visibility.
  const rejectDialog = useRef<DialogHandle>(null);

  // Returns a press handler that runs `act` when at least one application is picked. Otherwise it
  // names the purpose in a toast: '驳回' gives '请先选中需要驳回的申请单'.
  const withSelected = (purpose: string, act: () => void) => () => {
    if (selected.length > 0) act();
    else Toast.show(`请先选中需要${purpose}的申请单`);
  };
  // Asks before dropping the picks, since picking many applications takes effort. With nothing
  // picked there is nothing to lose, so it doesn't ask.
  const clear = () => {
    if (selected.length === 0) return;
    Dialog.show({
      type: 'confirm',
      title: '提示',
      content: '确认取消已选中的申请单吗？',
      // The dialog is closed here explicitly, before the picks are emptied.
      onConfirm: () => {
        Dialog.hide();
        setSelected([]);
      },
    });
  };

  // '全选' replaces the picks with the rows as they stand at the press, so it covers what the list
  // has loaded by then. It goes through the same `setSelected` as a press on a single card.
  return (
    <View style={styles.page}>
      <PageHeader title={isAudit ? '批量审核' : '批量确认'} />
      <View style={styles.bar}>
        <BarText text="取消" color={TEXT_COLOR.TEXT_VVV_COLOR} onPress={clear} />
        <BarText text="全选" color={THEME_COLOR} onPress={() => setSelected(rows)} />
      </View>
      <SeparatorLine />
      <PickManyList
        {...list}
        loaderSkeletonType="estateOperationList"
        showsVerticalScrollIndicator={false}
        picked={selected}
        onPick={setSelected}
        countText={(count) => `已选${count}个申请单`}
        summary={({ newHouseName, reportNum }) => ({
          title: newHouseName,
          detail: `报备单号：${reportNum ?? ''}`,
        })}
        actions={
          isAudit
            ? [
                {
                  text: '驳回',
                  color: TEXT_COLOR.TEXT_RED_VIII_COLOR,
                  onPress: withSelected('驳回', () => rejectDialog.current?.open()),
                },
                { text: '通过', onPress: withSelected('审核', () => passAwards(batch)) },
              ]
            : [
                {
                  text: '确认',
                  onPress: withSelected('确认', () => confirmAwards(batch, null, APPLY_QUESTION)),
                },
              ]
        }
        renderRow={(award, pick) => (
          <AwardCard award={award} picked={pick?.picked} onPress={() => pick?.onPress()} />
        )}
      />
      <RejectDialog ref={rejectDialog} {...batch} />
    </View>
  );
}

/**
 * A text button for the bar above the list. Its colour is a parameter because the bar sets the
 * main action apart from the plain one.
 */
const BarText = ({ text, color, onPress }: { text: string; color: string; onPress: () => void }) => (
  <Touchable onPress={onPress} accessibilityRole="button" style={styles.barButton}>
    <Text style={[styles.barText, { color }]}>{text}</Text>
  </Touchable>
);

/**
 * The text buttons get a fixed height and side padding, so the touch area is larger than the short
 * words.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  bar: { flexDirection: 'row', justifyContent: 'space-between', backgroundColor: '#FFFFFF' },
  barButton: { height: scaleSize(88), paddingHorizontal: scaleSize(24), justifyContent: 'center' },
  barText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
