/*
 * Builds sample data for estate management, and the starting record of a new estate.
 * `createEstateWork` continues the catalogue's numbering, first with unreleased estates and then
 * with dictionary entries, each made by `createEstate` and then partly overwritten. `untouched`
 * resets what a new estate must not inherit, so `createDictionary` and `newEstate` both spread it
 * after the estate's own data. An entry given to `newEstate` therefore passes on its place, house
 * types and buildings, but no tags, news or audits.
 */
import { randomUUID } from 'node:crypto';
import { roleMap } from '../../src/utils/authority.ts';
import type { Account } from '../accounts.ts';
import { picture } from '../pictures.ts';
import { DAY, dateTime } from '../time.ts';
import { noAgency } from './agencies.ts';
import { type Correction, createCorrections } from './corrections.ts';
import { auditStatus, noContract, passedContract, rejection } from './estateAudits.ts';
import { createEstate, type Estate, type Surroundings } from './estates.ts';

/** Data for estate management, apart from the estates themselves. */
export interface EstateWork {
  /** Projects from which new estates can be created. */
  estateDictionary: Estate[];
  /**
   * The samples are made from the catalogue alone, without the unreleased estates.
   */
  corrections: Correction[];
}

/**
 * City of all unreleased estates and dictionary entries made here. `createEstate` needs at least
 * one trade area for it in `regions`.
 */
const cityCode = '320500';
const { none, pending, passed, rejected, toMaintain } = auditStatus;

/** Audit statuses of unpublished estates, and how many estates have them. */
const stages = [
  { contract: none, release: toMaintain, count: 12 },
  { contract: pending, release: toMaintain, count: 4 },
  { contract: rejected, release: toMaintain, count: 2 },
  { contract: passed, release: toMaintain, count: 3 },
  { contract: passed, release: pending, count: 3 },
  { contract: passed, release: rejected, count: 2 },
];

/**
 * `first` is the number of estates that already exist. With 62 of them, the first one made here is
 * `estate-63`, so ids don't collide with the catalogue.
 */
function createUnreleased(first: number, surroundings: Surroundings): Estate[] {
  const { now, accounts } = surroundings;
  const author = accounts.find(({ login }) => login === 'operator');
  // Repeats each stage `count` times, which gives 26 entries in the order of `stages`. The copies
  // are one shared object, so they must only be read.
  const all = stages.flatMap(({ count, ...stage }) => Array.from({ length: count }, () => stage));
  return all.map(({ contract, release }, index) => {
    const place = { cityCode, index: first + index, nameIndex: first + index + 5 };
    const estate = createEstate(first + index + 1, place, surroundings);
    // Each estate changed an hour before the previous one: the first 2 hours ago, the last 27
    // hours ago. The list is thus already newest first.
    const changedAt = now - (index + 2) * 3_600_000;
    // Pending and rejected contracts also take their files from `passedContract`; the status is
    // overwritten below. Only `none` has no files.
    const papers = contract === none ? noContract(changedAt) : passedContract(changedAt);
    return {
      ...estate,
      isShown: false,
      isDisplayLocked: true,
      commission: { text: '', disclaimer: '', effectiveDate: '', updatedAt: '' },
      album: release === toMaintain ? [] : managersAlbum(estate),
      contract: {
        ...papers,
        status: contract,
        rejections:
          contract === rejected ? rejectionsOf(['合同缺少骑缝章，请补盖后重新上传。'], changedAt) : [],
      },
      release: {
        status: release,
        changedAt,
        rejections:
          release === rejected
            ? rejectionsOf(['总规图不清晰，请换成高清图。', '物业费与合同不一致，请核实。'], changedAt)
            : [],
      },
      followUps: [
        '已联系开发商，合同本周内寄出。',
        '案场确认了客户报备规则。',
        '首次拜访，对接人为营销经理。',
      ].map((memo, day) => ({
        time: dateTime(changedAt - day * DAY),
        memo,
        surveyUserId: author?.userId ?? '',
      })),
    };
  });
}

/**
 * Puts each remark three days before the one ahead of it, because rejections must be newest first.
 * Two remarks get `time` and `time` minus 3 days.
 */
const rejectionsOf = (remarks: string[], time: number) =>
  remarks.map((remark, index) => rejection(remark, time - index * 3 * DAY));

/**
 * Replaces the album of `createEstate` once details are filled in. Adding 1 to `look` makes the
 * area map differ from the site plan, and adding the area varies the floor plans within an estate.
 */
