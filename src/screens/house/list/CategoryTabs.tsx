/*
 * Shows a strip of category tabs and, below it, the entries of the selected tab, each under a
 * heading with its title and count. The selected index is the component's own state and decides
 * which list is drawn, where headings come from and which category number `renderEntry` gets. The
 * scroll page is keyed by that index, so changing tabs mounts a new one instead of keeping the old
 * scroll position.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface CategoryTabsProps<Entry> {
  /** The first tab lists all categories, every other tab a single one. */
  tabs: { title: string; num?: number; listData?: Entry[] | null }[];
  /**
   * `category` counts from 0 without the first tab, so it means the same on every tab.
   */
  renderEntry: (entry: Entry, category: number) => ReactNode;
}

/** Category tabs with their counts, above the entries of the selected one. */
export function CategoryTabs<Entry extends { title?: string; num?: number }>({
  tabs,
  renderEntry,
}: CategoryTabsProps<Entry>) {
  const [selectTitleIndex, setSelectTitleIndex] = useState(0);
  // Undefined if `tabs` has become shorter than the selected index, hence the optional access
  // below.
  const tab = tabs[selectTitleIndex];
  // Must stay below `useState`, because React needs the same hooks on each render, also when the
  // tabs arrive later.
  if (tabs.length === 0) return null;
  return (
    <WatermarkView>
      <TabStrip
        variant="chip"
        scrollable
        showCount
        items={tabs.map(({ title, num }) => ({ title, count: num }))}
        selected={selectTitleIndex}
        onSelect={setSelectTitleIndex}
      />
      <ScrollPage key={selectTitleIndex} contentContainerStyle={styles.content}>
        {tab?.listData?.map((entry, index) => {
          // On the first tab each entry stands for a category and brings its own title and count.
          // On the others they come from the tab. The third entry of the first tab and tab index 3
          // both give category 2, so the entries must be in the order of the tabs.
          const { title, num } = selectTitleIndex === 0 ? entry : tab;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: categories have no id
            <Fragment key={index}>
              <Text style={styles.heading} role="heading">
                {title}({num ?? 0})
              </Text>
              <View>{renderEntry(entry, selectTitleIndex === 0 ? index : selectTitleIndex - 1)}</View>
            </Fragment>
          );
        })}
      </ScrollPage>
    </WatermarkView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: scaleSize(32) + windowInsets.bottom },
  heading: {
    paddingHorizontal: scaleSize(24),
    paddingTop: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(56),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
