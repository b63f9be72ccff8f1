/*
 * Turns one `EstateReview` into a column of titled sections for reading, with nothing to edit.
 * `ReviewSections` looks up the enum texts and builds the plain rows itself, and leaves contracts,
 * pictures and customer rules to small components that each get one branch of the data. `Part`
 * wraps the sections and registers each with the surrounding `FormScrollContext` under its title,
 * which is how a tab finds its place. Missing branches are replaced by empty objects or lists on
 * the way down, so a sparse estate still shows every section.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScrollContext } from '@/component/forms/FormScroll';
import { EstateRoles } from '@/component/house/EstateRoles';
import { PhotoGroup } from '@/component/records/PhotoGroup';
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { valueText } from '@/component/zvComponent/forms/InfoRow';
import { useEnum } from '@/core/useEnum';
import type { EstateReview } from '@/data/estate/types';
import { ContractFiles } from '@/screens/estate/detail/ContractFiles';
import { coordinateText, formatDateToCN, splitStrings } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';

/**
 * `as const` makes the titles a union of literals, which `Part` takes as the type of its `title`.
 * A section whose title isn't in this list therefore doesn't compile. The order here is the order
 * in which the sections are drawn, so change both together.
 */
export const reviewTitles = [
  '楼盘基本信息',
  '楼盘合同',
  '楼盘图片',
  '客户规则',
  '激励政策',
  '规划信息',
  '配套信息',
  '角色信息',
] as const;

/** An estate's details, in the sections of `reviewTitles`. */
export function ReviewSections({ estate }: { estate: EstateReview }) {
  // With the empty object, the rows below can read any field and get undefined when the estate has
  // no `houseInfo`. `policy` has no such fallback and is read with `?.` instead.
  const house = estate.houseInfo ?? {};
  const policy = estate.inspiritPolicyInfo;
  // Each `useEnum` gives a function from a code to its entry, whose `value` is the text to show. A
  // code without an entry gives undefined, hence the `?.value` in the rows. As hooks, these calls
  // have to stay above any condition or early return.
  const saleStatusOf = useEnum('newHouseSaleStatus');
  const decorationOf = useEnum('newHouseDecorationStandardEnum');
  // Take care with the names: this enum, `houseKeeperType`, explains the field `propertyType`,
  // while the field `houseKeeperType` is explained by `newHouseType` on the next line.
  const propertyTypeOf = useEnum('houseKeeperType');
  const buildingTypeOf = useEnum('newHouseType');
  const fixedYearsOf = useEnum('propertyFixedYear');
  const utilitiesOf = useEnum('waterElectricity');
  const heatingOf = useEnum('heatingType');
  // A price of 12000 is shown as 12000元/m², but 0, "0" and null become '' in `withUnit`, so 价格待定
  // takes their place. The two rates use the same function without a fallback text. For the yes/no
  // rows a missing flag counts as 否. A role without people stays in the list with （暂无） after its
  // heading, and a title containing 总监 sets `hidesPhones`.
  return (
    <View style={styles.sections}>
      <Part title="楼盘基本信息">
        <RecordRows
          rows={[
            { label: '楼盘名称', value: house.name, lines: 10 },
            [
              { label: '楼盘状态', value: saleStatusOf(house.buildingStatus)?.value },
              { label: '楼盘价格', value: withUnit(house.price, '元/m²') || '价格待定' },
            ],
            [
              { label: '开盘时间', value: splitStrings(house.openDate) },
              { label: '交房时间', value: splitStrings(house.checkDate) },
            ],
            { label: '装修标准', value: decorationOf(house.decorationStandard)?.value },
            { label: '物业类型', value: propertyTypeOf(house.propertyType)?.value },
            { label: '开发商', value: house.developer, lines: 10 },
            { label: '楼盘优惠', value: house.buildingBreaks, lines: 10 },
            { label: '是否合作楼盘', value: house.isShowOutSide ? '是' : '否' },
            { label: '是否隐号报备', value: house.isPrivacyReport ? '是' : '否' },
            [
              { label: '行政区域', value: house.countryAreaName },
              { label: '行政商圈', value: house.tradeAreaName },
            ],
            { label: '楼盘地址', value: house.buildingAdress, lines: 10 },
            { label: '售楼处地址', value: house.saleAdress, lines: 10 },
            {
              label: '楼盘经纬度',
              value: `经度 ${coordinateText(house.gcjLongitude)}\n纬度 ${coordinateText(house.gcjLatitude)}`,
              lines: 100,
            },
            { label: '楼盘经纬度地址', value: house.locationAddress, lines: 100 },
          ]}
        />
      </Part>
      <Contract categories={estate.contractFileInfo ?? []} />
      <Pictures categories={estate.buildingPhoto ?? []} />
      <CustomerRules rule={estate.CustomerRule ?? {}} />
      <Part title="激励政策">
        <RecordRows
          rows={[
            { label: '激励政策', value: policy?.incentivePolicy, lines: 100 },
            { label: '生效日期', value: formatDateToCN(policy?.incentivePolicyEffectiveTime) },
          ]}
        />
      </Part>
      <Part title="规划信息">
        <RecordRows
          rows={[
            [
              { label: '建筑类型', value: buildingTypeOf(house.houseKeeperType)?.value },
              { label: '产权年限', value: fixedYearsOf(house.equityYears)?.value },
            ],
            [
              { label: '容积率(%)', value: withUnit(house.volumeRata, '%') },
              { label: '绿化率(%)', value: withUnit(house.greenRata, '%') },
            ],
            [
              { label: '规划户数', value: house.houseNum },
              { label: '规划车位', value: house.parkNum },
            ],
          ]}
        />
      </Part>
      <Part title="配套信息">
        <RecordRows
          rows={[
            { label: '物业公司', value: house.propertyCpy, lines: 10 },
            { label: '水电燃气', value: utilitiesOf(house.weg)?.value },
            [
              { label: '物业费', value: house.propertyFee },
              { label: '供暖方式', value: heatingOf(house.heatMethod)?.value },
            ],
          ]}
        />
      </Part>
      <Part title="角色信息">
        {[...(estate.roleInfo ?? []).entries()].map(([position, { title, list }]) => (
          <EstateRoles
            key={position}
            heading={(title ?? '') + (list?.length ? '' : '（暂无）')}
            people={list}
            hidesPhones={title?.includes('总监')}
          />
        ))}
      </Part>
    </View>
  );
}

