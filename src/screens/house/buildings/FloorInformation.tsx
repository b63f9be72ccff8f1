/*
 * Loads an estate's buildings, grouped by sale status, and shows one building at a time. Two
 * indexes drive the page: the category label over the picture sets the first, and the tab strip or
 * the picker sets the second. From them come the building's facts, its permit pictures and its
 * house types. The picture on top is chosen from all categories, so it stays the same when the
 * selection changes.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import { TabStrip } from '@/component/TabStrip';
import { AppImages } from '@/component/zvComponent/images';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { useParams } from '@/core/hooks';
import { HouseDetailApi } from '@/data/house/HouseDetailApi';
import type { BuildingBlock, BuildingCategory } from '@/data/house/types';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { NoPicture } from '@/screens/house/PictureCarousel';
import { returnBuildstatus, returnbuildingType } from '@/utils/codeTexts';
import { splitStrings } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { openImages } from '../album/imageViewer';
import { EstatePart } from '../EstatePart';
import { HouseTypeCell } from '../types/HouseTypeCell';
import { BuildingTypePicker } from './BuildingTypePicker';

/** The buildings of an estate by sale status. */
export default function FloorInformation() {
  const { houseId } = useParams('FloorInformation');
  return (
    <View style={styles.page}>
      <PageHeader title="楼栋信息" />
      <EstatePart houseId={houseId} skeleton="details" load={HouseDetailApi.houseFloorDetail}>
        {(categories) => <Buildings categories={categories} houseId={houseId} />}
      </EstatePart>
    </View>
  );
}

/**
 * Runs once the categories are there. The strip is the second child of `ScrollPage`, and
 * `stickyHeaderIndices` refers to it by position 1, so a child added before it would need that
 * number changed. Category names serve as keys and must differ within an estate; their leading
 * number is the status code that becomes the label.
 */
function Buildings({ categories, houseId }: { categories: BuildingCategory[]; houseId: string }) {
  // Null while the category has no buildings, as the picker isn't mounted then; the button's
  // optional call does nothing in that case.
  const picker = useRef<DialogHandle>(null);
  const [selectedTypeIndex, setSelectedTypeIndex] = useState(0);
  // A position within the selected category's buildings, shared by the strip and the picker so
  // that both mark the same one.
  const [selectedIndex, setSelectedIndex] = useState(0);
  const buildings = categories[selectedTypeIndex]?.buidingList ?? [];
  // A building without a name keeps an empty entry. Leaving it out would shift the later names,
  // and the strip and picker would select the wrong building.
  const names = buildings.map(({ buildingName }) => buildingName ?? '');

  return (
    <>
      <ScrollPage stickyHeaderIndices={[1]}>
        <View>
          <Picture url={pictureOf(categories)} />
          <View style={styles.categories} role="tablist">
            {categories.map(({ categroyName }, index) => (
              <CategoryLabel
                key={categroyName}
                text={returnBuildstatus(Number.parseInt(categroyName, 10))}
                isSelected={index === selectedTypeIndex}
                onPress={() => {
                  setSelectedTypeIndex(index);
                  // The old position may not exist in the new category: going from the eighth
                  // building to a category with three would find none. The strip is also remounted
                  // by its key, so it starts afresh.
                  setSelectedIndex(0);
                }}
              />
            ))}
          </View>
        </View>
        <View style={styles.strip}>
          <TabStrip
            key={selectedTypeIndex}
            scrollable
            items={names.map((title) => ({ title }))}
            selected={selectedIndex}
            onSelect={setSelectedIndex}
          />
          <Touchable
            onPress={() => picker.current?.open()}
            accessibilityRole="button"
            accessibilityLabel="全部楼栋"
            style={styles.more}
          >
            <Image source={AppImages.houseFloorMore} style={styles.moreIcon} />
          </Touchable>
        </View>
        <Building building={buildings[selectedIndex] ?? {}} houseId={houseId} />
      </ScrollPage>
      {buildings.length > 0 && (
        <BuildingTypePicker
          ref={picker}
          typeArray={names}
          currentSelectIndex={selectedIndex}
          changeType={setSelectedIndex}
        />
      )}
    </>
  );
}

