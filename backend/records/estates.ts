/*
 * Defines the estate record and fills a catalogue of sample estates for all cities.
 * `createEstates` sorts the cities, plans a place for each estate, numbers the places from 1 and
 * passes them to `createEstate`. That number feeds the random generator, the id, the picture seed
 * and many remainders that choose a variant, so a change in the order of cities or in their estate
 * counts moves data from one estate to another. `makeSpecial` runs last and overwrites single
 * estates by number. All times are derived from the one `now` in `Surroundings`.
 */
import { roleMap } from '../../src/utils/authority.ts';
import type { Account } from '../accounts.ts';
import { cities } from '../cities.ts';
import type { IconName } from '../pictures/icons.ts';
import { picture } from '../pictures.ts';
import { Random } from '../random.ts';
import { type District, type Region, regions } from '../regions.ts';
import { DAY, dateTime, day } from '../time.ts';
import type { Agency } from './agencies.ts';
import { auditStatus, type Contract, type FollowUp, passedContract, type Release } from './estateAudits.ts';
import * as texts from './estateTexts.ts';

/**
 * `createLevels` gives a `warning` text to its last level only.
 */
export interface EstateLevel {
  id: string;
  name: string;
  description: string;
  warning: string;
}

export interface EstateTag {
  id: string;
  name: string;
}

/**
 * An estate's list and its buildings hold the same objects, so a change to a house type shows in
 * both places.
 */
export interface HouseType {
  id: string;
  name: string;
  rooms: number;
  /**
   * Display text such as "3室2厅1卫"; `rooms` repeats its first number for calculations, except for
   * shops, whose text has no room count.
   */
  layout: string;
  area: number;
  orientation: string;
  /** 0 on sale, 1 not yet, 2 sold out. */
  saleStatus: 0 | 1 | 2;
  hasVr: boolean;
  hasPicture: boolean;
}

/**
 * Belongs to one estate and has no id of its own, only a name such as "1号楼".
 */
export interface Building {
  name: string;
  /** A key of `newHouseSaleStatus` in `enums.ts`. */
  saleStatus: number;
  units: number;
  floors: number;
  /**
   * Calculated from floors and units. The estate's own `households` is drawn separately and is not
   * the sum of its buildings.
   */
  households: number;
  form: number;
  openDate: string;
  /**
   * Text for display, such as "预计2027年底", not a date to calculate with.
   */
  handover: string;
  /**
   * Picture URLs; the list may be empty.
   */
  permits: string[];
  houseTypes: HouseType[];
}

export interface Photo {
  id: string;
  url: string;
}

export interface EstateNews {
  id: string;
  /** 1 information, 2 event, 3 price change, 4 new release. */
  kind: number;
  /**
   * `createNews` sorts by comparing these strings, so the format must put earlier times first in
   * text order.
   */
  date: string;
  title: string;
  content: string;
  images: string[];
}

export interface SellingPoint {
  title: string;
  content: string;
  icon: IconName;
  images: string[];
}

/** The estate's rules for customers and agents. A protection time of 0 means no protection. */
export interface CustomerRule {
  /** Visiting hours, such as "09:00"; empty if not set. */
  viewingFrom: string;
  viewingTo: string;
  /** How many minutes before the visit a customer must be reported. */
  reportAhead: number;
  reportNumber: string;
  /** Whether the developer checks for duplicates (开发商查重): 1 yes, 2 no, 0 undecided. */
  developerReset: number;
  /** Hours. */
  reportProtectTime: number;
  /** Days, like `groupBuyProtectTime`. */
  takeLookProtectTime: number;
  groupBuyProtectTime: number;
  /** The revisit rule as JSON. */
  takeLookAgain: string;
  customerConform: string;
}

/**
 * People who left stay in the list with `hasLeft` set. Use `postsOf` where only current staff
 * count.
 */
export interface StaffGroup {
  title: string;
  role: StaffRole;
  people: { account: Account; group: string; hasLeft: boolean }[];
}

