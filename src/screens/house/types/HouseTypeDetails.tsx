/*
 * Loads one house type and shows its pictures in a carousel above its main facts. The route brings
 * the list item, used only for the id of the request, and the estate id, which is passed on to the
 * album. Once the record is there, its picture lists go to TypePictures and the whole record to
 * Facts. The same picture lists are arranged twice: by kind for the carousel, and by room for the
 * album that a tapped picture opens.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { FittedText } from '@/component/zvComponent/FittedText';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { config } from '@/core/config';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { HouseDetailApi } from '@/data/house/HouseDetailApi';
import type { HouseTypeDetail, HouseTypeItem } from '@/data/house/types';
import { PictureCarousel, type Slide } from '@/screens/house/PictureCarousel';
import { showRoomName } from '@/utils/codeTexts';
import { typePrice } from '@/utils/houseTexts';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import type { ViewerCategory } from '../album/imageViewer';
import { SaleStatus } from '../buildings/SaleStatus';

/**
 * The picture lists without null or undefined, since the page passes an empty object when the
 * record has none.
 */
type Pictures = NonNullable<HouseTypeDetail['swiperList']>;

export default function HouseTypeDetails() {
  const { houseTypeItem, houseId } = useParams('HouseTypeDetails');
  const type = houseTypeItem as HouseTypeItem;
  // An empty or missing id falls back to the item's own houseId, which is read from the item and
  // not from the route's houseId.
  const detail = useRecord({
    id: type.id || type.houseId,
    request: HouseDetailApi.houseTypeDetail,
  });
  // The skeleton shows only while there is neither a record nor a failure. Failure and record are
  // tested separately, so a record still held after a failed reload would stay visible below the
  // notice.
  return (
    <View style={styles.page}>
      <PageHeader title="户型详情" />
      {detail.hasFailed && <LoadingFailed onRetry={detail.reload} />}
      {!detail.record && !detail.hasFailed && <SkeletonLoader _Type="details" />}
      {detail.record && (
        <WatermarkView>
          <ScrollPage bounces={false}>
            <TypePictures pictures={detail.record.swiperList ?? {}} houseId={houseId} />
            <Facts {...detail.record} />
          </ScrollPage>
        </WatermarkView>
      )}
    </View>
  );
}

/**
 * Turns a missing list into an empty one and drops empty addresses, so ['a', ''] becomes ['a'].
 * Callers can then take a length of 0 to mean that there is nothing to show.
 */
const filled = (addresses?: string[] | null) => (addresses ?? []).filter(Boolean);

function TypePictures({ pictures, houseId }: { pictures: Pictures; houseId: string }) {
  // The vr list is read by position: first the cover picture, then the address of the panorama.
  const [cover, vrUrl] = pictures.vr ?? [];
  // Shared by all picture slides, so the album starts with both indexes at 0 whichever slide was
  // tapped.
  const openAlbum = () =>
    NavigationService.goPage(
      {
        houseId,
        data: roomsOf(pictures),
        issale: false,
        indexI: 0,
        indexII: 0,
        title: '户型相册',
        isShowAllButton: true,
      },
      'ImageWatch',
    );

  // The size suffix is added only for the carousel; the album gets the bare addresses through
  // roomsOf.
  const slide = (url: string): Slide => ({ uri: url + config.IMAGE_COMMON, onPress: openAlbum });
  // Gives one slide or none. ['c', 'v'] shows c and opens v; ['c'] shows c and opens c as well; an
  // empty list leaves only '', which filled drops, so there is no VR slide.
  const panorama = filled([vrUrl || cover || '']).map((url) => ({
    uri: cover ? cover + config.IMAGE_COMMON : '',
    isVr: true,
    onPress: () => NavigationService.goPage({ vrUrl: url }, 'VrLink'),
  }));
  // The order here is the order of the slides. Empty kinds are removed so that no label points at
  // a page without a slide.
  const kinds = [
    { label: 'VR', slides: panorama },
    { label: '户型', slides: filled(pictures.houseType).map(slide) },
    { label: '图片', slides: filled(pictures.images).map(slide) },
  ].filter(({ slides }) => slides.length > 0);
  // Each label carries the index of its first slide, the sum of the lengths of the kinds before
  // it. With 1 VR slide, 3 plans and 2 pictures the pages are 0, 1 and 4. This holds only while
  // slides and labels come from the same filtered list in the same order.
  return (
    <PictureCarousel
      slides={kinds.flatMap(({ slides }) => slides)}
      kinds={kinds.map(({ label }, index) => ({
        label,
        page: kinds.slice(0, index).reduce((sum, { slides }) => sum + slides.length, 0),
      }))}
    />
  );
}