/** Looks for a picture in the first building of each category. */
const pictureOf = (categories: BuildingCategory[]) =>
  categories.map(({ buidingList }) => buidingList?.[0]?.image?.[0]).find(Boolean);

/**
 * `IMAGE_COMMON` is appended to the address as it stands. A missing or empty address shows the
 * placeholder.
 */
const Picture = ({ url }: { url?: string }) =>
  url ? <Image source={{ uri: url + config.IMAGE_COMMON }} style={styles.picture} /> : <NoPicture />;

interface CategoryLabelProps {
  text: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The label is 48 units high; the added 20 above and below make 88 units respond to a finger
 * without changing the look.
 */
const CategoryLabel = ({ text, isSelected, onPress }: CategoryLabelProps) => (
  <Touchable
    onPress={onPress}
    role="tab"
    aria-selected={isSelected}
    hitSlop={{ top: scaleSize(20), bottom: scaleSize(20) }}
    style={[styles.category, isSelected && styles.selectedCategory]}
  >
    <Text style={styles.categoryText}>{text}</Text>
  </Touchable>
);

/**
 * Gets an empty object if the category has no buildings; the rows then have no values from it, and
 * the permit link and house types are left out. The permit link appears when there is at least one
 * picture and opens the viewer at the first.
 */
const Building = ({ building, houseId }: { building: BuildingBlock; houseId: string }) => (
  <View style={styles.building}>
    <RecordRows
      rows={[
        [
          { label: '开盘', value: splitStrings(building.openDate) },
          { label: '交房', value: building.checkData },
        ],
        [
          { label: '单元', value: building.unitNum },
          { label: '层数', value: building.floorNum },
        ],
        [
          { label: '户数', value: building.houseNum },
          { label: '结构', value: returnbuildingType(building.construction) },
        ],
      ]}
    />
    {!!building.salePic?.length && (
      <Touchable
        onPress={() => openImages('预售证图片', building.salePic ?? [], houseId)}
        accessibilityRole="button"
        style={styles.permits}
      >
        <Text style={styles.permitsText}>查看预售证图片</Text>
        <Image source={AppImages.houseOrangeArrow} style={styles.arrow} />
      </Touchable>
    )}
    {building.houseList?.map((item) => (
      <HouseTypeCell key={item.id} item={item} houseId={houseId} />
    ))}
  </View>
);

/**
 * Both the width of the button and the strip's right padding. They must stay equal, or the tabs
 * would run under the button or leave a gap beside it.
 */
const MORE = scaleSize(132);

/**
 * The categories lie over the picture's lower edge, placed absolutely within the view that holds
 * both. `more` has the height that `strip` has at least, which keeps its icon level with a strip
 * of that height. The bottom inset is added to `building`, the last part of the scrolled content,
 * so that its end can scroll clear of the screen's edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  picture: {
    aspectRatio: 4 / 3,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  categories: {
    position: 'absolute',
    bottom: scaleSize(24),
    alignSelf: 'center',
    flexDirection: 'row',
    borderRadius: scaleSize(8),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  category: {
    height: scaleSize(48),
    paddingHorizontal: scaleSize(24),
    justifyContent: 'center',
    borderRadius: scaleSize(8),
  },
  selectedCategory: { backgroundColor: THEME_COLOR },
  categoryText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  strip: {
    minHeight: scaleSize(88),
    paddingRight: MORE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  more: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: MORE,
    height: scaleSize(88),
    alignItems: 'center',
    justifyContent: 'center',
  },
  moreIcon: { width: scaleSize(40), height: scaleSize(40) },
  building: { paddingBottom: scaleSize(24) + windowInsets.bottom },
  permits: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
  },
  permitsText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
