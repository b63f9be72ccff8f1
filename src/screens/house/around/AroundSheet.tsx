/*
 * Draws the sheet over the map: a handle, category chips, a strip of groups and the list of
 * places. It holds no selection of its own; the parent passes the selected category, group and
 * places in, and each tap goes back through a callback. One of four states is shown, tested in
 * this order: loading, failed, categories present, nothing near. The height works the same way:
 * the handle asks the sheet to snap, and `isLow` changes when the sheet reports its movement.
 */
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SnapSheet, type SnapSheetHandle, SnapSheetScrollView } from '@/component/SnapSheet';
import { TabStrip } from '@/component/TabStrip';
import { BusyLine } from '@/component/zvComponent/BusyLine';
import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { SurroundingsCategory, SurroundingsGroup, SurroundingsPoi } from '@/data/house/types';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { distanceText } from '@/utils/houseTexts';
import { deviceHeight, pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { DataSource } from './PlaceCard';

interface AroundSheetProps {
  /**
   * Tested before `hasFailed`, so a sheet with both set shows the busy line.
   */
  isLoading: boolean;
  hasFailed: boolean;
  reload: () => void;
  /** The categories that have places. */
  categories: SurroundingsCategory[];
  /**
   * Whether the estate has categories at all. The parent takes this from the unfiltered list, so
   * it can be true while `categories` is empty.
   */
  hasCategories: boolean;
  selectedCategory: string;
  onSelectCategory: (typeCode: string) => void;
  /**
   * The groups of the selected category. An empty array shows the notice that nothing is near;
   * undefined leaves out the group strip but still draws the list.
   */
  groups?: SurroundingsGroup[];
  /**
   * An index into `groups`, counted from 0.
   */
  selectedGroup: number;
  onSelectGroup: (index: number) => void;
  places: SurroundingsPoi[];
  /**
   * One icon for all rows, as they belong to the same category. Undefined if the category has
   * none.
   */
  icon?: ImageSource;
  onPressPlace: (place: SurroundingsPoi) => void;
  /** Whether the sheet is at its lower height. */
  isLow: boolean;
  onLowChange: (isLow: boolean) => void;
}

/**
 * `HIGH` and `LOW` are positions in `HEIGHTS`, so its order must change together with them.
 */
const HIGH = 0;
const LOW = 1;
/**
 * Half of the screen and about 27% of it: with a height of 900, these are 450 and 900 / 3 * 0.8 =
 * 240.
 */
const HEIGHTS = [deviceHeight / 2, (deviceHeight / 3) * 0.8];

/** A sheet over the map, with the places around the estate. */
export function AroundSheet({ isLow, onLowChange, ...props }: AroundSheetProps) {
  // Lets the handle move the sheet. The press doesn't set `isLow` itself; that follows from the
  // sheet's open and close callbacks, so dragging and pressing end in the same state.
  const sheet = useRef<SnapSheetHandle>(null);
  return (
    <SnapSheet
      ref={sheet}
      snapPoints={HEIGHTS}
      initialIndex={isLow ? LOW : HIGH}
      onOpenStart={() => onLowChange(false)}
      onOpenEnd={() => onLowChange(false)}
      onCloseEnd={() => onLowChange(true)}
    >
      {props.isLoading ? (
        <BusyLine text="加载中..." />
      ) : props.hasFailed ? (
        <RetryLine what="周边信息" onRetry={props.reload} />
      ) : props.hasCategories ? (
        <>
          <Touchable
            onPress={() => sheet.current?.snapTo(isLow ? HIGH : LOW)}
            accessibilityRole="button"
            accessibilityLabel={isLow ? '展开' : '收起'}
            style={styles.handle}
          >
            <Image
              source={isLow ? AppImages.houseLocationUp : AppImages.houseLocationDown}
              style={styles.handleIcon}
            />
          </Touchable>
          <Places {...props} />
        </>
      ) : (
        <NothingNear />
      )}
    </SnapSheet>
  );
}

/**
 * The content once categories have arrived. A category or group change also scrolls the list to
 * its start, since the same scroll view stays mounted and would otherwise keep its offset for the
 * new places.
 */
function Places(props: Omit<AroundSheetProps, 'isLow' | 'onLowChange'>) {
  const { categories, selectedCategory, groups, places, icon, onPressPlace } = props;
  // Null while the notice stands in place of the list, hence the optional call in `scrollUp`.
  const list = useRef<ComponentRef<typeof SnapSheetScrollView>>(null);
  const scrollUp = () => list.current?.scrollTo({ y: 0, animated: true });
  return (
    <>
      <TabStrip
        variant="chip"
        scrollable
        items={categories.map(({ typeName }) => ({ title: typeName }))}
        selected={categories.findIndex(({ typeCode }) => typeCode === selectedCategory)}
        onSelect={(index) => {
          // The strip reports a position, while the parent expects a type code. A position outside
          // the list falls back to the current code.
          props.onSelectCategory(categories[index]?.typeCode ?? selectedCategory);
          scrollUp();
        }}
      />
      {groups?.length === 0 ? (
        <NothingNear />
      ) : (
        <>
          {groups && (
            <TabStrip
              key={selectedCategory}
              scrollable
              items={groups.map(({ typeName }) => ({ title: typeName }))}
              selected={props.selectedGroup}
              onSelect={(index) => {
                // The parent ignores a tap on the group already chosen, but the list still scrolls
                // up.
                props.onSelectGroup(index);
                scrollUp();
              }}
            />
          )}
          <SnapSheetScrollView ref={list} showsVerticalScrollIndicator={false} bounces={false}>
            {places.map((place, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: places may share a name
              <PlaceRow key={index} place={place} icon={icon} onPress={() => onPressPlace(place)} />
            ))}
            <DataSource />
          </SnapSheetScrollView>
        </>
      )}
    </>
  );
}

interface PlaceRowProps {
  place: SurroundingsPoi;
  icon?: ImageSource;
  onPress: () => void;
}

/**
 * One place in the list. A missing or blank address leaves out its line, so the name stands alone,
 * centred in the row. Long names and addresses are cut to one line, which keeps the distance at
 * the right edge.
 */
const PlaceRow = ({ place: { name, address, distance }, icon, onPress }: PlaceRowProps) => (
  <Touchable onPress={onPress} accessibilityRole="button" style={styles.place}>
    <Image source={icon} style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      {!!address?.trim() && (
        <Text style={styles.address} numberOfLines={1}>
          {address}
        </Text>
      )}
    </View>
    <Text style={styles.distance}>{distanceText(distance)}</Text>
  </Touchable>
);

/**
 * Shown both for an estate without categories and for a category whose group list is empty.
 */
const NothingNear = () => (
  <View style={styles.empty}>
    <Image source={AppImages.houseLocationEmpty} style={styles.emptyPicture} contentFit="contain" />
    <Text style={styles.address}>周边信息较少，暂无数据</Text>
  </View>
);

const styles = StyleSheet.create({
  /** Overlaps the tabs' margin, to be large enough for a finger. */
  handle: {
    height: scaleSize(88),
    marginBottom: -scaleSize(16),
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  handleIcon: { width: scaleSize(72), height: scaleSize(14) },
  place: {
    minHeight: scaleSize(104),
    marginHorizontal: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  icon: { width: scaleSize(36), height: scaleSize(36) },
  texts: { flex: 1, gap: scaleSize(4) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  address: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  distance: {
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  empty: {
    alignItems: 'center',
    gap: scaleSize(16),
    paddingTop: scaleSize(40),
    paddingBottom: scaleSize(24) + windowInsets.bottom,
  },
  emptyPicture: { width: scaleSize(240), height: scaleSize(180) },
});
