/*
 * Tries two ways of choosing a region, with cities held in memory. The form fields ask for their
 * options step by step through `requests`, while the picker gets the whole tree in `cities` at
 * once. Both draw their districts from `areas`, and each keeps its choice in its own state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegionPicker } from '@/component/RegionPicker';
import { Button } from '@/component/zvComponent/Button';
import { RegionFields, type RegionRequests } from '@/screens/partner/wizard/RegionFields';
import type { RegionChoice, RegionRows } from '@/utils/regionChoice';
import { EVERYWHERE } from '@/utils/regionChoice';
import { scaleSize } from '@/utils/ScreenUtil';
import { Example } from './Example';

/**
 * The name also serves as id and area code, so a code that comes back in a request can be looked
 * up in `areas` as it is.
 */
const named = (names: readonly string[]) => names.map((name) => ({ id: name, name, areaCode: name }));

/**
 * 相城区 has an empty list, which gives a district without trade areas.
 */
const areas: Record<string, string[]> = { 吴中区: ['木渎', '越溪'], 姑苏区: ['观前'], 相城区: [] };

/** One city with districts, one with trade areas only, one with neither. */
const requests: RegionRequests = {
  getOperateCity: async () =>
    ['苏州市', '昆山市', '太仓市'].map((name) => ({ id: name, name, cityCode: name })),
  // For 昆山市 the list holds trade areas, not districts, and `show` is false; 太仓市 gets false with an
  // empty list.
  getSubordinateList: async ({ cityCode }) =>
    cityCode === '苏州市'
      ? { show: true, list: named(Object.keys(areas)) }
      : { show: false, list: named(cityCode === '昆山市' ? ['花桥', '周市'] : []) },
  // A code that is not a key of `areas` still gets a list, an empty one.
  getTradeAreaList: async ({ cityAreaCode }) => named(areas[cityAreaCode] ?? []),
};

/**
 * The same districts in the nested form of the picker. 昆山市 leaves `areaLists` out altogether.
 */
const cities = [
  {
    id: '苏州市',
    cityName: '苏州市',
    areaLists: Object.entries(areas).map(([area, tradeAreas]) => ({
      id: area,
      areaName: area,
      tradeLists: tradeAreas.map((tradeName) => ({ id: tradeName, tradeName })),
    })),
  },
  { id: '昆山市', cityName: '昆山市' },
];

export default function Regions() {
  // `onChange` brings changes only, which are merged over the current values, so fields it doesn't
  // name are kept.
  const [values, setValues] = useState<RegionChoice>({});
  const [rows, setRows] = useState<RegionRows>({ isShowArea: true, isShowTradeArea: true });
  // The button joins the filled-in values with blanks and falls back to 筛选 when there are none.
  const [region, setRegion] = useState(EVERYWHERE);
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.page}>
      <Example title="RegionFields">
        <RegionFields
          values={values}
          onChange={(changes) => setValues((current) => ({ ...current, ...changes }))}
          rows={rows}
          onRowsChange={setRows}
          requests={requests}
        />
      </Example>
      <Example title="RegionPicker">
        <Button
          text={Object.values(region).filter(Boolean).join(' ') || '筛选'}
          style={styles.button}
          onPress={() => setOpen(true)}
        />
      </Example>
      <RegionPicker
        isOpen={isOpen}
        cities={cities}
        value={region}
        onConfirm={(picked) => {
          // The region changes on confirming alone; closing the picker keeps the earlier choice.
          setRegion(picked);
          setOpen(false);
        }}
        onClosed={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  button: { width: 'auto', margin: scaleSize(24), paddingHorizontal: scaleSize(24) },
});