const managersAlbum = ({ id, look, houseTypes }: Estate): Estate['album'] => [
  { title: '区位图', images: [{ id: `${id}-area`, url: picture('site', look + 1) }] },
  { title: '总规图', images: [{ id: `${id}-site`, url: picture('site', look) }] },
  {
    title: '户型图',
    images: houseTypes.map((type) => ({
      id: `${type.id}-plan`,
      url: picture('plan', look + type.area, type.rooms, type.area),
    })),
  },
];

/** Initial values of every new estate, whatever its dictionary entry contains. */
const untouched = (now: number) =>
  ({
    level: null,
    tags: [],
    awardTags: [],
    isDirect: false,
    isShown: false,
    isDisplayLocked: true,
    takesReports: true,
    followers: new Set(),
    survey: { vr: [], photos: [] },
    album: [],
    news: [],
    sellingPoints: [],
    timeline: [],
    customerRule: {
      viewingFrom: '',
      viewingTo: '',
      reportAhead: 0,
      reportNumber: '',
      developerReset: 0,
      reportProtectTime: 0,
      takeLookProtectTime: 0,
      groupBuyProtectTime: 0,
      takeLookAgain: '',
      customerConform: '',
    },
    commission: { text: '', disclaimer: '', effectiveDate: '', updatedAt: '' },
    incentive: { text: '', effectiveDate: '', updatedAt: '' },
    award: null,
    notes: null,
    agency: noAgency,
    staff: [
      { title: 'R新房案场', role: roleMap.estateR, people: [] },
      { title: 'S新房经理', role: roleMap.estateS, people: [] },
      { title: 'D新房总监', role: roleMap.estateD, people: [] },
    ],
    log: [],
    contract: noContract(now),
    release: { status: toMaintain, changedAt: now, rejections: [] },
    followUps: [],
  }) satisfies Partial<Estate>;

/**
 * Blank estates share this object as their trade area, so assign a new one instead of changing its
 * fields. The district gets a copy with its own `children`.
 */
const nowhere = { label: '', value: '', longitude: '', latitude: '' };

/** A new estate in a city, blank or with the data of an entry of `estateDictionary`. */
export const newEstate = (city: string, entry?: Estate): Estate => ({
  look: Date.now() % 10_000,
  name: '',
  cityCode: city,
  district: { ...nowhere, children: [] },
  tradeArea: nowhere,
  longitude: 0,
  latitude: 0,
  placeName: '',
  address: '',
  salesAddress: '',
  decoration: 0,
  propertyType: 0,
  buildingForm: 0,
  saleStatus: 0,
  unitPrice: 0,
  opensAt: '',
  handoverAt: '',
  developer: '',
  propertyCompany: '',
  propertyFee: { from: '', to: '' },
  tenure: 0,
  plotRatio: '',
  greenRatio: '',
  households: '',
  parkingSpaces: '',
  heating: 0,
  utilities: 0,
  discounts: '',
  houseTypes: [],
  groupsHouseTypes: true,
  buildings: [],
  ...entry,
  ...untouched(Date.now()),
  id: `estate-${randomUUID().slice(0, 8)}`,
  updatedAt: dateTime(Date.now()),
});

/**
 * `untouched` is called for each entry so that no two share arrays or the followers set. `id` and
 * `dictionaryId` come last and are equal: `newEstate` replaces `id`, while `dictionaryId` survives
 * and still points to the entry.
 */
function createDictionary(first: number, surroundings: Surroundings): Estate[] {
  return Array.from({ length: 45 }, (_, index) => {
    const place = { cityCode, index: first + index, nameIndex: first + index + 5 };
    const estate = createEstate(first + index + 1, place, surroundings);
    const id = `dictionary-${index + 1}`;
    return { ...estate, ...untouched(surroundings.now), id, dictionaryId: id };
  });
}

/** Creates sample data: unpublished estates, known projects (楼盘字典) and corrections (纠错). */
export function createEstateWork(
  catalogue: Estate[],
  surroundings: Surroundings,
): EstateWork & { estates: Estate[] } {
  // Must come before the dictionary, whose numbering starts after these estates.
  const unreleased = createUnreleased(catalogue.length, surroundings);
  const agents: Account[] = surroundings.accounts.filter(({ role }) => role === roleMap.agent);
  // The catalogue is copied into a new array with its order kept, so the caller's array doesn't
  // grow.
  return {
    estates: [...catalogue, ...unreleased],
    estateDictionary: createDictionary(catalogue.length + unreleased.length, surroundings),
    corrections: createCorrections(catalogue, agents, surroundings.now),
  };
}
