/*
 * Converts between stored estates and the flat records that the estate forms load and submit. One
 * table gives a reader and a writer for each form field: loading runs the readers, submitting runs
 * the writers in table order. The short form has its own names, which are translated to the same
 * table. A submit works on a shallow copy, checks the result and returns a new estate, so the
 * caller has to store it. The full form also rebuilds album, staff and contract, and sets the
 * release audit to pending.
 */
import { randomUUID } from 'node:crypto';
import type { Account } from './accounts.ts';
import { ApiError } from './endpoint.ts';
import { auditStatus, type Contract, type ContractFile, fileType } from './records/estateAudits.ts';
import { type CustomerRule, type Estate, postsOf } from './records/estates.ts';
import { regions } from './regions.ts';
import { dateTime } from './time.ts';

/** A form field of an estate. Writing null clears an optional one. */
interface Field {
  /**
   * Returns the value in the shape the form expects, which can differ from the stored one, such as
   * a date without its time.
   */
  read: (estate: Estate) => unknown;
  /**
   * Runs on a shallow copy that shares nested objects with the stored estate. Replace such objects
   * instead of changing them in place, or a submit that fails later would still alter the stored
   * estate.
   */
  write: (estate: Estate, value: unknown) => void;
}

/**
 * Null and undefined become '', so clearing a text field stores an empty string. Numbers become
 * their digits.
 */
const asText = (value: unknown) => String(value ?? '').trim();

/**
 * Null and '' give 0, '45' gives 45. Negative numbers and text such as 'abc' throw.
 */
function asNumber(value: unknown) {
  const number = Number(value ?? 0);
  if (!Number.isFinite(number) || number < 0) throw new ApiError(`数字格式错误：${value}`);
  return number;
}

/**
 * Builds a field stored directly under `key`. `Object.assign` hides the value's type from the
 * compiler, so check by hand that `convert` suits the property.
 */
const fact = (key: keyof Estate, convert: (value: unknown) => unknown): Field => ({
  read: (estate) => estate[key],
  write: (estate, value) => Object.assign(estate, { [key]: convert(value) }),
});
const text = (key: keyof Estate) => fact(key, asText);
const number = (key: keyof Estate) => fact(key, asNumber);

/** Forms use only the date, estates store it with a time. */
const day = (key: 'opensAt' | 'handoverAt'): Field => ({
  // An empty date stays '', as slicing an empty string is harmless.
  read: (estate) => estate[key].slice(0, 10),
  write: (estate, value) => {
    estate[key] = toTime(value);
  },
});

/**
 * Turns '2024-3-5' into '2024-03-05 00:00:00'. Empty input gives '', which clears the date.
 */
function toTime(value: unknown) {
  const date = asText(value);
  if (!date) return '';
  // The slice drops a time that follows a full date. Padding gives the fixed width that readers
  // rely on when they take the first ten characters.
  const [year = '', month = '', dayOfMonth = ''] = date.slice(0, 10).split('-');
  const padded = `${year}-${month.padStart(2, '0')}-${dayOfMonth.padStart(2, '0')}`;
  // Catches missing parts and impossible months, such as month 13.
  if (Number.isNaN(Date.parse(padded))) throw new ApiError(`日期格式错误：${date}`);
  return `${padded} 00:00:00`;
}

/**
 * Replaces the whole rule object. Several rule fields in one submit add up, as each write spreads
 * the result of the one before.
 */
const rule = (key: keyof CustomerRule, convert: (value: unknown) => unknown): Field => ({
  read: ({ customerRule }) => customerRule[key],
  write: (estate, value) => {
    estate.customerRule = { ...estate.customerRule, [key]: convert(value) };
  },
});

/**
 * The ends of the fee range are kept as text, so an unknown end is '' and not 0.
 */
const fee = (end: 'from' | 'to'): Field => ({
  read: ({ propertyFee }) => propertyFee[end],
  write: (estate, value) => {
    estate.propertyFee = { ...estate.propertyFee, [end]: asText(value) };
  },
});

