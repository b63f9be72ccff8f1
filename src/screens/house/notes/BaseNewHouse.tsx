/*
 * Lists the facts of one estate in three cards, from a record that arrives complete through the
 * route, so nothing is requested here. Raw fields become row values on the way: codes are turned
 * into texts, numbers get units, and dates pass through `splitStrings`. A value that is missing is
 * left undefined for `RecordRows` to deal with. The estate's level is the exception: it has a row
 * component of its own, because a modal component stands beside its text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { HouseGradeWarningModal } from '@/component/house/HouseGradeWarningModal';
import { RecordRows, type RecordRowsProps } from '@/component/records/RecordRows';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import type { HouseInfo } from '@/data/house/types';
import { windowInsets } from '@/platform/windowInsets';
import {
  returnBuildstatus,
  returnbuildingType,
  returnhousekeeperType,
  returnpropertyFixedYear,
} from '@/utils/codeTexts';
import { splitStrings } from '@/utils/format';
import { NO_PRICE, unitPrice } from '@/utils/houseTexts';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/** An estate's details: basic facts, planning, facilities. */
export default function BaseNewHouse() {
  // `withUnit` decides most of the numeric rows: a volume of 2.5 becomes "2.5%", while 0, "0",
  // null and an empty text become undefined, so no lone unit appears. A text that isn't a number,
  // such as "89-120", converts to NaN, which differs from 0, so it is kept and becomes "89-120
  // m²".
  const { data } = useParams('BaseNewHouse');
  // The cast checks nothing at run time. The page can be opened with an empty record, so any field
  // used below may be undefined and has to be handled as such.
  const house = data as HouseInfo;
  // `NO_PRICE` is a text that stands for a missing price. It is compared below so that it is shown
  // as it is, without "元/m²" after it.
  const price = unitPrice(house.price);
  return (
    <View style={styles.page}>
      <PageHeader title="详细信息" />
      <WatermarkView>
        <ScrollPage bounces={false} contentContainerStyle={styles.content}>
          <Card
            title="基础信息"
            rows={[
              { label: spread('开发商'), value: house.developer, lines: 10 },
              { label: '参考均价', value: price === NO_PRICE ? price : `${price}元/m²` },
              { label: '楼盘状态', value: returnBuildstatus(house.buildingStatus) },
              { label: '楼盘户型', value: withUnit(house.buildingType, ' 居') },
              { label: '户型面积', value: withUnit(house.houseArea, ' m²') },
              { label: '交房时间', value: splitStrings(house.checkDate) },
              { label: '开盘时间', value: splitStrings(house.openDate) },
              { label: '楼盘地址', value: house.buildingAdress, lines: 10 },
              { label: '区域位置', value: house.adress, lines: 5 },
              { label: '售楼处地址', value: house.saleAdress, lines: 10 },
              <LevelRow key="level" house={house} />,
            ]}
          />
          <Card
            title="规划信息"
            rows={[
              { label: '建筑类型', value: returnbuildingType(house.houseKeeperType) },
              { label: '产权年限', value: returnpropertyFixedYear(house.equityYears) },
              { label: spread('容积率'), value: withUnit(house.volumeRata, '%') },
              { label: spread('绿化率'), value: withUnit(house.greenRata, '%') },
              { label: '规划户数', value: house.houseNum },
              { label: '规划车位', value: house.parkNum },
            ]}
          />
          <Card
            title="配套信息"
            rows={[
              { label: '物业类型', value: returnhousekeeperType(house.propertyType) },
              { label: '物业公司', value: house.propertyCpy, lines: 5 },
              { label: spread('物业费'), value: house.propertyFee, lines: 10 },
              { label: '供暖方式', value: heating[String(house.heatMethod)] },
              { label: '水电燃气', value: utilities[String(house.weg)] },
            ]}
          />
        </ScrollPage>
      </WatermarkView>
    </View>
  );
}

/**
 * Numeric keys of an object literal are stored as strings, and the lookup converts the code with
 * `String`, so 1 and "1" both find the first text. An unknown or missing code finds no entry and
 * gives undefined.
 */
const heating: Record<string, string> = { 1: '自采暖', 2: '集中供暖' };
/**
 * Here 0 is a real code with a text of its own. A truthiness check before the lookup, like the one
 * in `withUnit`, would lose it.
 */
const utilities: Record<string, string> = { 0: '商电 商水', 1: '民电 民水' };

/** Makes three characters as wide as four. The spaces are non-breaking, as normal ones would collapse. */
const spread = (label: string) => [...label].join('\u00a0\u00a0');

/** 0 and "0" count as missing. */
const withUnit = (value: string | number | null | undefined, unit: string) =>
  value && Number(value) !== 0 ? value + unit : undefined;

/**
 * `rows` takes its type from `RecordRows`, which accepts finished elements as well as label and
 * value pairs. That is how `LevelRow` gets into the first card, and being an element in an array,
 * it needs a key there.
 */
const Card = ({ title, rows }: { title: string; rows: RecordRowsProps['rows'] }) => (
  <View style={styles.card}>
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    <SeparatorLine type={1} />
    <RecordRows rows={rows} />
  </View>
);

/**
 * Stands among the rows of `RecordRows` but is laid out here, so its label carries its own colon
 * and the missing value is replaced by `NO_VALUE_TEXT` by hand. The theme colour is applied just
 * when there is a level, so the replacement text keeps the plain colour. The modal receives the
 * whole record, not only the level.
 */
const LevelRow = ({ house }: { house: HouseInfo }) => (
  <View style={styles.levelRow}>
    <Text style={styles.label}>楼盘等级：</Text>
    <Text style={[styles.value, !!house.newHouseLevel && styles.level]} numberOfLines={1}>
      {house.newHouseLevel || NO_VALUE_TEXT}
    </Text>
    <HouseGradeWarningModal showData={house} />
  </View>
);

/**
 * The sheet is built once, when the module loads, so the bottom inset is the one known at that
 * moment. Card titles have no vertical padding; their line height alone makes the heading 88
 * design units high. `flexShrink` lets a long level give way to what follows it in the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { paddingBottom: scaleSize(88) + windowInsets.bottom },
  card: { marginBottom: scaleSize(16), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  title: {
    paddingHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(88),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  levelRow: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(24) },
  label: {
    marginRight: scaleSize(10),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  value: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  level: { color: THEME_COLOR },
});
