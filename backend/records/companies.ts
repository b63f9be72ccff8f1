/*
 * Defines companies and the audit data that they share with stores, and seeds both.
 * `createCompanies` and `createApplicants` look for specialists and owners in the accounts they're
 * given, so the staff must be created first. Both build on `createCompany`, which returns passed
 * companies; applicants then get their own status and rejections. `reject` and `changeSpecialist`
 * alter a partner in place and put the new entry at the front of its history, so the seeds replay
 * past events from oldest to newest.
 */
import { randomUUID } from 'node:crypto';
import { roleMap } from '../../src/utils/authority.ts';
import { type Account, createAccount } from '../accounts.ts';
import { picture } from '../pictures.ts';
import { type District, type Region, regions } from '../regions.ts';
import { roleName } from '../roles.ts';
import { DAY, dateTime, day } from '../time.ts';
import type { InvoiceCompany } from './settlements.ts';
import type { Store } from './stores.ts';

export const partnerStatus = { rejected: -1, pending: 0, passed: 1 } as const;
export type PartnerStatus = (typeof partnerStatus)[keyof typeof partnerStatus];

interface SpecialistChange {
  id: string;
  createTime: string;
  createBy: string;
  roleName: string;
  /** Text in 【】 is highlighted. */
  changeContent: string;
}

/** Common fields of companies and stores: both are audited and have a specialist. */
export interface Partner {
  status: PartnerStatus;
  /** When it was submitted, passed or rejected. */
  changedAt: number;
  /** Newest first. */
  rejections: { id: string; examineTime: string; reason: string }[];
  /** Who submitted the company or store; null for seeded ones. */
  author: Account | null;
  specialist: Account | null;
  /** Newest first. */
  specialistChanges: SpecialistChange[];
}

export interface RelatedPerson {
  id: string;
  userName: string;
  userMobile: string;
  idCardSn: string;
  idCardImg: string;
  proveType: number;
}

export interface PayeeAccount {
  id: string;
  /** 1 Alipay, 2 WeChat, 3 the company's own bank account. */
  type: number;
  accountName: string;
  account: string;
  bank: string;
  provinceName: string;
  provinceCode: string;
  cityName: string;
  cityCode: string;
  isNormal: number;
  isDefault: number;
  isValid: number;
}

/** A company's invoice and contract data are in `invoiceCompanies`. */
export interface Company extends Partner {
  id: string;
  name: string;
  brand: string;
  legalPerson: string;
  legalPersonPhone: string;
  idCardNumber: string;
  cityCode: string;
  district: District;
  tradeArea: Region;
  address: string;
  owner: Account | null;
  people: RelatedPerson[];
  accounts: PayeeAccount[];
  idCardPhoto: string;
  licencePhoto: string;
  accountPhoto: string;
}

/** Returns the `Partner` fields of a newly submitted company or store. */
export const newPartner = (specialist: Account | null = null, author: Account | null = null): Partner => ({
  author,
  status: partnerStatus.pending,
  changedAt: Date.now(),
  rejections: [],
  specialist,
  specialistChanges: [],
});

/**
 * Overwrites `changedAt` even if the given time is older than the present value. Past rejections
 * must therefore be added oldest first, or both the list and `changedAt` would end on the wrong
 * one.
 */
export function reject(partner: Partner, reason: string, time: number) {
  partner.status = partnerStatus.rejected;
  partner.changedAt = time;
  partner.rejections.unshift({ id: randomUUID(), examineTime: dateTime(time), reason });
}

export function changeSpecialist(
  partner: Partner,
  specialist: Account | null,
  by: Account,
  time = Date.now(),
) {
  // 暂无 stands for having no specialist, before or after the change.
  const nameOf = (person: Account | null) => person?.name ?? '暂无';
  // Read before the assignment below, or the entry would name the new specialist twice.
  const before = nameOf(partner.specialist);
  partner.specialist = specialist;
  partner.specialistChanges.unshift({
    id: randomUUID(),
    createTime: dateTime(time),
    createBy: by.name,
    roleName: roleName(by.role),
    changeContent: `外渠由【${before}】更换为【${nameOf(specialist)}】`,
  });
}

export const isSpecialist = ({ role }: Account) => role === roleMap.channelSpecialist;

const surnames = '卫 蒋 韦 俞 柏 窦 章 云 潘 葛 范 彭 鲁 苗 方 任 袁 史'.split(' ');
const givenNames = '雅琴 立群 文轩 晓峰 佩瑶 一鸣 海涛 素云 正阳 君浩 婉清'.split(' ');

/** Channel specialists, and store owners without a company. They log in with their phone numbers. */
export const createPartnerStaff = (): Account[] =>
  Object.entries({ [roleMap.channelSpecialist]: 16, [roleMap.shopKeeper]: 24 }).flatMap(
    ([role, count], kind) =>
      Array.from({ length: count }, (_, index) => {
        const phone = `135000${kind + 1}${String(index + 1).padStart(4, '0')}`;
        // Steps through 18 surnames and 11 given names at once. These counts have no common
        // factor, so a full name would repeat within a role only after 198 people.
        const name = `${surnames[(index + kind * 7) % surnames.length]}${givenNames[(index * 3 + kind) % givenNames.length]}`;
        // Of the 16 accounts of the first role, the last three, with indexes 13 to 15, belong to
        // Wuxi.
        const cityCompanyId = kind === 0 && index > 12 ? 'company-wuxi' : 'company-suzhou';
        return createAccount({ login: phone, phone, name, role, cityCompanyId });
      }),
  );