/**
 * '120.6' is stored as the number 120.6 and read back as '120.600000'. Null is stored as 0, which
 * `withFacts` then refuses as missing.
 */
const position = (key: 'longitude' | 'latitude'): Field => ({
  read: (estate) => estate[key].toFixed(6),
  write: (estate, value) => {
    estate[key] = asNumber(value);
  },
});

/** The estate information form's fields, by name. */
const formFields = {
  newHouseName: text('name'),
  decorationStandard: number('decoration'),
  status: number('saleStatus'),
  salePrice: number('unitPrice'),
  startSaleTime: day('opensAt'),
  makingRoomTime: day('handoverAt'),
  houseKeeperType: number('propertyType'),
  developers: text('developer'),
  newHousePreferential: text('discounts'),
  areaCode: {
    read: ({ district }) => district.value,
    write: (estate, value) => {
      // Looks only in the estate's own city, so `cityCode` must be set before. A value that isn't
      // listed throws, so a district can't be cleared.
      const district = regions[estate.cityCode]?.find((entry) => entry.value === value);
      if (!district) throw new ApiError('请选择行政区域');
      estate.district = district;
    },
  },
  tradeAreaId: {
    read: ({ tradeArea }) => tradeArea.value,
    write: (estate, value) => {
      // Looks in the district the estate has by now. This field must therefore stay below
      // `areaCode`: writers run in table order, and a new trade area has to be found in the new
      // district.
      const tradeArea = estate.district.children.find((entry) => entry.value === value);
      if (!tradeArea) throw new ApiError('请选择行政商圈');
      estate.tradeArea = tradeArea;
    },
  },
  newHouseAddress: text('address'),
  saleAddress: text('salesAddress'),
  longitude: position('longitude'),
  latitude: position('latitude'),
  locationAddress: text('placeName'),
  takeLookStartTime: rule('viewingFrom', asText),
  takeLookEndTime: rule('viewingTo', asText),
  advanceReportedTime: rule('reportAhead', asNumber),
  reportedNumber: rule('reportNumber', asText),
  isDevelopersRechecking: rule('developerReset', asNumber),
  reportedProtectTime: rule('reportProtectTime', asNumber),
  takeLookTime: rule('takeLookProtectTime', asNumber),
  takeLookProtectTime: rule('groupBuyProtectTime', asNumber),
  confirmRole: rule('customerConform', asText),
  incentivePolicy: {
    read: ({ incentive }) => incentive.text,
    write: (estate, value) => {
      // The time is renewed whenever the text is sent, even if it is the same text.
      estate.incentive = { ...estate.incentive, text: asText(value), updatedAt: dateTime(Date.now()) };
    },
  },
  incentivePolicyEffectiveTime: {
    read: ({ incentive }) => incentive.effectiveDate.slice(0, 10),
    write: (estate, value) => {
      // Keeps `updatedAt`, as only the text counts as an update of the policy.
      estate.incentive = { ...estate.incentive, effectiveDate: toTime(value) };
    },
  },
  newHouseType: number('buildingForm'),
  propertyFixedYear: number('tenure'),
  plotRatio: text('plotRatio'),
  afforestationRate: text('greenRatio'),
  planningNumber: text('households'),
  planningParkingSpace: text('parkingSpaces'),
  waterElectricity: number('utilities'),
  houseKeeperCompany: text('propertyCompany'),
  houseKeeperPriceStart: fee('from'),
  houseKeeperPriceEnd: fee('to'),
  heatingType: number('heating'),
} satisfies Record<string, Field>;

/** Maps the field names of the short estate form to those in `formFields`. */
const shortNames = {
  buildingName: 'newHouseName',
  buildingStatus: 'status',
  price: 'salePrice',
  openDate: 'startSaleTime',
  checkDate: 'makingRoomTime',
  propertyType: 'houseKeeperType',
  developer: 'developers',
  projectRegion: 'areaCode',
  projectTrade: 'tradeAreaId',
  adress: 'newHouseAddress',
  saleAdress: 'saleAddress',
  longitude: 'longitude',
  latitude: 'latitude',
  locationAddress: 'locationAddress',
} satisfies Record<string, keyof typeof formFields>;

