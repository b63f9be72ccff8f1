import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { withCertification } from '@/core/grants';
import { useParams } from '@/core/hooks';
import type { RouteParams } from '@/core/routes';
import { usePageStay } from '@/core/usePageView';
import { actions } from '@/store/Actions';
import { appStore, useSlice } from '@/store/appStore';
import { isEmptyObject } from '@/utils/format';
import { openShareSheet } from '../share/openShareSheet';
import { BottomBar } from './BottomBar';
import { EstateSections } from './EstateSections';
import { toggleFollow } from './estateFlags';

/** Everything about one estate. */
export default function HouseDetail() {
  const params = useParams('HouseDetail');
  // Opened again for another estate, the page starts anew.
  return <EstatePage key={params.id} {...params} />;
}

function EstatePage({ id, index, otherPageName }: RouteParams['HouseDetail']) {
  const { house, hasFailed, load } = useEstate(id);
  usePageStay({
    pageName: otherPageName || 'HouseDetail',
    pageUrl: './house/houseDetail',
    extraInfo: id,
  });

  const isFollowed = house?.houseData.isAttention;
  return (
    <View style={styles.page}>
      <PageHeader
        title="房源详情"
        rightIcon={AppImages.houseDetailShare}
        rightLabel="分享"
        rightClick={withCertification(() => {
          if (house) openShareSheet({ cardData: house.houseData, cardId: id });
        })}
        rightIconExtro={isFollowed ? AppImages.collectIcon : AppImages.notCollectIcon}
        rightExtroLabel={isFollowed ? '取消关注' : '关注'}
        rightExtroClick={withCertification(() => {
          if (house) toggleFollow();
        })}
      />
      <View style={styles.body}>
        {house ? (
          <WatermarkView>
            <EstateSections house={house} />
          </WatermarkView>
        ) : hasFailed ? (
          <Pressable onPress={load} accessibilityRole="button" style={styles.body}>
            <EmptyState Type="loadingFailed" StatesText="加载失败，点击重新加载" _Flex />
          </Pressable>
        ) : (
          <SkeletonLoader _Type="houseDetail" />
        )}
      </View>
      <BottomBar house={house} houseId={id} listIndex={index} />
    </View>
  );
}

const isHeld = (id: string) => appStore.getState().house.houseId === id;

/** Loads the estate for as long as its page is there. There is no `house` until it has arrived. */
function useEstate(id: string) {
  const house = useSlice('house');
  const [hasFailed, setFailed] = useState(false);
  const load = () => {
    setFailed(false);
    if (id) actions.getHouseDetail(id).catch(() => setFailed(true));
  };

  const start = useEffectEvent(load);
  useEffect(() => {
    start();
    return () => {
      if (isHeld(id)) actions.clearHouseInfo();
    };
  }, [id]);
  useFocusEffect(
    useCallback(() => {
      // A page above this one has shown another estate.
      if (!isHeld(id)) start();
    }, [id]),
  );

  const isThere = house.houseId === id && !isEmptyObject(house.houseData);
  return { house: isThere ? house : undefined, hasFailed, load };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  body: { flex: 1 },
});
