/*
 * Holds a working copy of a statement's sales, which the user can deselect, re-price or, for an
 * existing statement, replace through `CreateStateMent`. A preview can turn into editing in place,
 * without losing this state. Saving sends the working copy with the ids still ticked. If the
 * backend refuses, the sales are read again and merged with the user's amounts, for which the page
 * also keeps each sale as it was received.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '@/component/records/ActionBar';
import { AppImages } from '@/component/zvComponent/images';
import { shieldTaps } from '@/component/zvComponent/overlays/Overlay';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { HANDLED_BY_CALLER } from '@/core/httpRequest';
import { NavigationService } from '@/core/NavigationService';
import { threeWayMerge } from '@/core/threeWayMerge';
import type { SellOrder } from '@/data/stateMent/sales';
import { actions } from '@/store/Actions';
import { appStore } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { AmountCard } from './AmountCard';
import { partAmounts } from './amountRules';
import { SaleLine } from './SaleLine';
import { readSales, submitStateMent } from './submitStateMent';

const PREVIEW = 1;
const NEW = 2;
const EXISTING = 3;

/**
 * The total and its parts depend on each other, so `dropSettled` passes them to the merge as one
 * group.
 */
const amounts = ['currentSettlementPrice', ...partAmounts.map(({ name }) => name)] as const;

const idsOf = (orders: SellOrder[]) => orders.map(({ sellId }) => sellId);
const toggled = (ids: string[], id: string) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

/**
 * Previews or edits a statement before it is saved: which sales it includes, and the amounts settled for
 * each.
 */
