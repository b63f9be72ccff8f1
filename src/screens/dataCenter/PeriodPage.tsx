/*
 * Frames a page's figures with a head, a time range bar and a filter panel. The applied search,
 * range and filter values belong to the caller and change through `onChange`; this component holds
 * just whether the filter is open, next to what `useTimeRange` keeps for the calendar. Filter and
 * calendar exclude each other: opening one closes the other, and going to the search page closes
 * both.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBox } from '@/component/SearchBox';
import { TimeRangeFrame } from '@/component/TimeRangeFrame';
import { presetRange, useTimeRange } from '@/component/useTimeRange';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { StatusBarSpacer } from '@/component/zvComponent/StatusBarSpacer';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { NavigationService } from '@/core/NavigationService';
import type { TimeRange } from '@/utils/dayRange';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { FilterSwitch } from './FilterSwitch';
import type { TypedSearch } from './SearchTypePage';

interface PeriodPageProps {
  title: string;
  /** The applied search. Its keyword replaces the title. */
  search: TypedSearch;
  searchPage: 'ParameterSearch' | 'ChannelStoreSearch';
  range: TimeRange;
  /**
   * Gets just the changed fields, so the caller must merge them into its own state: `range` alone
   * from the time bar, or keyword and type from the search page.
   */
  onChange: (filter: Partial<TypedSearch & { range: TimeRange }>) => void;
  isFiltered: boolean;
  /**
   * Called on every render, also while the filter is closed, so the returned panel must itself
   * obey `isOpen`.
   */
  filter: (isOpen: boolean, close: () => void) => ReactNode;
  children: ReactNode;
}

/** Figures of a period, which can be searched and filtered. */
export function PeriodPage(props: PeriodPageProps) {
  const { title, search: applied, searchPage, range, onChange, isFiltered, filter, children } = props;
  const { keyword } = applied;
  const [isFiltering, setFiltering] = useState(false);
  const closeFilter = () => setFiltering(false);
  const time = useTimeRange({
    value: range,
    emptyConfirm: 'keep',
    // A range can be picked while the filter is open, so the filter closes here as well as in
    // `onOpenCalendar`.
    onChange: (next) => {
      closeFilter();
      onChange({ range: next });
    },
    onOpenCalendar: closeFilter,
  });
  const search = () => {
    // If `goPage` returns a falsy value, the panels stay as they are. Otherwise the search page
    // gets `onChange` itself and reports its result straight to the caller.
    if (!NavigationService.goPage({ applied, onApply: onChange }, searchPage)) return;
    closeFilter();
    time.closeCalendar();
  };
  // Resets keyword, type and range in one `onChange`, so that the caller applies them together.
  // `usedListDateRange` must come after the spread, or the preset's value would replace the chosen
  // days.
  const clearSearch = () =>
    // Returns to "本月". The calendar keeps its chosen days.
    onChange({
      keyword: '',
      searchType: 0,
      range: { ...presetRange(), usedListDateRange: range.usedListDateRange },
    });
  return (
    <View style={styles.page}>
      {keyword ? (
        <View style={styles.head}>
          <StatusBarSpacer />
          <View style={styles.search}>
            <PressableIcon
              icon={AppImages.leftArrow}
              label="返回"
              size={scaleSize(48)}
              onPress={NavigationService.goBack}
            />
            <SearchBox keyword={keyword} onPress={search} onClear={clearSearch} style={styles.box} />
          </View>
          <SeparatorLine />
        </View>
      ) : (
        <PageHeader
          title={title}
          rightIcon={AppImages.blackSearchIcon}
          rightLabel="搜索"
          rightClick={search}
        />
      )}
      <TimeRangeFrame
        time={time}
        end={
          <FilterSwitch
            isFiltered={isFiltered}
            isOpen={isFiltering}
            onPress={() => {
              // Without this, the filter would open while the calendar is still open.
              time.closeCalendar();
              setFiltering(!isFiltering);
            }}
          />
        }
        panels={filter(isFiltering, closeFilter)}
      >
        <WatermarkView>{children}</WatermarkView>
      </TimeRangeFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  head: { backgroundColor: '#FFFFFF' },
  search: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(24),
  },
  box: { flex: 1 },
});