/** A section with a tab that scrolls to it. */
function Part(props: { title: (typeof reviewTitles)[number]; note?: string; children: ReactNode }) {
  // `note` is added to the visible heading only. The section is registered under the bare `title`,
  // so a tab still finds it when the heading reads 楼盘图片 with 暂无数据 behind it.
  const { title, note = '', children } = props;
  const page = use(FormScrollContext);
  return (
    <Section ref={(section) => page.placeSection(title, section)} title={title + note}>
      {children}
    </Section>
  );
}

/** Empty if the value is missing or 0. */
const withUnit = (value: string | number | null | undefined, unit: string) =>
  Number(value) === 0 ? '' : valueText(value) && `${value}${unit}`;

/**
 * The `imgType` that puts a contract file among the `documents`. Files with any other value, or
 * with none, are passed on as `pictures`.
 */
const PDF = 4;

function Contract({ categories }: { categories: NonNullable<EstateReview['contractFileInfo']> }) {
  // Categories without files are dropped for both the summary row and the file lists. With lists
  // of two files, no files and undefined, just the first title is left; if nothing is left, `join`
  // gives '' and the row shows 暂无.
  const filled = categories.filter(({ list }) => list?.length);
  return (
    <Part title="楼盘合同">
      <RecordRows
        rows={[
          { label: '上传协议', value: filled.map(({ title }) => title).join('、') || '暂无', lines: 10 },
        ]}
      />
      {filled.map(({ title, list }) => (
        <ContractFiles
          key={title}
          title={title}
          pictures={list?.filter(({ imgType }) => imgType !== PDF).map(({ imgUrl }) => imgUrl)}
          documents={list?.filter(({ imgType }) => imgType === PDF)}
        />
      ))}
    </Part>
  );
}

/** The picture categories of the estate's form. The response may contain others. */
const ownPictures = ['区位图', '总规图', '户型图'];

/**
 * The groups appear in the order of the response, not in that of `ownPictures`. The note depends
 * on the categories as received, before they are filtered.
 */
const Pictures = ({ categories }: { categories: NonNullable<EstateReview['buildingPhoto']> }) => (
  <Part title="楼盘图片" note={categories.length ? '' : '   暂无数据'}>
    <View style={styles.pictures}>
      {categories
        .filter(({ title }) => ownPictures.includes(title))
        .map(({ title, images }) => (
          <PhotoGroup key={title} title={title} photos={images} />
        ))}
    </View>
  </Part>
);

function CustomerRules({ rule }: { rule: NonNullable<EstateReview['CustomerRule']> }) {
  // The whole entry is kept, not just its text, because the row below compares its `key` strictly
  // with the raw code. If the rule has no code and no entry is found, both sides are undefined and
  // the row's value is undefined as well.
  const recheck = useEnum('developersRechecking')(rule.developerReset);
  return (
    <Part title="客户规则">
      <RecordRows
        rows={[
          { label: '可带看时间', value: rule.takeLookTime, lines: 10 },
          { label: '提前报备时间', value: rule.reportTime },
          { label: '报备完整号码', value: rule.reportNumber, lines: 10 },
          // Shows nothing for a code that is a text, such as "1" instead of 1.
          { label: '开发商查重', value: recheck?.key === rule.developerReset ? recheck?.value : undefined },
          { label: '报备保护时间(小时)', value: rule.reportProtectTime },
          { label: '带看保护时间(天)', value: rule.takeLookProtectTime },
          { label: '团购保护时间 (天)', value: rule.groupBuyProtectTime },
          { label: '客户确认规则', value: rule.customerConform, lines: 100 },
        ]}
      />
    </Part>
  );
}

const styles = StyleSheet.create({
  sections: { gap: scaleSize(16), paddingVertical: scaleSize(16) },
  pictures: { paddingTop: scaleSize(24) },
});
