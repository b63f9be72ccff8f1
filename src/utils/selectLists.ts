import dayjs, { type Dayjs } from 'dayjs';
import { demandTexts } from './demandTexts';
import type { WheelOption, WheelPickerData } from './wheels';

/** What a form shows, and the first entry of a wheel, while nothing is chosen. */
export const NO_CHOICE = '请选择';

const rooms = ['1居', '2居', '3居', '4居', '5居', '5居以上'];
const children = ['无子女', '子女年幼未上学', '子女义务教育阶段', '子女上大学', '子女已工作'];
const ownedHouseUse = ['仅自用', '有出租', '有出售', '可租可售'];
/** Stands alone on a second wheel where the first choice has no finer ones. */
export const NO_SECOND_CHOICE = '无';
const plain = (text: string) => ({ [text]: [NO_SECOND_CHOICE] });

/** Texts of which a form row chooses one. */
export const SELECTLIST = {
  sex: ['男', '女'],
  inspectType: ['下班后可看', '提前预约随时可看', '只周末可看', '有租户需预约'],
  houseState: ['自住', '空置', '出租中', '经营中'],
  isUnique: ['否', '是'],
  registerState: ['有户口，可以迁入', '有户口，不可以迁入', '无户口，可以迁入', '无户口，不可以迁入'],
  hasPledge: ['无抵押', '有抵押'],
  pledageRepayment: ['业主自还', '客户偿还', '金融公司偿还'],
  checkOutRightNow: ['否', '是'],
  isContractHouse: ['否', '是'],
  hasSchoolPlaces: ['无学区名额', '有学区，已使用', '有学区，未使用'],
  decorationState: ['简装', '毛坯', '精装'],
  customerAge: ['20岁以下', '21-30岁', '31-40岁', '41-50岁', '51岁以上'],
  buyAptitude: ['不具备', '具备', '未知'],
  loanRecord: ['无贷款', '本市有', '其他城市有'],
  purpose: demandTexts.purposes,
  otherContactRelation: ['同事', '夫妻', '家人', '情侣', '朋友', '租户', '委托人', '其他'],
  usage: ['不限', '普通住宅', '商住两用', '别墅', '商铺', '其他'],
  paymentMode: demandTexts.paymentModes,
  rentMode: ['合租', '整租', '不限'],
  ZLpaymentMode: ['月付', '双月付', '季付', '半年付', '年付', '不限'],
  rentTime: ['一个月以内', '1-3个月', '4-6个月', '7-9个月', '10-12个月', '1年以上', '长期'],
  invalid: ['外公司成交', '暂不考虑', '疑似同业经纪人', '本品牌成交', '其他原因'],
  coreHousePropertyLimit: ['未满两年', '满两年', '满五年'],
  houseStatus: ['售卖中', '暂缓'],
  renthouseStatus: ['出租中', '暂不出租'],
  roomType: demandTexts.roomTypes,
  usages: demandTexts.propertyTypes,
  proveType: ['支付宝', '微信', '对公账户'],
  idCardType: ['身份证'],
};

/** Texts of two wheels, of which the second follows the first. */
export const WHEELLIST: Record<
  'rooms' | 'marriageInfo' | 'customerHouseInfo' | 'houseUsage',
  WheelPickerData
> = {
  /** From and to: the second wheel starts at the first one's choice. */
  rooms: rooms.map((from, index) => ({ [from]: rooms.slice(index) })),
  marriageInfo: [{ 未婚: children }, { 已婚: children }],
  customerHouseInfo: [plain('本地无房'), { 本地一套: ownedHouseUse }, { 本地一套以上: ownedHouseUse }],
  houseUsage: [
    plain('车库'),
    { 普通住宅: ['平层住宅', '错层住宅', '跃层住宅', '顶楼复式', '一楼带花园'] },
    { 别墅: ['叠加别墅', '联排别墅', '双拼别墅', '独栋别墅'] },
    ...['四合院', '写字楼', '商业', '工业厂房', '平房', '商住两用', '花园洋房'].map(plain),
    ...['新式里弄', '旧式里弄', '老公寓', '底商', '商业办公类'].map(plain),
    { 公寓: ['平层公寓', '复式公寓'] },
    ...['酒店式公寓', '住宅式公寓', '公寓（住宅）', '公寓/住宅', '公寓/公寓'].map(plain),
    ...['单身公寓（住宅）', '服务式公寓', '商务公寓'].map(plain),
  ],
};