/** The pictures by room, or by kind if there are none by room. */
function roomsOf({ listImages, houseType, images }: Pictures): ViewerCategory[] {
  // A Map keeps insertion order, so rooms appear in the order in which they are first met.
  const rooms = new Map<string, string[]>();
  for (const { roomName, cellImgUrl } of listImages ?? []) {
    const title = showRoomName(roomName);
    // Entries with the same title are gathered in one category: A with a1, B with b1 and A with a2
    // give A [a1, a2] and B [b1].
    rooms.set(title, [...(rooms.get(title) ?? []), ...filled([cellImgUrl])]);
  }
  if (rooms.size > 0) return [...rooms].map(([title, urls]) => ({ title, images: urls }));
  // The fallback names the two kinds as the carousel does and leaves out an empty one; with no
  // pictures at all the result is an empty list.
  return [
    { title: '户型', images: filled(houseType) },
    { title: '图片', images: filled(images) },
  ].filter((category) => category.images.length > 0);
}

/**
 * A record without houseTypeInfo still renders, with its values undefined. The unit is cut from
 * the area and added again in smaller type, so both 89 and '89m²' show as 89 followed by one m².
 */
function Facts({ houseTypeInfo, swiperList }: HouseTypeDetail) {
  const { name, saleStatus, price, houseType, orientation, area } = houseTypeInfo ?? {};
  return (
    <View style={styles.facts}>
      <Text style={styles.name} role="heading">
        {name}
      </Text>
      <View style={styles.labels}>
        <SaleStatus status={saleStatus} />
        {!!swiperList?.vr?.length && <Text style={styles.vr}>VR房</Text>}
      </View>
      <Text style={styles.price}>{typePrice(price)}</Text>
      <View style={styles.columns}>
        <Column caption="户型">{houseType}</Column>
        <Column caption="朝向">{orientation}</Column>
        <Column caption="面积(m²)">
          {String(area ?? '').replace('m²', '')}
          <Text style={styles.unit}>m²</Text>
        </Column>
      </View>
    </View>
  );
}

/**
 * Takes children and not a plain string, because the area column puts a smaller unit Text inside
 * its value.
 */
const Column = ({ caption, children }: { caption: string; children: React.ReactNode }) => (
  <View style={styles.column}>
    <FittedText style={styles.value}>{children}</FittedText>
    <Text style={styles.caption}>{caption}</Text>
  </View>
);

/**
 * The fact columns grow and shrink from the width of their content, so a long layout text gets
 * more room than a short orientation; they are not equal thirds.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  facts: { padding: scaleSize(24), paddingTop: scaleSize(32) },
  name: {
    fontSize: TEXT_FONTSIZE.TEXT_20_SIZE,
    lineHeight: scaleSize(56),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  labels: { flexDirection: 'row', gap: scaleSize(12), marginTop: scaleSize(16) },
  vr: {
    paddingHorizontal: scaleSize(10),
    lineHeight: scaleSize(34),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
    backgroundColor: THEME_COLOR,
    borderRadius: scaleSize(4),
    overflow: 'hidden',
  },
  price: {
    marginTop: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_20_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
  columns: { flexDirection: 'row', gap: scaleSize(24), marginTop: scaleSize(40) },
  column: { flexGrow: 1, flexShrink: 1 },
  value: {
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    lineHeight: scaleSize(50),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(30) },
  caption: {
    marginTop: scaleSize(4),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
