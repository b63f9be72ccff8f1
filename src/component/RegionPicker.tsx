/*
 * Lets the user pick a region in three dependent columns: city, area and trade area. The panel
 * holds the pick as a draft over the applied `value`, and only confirming hands it to the caller.
 * Every press builds a complete `Region`, in which the levels below the pressed one are cleared.
 * The caller owns `isOpen` and `value`.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { ZVModalBox } from '@/component/zvComponent/overlays/ZVModalBox';
import { CascadeColumn, cascadeStyles, isSameValue } from '@/component/zvComponent/pickers/CascadeColumn';
import { EVERYWHERE, type Region } from '@/utils/regionChoice';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

interface TradeArea {
  /**
   * Ids may be numbers or strings, so they are compared with `isSameValue`. A picked id is always
   * stored as a string.
   */
  id: string | number;
  tradeName: string;
}
interface Area {
  id: string | number;
  areaName: string;
  /**
   * Null or missing counts as an empty list, so the next column offers only "不限".
   */
  tradeLists?: readonly TradeArea[] | null;
}
interface City {
  id: string | number;
  cityName: string;
  areaLists?: readonly Area[] | null;
}

export interface RegionPickerProps {
  isOpen: boolean;
  cities: readonly City[];
  /** The applied region, selected whenever the panel opens. */
  value: Region;
  /** Gets the chosen region. Must also close the panel, by setting `isOpen` to false. */
  onConfirm: (region: Region) => void;
  onClosed: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The filter panel for a city, one of its areas and one of its trade areas. */
export function RegionPicker({ isOpen, cities, value, onConfirm, onClosed, style }: RegionPickerProps) {
  // Undefined until the user picks or resets something; until then the applied `value` shows.
  const [picked, setPicked] = useState<Region>();
  const [wasOpen, setWasOpen] = useState(isOpen);
  // Drops an old draft during the render that opens the panel, so it is never painted, as it could
  // be with an effect. `wasOpen` is updated first, which makes the condition false on the next
  // pass and prevents an endless loop. On closing, the draft is kept, so the selection doesn't
  // jump while the panel disappears.
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (isOpen) setPicked(undefined);
  }
  const region = picked ?? value;
  return (
    <ZVModalBox
      isOpen={isOpen}
      onClosed={onClosed}
      style={[styles.panel, style]}
      hasFooter
      onReset={() => setPicked(EVERYWHERE)}
      // A second tap may arrive before the panel has closed.
      onConfirm={() => isOpen && onConfirm(region)}
      contentView={<Columns cities={cities} region={region} onPick={setPicked} />}
    />
  );
}

interface ColumnsProps {
  cities: readonly City[];
  region: Region;
  onPick: (region: Region) => void;
}

/**
 * Keeps no state: lists and selected rows follow from `region`. The `key` of the second and third
 * column contains the ids chosen before it, so a new parent gives a fresh column that keeps
 * nothing from the old list.
 */
function Columns({ cities, region, onPick }: ColumnsProps) {
  const { cityId, areaId, tradeId } = region;
  // An empty or unknown city id finds no city here, which leaves both lists below it empty.
  const city = cities.find(({ id }) => isSameValue(id, cityId));
  const areas = city?.areaLists ?? [];
  const tradeAreas = areas.find(({ id }) => isSameValue(id, areaId))?.tradeLists ?? [];
  // Row 0 is "不限", so items start at row 1: row 2 reads `items[1]`. Row 0 reads `items[-1]`, which
  // is undefined and gives the empty id.
  const idAt = (items: readonly { id: string | number }[], row: number) => String(items[row - 1]?.id ?? '');
  return (
    <View style={[cascadeStyles.columns, styles.columns]}>
      <CascadeColumn
        texts={[ANY, ...cities.map(({ cityName }) => cityName)]}
        chosen={rowOf(cities, cityId)}
        onPress={(row) => onPick({ cityId: idAt(cities, row), areaId: '', tradeId: '' })}
        style={styles.cities}
      />
      <CascadeColumn
        key={`areas of ${cityId}`}
        texts={[ANY, ...areas.map(({ areaName }) => areaName)]}
        chosen={rowOf(areas, areaId)}
        onPress={(row) => onPick({ cityId, areaId: idAt(areas, row), tradeId: '' })}
        style={styles.areas}
      />
      <CascadeColumn
        key={`trade areas of ${cityId} ${areaId}`}
        texts={[ANY, ...tradeAreas.map(({ tradeName }) => tradeName)]}
        chosen={rowOf(tradeAreas, tradeId)}
        onPress={(row) => onPick({ cityId, areaId, tradeId: idAt(tradeAreas, row) })}
        check={AppImages.customerChooseSelectedImg}
        style={styles.tradeAreas}
      />
    </View>
  );
}

/**
 * Comes first in every column, which is why row numbers are one higher than item indexes. For an
 * unknown id, `findIndex` gives -1, the sum is 0, and `|| -1` keeps that from selecting this row.
 */
const ANY = '不限';

/** Returns the index of an item's row: 0 for "不限", -1 for an unknown id. */
const rowOf = (items: readonly { id: string | number }[], id: string) =>
  id === '' ? 0 : items.findIndex((item) => isSameValue(item.id, id)) + 1 || -1;

/**
 * The three columns share the width in the ratio 1.5 : 1.5 : 2, as far as `cascadeStyles` gives
 * them no width of their own.
 */
const styles = StyleSheet.create({
  panel: { height: scaleSize(647) },
  columns: { flex: 1 },
  cities: { flexGrow: 1.5 },
  areas: { flexGrow: 1.5, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  tradeAreas: { flexGrow: 2 },
});
