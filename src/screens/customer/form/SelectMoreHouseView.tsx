/*
 * Searches estates within the areas given by the params and returns the chosen one through a
 * callback. The typed text is part of the list's query, so the search follows the input, and
 * submitting the search bar reloads the list. A choice reports the estate and then closes the
 * page.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { NameList } from '@/component/NameList';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { NothingFound } from '@/component/zvComponent/lists/NothingFound';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { mapRows } from '@/core/lists/pagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { CustomerApi } from '@/data/customer/CustomerApi';
import { normalizeKeyword } from '@/utils/normalizeInput';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** Lets the user pick an estate, and passes it to `seeHouseCallBack`. */
export default function SelectMoreHouseView() {
  const { seeHouseCallBack, cityAreaId, countryAreaId, tradeAreaIds } = useParams('SelectMoreHouseView');
  const [houseName, setHouseName] = useState('');
  // The query uses the normalized keyword, while the search bar and the list's `keyword` keep the
  // text as typed. Missing `tradeAreaIds` become an empty array, so the query has the same shape
  // each time.
  const { list, reload } = usePagedList({
    reloadOn: ['estates'],
    query: {
      houseName: normalizeKeyword(houseName),
      cityAreaId,
      countryAreaId,
      tradeAreaIds: tradeAreaIds ?? [],
    },
    // Adds the `name` that `onChoose` reads below; the estate's other fields, `houseId` among
    // them, stay on the row.
    request: async (query) => {
      const page = await CustomerApi.getCustomHouseList(query);
      return mapRows(page, (house) => ({ ...house, name: house.houseName }));
    },
    size: 20,
    keepPreviousRows: 'untilFailure',
    // Rows are identified by the estate's id, as two estates may share a name.
    keyOf: ({ houseId }) => houseId,
  });
  return (
    <View style={styles.page}>
      <PageHeader title="意向楼盘" />
      <SearchBar
        text={houseName}
        placeholder="请输入楼盘名称"
        onChangeText={setHouseName}
        onSubmit={reload}
        onCancel={() => {
          // Clearing the text also resets the query, so cancelling returns to the unfiltered list.
          setHouseName('');
          Keyboard.dismiss();
        }}
      />
      <SeparatorLine />
      <WatermarkView>
        <NameList
          {...list}
          keyword={houseName}
          onChoose={({ houseId, name = '' }) => {
            // The callback comes before `goBack`, so the opener has the estate by the time it is
            // visible again. An estate without a name is passed on with ''.
            seeHouseCallBack?.(name, houseId);
            NavigationService.goBack();
          }}
          footerEmptyDataComponent={
            <EmptyState
              Type="searchEmptyData"
              StatesText={houseName.trim() ? <NothingFound of={houseName.trim()} /> : undefined}
            />
          }
        />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
