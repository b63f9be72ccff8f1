/*
 * Turns stored estates into the shapes that lists, maps and the estate page display. Small helpers
 * build texts, ranges and groups, and the larger functions combine them, so a house type or price
 * looks the same wherever it appears. The functions read the estate without changing it. Most
 * results depend on the estate alone, but the page data also depends on the account that asks,
 * which decides on contracts, following and editing.
 */
import type { EstateReview } from '../src/data/estate/types.ts';
import type { ReportEstate } from '../src/data/estateOperation/types.ts';
import type { NewHouseListItem, SchoolEstate } from '../src/data/house/HouseApi.ts';
import type {
  AlbumTab,
  BuildingBlock,
  BuildingCategory,
  CustomerRule,
  EstateNewsItem,
  HouseInfo,
  HouseTypeDetail,
  HouseTypeItem,
  HouseTypeTab,
  SurveyEntry,
  TakeLookAward,
} from '../src/data/house/types.ts';
import type { Account } from './accounts.ts';
import { startingPrice, totalPrice } from './estateSearch.ts';
import { picture } from './pictures.ts';
import { auditStatus, fileType } from './records/estateAudits.ts';
import type { Building, Estate, HouseType } from './records/estates.ts';
import { notesFile } from './records/notes.ts';

/**
 * The page gets the estate's `look`, the same value that the picture helpers use for this estate.
 */
const vrPage = (estate: Estate) => `/h5/vr?look=${estate.look}`;

/** "89", or "89-145"; empty without values. */
const rangeOf = (values: number[]) =>
  values.length === 0 ? '' : [...new Set([Math.min(...values), Math.max(...values)])].join('-');

/**
 * Distinct room counts in ascending order. The comparison function is needed, as the default sort
 * compares as text and would put 10 before 2.
 */
const roomsOf = ({ houseTypes }: Estate) =>
  [...new Set(houseTypes.map(({ rooms }) => rooms))].sort((a, b) => a - b);

/**
 * An estate without a level gets empty texts and a null id, so the app needn't check for the level
 * itself. The warning flag follows from the warning text.
 */
const levelOf = ({ level }: Estate) =>
  ({
    newHouseLevel: level?.name ?? '',
    newHouseLevelId: level?.id ?? null,
    newHouseLevelDesc: level?.description ?? '',
    isWarning: Boolean(level?.warning),
    warningDesc: level?.warning ?? '',
  }) satisfies Partial<HouseInfo>;

/**
 * Areas of 89 and 145 with 3 and 4 rooms give '3/4室 | 89-145m²'. Without house types the text is
 * empty, not a bare unit.
 */
const houseTypeSummary = (estate: Estate) =>
  estate.houseTypes.length === 0
    ? ''
    : `${roomsOf(estate).join('/')}室 | ${rangeOf(estate.houseTypes.map(({ area }) => area))}m²`;

/** An estate as lists show it. */
export const estateCard = (estate: Estate): NewHouseListItem & ReportEstate => ({
  houseId: estate.id,
  name: estate.name,
  url: estate.survey.photos[0]?.url ?? '',
  isVr: estate.survey.vr.length > 0,
  type: estate.propertyType,
  houseDetail: houseTypeSummary(estate),
  prizeTags: estate.awardTags.map((name) => ({ name })),
  operatingTags: estate.tags.map(({ name }) => name),
  address: estate.address,
  price: String(estate.unitPrice),
  cooperativeCompanyName: estate.agency.name,
  ...levelOf(estate),
});

/** An estate as maps show it. */
export const estateOnMap = (estate: Estate): SchoolEstate => ({
  ...estateCard(estate),
  longitude: estate.longitude,
  latitude: estate.latitude,
  newHouseName: estate.name,
  sellPrice: startingPrice(estate),
  houseAddress: estate.address,
  houseKeeperType: estate.propertyType,
});

/**
 * The base for lists, building blocks and the detail page. It returns display texts, with units
 * already added to area and price.
 */
export function houseTypeItem(estate: Estate, type: HouseType): HouseTypeItem {
  // A total of 0 means there is no price to show, and the text becomes 暂无.
  const price = totalPrice(estate, type);
  return {
    id: type.id,
    houseId: estate.id,
    image: type.hasPicture ? planOf(estate, type) : '',
    isVr: type.hasVr,
    saleStatus: type.saleStatus,
    name: type.name,
    title: type.name,
    houseType: type.layout,
    houseInfo: type.layout,
    orientation: type.orientation,
    area: `${type.area}m²`,
    price: price > 0 ? `约${price}万` : '暂无',
  };
}

/**
 * List and detail page both use this function, so they request the plan of a house type with the
 * same arguments.
 */
const planOf = (estate: Estate, type: HouseType) =>
  picture('plan', estate.look + type.area, type.rooms, type.area);

