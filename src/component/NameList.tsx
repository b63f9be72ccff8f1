/*
 * Renders items as one-line rows that call `onChoose` when pressed, with the first match of the
 * keyword coloured. Loading and paging are left to `RefreshListView`, which gets the caller's
 * other props.
 */
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { HighlightedText } from './HighlightedText';
import { RefreshListView, type RefreshListViewProps } from './zvComponent/lists/RefreshListView';
import { SeparatorLine } from './zvComponent/SeparatorLine';

/**
 * `renderItem` is omitted because the rows are fixed here. The props written after `{...list}`
 * also win over the caller's. `extraData` carries the keyword, since the rows must render again
 * when it changes while the data stays the same.
 */
interface NameListProps<Item> extends Omit<RefreshListViewProps<Item>, 'renderItem'> {
  keyword: string;
  onChoose: (item: Item) => void;
}

/** A list of names, with the search keyword highlighted. */
export const NameList = <Item extends { name?: string | null }>({
  keyword,
  onChoose,
  ...list
}: NameListProps<Item>) => (
  <RefreshListView
    {...list}
    loaderSkeletonType="singleLine"
    extraData={keyword}
    onEndReachedThreshold={0.2}
    keyboardDismissMode="on-drag"
    renderItem={({ item }) => (
      <>
        <Touchable onPress={() => onChoose(item)} accessibilityRole="button" style={styles.row}>
          <Text style={styles.name} numberOfLines={1}>
            <HighlightedText text={item.name ?? ''} keyword={keyword} />
          </Text>
        </Touchable>
        <SeparatorLine type={1} />
      </>
    )}
  />
);

/**
 * The row height is fixed, which works because names are cut to one line.
 */
const styles = StyleSheet.create({
  row: { height: scaleSize(96), justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
