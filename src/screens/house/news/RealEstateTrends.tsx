/*
 * Shows four categories of news side by side, of which the selected one is in view. Each
 * `NewsList` is mounted from the start and loads its own pages, but draws nothing until its
 * category has been selected once. After that it stays rendered, which keeps its rows and its
 * expanded items while other tabs are open. The picture viewer is shared: a pressed picture passes
 * its images up to the page, which stores them and opens the viewer.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { ImagePreviewModal } from '@/component/zvComponent/photos/ImagePreviewModal';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { HouseDetailApi } from '@/data/house/HouseDetailApi';
import { DateUtil } from '@/utils/DateUtil';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { NewsItem } from './NewsItem';

/**
 * The order matters: the position plus 1 is sent as `dynamicType`, so 调价通知 at index 2 requests
 * type 3. The titles also serve as keys and must differ.
 */
const categoryEnum = ['资料更新', '最新活动', '调价通知', '开盘加推'].map((title) => ({ title }));

/** An estate's news by category. */
export default function RealEstateTrends() {
  const { id } = useParams('RealEstateTrends');
  const [selectedCategory, setSelectedCategory] = useState(0);
  /** All categories load, but only those selected so far are rendered. */
  const [seen, setSeen] = useState(new Set([selectedCategory]));
  // Kept in the page, not in the lists, because one viewer serves all four.
  const [preview, setPreview] = useState({ images: [] as string[], index: 0 });
  const viewer = useRef<DialogHandle>(null);
  // Each list is moved by whole widths: with category 1 selected, the lists lie at -100%, 0%, 100%
  // and 200%. `aria-hidden` keeps those out of view from screen readers.
  return (
    <View style={styles.page}>
      <PageHeader title="楼盘动态" hideUnderLine />
      <TabStrip
        variant="pill"
        items={categoryEnum}
        selected={selectedCategory}
        onSelect={(category) => {
          setSelectedCategory(category);
          // A new set is needed, because React skips the update if the state is still the same
          // object.
          setSeen(new Set(seen).add(category));
        }}
        restTime={500}
      />
      <SeparatorLine />
      <View style={styles.lists}>
        {categoryEnum.map(({ title }, category) => (
          <View
            key={title}
            // Hidden lists lie beside the shown one at full size, so that their rows stay rendered.
            style={[styles.list, { left: `${(category - selectedCategory) * 100}%` }]}
            aria-hidden={category !== selectedCategory}
          >
            <NewsList
              houseId={id}
              category={category}
              isDrawn={seen.has(category)}
              onPressImage={(images, index) => {
                // The viewer gets its pictures as props and is opened through its ref, so both
                // steps are needed.
                setPreview({ images, index });
                viewer.current?.open();
              }}
            />
          </View>
        ))}
      </View>
      <ImagePreviewModal ref={viewer} selectImage={preview.images} initindex={preview.index} />
    </View>
  );
}

interface NewsListProps {
  houseId: string;
  category: number;
  /**
   * False stops the drawing but not the loading.
   */
  isDrawn: boolean;
  onPressImage: (images: string[], index: number) => void;
}

function NewsList({ houseId, category, isDrawn, onPressImage }: NewsListProps) {
  // Ids of the items whose pictures are shown. Ids, unlike indexes, still fit after rows are
  // added. The list gets this array as `extraData`, so its rows render again when it changes.
  const [expanded, setExpanded] = useState<string[]>([]);
  const { rows: news, list } = usePagedList({
    query: { houseId, dynamicType: category + 1 },
    request: HouseDetailApi.houseDynamic,
    keyOf: ({ id }) => id,
    reloadOn: ['estates'],
    size: 20,
    keepPreviousRows: true,
  });
  // Must come after the hooks: they run on each render, and the request above starts even while
  // nothing is drawn.
  if (!isDrawn) return null;

  // Days are compared as formatted text, so two times that format alike share one heading. Of
  // three items dated 5, 5 and 4 May, the first and third get a day. This compares neighbours, so
  // a day that returns later in the list is shown again.
  const dayOf = (index: number) => DateUtil._format(news[index]?.date);
  return (
    <RefreshListView
      {...list}
      extraData={expanded}
      onHeaderRefresh={() => {
        // Pulling to refresh collapses all items before the reload. A reload through `reloadOn`
        // doesn't pass here and keeps them expanded.
        setExpanded([]);
        list.onHeaderRefresh();
      }}
      onEndReachedThreshold={0.2}
      footerEmptyDataComponent={<EmptyState Type="noNews" StatesText="暂无动态" />}
      isShowProView
      renderItem={({ item, index }) => (
        <NewsItem
          item={item}
          day={index > 0 && dayOf(index - 1) === dayOf(index) ? undefined : dayOf(index)}
          isLast={index === news.length - 1}
          isExpanded={expanded.includes(item.id)}
          onToggle={() =>
            setExpanded(
              expanded.includes(item.id) ? expanded.filter((id) => id !== item.id) : [...expanded, item.id],
            )
          }
          onPressImage={onPressImage}
        />
      )}
    />
  );
}

/**
 * The lists are positioned absolutely, so they share the same space, and `overflow: 'hidden'` cuts
 * off those beside the selected one.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  lists: { flex: 1, overflow: 'hidden' },
  list: { position: 'absolute', top: scaleSize(16), bottom: 0, width: '100%' },
});