/** On-site staff, estate manager, director. */
export type StaffRole = (typeof roleMap)['estateR' | 'estateS' | 'estateD'];

export interface Post {
  role: StaffRole;
  account: Account;
}

/** An estate's current staff. */
export const postsOf = ({ staff }: Pick<Estate, 'staff'>): Post[] =>
  staff.flatMap(({ role, people }) =>
    people.filter(({ hasLeft }) => !hasLeft).map(({ account }) => ({ role, account })),
  );

/**
 * One object holds public details, internal rules and audit states. `createEstate` fills it with
 * sample data, while `newEstate` starts it blank or from a dictionary entry.
 */
export interface Estate {
  id: string;
  /** Id of the entry of `estateDictionary` from which the estate was created. */
  dictionaryId?: string;
  /** Seed for drawing the estate's pictures. */
  look: number;
  cityCode: string;
  name: string;
  district: District;
  tradeArea: Region;
  longitude: number;
  latitude: number;
  /** The place's name on the map; empty if only a position was picked. */
  placeName: string;
  address: string;
  salesAddress: string;
  /** A key of `newHouseDecorationStandardEnum` in `enums.ts`. */
  decoration: number;
  /** A key of `houseKeeperType` in `enums.ts`. */
  propertyType: number;
  /**
   * Sample villas have 5, other sample estates 2, 3 or 4.
   */
  buildingForm: number;
  /** A key of `newHouseSaleStatus` in `enums.ts`. */
  saleStatus: number;
  /** Yuan per square metre; 0 until the price is set. */
  unitPrice: number;
  opensAt: string;
  handoverAt: string;
  updatedAt: string;
  developer: string;
  propertyCompany: string;
  /** Yuan per square metre and month; empty if unknown. */
  propertyFee: { from: string; to: string };
  /** 0 undecided, 1: 40 years, 2: 50 years, 3: 70 years. */
  tenure: number;
  /** This and the next three fields: a number, or text from the form. */
  plotRatio: number | string;
  greenRatio: number | string;
  households: number | string;
  parkingSpaces: number | string;
  heating: number;
  utilities: number;
  discounts: string;
  level: EstateLevel | null;
  tags: EstateTag[];
  awardTags: string[];
  isDirect: boolean;
  /**
   * Independent of `release`: an estate can have passed its release and still be hidden, as some
   * in `makeSpecial` are.
   */
  isShown: boolean;
  /** Whether the estate can't be switched online or offline. */
  isDisplayLocked: boolean;
  takesReports: boolean;
  /**
   * Each estate needs its own set, since it is changed in place.
   */
  followers: Set<string>;
  houseTypes: HouseType[];
  /** Whether the detail page gets house types in groups, instead of one list with titles. */
  groupsHouseTypes: boolean;
  buildings: Building[];
  survey: { vr: Photo[]; photos: Photo[] };
  album: { title: string; images: Photo[] }[];
  news: EstateNews[];
  sellingPoints: SellingPoint[];
  /**
   * At most one stage has `isRuning` set in the samples. Stages more than one step ahead of it
   * have a blank date.
   */
  timeline: { title: string; date: string; isRuning: boolean }[];
  customerRule: CustomerRule;
  commission: { text: string; disclaimer: string; effectiveDate: string; updatedAt: string };
  incentive: { text: string; effectiveDate: string; updatedAt: string };
  award: { id: string; inPrize: number; outPrize: number; startTime: string; endTime: string } | null;
  notes: { id: string; name: string; updatedAt: string } | null;
  agency: Agency;
  staff: StaffGroup[];
  /**
   * Newest first.
   */
  log: { id: string; createTime: string; userName: string; userRole: string; actionLogs: string[] }[];
  contract: Contract;
  /** Only estates with a passed release are published. */
  release: Release;
  followUps: FollowUp[];
}