export default function EditStateMent() {
  const params = useParams('EditStateMent');
  // Keeps the params with which the page was opened.
  const [{ selectedData = [], selectedHouseId, ifUnchanged }] = useState(() => params ?? {});
  const [editType, setEditType] = useState(params?.editType ?? PREVIEW);
  const [orders, setOrders] = useState(selectedData);
  /** The sales before the user edited their amounts. */
  const [received, setReceived] = useState(selectedData);
  // Unticking a sale only removes its id here. It stays in `orders`, so it remains visible and can
  // be ticked again.
  const [keptIds, setKeptIds] = useState(() => idsOf(selectedData));
  // Lists the folded sales rather than the open ones, so sales start expanded.
  const [foldedIds, setFoldedIds] = useState<string[]>([]);
  // The sale whose amounts are being edited, and which card to show for it. Undefined while no
  // card is open.
  const [changing, setChanging] = useState<{ order: SellOrder; isTotal: boolean }>();
  const isPreview = editType === PREVIEW;
  const isExisting = editType === EXISTING;
  // A function, not a value: called after a request, it tells whether the page is in front at that
  // moment.
  const { isFocused } = useNavigation();

  /** Replaces the statement's sales by the picked ones, and gives new ones the statement's number. */
  const takeOrders = (picked: SellOrder[]) => {
    const [known] = selectedData;
    // A number the sale already has wins; otherwise it gets that of the first sale the page was
    // opened with, if any.
    setOrders(picked.map((order) => ({ ...order, settlementNo: order.settlementNo ?? known?.settlementNo })));
    // Only adds unknown sales, so the first copy of each stays the base for merging. With a and b
    // received, picking b and c gives a, b and c, where b is the old copy.
    setReceived((known) => [...known, ...picked.filter(({ sellId }) => !idsOf(known).includes(sellId))]);
    setKeptIds(idsOf(picked));
    setFoldedIds([]);
  };
  const addOrders = () => {
    // The store is filled only if the picker really opens, so that it starts with the statement's
    // current sales ticked.
    if (NavigationService.goPage({ selectedHouseId, callBackClick: takeOrders }, 'CreateStateMent'))
      actions.updateCreateStateMentSelectedData(orders, idsOf(orders));
  };
  /** Removes the sales that another user has settled, and keeps the amounts entered for the others. */
  const dropSettled = async () => {
    // Sales that an existing statement already contained aren't read again; only those added since
    // are checked.
    const isLine = ({ sellId }: SellOrder) => isExisting && idsOf(selectedData).includes(sellId);
    const update = await readSales(orders.filter((order) => !isLine(order)));
    // Based on the sales at the time of saving, and used only to decide whether to leave the page.
    const left = update(orders);
    // Keeps sales that were added during the requests.
    setKeptIds((ids) => ids.filter((sellId) => update([{ sellId }]).length));
    setOrders((shown) =>
      shown.flatMap((order) => {
        // Updates one sale at a time. An empty result leaves `now` undefined, and the empty array
        // below then drops the sale from the page.
        const [now] = update([order]);
        // The base for the merge: comparing it with the shown sale reveals what the user edited,
        // and with the new one what changed on the backend.
        const opened = received.find(({ sellId }) => sellId === order.sellId) ?? order;
        return now ? threeWayMerge([opened], order, now, [amounts]).merged : [];
      }),
    );
    // The rest concerns new statements, whose picks are still in the store for the list page.
    if (isExisting) return;
    // Reads the store only now, since the selection may have changed while the sales were loading.
    const picks = update(appStore.getState().createStateMent.selectedData);
    actions.updateCreateStateMentSelectedData(picks, idsOf(picks));
    // Goes back only from this page itself; after the wait, the user may be on another one.
    if (!left.length && isFocused()) NavigationService.goBack();
  };
  const save = () =>
    submitStateMent({
      orders,
      pickedIds: keptIds,
      ifUnchanged,
      onApiError({ code }) {
        // For an existing statement, this code means the answer is left to this page: it gives up
        // editing and goes back. Other refusals have the sales read again.
        if (!isExisting || code !== HANDLED_BY_CALLER) return dropSettled();
        actions.updateCreateStateMentSelectedData([], []);
        if (isFocused()) NavigationService.goBack();
      },
    });

  return (
    <View style={styles.page}>
      <PageHeader
        title={isExisting ? '编辑对账单' : isPreview ? '预览对账单' : `已选${keptIds.length}个成销`}
        rightIcon={isExisting ? AppImages.add : undefined}
        rightLabel="新增成销单"
        rightClick={addOrders}
      />
      <WatermarkView style={styles.lines}>
        <ScrollView contentContainerStyle={styles.content}>
          {orders.map((order) => (
            <SaleLine
              key={order.sellId}
              order={order}
              isExpanded={!foldedIds.includes(order.sellId)}
              onFold={() => setFoldedIds(toggled(foldedIds, order.sellId))}
              edit={
                isPreview
                  ? undefined
                  : {
                      isKept: keptIds.includes(order.sellId),
                      // Ticking again appends the id at the end, so the order of `keptIds` can
                      // differ from that of `orders`.
                      onKeep: () => setKeptIds(toggled(keptIds, order.sellId)),
                      onChangeParts: () => setChanging({ order, isTotal: false }),
                      onChangeTotal: () => setChanging({ order, isTotal: true }),
                    }
              }
            />
          ))}
        </ScrollView>
      </WatermarkView>
      <ActionBar
        actions={[
          isPreview && {
            text: '编辑对账单',
            plain: true,
            onPress: () => {
              setEditType(NEW);
              // The save button is now under the finger. On a slow phone, the bar's own protection would end
              // too early: it counts from the tap, this shield from the change.
              shieldTaps(600);
            },
          },
          { text: '保存并生成对账单', type: keptIds.length ? 'primary' : 'disabled', onPress: save },
        ]}
      />
      {changing && (
        <AmountCard
          {...changing}
          onCancel={() => setChanging(undefined)}
          onConfirm={(amounts) => {
            // Replaces the amounts of this one sale and leaves `received` alone, so the edit still
            // shows up as a difference in a later merge.
            setOrders(
              orders.map((order) =>
                order.sellId === changing.order.sellId ? { ...order, ...amounts } : order,
              ),
            );
            // Unmounts the card, so the next one starts from the amounts just stored.
            setChanging(undefined);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  lines: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { paddingBottom: scaleSize(24) },
});
