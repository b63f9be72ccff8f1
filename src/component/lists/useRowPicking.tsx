import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { PickBar } from '@/component/records/PickBar';
import type { PickSummary } from '@/component/records/PickedSheet';
import { readPicks } from '@/component/records/usePicks';
import { Dialog } from '@/component/zvComponent/overlays/Dialog';
import { shieldTaps } from '@/component/zvComponent/overlays/Overlay';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useGrants } from '@/core/grants';
import type { KeyOf } from '@/core/lists/pagedList';
import type { AuthorityKey } from '@/utils/authority';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import type { NotedList } from './FilteredTabs';

/** Props of a card while rows can be picked. */
export interface RowPick {
  picked: boolean;
  onPress: () => void;
}

interface RowPickingOptions<Row> {
  keyOf: KeyOf<Row>;
  summary: (row: Row) => PickSummary;
  /** What the rows are, such as "门店". */
  rowName: string;
  /** The role that a batch change replaces, such as "外渠". */
  subject: string;
  /** Without this grant, users can't pick rows. */
  grant: AuthorityKey;
  confirmText?: string;
  /** Loads a row's record again after a refused change. Resolving with null unpicks the row. */
  read: (row: Row) => Promise<unknown>;
  /** Opens the page that changes the picked rows. */
  change: (picked: Row[], ends: BatchEnds<Row>) => void;
}

/** Callbacks for the request that changes the picked rows. */
interface BatchEnds<Row> {
  onDone: () => void;
  /** Unpicks rows that colleagues have processed, and resolves with the rest. */
  onApiError: () => Promise<Row[]>;
}

/** Lets the user pick rows of a list in `FilteredTabs` and change them together. */
export function useRowPicking<Row>(options: RowPickingOptions<Row>) {
  const { summary, rowName, subject, grant, confirmText = '确认', read, change } = options;
  const keyOf = (row: Row) => String(options.keyOf(row));
  const canChange = useGrants()(grant);
  /** The picked rows, even if the list no longer contains them. Undefined while picking is off. */
  const [picked, setPicked] = useState<Row[]>();

  const cancel = (closePanel: () => void) => {
    const leave = () => {
      shieldTaps();
      closePanel();
      setPicked(undefined);
    };
    if (!picked?.length) return leave();
    Dialog.show({
      type: 'confirm',
      title: '提示',
      content: `列表存在选中了${rowName}，需要更换${subject}信息，确认取消批量操作状态吗？`,
      rightText: confirmText,
      onConfirm: () => {
        Dialog.hide();
        leave();
      },
    });
  };
  const goOn = () => {
    if (!picked?.length) return Toast.show(`请先选中需要更换${subject}的${rowName}`);
    // Unpicks only the changed rows: the user may have picked more while waiting for the response.
    const onDone = () =>
      setPicked((latest) => {
        const left = latest?.filter((row) => !picked.some((done) => keyOf(done) === keyOf(row)));
        return left?.length ? left : undefined;
      });
    let left = picked;
    const onApiError = async () => {
      const update = await readPicks(left, {
        keyOf,
        nameOf: (row) => summary(row).title,
        read: async (row) => ((await read(row)) === null ? null : undefined),
      });
      setPicked((latest) => latest && update(latest));
      left = update(left);
      return left;
    };
    change(picked, { onDone, onApiError });
  };

  return {
    /** Returns undefined while picking is off. */
    pickOf(row: Row): RowPick | undefined {
      if (!picked) return undefined;
      const others = picked.filter((other) => keyOf(other) !== keyOf(row));
      const isPicked = others.length < picked.length;
      return { picked: isPicked, onPress: () => setPicked(isPicked ? others : [...others, row]) };
    },
    note: canChange
      ? ({ rows, closePanel }: NotedList<Row>) =>
          picked ? (
            <>
              <BarText text="取消" isBlue onPress={() => cancel(closePanel)} />
              <BarText text="全选" onPress={() => rows.length > 0 && setPicked(rows)} />
            </>
          ) : (
            <BarText
              text={`批量更换${subject}`}
              isBlue
              onPress={() => {
                shieldTaps();
                closePanel();
                setPicked([]);
              }}
            />
          )
      : undefined,
    bottomBar: picked && (
      <PickBar
        picked={picked}
        onPick={setPicked}
        countText={(count) => `已选择${count}${rowName}`}
        summary={summary}
        actions={[{ text: `更换${subject}`, onPress: goOn }]}
      />
    ),
  };
}

const BarText = ({ text, isBlue, onPress }: { text: string; isBlue?: boolean; onPress: () => void }) => (
  <Touchable onPress={onPress} accessibilityRole="button" style={styles.touch}>
    <Text style={[styles.text, isBlue && styles.blue]}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  touch: { height: scaleSize(84), paddingHorizontal: scaleSize(16), justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  blue: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
});