/**
 * Returns new objects on each call. The order matters: `createEstate` chooses by position, and
 * `makeSpecial` takes the fourth level for its warning.
 */
export const createLevels = (): EstateLevel[] => [
  { id: 'level-s', name: 'S级', description: '重点合作楼盘，佣金结算周期短，优先推荐。', warning: '' },
  { id: 'level-a', name: 'A级', description: '合作稳定，佣金按合同约定结算。', warning: '' },
  { id: 'level-b', name: 'B级', description: '新合作楼盘，请留意结佣条件。', warning: '' },
  {
    id: 'level-c',
    name: 'C级预警',
    description: '结佣周期较长的楼盘。',
    warning: '该楼盘近期回款延迟，带看前请与渠道经理确认结佣方式，并提前告知客户可能的签约时间变化。',
  },
];

/**
 * Ids follow the position, from `tag-1` to `tag-8`, so a name inserted in the middle shifts the
 * ids after it.
 */
export const createTags = (): EstateTag[] =>
  ['近地铁', '学区房', '湖景', '精装修', '低首付', '现房', '品牌物业', '公园旁'].map((name, index) => ({
    id: `tag-${index + 1}`,
    name,
  }));

/** Rooms, layout, and the smallest and largest area. */
const layouts = {
  studio: [1, '1室1厅1卫', 38, 56],
  two: [2, '2室2厅1卫', 72, 88],
  three: [3, '3室2厅1卫', 89, 99],
  threeLarge: [3, '3室2厅2卫', 105, 124],
  four: [4, '4室2厅2卫', 126, 145],
  fourLarge: [4, '4室2厅3卫', 160, 189],
  five: [5, '5室2厅4卫', 208, 256],
  six: [6, '6室3厅5卫', 298, 376],
  shop: [1, '1层临街', 46, 98],
} satisfies Record<string, [number, string, number, number]>;

/**
 * Possible sets of house types by property type; an estate gets one of them. A repeated key gives
 * two house types whose areas are drawn separately. Each set has at least two entries, which
 * `createBuildings` relies on to give every building a house type.
 */
const mixes: Record<number, (keyof typeof layouts)[][]> = {
  1: [
    ['two', 'three', 'three', 'threeLarge'],
    ['three', 'threeLarge', 'threeLarge', 'four'],
    ['threeLarge', 'four', 'fourLarge', 'five'],
    ['two', 'three', 'four'],
  ],
  2: [['fourLarge', 'five', 'six']],
  3: [['shop', 'shop']],
  4: [['shop', 'shop', 'shop']],
  8: [['studio', 'studio', 'two']],
};

/**
 * Chosen by `number % 17`, so repeated values set the shares: twelve of 17 are type 1, two are
 * type 2, and types 8, 4 and 3 have one each. Number 3 gets type 2 and number 6 gets type 8.
 */
const propertyTypes = [1, 1, 1, 2, 1, 1, 8, 1, 1, 1, 1, 4, 1, 1, 2, 1, 3];
/**
 * Multiplies the price per square metre by property type.
 */
const typeFactor = { 1: 1, 2: 1.9, 3: 0.9, 4: 1.3, 8: 0.75 } as Record<number, number>;

/**
 * Data shared by all estates of one run. Estates refer to these levels, tags and accounts instead
 * of copying them, so an edit to one shows wherever it is used.
 */
export interface Surroundings {
  now: number;
  levels: EstateLevel[];
  tags: EstateTag[];
  agencies: Agency[];
  accounts: Account[];
}

/**
 * Serves both as the sort key and as the number of estates. Cities without an entry sort last and
 * get three.
 */
const estatesByCity: Record<string, number> = { '320500': 48, '320200': 14 };