const numbered = (first: number, texts: string[]) =>
  texts.map((value, index) => ({ key: first + index, value }));

/** Lists of which several entries can be chosen. A key means something only within its list. */
export const MULSELECTLIST = {
  requirementTypeTxt: numbered(1, ['二手住宅', '租赁住宅', '新房不限']),
  decorations: numbered(0, ['简装', '毛坯', '精装']),
  decoration: numbered(0, ['豪华', '毛坯', '简装', '精装', '不限']),
  face: numbered(0, ['不限', '东', '东南', '南', '西南', '西', '西北', '北', '东北', '南北', '东西']),
  faces: numbered(0, ['东', '东南', '南', '西南', '西', '西北', '北', '东北', '南北', '东西']),
  floor: numbered(0, ['不限', '低楼层', '中楼层', '高楼层', '不要一楼', '不要顶层']),
  bulidingAge: numbered(0, ['不限', '5年内', '5-10年', '10-15年', '15-20年', '20年以上']),
};

const span = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** An entry that makes the next wheel when it comes to the middle. */
const entry = (text: string, next: () => WheelPickerData): WheelOption => ({
  get [text]() {
    return next();
  },
});

export const padded = (number: number) => String(number).padStart(2, '0');

/** Year, month and day wheels with every day from `first` to `last`. With `below` each day has wheels of its own. */
export const dateWheels = (
  first: Dayjs,
  last: Dayjs,
  text: (number: number) => string = String,
  below?: (day: Dayjs) => WheelPickerData,
): WheelPickerData =>
  span(first.year(), last.year()).map((year) =>
    entry(String(year), () => {
      const firstMonth = year === first.year() ? first.month() : 0;
      const lastMonth = year === last.year() ? last.month() : 11;
      return span(firstMonth, lastMonth).map((month) =>
        entry(text(month + 1), () => {
          const start = dayjs(new Date(year, month, 1));
          const firstDay = start.isSame(first, 'month') ? first.date() : 1;
          const lastDay = start.isSame(last, 'month') ? last.date() : start.daysInMonth();
          return span(firstDay, lastDay).map((day) =>
            below ? entry(text(day), () => below(start.date(day))) : text(day),
          );
        }),
      );
    }),
  );

const numbersFrom = (first: number, last: number) => span(first, last).map(padded);

/** The minutes of a day. */
export const timeWheels = (): WheelPickerData =>
  numbersFrom(0, 23).map((hour) => ({ [hour]: numbersFrom(0, 59) }));

/** The minutes from `first` to `last`, on five wheels. */
export const momentWheels = (first: Dayjs, last: Dayjs) =>
  dateWheels(first, last, padded, (day) => {
    const isFirst = day.isSame(first, 'day');
    return numbersFrom(isFirst ? first.hour() : 0, 23).map((hour) =>
      entry(hour, () => numbersFrom(isFirst && Number(hour) === first.hour() ? first.minute() : 0, 59)),
    );
  });

const yearStart = (offset: number) => dayjs().add(offset, 'year').startOf('year');
const yearEnd = (offset: number) => dayjs().add(offset, 'year').endOf('year');

/** The row types that choose a day, and the days that each offers today. */
export const dateLists = {
  Date: () => dateWheels(dayjs(), yearEnd(9)),
  AroundDate: () => dateWheels(yearStart(-10), yearEnd(9)),
  AroundDateZero: () => dateWheels(yearStart(-20), yearEnd(19), padded),
  BirthdayDate: () => dateWheels(yearStart(-100), dayjs()),
};