/**
 * Form data by field name. An undefined value means "not sent" and leaves the estate as it is,
 * null is passed to the writer.
 */
type Sent = Record<string, unknown>;

/**
 * Uses the readers of the full form, so both forms show a value alike.
 */
export const shortRecord = (estate: Estate) =>
  Object.fromEntries(Object.entries(shortNames).map(([name, key]) => [name, formFields[key].read(estate)]));

/**
 * Names that weren't sent come out as undefined, which `withFacts` skips. A `checkDate` of null
 * becomes a `makingRoomTime` of null and clears that date.
 */
export const fromShortRecord = (sent: Sent): Sent =>
  Object.fromEntries(Object.entries(shortNames).map(([name, key]) => [key, sent[name]]));

/** Pictures that estate managers edit: their type codes and album categories. */
const pictureKinds = { 10: '区位图', 14: '总规图', 15: '户型图' };

/**
 * `role` is the post at the estate. The caller passes it, as it isn't read from the account.
 */
export const contactOf = ({ userId, name, phone, personal }: Account, role: string) => ({
  userId,
  contactName: name,
  contactPhone: phone,
  contactImgUrl: personal.onePhotoUrl,
  identityInfo: role,
});

/** The data of the estate information form. */
export const fullRecord = (estate: Estate) => ({
  ...Object.fromEntries(Object.entries(formFields).map(([name, { read }]) => [name, read(estate)])),
  newHouseImgList: Object.entries(pictureKinds).flatMap(([imgType, imgName]) =>
    imagesOf(estate, imgName).map(({ id, url }) => ({
      imgName,
      imgType: Number(imgType),
      imgUrl: url,
      imgId: id,
    })),
  ),
  contractList: estate.contract.files,
  contactFields: postsOf(estate).map(({ account, role }) => contactOf(account, role)),
});

/**
 * A category the album lacks counts as one without pictures.
 */
const imagesOf = ({ album }: Estate, title: string) =>
  album.find((category) => category.title === title)?.images ?? [];

/**
 * Checked on the changed estate and not on the sent data, so a form may leave out what the estate
 * already has. 0 counts as empty, and the first failing entry decides the message.
 */
const needed: [key: keyof Estate, message: string][] = [
  ['name', '请填写楼盘名称'],
  ['saleStatus', '请选择楼盘状态'],
  ['propertyType', '请选择物业类型'],
  ['developer', '请填写开发商'],
  ['address', '请填写楼盘地址'],
  ['salesAddress', '请填写售楼处地址'],
  ['longitude', '请选择楼盘经纬度'],
  ['latitude', '请选择楼盘经纬度'],
];

/** Returns the estate with the sent fields changed. Throws if a required one is empty. */
export function withFacts(estate: Estate, sent: Sent): Estate {
  // Writers change this copy. If one throws, the stored estate keeps its old values.
  const changed = { ...estate };
  for (const [name, { write }] of Object.entries(formFields))
    if (sent[name] !== undefined) write(changed, sent[name]);
  // Runs after all writers, since a sent null may have emptied a required property.
  for (const [key, message] of needed) if (!changed[key]) throw new ApiError(message);
  if (!changed.district.value) throw new ApiError('请选择行政区域');
  // Refuses a new district sent without a new trade area, as the old one isn't among its children.
  // The comparison is by identity, so an estate must hold the very object from the district's list
  // and not a copy.
  if (!changed.district.children.includes(changed.tradeArea)) throw new ApiError('请选择行政商圈');
  return changed;
}

interface SentPicture {
  imgType: number;
  newHouseImgUrl: string;
  /**
   * Absent for a new picture, which then gets a random id.
   */
  imgId?: string;
}

/**
 * Keeps the categories that the form doesn't edit and rebuilds the others from the sent pictures.
 * A picture that is no longer sent is thereby removed.
 */