/** Every city has some estates. Those of 苏州 come first. */
export function createEstates(surroundings: Surroundings): Estate[] {
  // The sort is stable, so cities with equal counts keep their order, and `toSorted` leaves
  // `cities` itself unchanged. Numbers are given out after this step, which keeps the low ones
  // used by `makeSpecial` in the first city.
  const order = cities.toSorted(
    (a, b) => (estatesByCity[b.cityCode] ?? 0) - (estatesByCity[a.cityCode] ?? 0),
  );
  // `index` restarts in each city and spreads estates over its trade areas. `nameIndex` is shifted
  // by 7 per city, so the second city starts with the eighth name and the third with the
  // fifteenth, instead of all repeating the first.
  const estates = order.flatMap(({ cityCode }, cityIndex) =>
    Array.from({ length: estatesByCity[cityCode] ?? 3 }, (_, index) => ({
      cityCode,
      index,
      nameIndex: cityIndex === 0 ? index : index + cityIndex * 7,
    })),
  );
  const created = estates.map((place, index) => createEstate(index + 1, place, surroundings));
  // Needs the finished list in number order, because it finds number n at position n - 1.
  makeSpecial(created, surroundings);
  return created;
}

/**
 * `number` must be unique, as ids are built from it. `index` is the position within the city, and
 * `nameIndex` chooses only the first part of the name.
 */
