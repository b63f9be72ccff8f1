import { type ReactElement, useRef } from 'react';
import { FlatList, type FlatListInstance, StyleSheet, View } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { useMouseDrag } from '@/component/useMouseDrag';
import { scaleSize } from '@/utils/ScreenUtil';

interface CategoryRowProps<Item> {
  tabs: { title: string; count?: number }[];
  selected: number;
  onSelect: (index: number) => void;
  /** Returns the position in `items` to which a tap on tab `index` scrolls. By default, 0. */
  firstItem?: (index: number) => number;
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement;
}

export const CARD_WIDTH = scaleSize(280);
export const PICTURE_HEIGHT = scaleSize(210);
const STEP = scaleSize(304);

/** In ms. A tapped tab is selected only after the row has scrolled. */
const SELECT_DELAY = 350;

/** Category tabs above a row of pictures or cards. */
export function CategoryRow<Item>(props: CategoryRowProps<Item>) {
  const { tabs, selected, onSelect, firstItem, items, renderItem } = props;
  const list = useRef<FlatListInstance>(null);
  useMouseDrag(list);
  return (
    <>
      <TabStrip
        variant="fill"
        scrollable
        items={tabs}
        showCount={tabs.some(({ count }) => count !== undefined)}
        selected={selected}
        onPress={(index) =>
          list.current?.scrollToOffset({ offset: STEP * (firstItem?.(index) ?? 0), animated: true })
        }
        onSelect={onSelect}
        selectDelay={SELECT_DELAY}
      />
      <FlatList
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        data={items}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={3}
        windowSize={5}
        getItemLayout={(_, index) => ({ length: STEP, offset: STEP * index, index })}
        contentContainerStyle={styles.row}
        renderItem={({ item, index }) => <View style={styles.step}>{renderItem(item, index)}</View>}
      />
    </>
  );
}

/** The pictures at the start of a row load first. */
export const priorityAt = (index: number) => (index < 4 ? 'high' : index < 8 ? 'normal' : 'low');

const styles = StyleSheet.create({
  row: { paddingLeft: scaleSize(24), paddingTop: scaleSize(8), paddingBottom: scaleSize(32) },
  step: { width: STEP },
});
