/*
 * Runs the estate search. While the search text in the store is empty, the page shows suggestions
 * and the history; as soon as there is text, it shows the matching estates. Both bodies read the
 * same `search` slice and change it through `actions`, so they hand nothing to each other
 * directly. Opening a page comes before saving to the history, because the result of the
 * navigation decides whether anything is saved.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NameList } from '@/component/NameList';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { StatusBarSpacer } from '@/component/zvComponent/StatusBarSpacer';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import { useAppEvent } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useLoadById } from '@/core/useRecord';
import { useReloadOnChange } from '@/core/visibility';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { RefreshState } from '@/utils/RefreshState';
import { RegularUtil } from '@/utils/RegularUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { SearchStart } from './SearchStart';

/**
 * Returns the result of the navigation, which `Results` tests before it adds an estate to the
 * history.
 */
const openHouse = (id: string) =>
  NavigationService.goPage({ id, otherPageName: 'HomeHouseDetail' }, 'HouseDetail');

/** Finds estates by name, region or address while the user types. */
export default function SearchPage() {
  const { searchText, houseList } = useSlice('search');
  // The empty dependency list runs the cleanup only on unmount. With `searchText` as a dependency,
  // each typed letter would reset the search.
  useEffect(() => {
    return () => {
      actions.searchPageResetAll();
    };
  }, []);
  // Set only after the request has succeeded. A rejected request skips that line, so the flag
  // stays false and `start.hasFailed` decides between the skeleton and the retry button.
  const [isStartLoaded, setStartLoaded] = useState(false);
  const start = useLoadById('start', isStartLoaded, async () => {
    await actions.getSearchPageHotRankList();
    setStartLoaded(true);
  });

  useReloadOnChange(['estates'], start.reload);

  /** A new key mounts the search field again, which gives it the focus. */
  const [fieldKey, setFieldKey] = useState(0);
  useAppEvent('searchResumed', () => setFieldKey(fieldKey + 1));

  // Returns false, with the store untouched, if the text brings punctuation into a search text
  // that had none.
  const type = (text: string) => {
    // Rejects typed punctuation. Names from the history may contain some, and stay editable.
    if (RegularUtil.hasPunctuation(text) && !RegularUtil.hasPunctuation(searchText)) return false;
    const trimmed = text.trim();
    // With "abc" in the store, typing "abc " trims to the same text, so no action runs, yet the
    // input is still accepted.
    if (trimmed !== searchText) actions.searchPageChangeSearchText(trimmed);
    return true;
  };
  // Saves the text only if the page opened, the text isn't empty and this render had rows.
  // Searches without results stay out of the history.
  const submit = () => {
    if (NavigationService.goPage({}, 'SearchList') && searchText && houseList.length > 0)
      actions.searchPageSaveSearchHistory(searchText);
  };
  // Stops before changing the store if the navigation is refused, so the suggestions stay on
  // screen. Unlike `submit`, it doesn't look at `houseList`, whose rows don't belong to this text
  // yet.
  const searchAgain = (text: string) => {
    if (!NavigationService.goPage({}, 'SearchList')) return;
    actions.searchPageChangeSearchText(text);
    actions.searchPageSaveSearchHistory(text);
  };

  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <SearchBar
        key={fieldKey}
        autoFocus
        text={searchText}
        placeholder="搜索楼盘"
        onChangeText={type}
        onSubmit={submit}
        onCancel={NavigationService.goBack}
      />
      <SeparatorLine />
      {searchText ? (
        <Results />
      ) : (
        <SearchStart
          onSearch={searchAgain}
          onOpenHouse={openHouse}
          isLoading={!isStartLoaded && !start.hasFailed}
          onRetry={start.hasFailed ? start.reload : undefined}
        />
      )}
    </View>
  );
}

function Results() {
  const { searchText, houseList, refreshState } = useSlice('search');
  useReloadOnChange(['estates'], () => actions.getSearchResultList('reload'));
  const { Idle, NoMoreData, HeaderRefreshing, EmptyData } = RefreshState;
  const hasRows = houseList.length > 0;
  const isDone = refreshState === Idle || refreshState === NoMoreData;
  // While a new search loads, the previous results stay visible.
  const isQuiet = hasRows && refreshState === HeaderRefreshing;
  // With 3 rows and `HeaderRefreshing` the list is told `Idle`. With no rows and `NoMoreData` it
  // is told `EmptyData`. With no rows and `HeaderRefreshing` the state passes through unchanged.
  return (
    <NameList
      keyword={searchText}
      keyExtractor={({ houseId }) => houseId}
      data={houseList}
      refreshState={isQuiet ? Idle : !hasRows && isDone ? EmptyData : refreshState}
      onHeaderRefresh={() => actions.getSearchResultList()}
      onFooterRefresh={() => actions.getSearchResultList('load')}
      onChoose={({ houseId, name }) => {
        // Keeps the name of the chosen estate, not the typed keyword, and only if its page opened.
        if (openHouse(houseId) && name) actions.searchPageSaveSearchHistory(name);
      }}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