export function createEstate(
  number: number,
  { cityCode, index, nameIndex }: { cityCode: string; index: number; nameIndex: number },
  { now, levels, tags, agencies, accounts }: Surroundings,
): Estate {
  // Every random value of this estate comes from this one generator, including those of its house
  // types and buildings. Adding, removing or moving a draw can change all values drawn after it.
  const random = new Random(number);
  const id = `estate-${number}`;
  const city = cities.find((entry) => entry.cityCode === cityCode);
  const districts = regions[cityCode] ?? [];
  const areas = districts.flatMap((district) =>
    district.children.map((tradeArea) => ({ district, tradeArea })),
  );
  // A step of 11 scatters neighbouring estates, and visits every trade area before repeating one
  // unless the number of areas is a multiple of 11. With 20 areas, index 45 gets area 15. A city
  // without trade areas makes this line throw.
  const { district, tradeArea } = areas[(index * 11) % areas.length] as (typeof areas)[number];

  // The first estate of a trade area is near its centre, later ones are further out.
  const round = Math.floor(index / areas.length);
  const angle = random.between(0, 2 * Math.PI);
  // In degrees. The first round lies 0.0015 from the centre, and each further round adds 0.006:
  // index 45 with 20 areas is in round 2, at 0.0135.
  const distance = 0.0015 + round * 0.006;
  const longitude = Number(tradeArea.longitude) + Math.cos(angle) * distance;
  const latitude = Number(tradeArea.latitude) + Math.sin(angle) * distance;
  const fromCentre = Math.hypot(longitude - Number(city?.gcjLongitude), latitude - Number(city?.gcjLatitude));

  const propertyType = propertyTypes[number % propertyTypes.length] ?? 1;
  // The price falls with the distance from the city centre in degrees and is rounded to hundreds.
  // At 0.1 degrees, 46000 / 1.9 is about 24211; with factor 1 and a draw of 1 this gives 24200,
  // while a villa's factor of 1.9 brings it back to 46000.
  const unitPrice =
    Math.round(
      ((46000 / (1 + fromCentre * 9)) * (typeFactor[propertyType] ?? 1) * random.between(0.85, 1.2)) / 100,
    ) * 100;
  const ends = texts.nameEnds[propertyType] ?? [];
  // Both parts wrap around their lists. Index 0 in the first city gives 澄砚雅苑, and index 1 takes
  // the second start and the sixth ending, 栖禾嘉园.
  const name = `${texts.nameStarts[nameIndex % texts.nameStarts.length]}${ends[(index * 5) % ends.length]}`;
  // Remainder 3 gives status 1, remainder 5 gives 2, remainder 7 gives 4, and the other six give
  // 3. Statuses below 3 mean that sales haven't opened, which the opening date and the house types
  // below depend on.
  const saleStatus = [3, 3, 3, 1, 3, 2, 3, 4, 3][number % 9] ?? 3;
  const hasVr = number % 3 === 1;
  const street = `${random.pick(texts.streets)}${random.whole(8, 388)}号`;
  const developer = `${city?.name.replace('市', '')}${random.pick(texts.developers)}置业有限公司`;
  // Estates not yet open get a date 10 to 90 days ahead, others one 20 to 500 days back. Handover,
  // buildings and timeline are all counted from it.
  const opened = now + (saleStatus < 3 ? random.whole(10, 90) : -random.whole(20, 500)) * DAY;

  const houseTypes = createHouseTypes(id, random.pick(mixes[propertyType] ?? []), {
    random,
    saleStatus,
    hasVr,
  });
  // This number decides how the estate's pictures look. For villas, it ends in 1.
  const look = number * 10 + Number(propertyType === 2);
  // Ids and URLs depend only on kind and view, not on the title. The survey's five photos are
  // therefore the same as the first five of the album's 效果图 group, so photo ids are unique within
  // a group but not within the estate.
  const photos = (title: string, kind: 'estate' | 'garden' | 'living' | 'bedroom', count: number) => ({
    title,
    images: Array.from({ length: count }, (_, view) => ({
      id: `${id}-${kind}-${view + 1}`,
      url: picture(kind, look, view + 1),
    })),
  });

  // Fields are evaluated from top to bottom, so moving one that draws a random value changes the
  // data. Remainders choose the rest: with four levels, `number % 5` gives numbers 4, 9 and so on
  // no level, and the award of every sixth estate has an `inPrize` of 0.
  return {
    id,
    look,
    cityCode,
    name,
    district,
    tradeArea,
    longitude,
    latitude,
    placeName: street,
    address: `${district.label}${street}`,
    salesAddress: `${district.label}${street}营销中心`,
    decoration: (number % 4) + 1,
    propertyType,
    buildingForm: propertyType === 2 ? 5 : random.pick([3, 4, 4, 2]),
    saleStatus,
    unitPrice,
    opensAt: dateTime(opened),
    handoverAt: dateTime(opened + 640 * DAY),
    updatedAt: dateTime(now - random.whole(1, 400) * 3_600_000),
    developer,
    propertyCompany: `${random.pick(texts.developers)}物业服务有限公司`,
    propertyFee: sameFee(random.between(1.8, 5.6).toFixed(2)),
    tenure: [1, 2].includes(propertyType) ? 3 : 1,
    plotRatio: Number(random.between(1.1, 2.8).toFixed(1)),
    greenRatio: random.whole(30, 42),
    households: random.whole(180, 1680),
    parkingSpaces: random.whole(220, 1900),
    heating: random.whole(1, 2),
    utilities: [1, 2].includes(propertyType) ? 1 : 0,
    discounts: random.pick(texts.discounts),
    level: levels[number % (levels.length + 1)] ?? null,
    tags: tags.filter(() => random.chance(0.35)),
    awardTags: number % 2 === 0 ? ['带看奖'] : [],
    isDirect: number % 3 !== 0,
    isShown: true,
    isDisplayLocked: false,
    takesReports: saleStatus !== 4,
    followers: new Set(),
    houseTypes,
    groupsHouseTypes: number % 2 === 0,
    buildings: createBuildings(houseTypes, { random, saleStatus, opened }),
    survey: {
      vr: hasVr ? photos('VR', 'living', 1).images : [],
      photos: photos('图片', 'estate', 5).images,
    },
    album: [
      photos('效果图', 'estate', random.whole(6, 8)),
      photos('实景图', 'garden', random.whole(3, 7)),
      photos('样板间', 'living', random.whole(3, 6)),
      photos('卧室', 'bedroom', random.whole(2, 4)),
      { title: '总规图', images: [{ id: `${id}-site`, url: picture('site', look) }] },
    ],
    news: createNews(id, look, [random.whole(0, 6), random.whole(0, 4), random.whole(0, 3), 2], now),
    sellingPoints: texts.sellingPoints
      .filter((_, position) => (number + position * 5) % 8 < 5)
      .map((point, position) => ({
        ...point,
        images:
          position % 2 === 0
            ? photos('', position % 4 === 0 ? 'garden' : 'estate', 3).images.map(({ url }) => url)
            : [],
      })),
    timeline: createTimeline(saleStatus, opened),
    customerRule: {
      viewingFrom: '09:00',
      viewingTo: '17:30',
      reportAhead: random.pick([30, 60, 120]),
      reportNumber: random.pick(['需要完整号码', '隐藏中间四位']),
      developerReset: random.whole(1, 2),
      reportProtectTime: random.pick([24, 48, 72]),
      takeLookProtectTime: random.pick([7, 15, 30]),
      takeLookAgain: revisitRules[number % revisitRules.length] ?? '',
      groupBuyProtectTime: random.pick([0, 7]),
      customerConform:
        '以案场系统首次报备并成功带看为准；同一客户多人报备时，以最先完成带看确认单的经纪人为准。',
    },
    commission: {
      text: `住宅按成交总价的${random.between(1.2, 2.6).toFixed(1)}%结算，商业另议。`,
      disclaimer: '佣金以开发商确认的结算单为准；客户退房的，已结佣金需退回。',
      effectiveDate: dateTime(now - 40 * DAY),
      updatedAt: dateTime(now - 41 * DAY),
    },
    incentive: {
      text: '当月成交满3套，每套额外奖励3000元；满5套，每套额外奖励5000元。',
      effectiveDate: dateTime(now - 20 * DAY),
      updatedAt: dateTime(now - 21 * DAY),
    },
    award:
      number % 2 === 0
        ? {
            id: `award-${number}`,
            inPrize: random.pick([50, 100]) * (number % 6 ? 1 : 0),
            outPrize: random.pick([100, 200, 300]),
            startTime: day(now - 45 * DAY),
            endTime: day(now + 45 * DAY),
          }
        : null,
    notes: null,
    agency: random.pick(agencies),
    staff: createStaff(accounts),
    log: createLog(id, accounts, number === 1 ? 18 : 3, now),
    contract: passedContract(now - 60 * DAY),
    release: { status: auditStatus.passed, changedAt: now - 50 * DAY, rejections: [] },
    followUps: [],
  };
}