/**
 * The living room appears twice with the same room code. The two pictures differ by their
 * position, which is passed on when they are created.
 */
const roomPictures = [
  { roomName: 1, kind: 'bedroom' },
  { roomName: 2, kind: 'living' },
  { roomName: 2, kind: 'living' },
  { roomName: 3, kind: 'kitchen' },
] as const;

export function houseTypeDetail(estate: Estate, type: HouseType): HouseTypeDetail {
  // Taken from the list item so that the texts on the detail page can't drift from those in lists.
  const { name, houseType, saleStatus, price, area, orientation } = houseTypeItem(estate, type);
  // `index + 1` gives 1 to 4, so the two living rooms get different arguments.
  const rooms = roomPictures.map(({ roomName, kind }, index) => ({
    roomName,
    cellImgUrl: picture(kind, estate.look + type.rooms, index + 1),
  }));
  // Holds one plan or none, which lets the lists below spread it without a check.
  const plans = type.hasPicture ? [planOf(estate, type)] : [];
  // The VR list has a preview picture first and the page's address second. In `listImages` the
  // plan comes before the rooms and has the room code 0, which no room uses.
  return {
    houseTypeInfo: { name, houseType, saleStatus, price, area, orientation },
    swiperList: {
      vr: type.hasVr ? [picture('living', estate.look, 1), vrPage(estate)] : [],
      houseType: plans,
      images: type.hasPicture ? rooms.map(({ cellImgUrl }) => cellImgUrl) : [],
      listImages: type.hasPicture
        ? [...plans.map((cellImgUrl) => ({ roomName: 0, cellImgUrl })), ...rooms]
        : [],
    },
  };
}

/** House types grouped by number of rooms. */
function houseTypeGroups(estate: Estate) {
  // `roomsOf` supplies the order and skips room counts without house types, so no group is empty.
  return roomsOf(estate).map((rooms) => ({
    title: `${rooms}室`,
    houseList: estate.houseTypes
      .filter((type) => type.rooms === rooms)
      .map((type) => houseTypeItem(estate, type)),
  }));
}

/**
 * Returns one of two shapes, depending on the estate: groups with their own lists, or a single
 * list with the titles apart.
 */
function houseTypeIntroduction(estate: Estate): EstateReview['houseTypeIntroduce1'] {
  const groups = houseTypeGroups(estate);
  if (estate.groupsHouseTypes) return groups;
  // `beforeNumber` is the index in the flat list at which a group begins. Groups of 2, 3 and 1
  // types give 0, 2 and 5. This holds as `houseList` joins the groups in the same order.
  return {
    titleList: groups.map(({ title }, index) => ({
      title,
      beforeNumber: groups.slice(0, index).reduce((sum, { houseList }) => sum + houseList.length, 0),
    })),
    houseList: groups.flatMap(({ houseList }) => houseList),
  };
}

/** A tab with all categories, followed by one for each. `key`: the property with a category's items. */
function tabsOf<Key extends string, Item>(key: Key, categories: (Record<Key, Item[]> & { title: string })[]) {
  // Adds the number of items to each category for use in the first tab, without changing the album
  // or groups passed in.
  const counted = categories.map((category) => ({ ...category, num: category[key].length }));
  // Without categories there are no tabs at all, not a lone 全部 with 0.
  if (counted.length === 0) return [];
  // Categories with 2 and 3 items give three tabs counting 5, 2 and 3. The first holds both
  // categories, each of the others just its own.
  return [
    { title: '全部', num: counted.reduce((sum, { num }) => sum + num, 0), listData: counted },
    ...counted.map((category) => ({ title: category.title, num: category.num, listData: [category] })),
  ];
}

/**
 * Counts the pictures of each category.
 */
export const albumTabs = ({ album }: Estate): AlbumTab[] => tabsOf('images', album);
/**
 * Counts the house types for each number of rooms.
 */
export const houseTypeTabs = (estate: Estate): HouseTypeTab[] => tabsOf('houseList', houseTypeGroups(estate));

/**
 * `index` is the place within the buildings of one sale status and starts again at 0 for the next.
 * The picture gets `index + 2`, and is left out if the estate has no survey photos.
 */
const buildingBlock = (estate: Estate, building: Building, index: number): BuildingBlock => ({
  image: estate.survey.photos.length > 0 ? [picture('estate', estate.look, index + 2)] : [],
  buildingName: building.name,
  openDate: building.openDate,
  checkData: building.handover,
  unitNum: building.units,
  floorNum: building.floors,
  houseNum: building.households,
  construction: building.form,
  salePic: building.permits,
  houseList: building.houseTypes.map((type) => houseTypeItem(estate, type)),
});