interface Surroundings {
  accounts: Account[];
  now: number;
}

type Place = [district: number, tradeArea: number];

/**
 * Takes positions in Suzhou's region list: [1, 0] is the first trade area of the second district.
 * The casts hide a missing entry from the type checker, so the positions must exist.
 */
function placeOf([district, tradeArea]: Place) {
  const found = regions['320500']?.[district] as District;
  return { cityCode: '320500', district: found, tradeArea: found.children[tradeArea] as Region };
}

/**
 * Creates a passed company, whose status changed as many days ago as its number says. The number
 * also determines the ids, the specialist (company 1 gets the one at index 1) and how many related
 * people there are: 2, 3 and 1 for the numbers 1, 2 and 3.
 */
function createCompany(
  { accounts, now }: Surroundings,
  number: number,
  [brand, legalPerson, address]: [brand: string, legalPerson: string, address: string],
  place: Place,
): Company {
  const two = String(number).padStart(2, '0');
  const name = `苏州${brand}房地产经纪有限公司`;
  const specialists = accounts.filter(isSpecialist);
  const changedAt = now - number * DAY;
  // `newPartner` sets a pending status and the present time, so `status` and `changedAt` must come
  // after it. If the accounts contain no specialist, the index is NaN and the specialist becomes
  // null.
  return {
    id: `company-${number}`,
    name,
    brand,
    legalPerson,
    legalPersonPhone: `139620000${two}`,
    idCardNumber: `3205021978${two.slice(-1)}1${two}1234`.padEnd(18, '6').slice(0, 18),
    ...placeOf(place),
    address,
    owner: accounts.find(({ role, name: own }) => role === roleMap.shopKeeper && own === legalPerson) ?? null,
    people: [
      ['李文娟', '13912340001'],
      ['周立新', '13912340002'],
      ['高雅', '13912340003'],
    ]
      .slice(0, (number % 3) + 1)
      .map(([userName = '', userMobile = ''], index) => ({
        id: `person-${number}-${index + 1}`,
        userName,
        userMobile,
        idCardSn: `32050219850${index + 1}12${two}21`,
        idCardImg: picture('paper', 1, number * 10 + index),
        proveType: 1,
      })),
    accounts: [
      payeeAccount(`account-${number}-1`, 3, name, `62280004${String(number).padStart(11, '0')}`),
      payeeAccount(`account-${number}-2`, 1, legalPerson, `139620000${two}`),
    ],
    idCardPhoto: picture('paper', 1, number),
    licencePhoto: picture('paper', 2, number),
    accountPhoto: picture('paper', 3, number),
    ...newPartner(specialists[number % specialists.length]),
    status: partnerStatus.passed,
    changedAt,
  };
}

/**
 * Type 3 gets a bank in Suzhou and is the default; other types have no location. `createCompany`
 * puts type 3 first, and `invoiceDataOf` relies on that when it copies the first account's number.
 */
export const payeeAccount = (
  id: string,
  type: number,
  accountName: string,
  account: string,
): PayeeAccount => ({
  id,
  type,
  accountName,
  account,
  bank: type === 3 ? '苏州银行湖西支行' : '支付宝',
  provinceName: type === 3 ? '江苏省' : '',
  provinceCode: type === 3 ? '320000' : '',
  cityName: type === 3 ? '苏州市' : '',
  cityCode: type === 3 ? '320500' : '',
  isNormal: 1,
  isDefault: type === 3 ? 1 : 0,
  isValid: 1,
});

/** Companies whose stores have sales. The first belongs to the account `shopkeeper`. */
export function createCompanies(surroundings: Surroundings): Company[] {
  const { accounts, now } = surroundings;
  const companies = [
    createCompany(surroundings, 1, ['安栖', '王建国', '工业园区湖西路118号'], [1, 0]),
    createCompany(surroundings, 2, ['禾邻', '钱学文', '姑苏区平江路北段66号'], [0, 0]),
    createCompany(surroundings, 3, ['暖巢', '孟佳宁', '吴中区越溪大道9号'], [3, 2]),
  ];
  const by = accounts.find(({ login }) => login === 'operator');
  const [first] = companies;
  const outer = accounts.find(({ login }) => login === 'outer');
  // The changes run from 40 days ago to one day ago, so the newest ends up first and `outer`
  // remains the specialist. If `operator` or `outer` isn't found, the company keeps its specialist
  // from `createCompany` and has no history.
  if (first && by && outer) {
    for (const [specialist, days] of [
      [accounts.filter(isSpecialist)[3], 40],
      [accounts.filter(isSpecialist)[5], 12],
      [outer, 1],
    ] as const)
      if (specialist) changeSpecialist(first, specialist, by, now - days * DAY);
  }
  return companies;
}

