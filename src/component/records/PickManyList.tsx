import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { RefreshListView, type RefreshListViewProps } from '@/component/zvComponent/lists/RefreshListView';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PickBar, type PickBarProps } from './PickBar';

interface PickProps {
  picked: boolean;
  onPress: () => void;
}

export interface PickManyListProps<Row>
  extends Omit<RefreshListViewProps<Row>, 'renderItem' | 'keyExtractor'>,
    Omit<PickBarProps<Row>, 'onPickAll'> {
  keyExtractor: (row: Row) => string;
  /**
   * Renders a row. `pick` has the row's tick state and press handler; undefined while the list is read-only.
   */
  renderRow: (row: Row, pick: PickProps | undefined) => ReactElement;
  /** False makes the list read-only and hides its `PickBar`. */
  isPicking?: boolean;
  /** Rows for which this is false can't be picked. */
  canPick?: (row: Row) => boolean;
  /** Returns why a row can't join those already picked. */
  refuse?: (row: Row, picked: Row[]) => string | false | undefined;
  /** Offers "全选" while nothing is picked. */
  canPickAll?: boolean;
}

/** A list whose rows can be picked, with a `PickBar`. */
export function PickManyList<Row>(props: PickManyListProps<Row>) {
  const {
    renderRow,
    keyExtractor,
    picked,
    onPick,
    isPicking = true,
    canPick = () => true,
    refuse,
    ...others
  } = props;
  const { canPickAll, countText, sheetText, countIcon, summary, onCountPress, actions, ...list } = others;
  // Without an index: it differs between `picked` and the list.
  const keyOf = (row: Row) => keyExtractor(row);
  const keys = new Set(picked.map(keyOf));

  const toggle = (row: Row) => {
    if (keys.has(keyOf(row))) return onPick(picked.filter((other) => keyOf(other) !== keyOf(row)));
    if (!canPick(row)) return;
    const refusal = refuse?.(row, picked);
    if (refusal) Toast.show(refusal);
    else onPick([...picked, row]);
  };

  const pickAll = () => {
    const rows = list.data.filter(canPick);
    const refusal = rows.map((row, position) => refuse?.(row, rows.slice(0, position))).find(Boolean);
    if (refusal || !rows.length) Toast.show(refusal || '暂无可选项');
    else onPick(rows);
  };

  return (
    <View style={styles.page}>
      <RefreshListView
        {...list}
        keyExtractor={keyExtractor}
        renderItem={({ item }) =>
          renderRow(
            item,
            isPicking ? { picked: keys.has(keyOf(item)), onPress: () => toggle(item) } : undefined,
          )
        }
      />
      {isPicking && (
        <PickBar
          picked={picked}
          onPick={onPick}
          onPickAll={canPickAll ? pickAll : undefined}
          countText={countText}
          sheetText={sheetText}
          countIcon={countIcon}
          summary={summary}
          onCountPress={onCountPress}
          actions={actions}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
