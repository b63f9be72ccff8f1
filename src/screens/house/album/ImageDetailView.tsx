/*
 * Shows an album as tabs of picture grids and opens the full-screen viewer from it. The tabs come
 * from the route params if they hold a house type's album, and otherwise from a request by estate
 * id through `EstatePart`. Both ways end in `Album`, which turns a press within one category into
 * a position among all pictures. `show` then passes that position and the categories to the
 * viewer.
 */
import { StyleSheet, View } from 'react-native';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { emit } from '@/core/events';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import type { RouteParams } from '@/core/routes';
import { HouseDetailApi } from '@/data/house/HouseDetailApi';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/utils/ThemeTokens';
import { EstatePart } from '../EstatePart';
import { CategoryTabs } from '../list/CategoryTabs';
import { countBefore, urlOf, type ViewerCategory, type ViewerImage } from './imageViewer';

/**
 * One tab with its categories. `listData` may be missing or null, and so may the images of a
 * category, so readers fall back to an empty list.
 */
interface ImageTab {
  title: string;
  num: number;
  listData?: (ViewerCategory & { num?: number })[] | null;
}

/** All pictures of an estate, or of a house type whose pictures come with the params. */
export default function ImageDetailView() {
  const { title, houseType } = useParams('ImageDetailView');
  return (
    <View style={styles.page}>
      <PageHeader title={title} />
      {houseType ? <Album tabs={houseType as unknown as ImageTab[]} /> : <EstateAlbum />}
    </View>
  );
}

/**
 * Here the `data` param is the estate's id, which serves as both the record id and the argument of
 * the request.
 */
function EstateAlbum() {
  const { data } = useParams('ImageDetailView');
  return (
    <EstatePart houseId={data} skeleton="publicityPosterList" load={HouseDetailApi.floorPhotos}>
      {(tabs) => <Album tabs={tabs} />}
    </EstatePart>
  );
}

function Album({ tabs }: { tabs: ImageTab[] }) {
  const params = useParams('ImageDetailView');
  // The viewer gets the categories of the first tab whichever tab is open, so the first tab has to
  // list all of them for the positions to be right.
  const categories = tabs[0]?.listData ?? [];
  return (
    <CategoryTabs
      tabs={tabs}
      renderEntry={({ images }, category) => (
        <Pictures
          images={images ?? []}
          onPress={(index) =>
            show(params, categories, category, countBefore(categories, category) + index + 1)
          }
        />
      )}
    />
  );
}

/**
 * Opens the viewer at the picture. If the viewer is already open, returns to it with these categories, since
 * the album may have changed meanwhile.
 */
function show(
  { title, data, intoType }: RouteParams['ImageDetailView'],
  categories: ViewerCategory[],
  category: number,
  picture: number,
) {
  // An album entered with `more` opens a viewer without the button that leads back to all
  // pictures.
  const isShowAllButton = intoType !== 'more';
  // `indexI` is a category index from 0, while `indexII` is a picture number from 1 across all
  // categories. With 3 pictures before the category, its third picture has index 2 and becomes 3 +
  // 2 + 1 = 6.
  const viewer = { data: categories, houseId: data, indexI: category, indexII: picture, title, intoType };
  // The event carries the same two positions as the params, for a viewer that is already mounted
  // and has its own state.
  if (NavigationService.goPage({ ...viewer, isShowAllButton }, 'ImageWatch'))
    emit('changePreviewInndex', { type: category, index: picture });
}

/**
 * `onPress` gets the index within this category, starting from 0; the caller adds the pictures of
 * earlier categories.
 */
const Pictures = ({ images, onPress }: { images: ViewerImage[]; onPress: (index: number) => void }) => (
  <View style={styles.pictures}>
    {images.map((image, index) => (
      <Touchable
        // biome-ignore lint/suspicious/noArrayIndexKey: pictures have no id
        key={index}
        onPress={() => onPress(index)}
        accessibilityRole="button"
        accessibilityLabel={`第${index + 1}张图片`}
        style={styles.cell}
      >
        <Image source={{ uri: urlOf(image) + config.IMAGE_SMALL }} style={styles.picture} />
      </Touchable>
    ))}
  </View>
);

/**
 * Two cells of 48.5% fill a row, and `space-between` turns the remaining 3% into the gap between
 * them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  pictures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleSize(20),
    paddingHorizontal: scaleSize(20),
    paddingTop: scaleSize(8),
  },
  cell: { width: '48.5%' },
  picture: {
    aspectRatio: 10 / 7,
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
});