/**
 * Turned into JSON once, as `takeLookAgain` holds text. The fields differ by `againType`, so a
 * reader can't expect `ruleValue` in each rule. `createEstate` stands above this constant and can
 * use it only because it runs after the module has loaded.
 */
const revisitRules = [
  { againType: 1 },
  { againType: 2, ruleValue: 7, ruleUnit: 1 },
  { againType: 2, ruleValue: 48, ruleUnit: 2 },
  { againType: 3, ruleValue: 2, ruleUnit: 1, ruleProtectionValue: 5 },
].map((rule) => JSON.stringify(rule));

/**
 * Expresses a single fee as a range with equal ends, such as "3.20" to "3.20".
 */
const sameFee = (fee: string) => ({ from: fee, to: fee });

function createHouseTypes(
  estateId: string,
  mix: (keyof typeof layouts)[],
  { random, saleStatus, hasVr }: { random: Random; saleStatus: number; hasVr: boolean },
): HouseType[] {
  // A sold-out estate has only sold-out house types, and one not yet open has only types not on
  // sale. Otherwise three of the five choices are on sale.
  const statuses = saleStatus === 4 ? [2] : saleStatus < 3 ? [1] : [0, 0, 0, 1, 2];
  return mix.map((key, index) => {
    // Types are named by position, A户型 first. Only that first type can have VR, and only if the
    // estate has it.
    const [rooms, layout, smallest, largest] = layouts[key];
    return {
      id: `${estateId}-type-${index + 1}`,
      name: `${String.fromCharCode(65 + index)}户型`,
      rooms,
      layout,
      area: random.whole(smallest, largest),
      orientation: random.pick(['南', '南北', '南北', '东南']),
      saleStatus: random.pick(statuses) as HouseType['saleStatus'],
      hasVr: hasVr && index === 0,
      hasPicture: true,
    };
  });
}