const reasons = ['营业执照照片不清晰，请重新拍摄后上传', '公司地址与营业执照不一致', '法人身份证缺少反面'];

/**
 * The order matters: the position determines a company's number and place, and how often a
 * rejected one was rejected.
 */
const applicants: [brand: string, legalPerson: string, status: PartnerStatus][] = [
  ['栖木', '丁兆丰', 0],
  ['云杉', '施文慧', -1],
  ['筑家', '贺庆山', 1],
  ['拾房', '管清和', 0],
  ['金桂', '邱月娥', 1],
  ['沐居', '戴成林', 0],
  ['归宁', '裴世杰', -1],
  ['长巷', '岑小雨', 1],
  ['新檐', '尹国强', 0],
  ['半亩', '倪书怡', 1],
];

/** Companies and stores without sales. Some are pending or rejected. */
export function createApplicants(surroundings: Surroundings) {
  const { accounts, now } = surroundings;
  const specialists = accounts.filter(isSpecialist);
  const companies = applicants.map(([brand, legalPerson, status], index): Company => {
    const number = index + 4;
    // With the divisors 4 and 3, the ten applicants all get different places. This needs three
    // trade areas in each of the first four districts.
    const place: Place = [index % 4, index % 3];
    const address = `${placeOf(place).district.label}枫桥路${number * 12}号`;
    const company = createCompany(surroundings, number, [brand, legalPerson, address], place);
    company.status = status;
    // Counts down to add the oldest rejection first. The company at index 1 has number 5 and is
    // rejected 7 and then 6 days ago, so its `changedAt` ends at 6 days. The one at index 6 is
    // rejected once.
    for (let times = status === -1 ? 1 + (index % 2) : 0; times > 0; times -= 1)
      reject(company, reasons[times % reasons.length] ?? '', now - (number + times) * DAY);
    return company;
  });
  const passed = companies.filter(({ status }) => status === partnerStatus.passed);
  const statuses: PartnerStatus[] = [0, -1, 1, 0, 1, 0];
  const stores = statuses.map((status, index): Store => {
    const number = index + 7;
    // Four applicants have passed, and the first three of them get two stores each. From index 3
    // on, the name says 二店.
    const company = passed[index % 3] as Company;
    // The second `newPartner` replaces the company's specialist, which `createStore` has copied.
    // For the rejected store, at index 1, the rejections below move `changedAt` from 2 days ago to
    // 1 day ago.
    const store: Store = {
      ...createStore(
        number,
        `${company.brand}${company.tradeArea.label}${index < 3 ? '' : '二'}店`,
        company,
        {
          district: company.district,
          tradeArea: company.tradeArea,
        },
      ),
      ...newPartner(specialists[index]),
      status,
      changedAt: now - (index + 1) * DAY,
    };
    // Enough rejections for a second page.
    for (let times = status === -1 ? 12 : 0; times > 0; times -= 1)
      reject(store, reasons[times % reasons.length] ?? '', now - times * DAY);
    return store;
  });
  return { companies, stores, invoiceCompanies: companies.map((company) => invoiceDataOf(company, now)) };
}

/**
 * Applicants get this whatever their status. A rejected company's contract ended 15 days ago,
 * while others run for 350 more days. Cutting the 8 characters of `company-` from the id leaves
 * the number, so `company-4` puts 0004 into `taxpayersNo`.
 */
const invoiceDataOf = (company: Company, now: number): InvoiceCompany => ({
  company,
  invoiceHead: company.name,
  taxpayersNo: `91320500MA2Y${company.id.slice(8).padStart(4, '0')}3B`,
  bankName: '苏州银行湖西支行',
  bankAccount: company.accounts[0]?.account ?? '',
  provinceName: '江苏省',
  cityName: '苏州市',
  agreementPhotos: [picture('paper', 4, 1), picture('paper', 4, 2)],
  contractFrom: day(now - 380 * DAY),
  contractTo: day(now + (company.status === partnerStatus.rejected ? -15 : 350) * DAY),
  isConfirmed: false,
});

/**
 * Copies the company's specialist and `changedAt` as they are at this moment; a later change to
 * the company doesn't reach the store.
 */
export function createStore(
  number: number,
  name: string,
  company: Company,
  { district, tradeArea }: { district: District; tradeArea: Region },
): Store {
  const address = `望湖街${number * 17 + 5}号商铺`;
  return {
    id: `store-${number}`,
    name,
    company,
    cityCode: '320500',
    district,
    tradeArea,
    address,
    longitude: tradeArea.longitude,
    latitude: tradeArea.latitude,
    placeName: `${district.label}${address}`,
    idCardPhoto: picture('paper', 1, number),
    licencePhoto: picture('paper', 2, number),
    doorPhotos: [picture('estate', number, 1), picture('estate', number, 2)],
    addressPhotos: [1, 2, 3].map((view) => picture('garden', number, view)),
    groupPhotos: [picture('living', number, 1)],
    ...newPartner(company.specialist),
    status: partnerStatus.passed,
    changedAt: company.changedAt,
  };
}
