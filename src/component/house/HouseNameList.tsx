/*
 * Lists the estates found by a search, one line each, with the keyword highlighted in the name.
 * Paging and refresh props pass straight through to `RefreshListView`, but those set after the
 * spread override the caller's. `keyword` is also given as `extraData`, so that rows are
 * highlighted afresh when it changes while the data stays the same.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import type { NewHouseListItem } from '@/state/house/HouseApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { HighlightedText } from '../HighlightedText';
import { RefreshListView, type RefreshListViewProps } from '../zvComponent/lists/RefreshListView';
import { SeparatorLine } from '../zvComponent/SeparatorLine';

/**
 * `renderItem` is left out because the rows are built here. `houseId` is the row key, so it must
 * be unique within the data.
 */
interface HouseNameListProps extends Omit<RefreshListViewProps<NewHouseListItem>, 'renderItem'> {
  /** What was typed. */
  keyword: string;
  /**
   * Gets the whole item. The first tap counts even while the keyboard is open.
   */
  onChoose: (house: NewHouseListItem) => void;
}

/** What a search for estates has found so far, by name. */
export const HouseNameList = ({ keyword, onChoose, ...list }: HouseNameListProps) => (
  <RefreshListView
    {...list}
    loaderSkeletonType="singleLine"
    keyExtractor={({ houseId }) => houseId}
    extraData={keyword}
    onEndReachedThreshold={0.2}
    keyboardDismissMode="on-drag"
    keyboardShouldPersistTaps="handled"
    renderItem={({ item }) => (
      <>
        <Pressable
          onPress={() => onChoose(item)}
          accessibilityRole="button"
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Text style={styles.name} numberOfLines={1}>
            <HighlightedText text={item.name ?? ''} keyword={keyword} />
          </Text>
        </Pressable>
        <SeparatorLine type={1} />
      </>
    )}
  />
);

/**
 * The fixed row height suits names cut to one line.
 */
const styles = StyleSheet.create({
  row: { height: scaleSize(96), justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VIII_COLOR },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
