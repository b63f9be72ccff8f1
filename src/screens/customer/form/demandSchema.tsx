/*
 * Describes the customer's wishes for a home as form fields, each with its title, input kind and
 * rules. Three small builders make the range, single-choice and multiple-choice fields, and the
 * rest are written out in place. Link fields open another page and get the result through a
 * callback, which passes it to `change`. City, trade areas and estate form a chain: a new city
 * clears the areas and the estate, and changed areas clear the estate.
 */
import type { FormField, FormSchema } from '@/component/forms/fields';
import { NavigationService } from '@/core/NavigationService';
import type { CustomDemandForm } from '@/data/customer/form/demand';
import { MULSELECTLIST, SELECTLIST, WHEELLIST } from '@/utils/selectLists';
import { TradeAreas } from './TradeAreas';

/**
 * Ties each `key` to the demand form's own properties.
 */
type Field = FormField<CustomDemandForm>;
/**
 * Stems only: each stands for two form properties, such as `squareFrom` and `squareTo`.
 */
type Range = 'firstPayBudget' | 'totalBudget' | 'square';

const range = (
  key: Range,
  title: string,
  unit: string,
  placeholders: [string, string] = ['最低价格', '最高价格'],
): Field => ({
  kind: 'range',
  key: `${key}From`,
  toKey: `${key}To`,
  title,
  unit,
  placeholders,
  isRequired: true,
  // Gives the message if the upper end isn't above the lower one, and false otherwise. From "100"
  // to "200" passes, while "100" to "100" fails because equal ends are rejected too. `Number` is
  // needed since as text "90" would rank above "100".
  check: (demand) =>
    Number(demand[`${key}To`]) <= Number(demand[`${key}From`]) && `${title}最大值不能小于等于最小值`,
});

/** A field for choosing one option. The choice can be changed, but not cleared. */
const one = (
  key: 'houseCheckoutType' | 'propertyType' | 'propertyPurpose' | 'paymentMode',
  title: string,
  options: string[],
): Field => ({ kind: 'select', key, title, options, canClear: false });

/** A field for choosing several options, stored as their texts joined by ",". */
const several = (key: 'decoration' | 'face' | 'floor', title: string): Field => ({
  kind: 'link',
  key,
  title,
  open: (demand, change) => {
    // The form stores texts but the selection page works with numeric keys, so the texts are
    // translated here and back again in `morecallBack`.
    const data = MULSELECTLIST[key];
    // A text that matches no option, as when nothing has been chosen yet, gives undefined and is
    // filtered out below.
    const chosen = demand[key].split(',').map((text) => data.find(({ value }) => value === text)?.key);
    NavigationService.goPage(
      {
        title,
        data,
        defaultValue: chosen.filter((item) => item !== undefined),
        Type: key,
        // `join()` puts a comma between texts, which `split(',')` above relies on, so an option's
        // text must not contain a comma itself.
        morecallBack: (items) => change({ [key]: items.map(({ value }) => value).join() }),
      },
      'SelectMoreView',
    );
  },
});

/**
 * Name and id are cleared together, so that the id can't outlive the name shown for it.
 */
const noEstate = { wantBuilding: '', estateId: '' };

/** The home that the customer wants. */
export const demandSchema: FormSchema<CustomDemandForm> = [
  {
    fields: [
      range('firstPayBudget', '首付预算', '万元'),
      range('totalBudget', '总预算', '万元'),
      range('square', '面积', 'm²', ['最小面积', '最大面积']),
      {
        kind: 'wheels',
        key: 'roomsFrom',
        toKey: 'roomsTo',
        title: '居室',
        isRequired: true,
        wheels: WHEELLIST.rooms,
      },
      {
        kind: 'link',
        key: 'cityName',
        dependsOn: ['cityCode'],
        title: '城市',
        open: ({ cityCode }, change) =>
          NavigationService.goPage(
            {
              chooseCityClick: ({ code, label, value }) => {
                // Choosing the same city again changes nothing, so its areas and estate are kept.
                if (code !== cityCode)
                  change({ cityId: value, cityCode: code, cityName: label, tradeArr: [], ...noEstate });
              },
            },
            'CityList',
          ),
      },
      {
        kind: 'custom',
        key: 'tradeArr',
        dependsOn: ['cityCode'],
        title: '商圈',
        // Trade areas belong to a city, so the field is hidden until there is a city code.
        isShown: ({ cityCode }) => !!cityCode,
        describe: ({ tradeArr }) => ({ text: tradeArr.map(({ name }) => name).join('、') }),
        // If `hasChangedAreas` is false, the spread adds nothing and the chosen estate stays.
        render: ({ cityCode, tradeArr }, change) => (
          <TradeAreas
            cityCode={cityCode}
            rows={tradeArr}
            onChange={(rows, hasChangedAreas) => change({ tradeArr: rows, ...(hasChangedAreas && noEstate) })}
          />
        ),
      },
      one('houseCheckoutType', '交房类型', SELECTLIST.roomType),
      one('propertyType', '物业类型', SELECTLIST.usages),
      {
        kind: 'link',
        key: 'wantBuilding',
        title: '意向楼盘',
        // The estate search is narrowed by city and areas. Rows without an area id are dropped, so
        // the list may be empty.
        open: ({ cityId, tradeArr }, change) =>
          NavigationService.goPage(
            {
              cityAreaId: cityId,
              countryAreaId: '',
              tradeAreaIds: tradeArr.map(({ id }) => id).filter(Boolean),
              seeHouseCallBack: (wantBuilding, estateId) => change({ wantBuilding, estateId }),
            },
            'SelectMoreHouseView',
          ),
      },
      one('propertyPurpose', '置业目的', SELECTLIST.purpose),
      one('paymentMode', '付款方式', SELECTLIST.paymentMode),
      several('decoration', '装修'),
      several('face', '朝向'),
      several('floor', '楼层'),
    ],
  },
];