/**
 * Buildings take house types alternately: 1号楼 gets positions 0 and 2, 2号楼 gets 1 and 3. `filter`
 * keeps the same objects, so `makeSpecial` can change a type for the estate and its buildings at
 * once.
 */
function createBuildings(
  houseTypes: HouseType[],
  { random, saleStatus, opened }: { random: Random; saleStatus: number; opened: number },
): Building[] {
  return Array.from({ length: random.whole(3, 9) }, (_, index) => {
    const floors = random.whole(9, 33);
    const units = random.whole(1, 3);
    // Each floor of a unit has two homes: 20 floors and 2 units make 80 households, and more than
    // 18 floors make the form 4. Only an estate with status 3 has buildings of mixed status.
    // Openings are 20 days apart, while the handover year is the same for all, and every third
    // building has no permits.
    return {
      name: `${index + 1}号楼`,
      saleStatus: saleStatus === 3 ? ([3, 3, 4, 3, 2, 1][index % 6] ?? 3) : saleStatus,
      units,
      floors,
      households: floors * units * 2,
      form: floors > 18 ? 4 : 3,
      openDate: dateTime(opened + index * 20 * DAY),
      handover: `预计${day(opened + 640 * DAY).slice(0, 4)}年底`,
      permits: index % 3 === 2 ? [] : [picture('permit', index + 1, 1), picture('permit', index + 1, 2)],
      houseTypes: houseTypes.filter((_, position) => (position + index) % 2 === 0),
    };
  });
}

/** `counts`: how many news items of each kind. */
const createNews = (id: string, look: number, counts: number[], now: number): EstateNews[] =>
  counts
    .flatMap((count, kind) =>
      Array.from({ length: count }, (_, index) => {
        // Templates repeat when `count` exceeds their number: the sixth information item uses the
        // first template again. The fallback of 1 avoids a remainder by `undefined`.
        const template = texts.news[kind]?.[index % (texts.news[kind]?.length ?? 1)];
        // `kind` counts from 0 here but from 1 in ids and in the result. The hours mix the kinds
        // once sorted: the first information item is 2 hours old, the first event 11 and the
        // second information item 19. Adding `index` to the view gives repeated items other
        // pictures.
        return {
          id: `${id}-news-${kind + 1}-${index + 1}`,
          kind: kind + 1,
          date: dateTime(now - (index * 17 + kind * 9 + 2) * 3_600_000),
          title: template?.title ?? '',
          content: template?.content ?? '',
          images: Array.from({ length: template?.photos ?? 0 }, (_, view) =>
            picture('garden', look, view + index + 1),
          ),
        };
      }),
    )
    .sort((a, b) => (a.date < b.date ? 1 : -1));

/**
 * Stages are 90 days apart and the second falls on `opened`, so the first lies 90 days before it.
 */
function createTimeline(saleStatus: number, opened: number) {
  const stages = ['取得预售证', '首次开盘', '二期加推', '主体封顶', '交付入住'];
  // Position of the current stage by sale status. Status 3 runs the third stage and dates the
  // fourth, but leaves the last without a date.
  const running = { 1: 0, 2: 1, 3: 2, 4: 3 }[saleStatus] ?? 2;
  return stages.map((title, index) => ({
    title,
    date: index > running + 1 ? '' : dateTime(opened + (index - 1) * 90 * DAY),
    isRuning: index === running,
  }));
}

