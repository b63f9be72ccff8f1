/*
 * Puts the estate page together: a header with share and follow, the sections under a watermark,
 * and the bar of actions at the bottom. `useStoredRecord` loads the estate into the `house` slice
 * of the store, and the page reads it back from there. Until the record is there, the body shows a
 * skeleton, or a retry view if loading failed.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { AppImages } from '@/component/zvComponent/images';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { withCertification } from '@/core/grants';
import { useParams } from '@/core/hooks';
import type { RouteParams } from '@/core/routes';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { useStoredRecord } from '@/core/useRecord';
import { estateOf, type HouseState } from '@/data/house/reducer';
import { actions } from '@/store/Actions';
import { useSliceSelector } from '@/store/appStore';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { openShareSheet } from '../share/openShareSheet';
import { BottomBar } from './BottomBar';
import { EstateSections } from './EstateSections';
import { toggleFollow } from './estateFlags';

/**
 * The key gives each estate its own `EstatePage`, so state such as the selected tab or the map's
 * position does not carry over.
 */
export default function HouseDetail() {
  const params = useParams('HouseDetail');
  // Remounts the page when it opens another estate.
  return <EstatePage key={params.id} {...params} />;
}

function EstatePage({ id, otherPageName }: RouteParams['HouseDetail']) {
  // The slice is shared and can still hold another estate, which is why its `houseId` is passed
  // along as `heldId`.
  const slice = useSliceSelector('house', estateOf);
  const { record, hasFailed, reload } = useStoredRecord({
    id,
    heldId: slice.houseId,
    record: slice.houseData,
    load: actions.getHouseDetail,
    clear: actions.clearHouseInfo,
  });
  // The whole slice, but only once there is a record. Everything below relies on `house` being
  // falsy until then.
  const house = record && slice;
  usePageViewWhileMounted({
    pageName: otherPageName || 'HouseDetail',
    pageUrl: './house/houseDetail',
    extraInfo: id,
  });

  // A constant, so that the React Compiler re-renders the sections only when `house` changes.
  const sections = house && (
    <WatermarkView>
      <EstateSections house={house} />
    </WatermarkView>
  );
  const isFollowed = house?.houseData.isAttention;
  // Wraps a header action so that a tap before the estate has loaded does nothing, and hands the
  // action a `house` that is certain to exist.
  const withHouse = (act: (shown: HouseState) => void) =>
    withCertification(() => {
      if (house) act(house);
      // `false` lets the user tap again at once, for example to undo "关注".
      return false;
    });
  // The header and the bar stay outside the loading switch, so the user sees them during loading
  // and after a failure.
  return (
    <View style={styles.page}>
      <PageHeader
        title="房源详情"
        rightIcon={AppImages.houseDetailShare}
        rightLabel="分享"
        rightClick={withHouse(({ houseData }) => openShareSheet({ cardData: houseData, cardId: id }))}
        rightIconExtro={isFollowed ? AppImages.collectIcon : AppImages.notCollectIcon}
        rightExtroLabel={isFollowed ? '取消关注' : '关注'}
        rightExtroClick={withHouse(toggleFollow)}
      />
      <View style={styles.body}>
        {sections ||
          (hasFailed ? <LoadingFailed onRetry={reload} /> : <SkeletonLoader _Type="houseDetail" />)}
      </View>
      <BottomBar house={house} houseId={id} />
    </View>
  );
}

/**
 * `body` takes all the height between header and bar, which keeps the bar at the bottom in each of
 * the three states.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  body: { flex: 1 },
});
