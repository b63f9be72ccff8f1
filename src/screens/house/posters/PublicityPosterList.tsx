/*
 * Shows posters in a grid of two columns below a strip of category tabs. Two kinds of paging run
 * side by side: categories are fetched from the server in pages as the strip reaches its end,
 * while the posters arrive inside their category and are merely revealed in steps as the grid is
 * scrolled. Tapping a poster opens its preview with the picture, the category's name and the whole
 * record.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import type { LongListHandle } from '@/component/zvComponent/lists/VirtualList';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { type PosterCategory, PublicityPosterApi } from '@/data/house/PublicityPosterApi';
import { Image } from '@/platform/Image';
import { RefreshState } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

const STEP = 10;
const { EmptyData, NoMoreData, Idle } = RefreshState;

/** The platform's posters, by category. */
export default function PublicityPosterList() {
  // Pages of 15 categories, not of posters; each row brings its complete `imgList`.
  const categories = usePagedList<PosterCategory, object>({
    reloadOn: ['estates'],
    query: {},
    request: PublicityPosterApi.getPublicityPosterList,
    size: 15,
    keyOf: ({ id }) => id,
  });
  const [selected, setSelected] = useState(0);
  // Scrolling to the end shows `STEP` more of the loaded posters.
  const [steps, setSteps] = useState(1);
  const grid = useRef<LongListHandle>(null);

  // Undefined until the first categories have loaded, hence the optional access below.
  const category = categories.rows[selected];
  const posters = category?.imgList ?? [];
  // With 13 posters, one step shows 10 and two steps show all 13, since `slice` stops at the end
  // of the list.
  const shown = posters.slice(0, steps * STEP);
  // The order of the checks matters. Without a category, the state of the request counts, so
  // loading or an error shows in the grid. Only then can an empty list mean that the category has
  // no posters. With 13 posters, the result is `Idle` at 10 shown and `NoMoreData` at 13.
  const gridState = () => {
    if (!category) return categories.refreshState;
    if (posters.length === 0) return EmptyData;
    return shown.length === posters.length ? NoMoreData : Idle;
  };

  return (
    <View style={styles.page}>
      <PageHeader title="宣传海报" hideUnderLine />
      {categories.rows.length > 0 && (
        <TabStrip
          scrollable
          items={categories.rows.map(({ typeName }) => ({ title: typeName }))}
          selected={selected}
          onSelect={(index) => {
            setSelected(index);
            // Without this, the new category would open at the scroll position of the previous
            // one.
            grid.current?.scrollToOffset({ offset: 0, animated: false });
          }}
          onEndReached={() => {
            // In any other state a request may be running or the end may be reached, so only
            // `Idle` asks for the next page.
            if (categories.refreshState === Idle) categories.load();
          }}
        />
      )}
      <RefreshListView
        ref={grid}
        numColumns={2}
        data={shown}
        keyExtractor={({ imgId }, index) => `${imgId}.${index}`}
        contentContainerStyle={category && styles.grid}
        loaderSkeletonType="publicityPosterList"
        refreshState={gridState()}
        onHeaderRefresh={() => {
          // The reloaded categories may be fewer or in another order, so the old index could point
          // to a different one or to none.
          setSelected(0);
          setSteps(1);
          categories.list.onHeaderRefresh();
        }}
        onFooterRefresh={() => setSteps(steps + 1)}
        renderItem={({ item, index }) => (
          <Touchable
            style={[styles.tile, index % 2 === 1 && styles.rightTile]}
            accessibilityRole="button"
            accessibilityLabel={`海报${index + 1}`}
            onPress={() =>
              NavigationService.goPage(
                { imgUrl: item.imgUrl, title: category?.typeName, cardData: item },
                'PublicityPosterPreview',
              )
            }
          >
            <Image source={{ uri: item.imgUrl && item.imgUrl + config.IMAGE_SMALL }} style={styles.picture} />
          </Touchable>
        )}
      />
    </View>
  );
}

/**
 * The margins mirror each other, 24 + 8 on the left and 8 + 24 on the right. Both columns lose 32
 * units, so their pictures are equally wide, with 16 between them and 24 at the edges.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  grid: { paddingTop: scaleSize(16) },
  tile: { marginLeft: scaleSize(24), marginRight: scaleSize(8), marginBottom: scaleSize(16) },
  picture: {
    aspectRatio: 3 / 4,
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  rightTile: { marginLeft: scaleSize(8), marginRight: scaleSize(24) },
});