function createStaff(accounts: Account[]): Estate['staff'] {
  // Returns a list of one person, or an empty list if no account has this login, so that results
  // can be spread and a missing account leaves no gap.
  const person = (login: string, group: string, hasLeft = false) => {
    const account = accounts.find((entry) => entry.login === login);
    return account ? [{ account, group, hasLeft }] : [];
  };
  return [
    { title: '项目总监', role: roleMap.estateD, people: person('manager', '') },
    {
      title: '案场运营',
      role: roleMap.estateR,
      people: [...person('operator', '苏州一组'), ...person('outer', '苏州二组', true)],
    },
    { title: '渠道经理', role: roleMap.estateS, people: person('inner', '内渠组') },
  ];
}

/**
 * Entries are newest first and 7 hours apart, beginning one hour ago. Ids count down to match:
 * three entries are numbered 3, 2, 1, so the highest number is the latest.
 */
function createLog(id: string, accounts: Account[], count: number, now: number): Estate['log'] {
  const operator = accounts.find(({ login }) => login === 'operator');
  return Array.from({ length: count }, (_, index) => ({
    id: `${id}-log-${count - index}`,
    createTime: dateTime(now - (index * 7 + 1) * 3_600_000),
    userName: operator?.name ?? '',
    userRole: '楼盘运营',
    actionLogs: texts.logLines[index % texts.logLines.length] ?? [],
  }));
}

/** Special cases, such as an estate without photos. Tests find them by their ids. */
function makeSpecial(estates: Estate[], { now, levels, tags }: Surroundings) {
  // `number` counts from 1, as in the ids. The estate in the list is changed in place and
  // returned; nested objects are replaced whole, not merged. A number beyond the list throws.
  const change = (number: number, changes: Partial<Estate>) =>
    Object.assign(estates[number - 1] as Estate, changes);

  // Sets even values that `createEstate` already gives number 1, such as sale status 3, so this
  // case holds if those formulas change. The id and the 10 passed to `createNews` repeat this
  // estate's own id and `look` and must stay in step with them.
  const everything = change(1, {
    saleStatus: 3,
    takesReports: true,
    groupsHouseTypes: false,
    level: levels[3],
    tags: tags.slice(0, 4),
    awardTags: ['带看奖', '成交奖'],
    award: {
      id: 'award-1',
      inPrize: 100,
      outPrize: 200,
      startTime: day(now - 45 * DAY),
      endTime: day(now + 45 * DAY),
    },
    notes: { id: 'notes-1', name: '楼盘说辞与动线.pdf', updatedAt: dateTime(now - 3 * DAY) },
    news: createNews('estate-1', 10, [23, 20, 3, 0], now),
  });
  // Adds to this estate's own list, which `createEstate` built with `filter` and `map`, so the
  // shared texts stay as they are.
  everything.sellingPoints.push({ title: '待补充', content: '', icon: 'Info', images: [] });

  // The survey is spread to keep its photos, since `change` would otherwise drop them.
  change(2, { groupsHouseTypes: true, survey: { ...(estates[1] as Estate).survey, vr: [] } });
  const bare = change(3, { unitPrice: 0, survey: { vr: [], photos: [] }, album: [], news: [], tags: [] });
  // Reaches the buildings too, as they hold the same house type objects.
  for (const type of bare.houseTypes) type.hasPicture = false;
  change(4, { takesReports: false });
  // Hidden although their release has passed, unlike the estates of `createUnreleased`, which are
  // hidden and not yet released.
  for (const number of [5, 19, 23, 31, 52]) change(number, { isShown: false });
  // A very long name and address. The old address is read before it is replaced, and
  // `salesAddress` keeps the short form.
  change(6, {
    name: '栖禾望舒·汾湖湾畔臻藏国际公寓(二期)',
    address: `${estates[5]?.address}（澜湖路与栖霞街交叉口东北角，近轨道交通站2号出入口）`,
  });
  // Shown and locked at once, while unreleased estates are hidden and locked.
  change(7, { isDisplayLocked: true });
  // Keeps its house types but has no buildings to list them under.
  change(8, { level: null, buildings: [], sellingPoints: [], timeline: [] });
}
