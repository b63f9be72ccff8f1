/*
 * Builds the list of places around an estate: invented ones from fixed names, plus nearby schools
 * from the records. groupsOf makes the groups of one category, and placeAt turns each place into
 * its reply form. surroundingsOf runs this for all categories, while nearestOf merges the sorted
 * groups of each category and keeps the first three places.
 */
import { distanceBetween } from './geo.ts';
import { Random } from './random.ts';
import type { Estate } from './records/estates.ts';
import type { School } from './records/schools.ts';

interface Category {
  /**
   * Must be numeric text, because groupsOf calculates with it. It is also the key in the results.
   */
  typeCode: string;
  typeName: string;
  /** Names of places, by group. */
  groups: Record<string, string[]>;
}

const categories: Category[] = [
  {
    typeCode: '150000',
    typeName: '交通',
    groups: {
      地铁: ['星港路站', '望亭路站', '书院巷站'],
      公交: ['澜湖路口', '邻里中心', '清溪路东', '枫林街'],
    },
  },
  { typeCode: '141200', typeName: '学校', groups: { 幼儿园: ['小雨点幼儿园', '禾苗幼儿园', '星星幼儿园'] } },
  {
    typeCode: '090000',
    typeName: '医疗',
    groups: { 医院: ['城东人民医院', '康宁医院'], 药店: ['百草药房', '安康大药房', '仁和堂药店'] },
  },
  {
    typeCode: '070000',
    typeName: '生活',
    groups: { 超市: ['鲜生活超市', '邻里生鲜', '万家便利'], 银行: ['城市银行澜湖支行', '农商行营业厅'] },
  },
  {
    typeCode: '080000',
    typeName: '休闲',
    groups: { 公园: ['枫林公园', '清溪湿地公园'], 影院: ['星光影城'], 健身: ['跃动健身', '湖畔游泳馆'] },
  },
];

/**
 * Keeps the order of the array. The keys of surroundingsOf can't: JavaScript puts integer keys
 * such as '141200' and '150000' first, in ascending order, and '090000' after them.
 */
export const surroundingsCategories = categories.map(({ typeCode, typeName }) => ({ typeCode, typeName }));

/**
 * Accepts invented places and school records alike and drops their other fields. The location has
 * the longitude first: 120.5 and 31.25 become "120.500000,31.250000".
 */
const placeAt = (
  estate: Estate,
  place: { name: string; address: string; longitude: number; latitude: number },
) => ({
  name: place.name,
  address: place.address,
  distance: Math.round(distanceBetween(estate, place)),
  location: `${place.longitude.toFixed(6)},${place.latitude.toFixed(6)}`,
});

function groupsOf(estate: Estate, { typeCode, groups }: Category, schools: School[]) {
  // Look 3 and '141200' give 300 + 14.12 = 314.12. The category's part stays below 100, so whole
  // looks can't collide, but estates with the same look share the number.
  const random = new Random(estate.look * 100 + Number(typeCode) / 10_000);
  const made = Object.entries(groups).map(([typeName, names]) => ({
    typeName,
    places: names.map((name) => ({
      name,
      address: `${estate.tradeArea.label}${random.whole(2, 260)}号`,
      longitude: estate.longitude + random.between(-0.005, 0.005),
      latitude: estate.latitude + random.between(-0.004, 0.004),
    })),
  }));
  // Type 1 is labelled 小学 and type 2 中学. The limit applies to the exact distance, before placeAt
  // rounds it.
  const near = ([1, 2] as const).map((type) => ({
    typeName: type === 1 ? '小学' : '中学',
    places: schools.filter((school) => school.type === type && distanceBetween(estate, school) < 4000),
  }));
  // Schools from the records join just the category '141200', after its invented group. A group
  // without a school nearby stays, with an empty roundList. Sorting works on the new array from
  // map, so the records keep their order.
  return [...made, ...(typeCode === '141200' ? near : [])].map(({ typeName, places }) => ({
    typeName,
    roundList: places.map((place) => placeAt(estate, place)).sort((a, b) => a.distance - b.distance),
  }));
}

/** All places around an estate, by category and group. */
export const surroundingsOf = (estate: Estate, schools: School[]) =>
  Object.fromEntries(categories.map((category) => [category.typeCode, groupsOf(estate, category, schools)]));

/** The three nearest places of each category. */
export const nearestOf = (estate: Estate, schools: School[]) =>
  Object.fromEntries(
    Object.entries(surroundingsOf(estate, schools)).map(([typeCode, groups]) => [
      typeCode,
      groups
        .flatMap(({ roundList }) => roundList)
        .sort((a, b) => a.distance - b.distance)
        .slice(0, 3),
    ]),
  );
