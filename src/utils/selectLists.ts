import dayjs, { type Dayjs } from 'dayjs';
import { demandTexts } from './demandTexts';
import type { WheelOption, WheelPickerData } from './wheels';

/** Shown in a form while nothing is chosen. As a wheel's first entry, it clears the choice. */
export const NO_CHOICE = '请选择';

const rooms = ['1居', '2居', '3居', '4居', '5居', '5居以上'];
const children = ['无子女', '子女年幼未上学', '子女义务教育阶段', '子女上大学', '子女已工作'];
const ownedHouseUse = ['仅自用', '有出租', '有出售', '可租可售'];

/** Options of form rows that take one choice. */
export const SELECTLIST = {
  sex: ['男', '女'],
  customerAge: ['20岁以下', '21-30岁', '31-40岁', '41-50岁', '51岁以上'],
  buyAptitude: ['不具备', '具备', '未知'],
  loanRecord: ['无贷款', '本市有', '其他城市有'],
  purpose: demandTexts.purposes,
  paymentMode: demandTexts.paymentModes,
  invalid: ['外公司成交', '暂不考虑', '疑似同业经纪人', '本品牌成交', '其他原因'],
  roomType: demandTexts.roomTypes,
  usages: demandTexts.propertyTypes,
};

/** Options of two wheels: the second depends on the first. */
export const WHEELLIST: Record<'rooms' | 'marriageInfo' | 'customerHouseInfo', WheelPickerData> = {
  /** The first wheel sets the fewest rooms, the second the most, such as 2居 to 4居. */
  rooms: rooms.map((from, index) => ({ [from]: rooms.slice(index) })),
  marriageInfo: [{ 未婚: children }, { 已婚: children }],
  customerHouseInfo: [{ 本地无房: ['无'] }, { 本地一套: ownedHouseUse }, { 本地一套以上: ownedHouseUse }],
};

const numbered = (texts: string[]) => texts.map((value, key) => ({ key, value }));

/** Options of form rows that take several choices. Keys are unique only within their list. */
export const MULSELECTLIST = {
  decoration: numbered(['豪华', '毛坯', '简装', '精装', '不限']),
  face: numbered(['不限', '东', '东南', '南', '西南', '西', '西北', '北', '东北', '南北', '东西']),
  floor: numbered(['不限', '低楼层', '中楼层', '高楼层', '不要一楼', '不要顶层']),
};

const span = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** An entry of a picker's wheel. The next wheel's entries are computed only when this one is selected. */
const entry = (text: string, next: () => WheelPickerData): WheelOption => ({
  get [text]() {
    return next();
  },
});

export const padded = (number: number) => String(number).padStart(2, '0');

/**
 * Year, month and day wheels with every day from `first` to `last`. `below` adds further wheels to each day.
 */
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

export const timeWheels = (): WheelPickerData =>
  numbersFrom(0, 23).map((hour) => ({ [hour]: numbersFrom(0, 59) }));

/** Year, month, day, hour and minute wheels, from `first` to the end of `last`'s day. */
export const momentWheels = (first: Dayjs, last: Dayjs) =>
  dateWheels(first, last, padded, (day) => {
    const isFirst = day.isSame(first, 'day');
    return numbersFrom(isFirst ? first.hour() : 0, 23).map((hour) =>
      entry(hour, () => numbersFrom(isFirst && Number(hour) === first.hour() ? first.minute() : 0, 59)),
    );
  });

const yearStart = (offset: number) => dayjs().add(offset, 'year').startOf('year');
const yearEnd = (offset: number) => dayjs().add(offset, 'year').endOf('year');

/** The wheels of a `DateCell` for each value of its prop `days`, computed from today. */
export const dateLists = {
  Date: () => dateWheels(dayjs(), yearEnd(9)),
  AroundDate: () => dateWheels(yearStart(-10), yearEnd(9)),
  AroundDateZero: () => dateWheels(yearStart(-20), yearEnd(19), padded),
  BirthdayDate: () => dateWheels(yearStart(-100), dayjs()),
};
