/*
 * Shows pictures one at a time in a pager, under a header with the picture number and a strip of
 * categories. The pictures of all categories are joined into one list, and the state holds a
 * number in that list next to the selected category. Swipes, category taps and the
 * `changePreviewInndex` event each set both, so that they stay in step. A long press opens a sheet
 * for saving the picture, and the header can open the whole album.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { AppImages } from '@/component/zvComponent/images';
import { LightStatusBar } from '@/component/zvComponent/LightStatusBar';
import { ImagePager } from '@/component/zvComponent/photos/ImagePager';
import { statusBarHeight } from '@/component/zvComponent/StatusBarSpacer';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useAppEvent, useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import type { RouteParams } from '@/core/routes';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { categoryAt, countBefore, urlOf, type ViewerCategory, type ViewerImage } from './imageViewer';
import { SaveImageSheet } from './SaveImageSheet';
import { savePicture } from './savePicture';

/**
 * Full-screen pictures. The tabs highlight the shown picture's category. A tap on another category shows its
 * first picture.
 */
export default function ImageWatch() {
  const params = useParams('ImageWatch');
  const { data, indexI, indexII, issale, title, isShowAllButton = false } = params;
  // With `issale` set, `data` is a flat list of pictures; otherwise it is a list of categories.
  // The flat case leaves the categories empty and gets a single fixed tab instead.
  const categories = (issale ? [] : data) as ViewerCategory[];
  const images = issale ? (data as ViewerImage[]) : categories.flatMap((category) => category.images ?? []);
  const swipimageList = images.map(urlOf);
  // The number counts from 1 and is kept within the list at the start. Of 10 pictures, a missing
  // or zero `indexII` gives 1, and 12 gives 10. An empty list gives 1.
  const [nowNumber, setNowNumber] = useState(Math.min(indexII || 1, swipimageList.length || 1));
  const [selectTitleIndex, setSelectTitleIndex] = useState(indexI);
  const [isSheetOpen, setSheetOpen] = useState(false);
  // Set by the long press that opens the sheet. It decides whether `savePicture` gets the
  // picture's address or `undefined` next to the view.
  const [isZoomed, setZoomed] = useState(false);
  const { width, height } = useWindowDimensions();
  // The pager gives up 30% of the window height, but at most 200, besides the status bar and one
  // bar. A height of 600 gives up 180, and one of 800 gives up 200.
  const frame = { width, height: height - statusBarHeight - BAR - Math.min(200, height * 0.3) };
  // Refers to the view around the pager, which is handed to `savePicture`. That view sets
  // `collapsable` to false so that Android keeps a native view for it.
  const area = useRef<ComponentRef<typeof View>>(null);

  // The params only set the initial state, so a mounted viewer needs this event to move to another
  // picture. Its `index` is a picture number from 1, like `nowNumber`.
  useAppEvent('changePreviewInndex', ({ type, index }) => {
    setSelectTitleIndex(type);
    setNowNumber(index);
  });

  // The pager counts from 0, hence the added 1. The category is looked up again because a swipe
  // may cross into the next one.
  const showPicture = (picture: number) => {
    setNowNumber(picture + 1);
    setSelectTitleIndex(categoryAt(categories, picture));
  };
  const showCategory = (category: number) => {
    // A tap on the selected category keeps the current picture instead of jumping back to the
    // category's first.
    if (category === selectTitleIndex) return;
    setSelectTitleIndex(category);
    // The limit matters for an empty last category: with 10 pictures before it, the sum is 11, and
    // the viewer stays on picture 10.
    setNowNumber(Math.min(countBefore(categories, category) + 1, swipimageList.length));
  };

  return (
    <View style={styles.page}>
      <LightStatusBar />
      <View style={styles.header}>
        <HeaderButton label="返回" onPress={NavigationService.goBack}>
          <Image source={AppImages.leftIconDeep} style={styles.back} />
        </HeaderButton>
        <Text style={styles.number}>
          {nowNumber}/{swipimageList.length}
        </Text>
        {isShowAllButton ? (
          <HeaderButton onPress={() => openAll(params)}>
            <Text style={styles.all} numberOfLines={1}>
              全部图片
            </Text>
          </HeaderButton>
        ) : (
          <View style={styles.button} />
        )}
      </View>
      <View style={styles.categories}>
        {title !== '预售证图片' && (
          <TabStrip
            variant="dark"
            scrollable
            showCount
            items={
              issale
                ? [{ title: '参考图片', count: data.length }]
                : categories.map((each) => ({ title: each.title, count: each.images?.length }))
            }
            selected={issale ? 0 : selectTitleIndex}
            onSelect={issale ? () => undefined : showCategory}
          />
        )}
      </View>
      <View ref={area} style={[styles.area, frame]} collapsable={false}>
        {swipimageList.length > 0 && (
          <ImagePager
            images={swipimageList}
            index={nowNumber - 1}
            onIndexChange={showPicture}
            frame={frame}
            onLongPress={(zoomed) => {
              // The zoom state is stored along with opening the sheet, so it is known by the time
              // the save button can be pressed.
              setZoomed(zoomed);
              setSheetOpen(true);
            }}
          />
        )}
      </View>
      <SaveImageSheet
        modalVisible={isSheetOpen}
        saveBtnClick={() => savePicture(area, isZoomed ? undefined : swipimageList[nowNumber - 1])}
        cancelBtnClick={() => setSheetOpen(false)}
      />
    </View>
  );
}

interface HeaderButtonProps {
  /**
   * Needed where the content is only an icon; a button with text can do without it.
   */
  label?: string;
  onPress: () => void;
  children: React.ReactNode;
}

const HeaderButton = ({ label, onPress, children }: HeaderButtonProps) => (
  <Touchable onPress={onPress} accessibilityRole="button" accessibilityLabel={label} style={styles.button}>
    {children}
  </Touchable>
);

/** Opens the album. It loads an estate's pictures itself, but gets those of a house type as a param. */
function openAll({ title, houseId, data }: RouteParams['ImageWatch']) {
  // Only this title makes the album travel as a param. In other cases `houseType` is undefined,
  // and the album screen loads by `houseId`.
  const houseType = title === '户型相册' ? albumOf(data as ViewerCategory[]) : undefined;
  NavigationService.goPage({ title, data: houseId, houseType }, 'ImageDetailView');
}

/**
 * Builds the tabs the album screen expects: one for all pictures, then one for each category.
 * Categories of 3 and 5 pictures give tabs counting 8, 3 and 5. The first tab's entries keep their
 * titles and counts, while a category's own tab has one entry with nothing but its images.
 */
function albumOf(categories: ViewerCategory[]) {
  const counted = categories.map(({ title, images }) => ({ title, num: images?.length ?? 0, images }));
  return [
    { title: '全部', num: countBefore(categories, categories.length), listData: counted },
    ...counted.map(({ title, num, images }) => ({ title, num, listData: [{ images }] })),
  ];
}

/**
 * Height of the header and of the category strip. The component may use it above this line because
 * it renders only after the module has been evaluated.
 */
const BAR = scaleSize(88);

/**
 * The header buttons have a fixed width, and an empty view of the same style stands in when the
 * right one is absent. This keeps the picture number in the middle under `space-between`.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: statusBarHeight, backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR },
  header: { height: BAR, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: {
    width: scaleSize(180),
    height: BAR,
    paddingHorizontal: scaleSize(20),
    justifyContent: 'center',
  },
  back: { width: scaleSize(48), height: scaleSize(48) },
  number: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
  },
  all: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  categories: { height: BAR },
  area: { overflow: 'hidden' },
});