/** Buildings by sale status, those on sale first. */
export const buildingCategories = (estate: Estate) =>
  [3, 1, 2, 4].flatMap((status): BuildingCategory | [] => {
    // Buildings keep their stored order within a status.
    const buildings = estate.buildings.filter(({ saleStatus }) => saleStatus === status);
    // `flatMap` drops the empty array, so a status without buildings gets no category.
    if (buildings.length === 0) return [];
    return {
      categroyName: String(status),
      buidingList: buildings.map((building, index) => buildingBlock(estate, building, index)),
    };
  });

/**
 * Without `kind`, all news are returned. The check is for undefined and not for a falsy value, so
 * a kind of 0 would still filter. The property `kind` is sent as `tag`.
 */
export const newsItems = (estate: Estate, kind?: number) =>
  estate.news
    .filter((item) => kind === undefined || item.kind === kind)
    .map(({ kind: tag, ...item }): EstateNewsItem => ({ ...item, tag }));

/**
 * Each point gets its icon in two colours, the second for the active state.
 */
export const sellingPoints = ({ sellingPoints: points }: Estate) =>
  points.map(({ title, content, icon, images }) => ({
    title,
    content,
    icon: picture('icon', icon, '666666'),
    activeIcon: picture('icon', icon, 'FF6010'),
    images: images.map((url) => ({ url })),
  }));

/**
 * Null means that there is no VR. Photos alone don't make a survey, the page gets those separately
 * as `image`.
 */
function surveyOf(estate: Estate): SurveyEntry[] | null {
  const { vr, photos } = estate.survey;
  if (vr.length === 0) return null;
  // VR pictures link to the VR page, while photos have an empty link.
  return [
    { title: 'VR', images: vr.map(({ url }) => ({ url, linkUrl: vrPage(estate) })) },
    { title: '图片', images: photos.map(({ url }) => ({ url, linkUrl: '' })) },
  ];
}

/** "2.35元/m²/月", or "2-5元/m²/月". */
export function feeText({ propertyFee: { from, to } }: Estate) {
  // The set merges equal ends and the filter drops empty ones, so '2.35' twice, or once with an
  // empty other end, gives '2.35'.
  const range = [...new Set([from, to])].filter(Boolean).join('-');
  // An empty range is returned as it is, so no unit appears without a number.
  return range && `${range}元/m²/月`;
}

/**
 * Combines the viewing hours and the lead time into texts and passes on the other rules unchanged.
 * The three raw values are taken out first and so aren't sent.
 */
function customerRule({
  customerRule: { viewingFrom, viewingTo, reportAhead, ...rule },
}: Estate): CustomerRule {
  // The hours need both ends, otherwise the text is empty. A lead time of 45 gives 提前45分钟, and 0
  // gives an empty text.
  return {
    ...rule,
    takeLookTime: viewingFrom && viewingTo ? `每天 ${viewingFrom}-${viewingTo}` : '',
    reportTime: reportAhead > 0 ? `提前${reportAhead}分钟` : '',
  };
}

/** Names of release statuses, by code. */
const releaseNames = ['', '待审核', '审核通过', '驳回', '待维护详细信息'];

/**
 * Supplies the release part of the page's house data, which `houseInfo` spreads into its result.
 */
function releaseInfo({ release: { status, rejections } }: Estate): EstateReview['houseInfo'] {
  // Old rejections stay in the list after an approval, so the status decides whether one is shown.
  // The first entry is taken, which relies on the newest being at the front.
  const [rejection] = status === auditStatus.rejected ? rejections : [];
  return {
    releaseAuditStatusCode: String(status),
    releaseAuditStatusName: releaseNames[status],
    releaseAuditTime: rejection?.auditTime ?? '',
    releaseAuditRemark: rejection?.remark ?? '',
  };
}

/**
 * Sections in display order. Files are numbered within the whole contract before they are split
 * up, so ids are unique across sections: for 'estate-1' with a picture followed by a PDF, the PDF
 * is 'estate-1-file-2' though it comes first in its own section.
 */
const contractCategories = [
  { type: fileType.agreement, title: '合同图片' },
  { type: fileType.pdf, title: '合同附件' },
  { type: fileType.entryLetter, title: '进场函' },
  { type: fileType.permit, title: '预售许可证' },
];

/** Only estate staff see contracts. */
const contractFiles = ({ id, contract }: Estate, { grants }: Account) =>
  grants.has('houseManagerBtn')
    ? contractCategories.map(({ type, title }) => ({
        title,
        list: contract.files
          .map((file, index) => ({ ...file, id: `${id}-file-${index + 1}` }))
          .filter(({ imgType }) => imgType === type),
      }))
    : [];

/** `inPrize` or `outPrize` 0: no award for the inner or outer channel. */
export const awardRule = (award: NonNullable<Estate['award']>): TakeLookAward => ({
  ...award,
  isShowInPrize: award.inPrize > 0,
  isShowOutPrize: award.outPrize > 0,
});

