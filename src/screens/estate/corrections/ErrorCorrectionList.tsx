import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterBar } from '@/component/filterMenu/FilterBar';
import { FilterPanels } from '@/component/filterMenu/FilterPanels';
import { useFilterMenu, useFilterState } from '@/component/filterMenu/useFilterMenu';
import { SearchLayer, type SearchLayerHandle, searchIcon } from '@/component/SearchLayer';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { usePageStay } from '@/core/usePageView';
import { correctionFilters } from '@/state/errorCorrection/correctionFilters';
import { ErrorCorrectionApi } from '@/state/errorCorrection/ErrorCorrectionApi';
import type { CorrectionListQuery } from '@/state/errorCorrection/types';
import { filterQuery } from '@/store/filters/rules';
import { usePagedList } from '@/store/usePagedList';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { CorrectionCard } from './CorrectionCard';

/** Reports that something about an estate is wrong: the user's own, or all that he may see. */
export default function ErrorCorrectionList() {
  const { title = '' } = useParams('ErrorCorrectionList') ?? {};
  const isMyCorrect = title.includes('我');
  usePageStay({
    pageName: isMyCorrect ? 'MyErrorCorrectionList' : 'ErrorCorrectionList',
    pageUrl: './errorCorrection/errorCorrectionList',
  });

  const [filters, changeFilter] = useFilterState(correctionFilters);
  const [search, setSearch] = useState('');
  const { list, wordInForce, restart } = usePagedList({
    shows: ['estates'],
    query: {},
    word: search,
    keepRows: true,
    request: ({ page, size }, word) =>
      ErrorCorrectionApi.errorCorrectList({
        page,
        size,
        isMyCorrect,
        search: word,
        ...(filterQuery(correctionFilters, filters) as Pick<
          CorrectionListQuery,
          'correctStatus' | 'correctType'
        >),
      }),
    keyOf: ({ id }) => id,
  });

  const searchLayer = useRef<SearchLayerHandle>(null);
  const [panel, setPanel] = useState<string>();
  const menu = useFilterMenu(correctionFilters, {
    state: filters,
    change: changeFilter,
    open: panel,
    onOpenChange: (name, isOpen) => setPanel(isOpen ? name : undefined),
    onApply: restart,
  });
  return (
    <View style={styles.page}>
      <PageHeader
        title={title}
        rightIcon={searchIcon(wordInForce)}
        rightLabel="搜索"
        rightClick={() => {
          setPanel(undefined);
          return searchLayer.current?.open();
        }}
      />
      <FilterBar menu={menu} />
      <SeparatorLine style={styles.line} />
      <WatermarkView style={styles.list}>
        <FilterPanels menu={menu}>
          <RefreshListView
            {...list}
            loaderSkeletonType="message"
            onEndReachedThreshold={0.2}
            isShowProView
            showsVerticalScrollIndicator={false}
            renderItem={({ item }) => <CorrectionCard correction={item} isMine={isMyCorrect} />}
          />
        </FilterPanels>
      </WatermarkView>
      <SearchLayer
        ref={searchLayer}
        placeholder="楼盘名称、楼盘地址、纠错编号"
        word={search}
        onChangeWord={setSearch}
        onSearch={restart}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  line: { zIndex: 3 },
  list: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
