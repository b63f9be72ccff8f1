import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import type { DialogHandle } from '@/component/zvComponent/layers/Dialog';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { ImagePreviewModal } from '@/component/zvComponent/photos/ImagePreviewModal';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { useParams } from '@/core/hooks';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { DateUtil } from '@/utils/DateUtil';
import { RefreshState } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { NewsItem } from './NewsItem';

const categoryEnum = [
  { title: '资料更新', list: 'houseDynamicList' },
  { title: '最新活动', list: 'houseDynamicList1' },
  { title: '调价通知', list: 'houseDynamicList2' },
  { title: '开盘加推', list: 'houseDynamicList3' },
] as const;

/** The news of an estate by kind. */
export default function RealEstateTrends() {
  const { id } = useParams('RealEstateTrends');
  const [selectedCategory, setSelectedCategory] = useState(0);
  /** All lists load at once, but each is drawn when it first comes into sight. */
  const [seen, setSeen] = useState(new Set([selectedCategory]));
  const [preview, setPreview] = useState({ images: [] as string[], index: 0 });
  const viewer = useRef<DialogHandle>(null);
  useEffect(
    () => () => {
      actions.clearFloorDynamic();
    },
    [],
  );
  return (
    <View style={styles.page}>
      <PageHeader title="楼盘动态" hideUnderLine />
      <TabStrip
        variant="pill"
        items={categoryEnum}
        selected={selectedCategory}
        onSelect={(category) => {
          setSelectedCategory(category);
          setSeen(new Set(seen).add(category));
        }}
        restTime={500}
      />
      <SeparatorLine />
      <View style={styles.lists}>
        {categoryEnum.map(({ title }, category) => (
          <View
            key={title}
            // A list that has no size can't prepare its rows.
            style={[styles.list, { left: `${(category - selectedCategory) * 100}%` }]}
            aria-hidden={category !== selectedCategory}
          >
            <NewsList
              houseId={id}
              category={category}
              isDrawn={seen.has(category)}
              onPressImage={(images, index) => {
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
  isDrawn: boolean;
  onPressImage: (images: string[], index: number) => void;
}

const SIZE = 20;

function NewsList({ houseId, category, isDrawn, onPressImage }: NewsListProps) {
  const house = useSlice('house');
  /** 0 until the newest are there: then a retry asks for them. */
  const lastPage = useRef(0);
  const [expanded, setExpanded] = useState<string[]>([]);
  const isHeld = house.houseId === houseId;
  const news = isHeld ? house[categoryEnum[category]?.list ?? 'houseDynamicList'] : [];

  const load = async (page: number) => {
    const query = { page, size: SIZE, dynamicType: category + 1, houseId };
    if (await actions.getFloorDynamic(query)) lastPage.current = page;
  };
  const restart = () => {
    setExpanded([]);
    lastPage.current = 0;
    load(1);
  };
  const start = useEffectEvent(restart);
  useEffect(() => start(), []);
  if (!isDrawn) return null;

  const dayOf = (index: number) => DateUtil._format(news[index]?.date);
  return (
    <RefreshListView
      data={news}
      keyExtractor={({ id }) => id}
      extraData={expanded}
      refreshState={(isHeld && house.floorDynamicLoadStatus[category]) || RefreshState.Idle}
      onHeaderRefresh={restart}
      onFooterRefresh={() => load(lastPage.current + 1)}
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

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  lists: { flex: 1, overflow: 'hidden' },
  list: { position: 'absolute', top: scaleSize(16), bottom: 0, width: '100%' },
});
