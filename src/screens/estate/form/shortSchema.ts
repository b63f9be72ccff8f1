/*
 * Builds the form schema for an estate's basic facts in two sections, one for general data and one
 * for the address. The districts come in as a loaded list, while the trade areas come in as a
 * state that may still be loading or have failed, so the trade area field is built separately and
 * then placed among the address fields. The schema holds no state, so the caller builds it again
 * when the trade areas change.
 */
import type { FormField, FormSchema } from '@/component/forms/fields';
import { AppStorage } from '@/core/AppStorage';
import type { CityArea, EstateBaseRecord } from '@/data/estate/types';
import { missingTradeAreas, pointFields, type TradeAreas } from './places';

/** The form's values. Any may still be missing, and the price is text. */
export type ShortRecord = Partial<Omit<EstateBaseRecord, 'price'>> & { price?: string };

/**
 * Accepts 0 or a whole number without leading zeros, then at most two decimals. "0.5", "12000" and
 * "12." pass, while "", "007", ".5" and "12.345" fail. The open end "12." lets the pattern match
 * while decimals are still being typed.
 */
const PRICE = /^(0|[1-9]\d*)(\.\d{0,2})?$/;

/**
 * The title also forms the message for a missing value: 开发商 gives 请输入开发商. A field that spreads
 * this can still replace `kind` after it, as the price does with 'number'.
 */
const typed = (title: string) => ({ kind: 'text' as const, title, isRequired: `请输入${title}` });
/**
 * Sets no `kind`, so selects and dates can both spread it and name their own.
 */
const picked = (title: string) => ({ title, isRequired: `请选择${title}` });

const day = { kind: 'date', days: 'AroundDate', canBeNone: true, noneGivesWay: true } as const;

/**
 * Undefined, not an empty list, when no enums are stored or the name isn't among them. The entry's
 * `key` is what the form stores, and its `value` is what the user reads.
 */
const enumOptions = (name: string) =>
  AppStorage.get('enumsJson')?.[name]?.map(({ key, value }) => ({ value: key, text: value }));
const idOptions = (entries: { id: string; name: string }[]) =>
  entries.map(({ id, name }) => ({ value: id, text: name }));

/** The basic facts that an estate needs before its contract. */
export function shortSchema(areas: CityArea[], tradeAreas: TradeAreas): FormSchema<ShortRecord> {
  // An empty list is still truthy, so it takes the first branch. Only a missing list, while
  // loading or after a failure, leads to the link that stands in for the select. Both branches use
  // the same key, so the field keeps its value across the change.
  const tradeArea: FormField<ShortRecord> = tradeAreas.list
    ? {
        kind: 'select',
        key: 'projectTrade',
        ...picked('行政商圈'),
        options: idOptions(tradeAreas.list),
        // A district without trade areas hides the field, since a required select without options
        // could never be filled in.
        isShown: () => !!tradeAreas.list?.length,
      }
    : { ...missingTradeAreas(tradeAreas), key: 'projectTrade', isRequired: true };
  return [
    {
      title: '基本信息',
      fields: [
        { ...typed('楼盘名称'), key: 'buildingName', maxLength: 32 },
        {
          kind: 'select',
          key: 'buildingStatus',
          ...picked('楼盘状态'),
          options: enumOptions('newHouseSaleStatus'),
        },
        { ...typed('楼盘价格'), kind: 'number', key: 'price', pattern: PRICE, unit: '元/m²' },
        { ...day, key: 'openDate', ...picked('开盘时间') },
        { ...day, key: 'checkDate', ...picked('交房时间') },
        {
          kind: 'select',
          key: 'propertyType',
          ...picked('物业类型'),
          options: enumOptions('houseKeeperType'),
        },
        { ...typed('开发商'), key: 'developer', maxLength: 32 },
      ],
    },
    {
      title: '地址信息',
      fields: [
        {
          kind: 'select',
          key: 'projectRegion',
          ...picked('行政区域'),
          options: idOptions(areas),
          // Hidden for the same reason as the trade areas: without districts there is nothing to
          // pick.
          isShown: () => areas.length > 0,
        },
        tradeArea,
        { ...typed('楼盘地址'), key: 'adress', maxLength: 50 },
        { ...typed('售楼处地址'), key: 'saleAdress', maxLength: 50 },
        ...pointFields('请选择楼盘经纬度'),
      ],
    },
  ];
}