function albumWith({ album }: Estate, pictures: SentPicture[]) {
  const kept = album.filter(({ title }) => !Object.values(pictureKinds).includes(title));
  const sent = Object.entries(pictureKinds).map(([imgType, title]) => ({
    title,
    images: pictures
      .filter((entry) => String(entry.imgType) === imgType)
      .map(({ newHouseImgUrl, imgId }) => ({ id: imgId ?? randomUUID(), url: newHouseImgUrl })),
  }));
  // Each edited category needs a picture. With pictures of type 10 alone, the message names 总规图,
  // the next one in the list.
  const missing = sent.find(({ images }) => images.length === 0);
  if (missing) throw new ApiError(`请填写${missing.title}`);
  return [...kept, ...sent];
}

/**
 * Refills each staff group with the contacts sent for its role. Groups come from the estate, so a
 * contact whose role has no group is ignored.
 */
function staffWith(
  { staff }: Estate,
  contacts: { userId: string; identityInfo: string }[],
  accounts: Account[],
) {
  return staff.map((group) => {
    const people = contacts
      .filter(({ identityInfo }) => identityInfo === group.role)
      .map(({ userId }) => {
        // The sent id must belong to an existing account. People already in the group keep their
        // entry with `group` and `hasLeft`, newcomers get a blank one.
        const account = accounts.find((entry) => entry.userId === userId);
        if (!account) throw new ApiError('角色人员不存在');
        return (
          group.people.find((person) => person.account === account) ?? { account, group: '', hasLeft: false }
        );
      });
    // A group can't be left without people, so the form has to send contacts for each group and
    // not just the changed ones.
    if (people.length === 0) throw new ApiError(`请填写${group.title}`);
    return { ...group, people };
  });
}

/**
 * Permits are stored in the same list as contract files but don't count as a contract.
 */
const isContract = ({ imgType }: ContractFile) => imgType !== fileType.permit;

/** Whether both lists contain the same files. Ignores the URLs' origins, as the form sends back full URLs. */
const isSame = (some: ContractFile[], others: ContractFile[]) => {
  const known = (files: ContractFile[]) =>
    files.map(({ imgType, imgUrl }) => `${imgType} ${new URL(imgUrl, 'http://any').pathname}`).sort();
  return known(some).join() === known(others).join();
};

/** Returns the contract with these files, waiting for a new audit if they changed. */
function contractWith(contract: Contract, files: ContractFile[], changedAt: number): Contract {
  // Returning the same object keeps an earlier audit decision when the form is saved without
  // touching the files.
  if (isSame(contract.files, files)) return contract;
  // If just the permits changed, the agreement type still fits. With other contract files it no
  // longer does and is cleared.
  const isSamePaper = isSame(contract.files.filter(isContract), files.filter(isContract));
  return {
    ...contract,
    files,
    status: auditStatus.pending,
    changedAt,
    agreementType: isSamePaper ? contract.agreementType : undefined,
  };
}

/** Returns the estate with the form's data, waiting for the release audit. */
export function withFullRecord(
  estate: Estate,
  sent: Sent & { imgList?: SentPicture[]; contractList?: ContractFile[]; contactFieldList?: never[] },
  accounts: Account[],
): Estate {
  const files = sent.contractList ?? [];
  // Nothing is stored here: a throw in this or a later step leaves `estate` untouched.
  const changed = withFacts(estate, sent);
  // Permits alone aren't enough. A missing list counts as empty and fails here too.
  if (!files.some(isContract)) throw new ApiError('请上传合同或进场函');
  // One timestamp for both audits, so a contract and a release submitted together show the same
  // time.
  const now = Date.now();
  const { contract, release } = estate;
  return {
    ...changed,
    album: albumWith(estate, sent.imgList ?? []),
    staff: staffWith(estate, sent.contactFieldList ?? [], accounts),
    contract: contractWith(contract, files, now),
    release: { ...release, status: auditStatus.pending, changedAt: now },
  };
}
