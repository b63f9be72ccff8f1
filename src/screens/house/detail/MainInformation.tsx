/*
 * Renders the top of an estate's page: name, tags, award banner and three key figures, followed by
 * a section with the basic facts. It all comes from `houseData` in the house state, and nothing is
 * stored here. The smaller components take `houseData` spread into props, so each destructures
 * just the fields it needs. Missing values are mostly replaced by placeholder texts on the way.
 */
import { StyleSheet, Text, View } from 'react-native';
import { HouseGradeWarningModal } from '@/component/house/HouseGradeWarningModal';
import { RecordRows } from '@/component/records/RecordRows';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { brand } from '@/core/brand';
import { NavigationService } from '@/core/NavigationService';
import type { HouseState } from '@/data/house/reducer';
import type { HouseInfo } from '@/data/house/types';
import { returnhousekeeperType } from '@/utils/codeTexts';
import { splitStrings } from '@/utils/format';
import { NO_PRICE, unitPrice } from '@/utils/houseTexts';
import { scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { AwardBanner } from './AwardBanner';
import { Section } from './Section';

export const MainInformation = ({ house: { houseId, houseData } }: { house: HouseState }) => (
  <>
    <View style={styles.block}>
      <Text style={styles.name} role="heading">
        {houseData.name}
      </Text>
      <Tags {...houseData} />
      <AwardBanner houseId={houseId} award={houseData.projectPrizeRuleVO} />
      <Figures {...houseData} />
    </View>
    <BaseInformation houseData={houseData} />
  </>
);

/**
 * The brand's mark is shown for any estate; the other tags depend on the data. `!!isVr` matters if
 * the flag is a number: a bare 0 would be rendered as text inside a `View`, which React Native
 * rejects. The texts in `tagList` serve as keys, so they should differ from each other.
 */
function Tags({ isVr, propertyType, tagList }: HouseInfo) {
  // The result is a display text, not a code. One that contains 暂无 ("none yet") means there's no
  // type to show, and the tag is left out.
  const type = returnhousekeeperType(propertyType);
  return (
    <View style={styles.tags}>
      {!!isVr && <Text style={[styles.tag, styles.vr]}>VR房</Text>}
      <Text style={[styles.tag, styles.mark]}>{brand.mark}</Text>
      {!type.includes('暂无') && <Text style={[styles.tag, styles.type]}>{type}</Text>}
      {tagList?.map((tag) => (
        <Text key={tag} style={styles.tag}>
          {tag}
        </Text>
      ))}
    </View>
  );
}

/**
 * Average price, layouts and area side by side. An empty layout or area becomes `NO_VALUE_TEXT`,
 * while a missing price is left to `unitPrice`.
 */
function Figures({ price, buildingType, houseArea }: HouseInfo) {
  // Kept in a variable because it's needed twice: as the shown value, and in the comparison with
  // `NO_PRICE`, which keeps the placeholder from getting the price colour.
  const priceText = unitPrice(price);
  return (
    <View style={styles.figures}>
      <Figure value={priceText} caption="参考均价(元/m²)" isPrice={priceText !== NO_PRICE} />
      <Figure value={buildingType || NO_VALUE_TEXT} caption="楼盘户型(居)" />
      <Figure value={houseArea || NO_VALUE_TEXT} caption="户型面积(m²)" />
    </View>
  );
}

/**
 * A value above its caption, each cut to one line. The columns have no fixed share: they start
 * from the width of their content, grow into spare room and shrink when space is short, so a
 * longer value gets a wider column.
 */
const Figure = ({ value, caption, isPrice }: { value: string; caption: string; isPrice?: boolean }) => (
  <View style={styles.figure}>
    <Text style={[styles.value, isPrice && styles.price]} numberOfLines={1}>
      {value}
    </Text>
    <Text style={styles.caption} numberOfLines={1}>
      {caption}
    </Text>
  </View>
);

/**
 * Facts about the estate, with the update time as the section's note. The opening date and the
 * level are passed as a nested pair, the other two as rows of their own. The level is an element
 * only if there is one; passing undefined otherwise lets `RecordRows` see an absent value, which
 * an element with nothing in it would hide. "More" hands the whole `houseData` to the next page.
 */
const BaseInformation = ({ houseData }: { houseData: HouseInfo }) => (
  <Section
    title="楼盘信息"
    note={`更新时间：${splitStrings(houseData.updateTime)}`}
    onMore={() => NavigationService.goPage({ data: houseData }, 'BaseNewHouse')}
  >
    <RecordRows
      rows={[
        [
          { label: '开盘时间', value: splitStrings(houseData.openDate) },
          { label: '楼盘等级', value: houseData.newHouseLevel ? <Level {...houseData} /> : undefined },
        ],
        { label: '楼盘优惠', value: houseData.buildingBreaks || '暂无优惠', lines: 100 },
        { label: '项目地址', value: houseData.buildingAdress },
      ]}
    />
  </Section>
);

/**
 * The level's text with the grade warning next to it. The text may shrink and is cut to one line,
 * so a long level leaves room for the warning component. That component gets the full estate data,
 * not just the level.
 */
const Level = (houseData: HouseInfo) => (
  <View style={styles.level}>
    <Text style={styles.levelText} numberOfLines={1}>
      {houseData.newHouseLevel}
    </Text>
    <HouseGradeWarningModal showData={houseData} />
  </View>
);

/**
 * In `tag`, `overflow: 'hidden'` is what makes iOS clip a text's background to its rounded
 * corners. `vr`, `mark` and `type` only override colours and so must come after `tag` in the style
 * arrays.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: scaleSize(24), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  name: {
    marginTop: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_20_SIZE,
    lineHeight: scaleSize(56),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(12), marginTop: scaleSize(16) },
  tag: {
    paddingHorizontal: scaleSize(12),
    lineHeight: scaleSize(40),
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    borderRadius: scaleSize(4),
    overflow: 'hidden',
  },
  vr: { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR, backgroundColor: THEME_COLOR },
  mark: { color: '#B8610A', backgroundColor: '#FFF1D6' },
  type: { color: TEXT_COLOR.TEXT_BLUE_CARD_COLOR, backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR },
  figures: {
    flexDirection: 'row',
    gap: scaleSize(24),
    marginTop: scaleSize(32),
    paddingBottom: scaleSize(16),
  },
  figure: { flexGrow: 1, flexShrink: 1 },
  value: {
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    lineHeight: scaleSize(50),
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  price: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
  caption: {
    marginTop: scaleSize(4),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  level: { flex: 1, flexDirection: 'row', alignItems: 'center', height: scaleTextHeight(42) },
  levelText: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: THEME_COLOR,
  },
});