/**
 * `isAttention` and `showOutsideIsEdit` depend on the account, so a result must not be reused for
 * another user. Editing the outside display takes the grant and an estate whose display isn't
 * locked. Award and notes are passed on as they are if the estate has none.
 */
const houseInfo = (estate: Estate, account: Account): EstateReview['houseInfo'] => ({
  name: estate.name,
  price: String(estate.unitPrice),
  buildingType: roomsOf(estate).join('/'),
  houseArea: rangeOf(estate.houseTypes.map(({ area }) => area)),
  propertyType: estate.propertyType,
  houseKeeperType: estate.buildingForm,
  buildingStatus: estate.saleStatus,
  isVr: estate.survey.vr.length > 0,
  tagList: estate.tags.map(({ name }) => name),
  projectPrizeRuleVO: estate.award && awardRule(estate.award),
  updateTime: estate.updatedAt,
  openDate: estate.opensAt,
  checkDate: estate.handoverAt,
  ...levelOf(estate),
  buildingBreaks: estate.discounts,
  buildingAdress: estate.address,
  locationAddress: estate.placeName,
  decorationStandard: estate.decoration,
  isPrivacyReport: estate.customerRule.reportNumber.includes('隐藏'),
  ...releaseInfo(estate),
  adress: `${estate.district.label} ${estate.tradeArea.label}`,
  saleAdress: estate.salesAddress,
  countryAreaName: estate.district.label,
  tradeAreaName: estate.tradeArea.label,
  gcjLongitude: estate.longitude.toFixed(6),
  gcjLatitude: estate.latitude.toFixed(6),
  developer: estate.developer,
  equityYears: estate.tenure,
  volumeRata: estate.plotRatio,
  greenRata: estate.greenRatio,
  houseNum: estate.households,
  parkNum: estate.parkingSpaces,
  propertyCpy: estate.propertyCompany,
  propertyFee: feeText(estate),
  heatMethod: estate.heating,
  weg: estate.utilities,
  isShowOutSide: estate.isShown,
  showOutsideIsEdit: account.grants.has('houseOperateOnlineStatus') && !estate.isDisplayLocked,
  isAllowReport: estate.takesReports,
  isAttention: estate.followers.has(account.userId),
  noteOutputVO: estate.notes && {
    id: estate.notes.id,
    newHouseId: estate.id,
    noteName: estate.notes.name,
    noteUrl: `/img/files/${notesFile.id}`,
    updateTime: estate.notes.updatedAt,
  },
  survery: surveyOf(estate),
  image: estate.survey.photos,
});

/** The data of the estate page, without the surroundings. */
export const estateDetail = (estate: Estate, account: Account): EstateReview => ({
  houseInfo: houseInfo(estate, account),
  buildingTimeLine: estate.timeline,
  buildingPhoto: estate.album.map(({ title, images }) => ({ title, images: images.map(({ url }) => url) })),
  houseTypeIntroduce1: houseTypeIntroduction(estate),
  buildingDynamic: { dynamicList: newsItems(estate).slice(0, 5), total: estate.news.length },
  buildingSell: sellingPoints(estate),
  buildingInfo: {
    image: estate.buildings.length > 0 ? picture('site', estate.look) : '',
    infoList: estate.buildings.map((building) => ({
      buildingName: building.name,
      unitNum: building.units,
      isHasCFT: building.permits.length > 0,
      HouseNum: building.households,
    })),
  },
  CustomerRule: customerRule(estate),
  contractFileInfo: contractFiles(estate, account),
  inspiritPolicyInfo: {
    incentivePolicy: estate.incentive.text,
    incentivePolicyEffectiveTime: estate.incentive.effectiveDate,
    incentivePolicyUpdateTime: estate.incentive.updatedAt,
  },
  commissionPolicyInfo: {
    commissionPolicy: estate.commission.text,
    commissionPolicyDisclaimers: estate.commission.disclaimer,
    commissionPolicyEffectiveTime: estate.commission.effectiveDate,
    commissionPolicyUpdateTime: estate.commission.updatedAt,
  },
  roleInfo: estate.staff.map(({ title, people }) => ({
    title,
    list: people.map(({ account: person, group, hasLeft }) => ({
      id: person.userId,
      name: person.name,
      image: person.personal.onePhotoUrl,
      groupName: group,
      isValid: hasLeft,
      phoneNumber: person.phone,
    })),
  })),
  coopCompanyInfo: {
    coopCompanyId: estate.agency.id,
    coopCompanyName: estate.agency.name,
    coopCompanyContactName: estate.agency.contactName,
    coopCompanyContactPhone: estate.agency.contactPhone,
    coopCompanyRemarks: estate.agency.remarks,
  },
});
