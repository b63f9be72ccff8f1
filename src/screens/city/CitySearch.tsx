/*
 * Searches cities by name and runs the action of the city that is tapped. `findCities` turns two
 * kinds of answers into rows of one shape, each with its own `choose`, so the page needn't know
 * what a tap does. The rows, the loading state and the pending request must change together: a new
 * search clears the old rows, and typing drops the request along with its loading state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HighlightedText } from '@/component/HighlightedText';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { NothingFound } from '@/component/zvComponent/lists/NothingFound';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { StatusBarSpacer } from '@/component/zvComponent/StatusBarSpacer';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import { CommonApi } from '@/core/CommonApi';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import type { RouteParams } from '@/core/routes';
import { useLatestRequest } from '@/core/useLatestRequest';
import { switchCity } from '@/data/city/switchCity';
import { RefreshState } from '@/utils/RefreshState';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { CityRow } from './CityRow';

/**
 * `choose` holds on to the city and the route's parameters, so a row can be tapped without looking
 * the city up again.
 */
interface FoundCity {
  key: string;
  name: string;
  choose: () => void;
}

/** Searches the app's cities if `type` is 1, otherwise those of the whole country. */
async function findCities(
  params: RouteParams['CitySearch'],
  keyword: string,
): Promise<FoundCity[] | undefined> {
  // The test also narrows the union type: `chooseCityClick` takes an `AppCity` in this branch and
  // a `RegionCity` below.
  if (params?.type === 1) {
    const { chooseCityClick, isEnterFromRegist } = params;
    const cities = await CommonApi.getAppCityList(keyword);
    // An undefined answer stays undefined, which the page shows as a failure, while an empty array
    // means that nothing matched.
    return cities?.map((city) => ({
      key: city.id,
      name: city.name,
      choose: () => {
        // Without `isEnterFromRegist` a pick changes the city of the app, and the callback isn't
        // called.
        if (!isEnterFromRegist) return switchCity(city);
        chooseCityClick?.(city);
        NavigationService.goBack();
      },
    }));
  }
  // Asks for a single page, so at most the first 500 matches are requested.
  const answer = await CommonApi.getRegionCityList({ page: 1, size: 500, name: keyword });
  // Only undefined counts as a failure. A null answer or one without `data` becomes an empty list
  // below and shows as nothing found.
  if (answer === undefined) return undefined;
  return (answer?.data ?? []).map((city) => ({
    key: city.value,
    name: city.label,
    choose: () => {
      // The callback runs only if `goPage` reports success with a truthy result, so the page has
      // been requested before the city is passed on.
      if (NavigationService.goPage({}, 'AddCustomersDemand')) params?.chooseCityClick?.(city);
    },
  }));
}

export default function CitySearch() {
  const params = useParams('CitySearch');
  const [keyword, setKeyword] = useState('');
  const [searchResult, setSearchResult] = useState<FoundCity[]>([]);
  const [isLoading, setLoading] = useState<RefreshState>(RefreshState.Idle);
  const request = useLatestRequest();

  // Serves both the submit key and the list's refresh, so a refresh searches for the text that is
  // now in the field.
  const search = () => {
    const word = keyword.trim();
    // A blank keyword such as "  " asks nothing and resets the page. The request must be dropped
    // too, or its answer could fill the list again.
    if (!word) {
      request.drop();
      setSearchResult([]);
      return setLoading(RefreshState.Idle);
    }
    // The old rows may be for another keyword.
    setSearchResult([]);
    setLoading(RefreshState.HeaderRefreshing);
    request.ask(
      () => findCities(params, word),
      (found) => {
        // Undefined gives the failure view, an empty array the "nothing found" view, and any rows
        // the idle list.
        if (!found) return setLoading(RefreshState.Failure);
        setSearchResult(found);
        setLoading(found.length > 0 ? RefreshState.Idle : RefreshState.EmptyData);
      },
    );
  };

  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <SearchBar
        autoFocus
        text={keyword}
        placeholder="搜索城市"
        onChangeText={(text) => {
          // Rows already found stay listed while the user types. `extraData` has them drawn again,
          // so the highlighting follows the new keyword.
          setKeyword(text);
          // The pending request is for the old keyword.
          request.drop();
          // Without this, the list would go on waiting for the request just dropped.
          setLoading(RefreshState.Idle);
        }}
        onSubmit={search}
        onCancel={NavigationService.goBack}
      />
      <SeparatorLine />
      <RefreshListView
        data={searchResult}
        extraData={keyword}
        keyExtractor={({ key }) => key}
        refreshState={isLoading}
        onHeaderRefresh={search}
        loaderSkeletonType="singleLine"
        footerFailureComponent={<EmptyState Type="loadingFailed" />}
        footerEmptyDataComponent={
          <EmptyState Type="searchEmptyData" StatesText={<NothingFound of={keyword.trim()} />} />
        }
        renderItem={({ item }) => (
          <CityRow onPress={item.choose}>
            <HighlightedText text={item.name} keyword={keyword} />
          </CityRow>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
