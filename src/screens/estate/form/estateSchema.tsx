/*
 * Describes the long estate form as sections of fields, each bound to a key of `EstateEditRecord`.
 * Small helpers build the kinds of fields that recur, and `estateSchema` puts them together with
 * the choices that depend on the page, such as districts and trade areas. Custom fields convert in
 * both directions: they give their cell plain URLs or people and turn what the cell returns into
 * the record's entries. Their `describe` reduces the same value to photos or a text.
 */
import type { FormField, FormSchema } from '@/component/forms/fields';
import { PdfCell } from '@/component/forms/PdfCell';
import { PhotosCell } from '@/component/zvComponent/forms/PhotosCell';
import { orNull } from '@/data/estate/form/record';
import type { ContractWay, EnumField, EstateEditRecord, HousePictureType } from '@/data/estate/form/types';
import type { ContractFileType } from '@/data/estate/types';
import { PeopleField } from './PeopleField';
import { PicturesField } from './PicturesField';
import { missingTradeAreas, pointFields, type TradeAreas } from './places';

type Field = FormField<EstateEditRecord>;

/**
 * `isRequired` doubles as the message for an empty field: `needed('开发商')` gives the title 开发商 and
 * the message 请填写开发商.
 */
const needed = (title: string) => ({ title, isRequired: `请填写${title}` });
/**
 * `as const` keeps `kind` a literal type; as a plain string, it wouldn't fit the union of field
 * types when it is spread into a field.
 */
const short = { kind: 'text', maxLength: 32 } as const;
const address = { kind: 'text', maxLength: 50 } as const;
const amount = { kind: 'number', maxLength: 32 } as const;
const long = { kind: 'area', maxLength: 500 } as const;

/**
 * Returns a condition for `isShown`. The ways are the positions of the options of
 * `contractFileUploadType`: 0 for pictures, 1 for a PDF and 2 for an entry letter. With 0 and 2
 * ticked, both picture fields show and the PDF field doesn't; without a list, none of them do.
 */
const hasWay =
  (way: ContractWay) =>
  ({ contractFileUploadType }: EstateEditRecord) =>
    !!contractFileUploadType?.includes(way);

/**
 * The record holds entries with name, type and URL, but the cell works with URLs. Each change
 * therefore builds the entries again, giving all of them this field's title and `imgType`.
 */
const contractPictures = (
  key: 'contractFileOne' | 'contractFileTwo' | 'contractFileThree',
  { title, isRequired, isShown }: Pick<Field, 'title' | 'isRequired' | 'isShown'>,
  imgType: ContractFileType,
  limit: number,
): Field => ({
  kind: 'custom',
  key,
  title,
  isRequired,
  isShown,
  describe: ({ [key]: files }) => ({ photos: files?.map(({ imgUrl }) => imgUrl) }),
  // `isRequired` may be a message, so it is reduced to a boolean for the cell.
  render: ({ [key]: files }, change) => (
    <PhotosCell
      title={title}
      isRequired={!!isRequired}
      limit={limit}
      value={files?.map(({ imgUrl }) => imgUrl)}
      onChange={(urls) => change({ [key]: orNull(urls.map((imgUrl) => ({ name: title, imgType, imgUrl }))) })}
    />
  ),
});

/**
 * Unlike the contract's pictures, entries that are already in the record are kept.
 */
const pictures = (
  key: 'imageone' | 'imagetwo' | 'imagethree',
  title: string,
  imgType: HousePictureType,
  newHouseId: string,
): Field => ({
  kind: 'custom',
  key,
  ...needed(title),
  describe: ({ [key]: images }) => ({ photos: images?.map(({ newHouseImgUrl }) => newHouseImgUrl) }),
  // Looks up each URL among the present entries and reuses the match, so that its other values,
  // such as `isFirstImg`, aren't lost. If the record has a and the cell returns a and b, then a
  // remains the same object and b gets a new entry with `isFirstImg` false.
  render: ({ [key]: images }, change) => (
    <PicturesField
      title={title}
      limit={5}
      pictures={images?.map(({ newHouseImgUrl }) => newHouseImgUrl) ?? []}
      onChange={(urls) =>
        change({
          [key]: orNull(
            urls.map(
              (url) =>
                images?.find(({ newHouseImgUrl }) => newHouseImgUrl === url) ?? {
                  imgName: title,
                  imgType,
                  isFirstImg: false,
                  newHouseId,
                  newHouseImgUrl: url,
                },
            ),
          ),
        })
      }
    />
  ),
});

/**
 * `role` only selects whom the choosing page offers; the chosen people are stored under `key`, so
 * the two must fit together.
 */
const people = (
  key: 'caseCourtList' | 'managerList' | 'chiefInspectorList',
  title: string,
  role: string,
): Field => ({
  kind: 'custom',
  key,
  ...needed(title),
  describe: ({ [key]: chosen }) => ({ text: chosen?.map(({ contactName }) => contactName).join('、') }),
  // The record may have no list, but `PeopleField` needs an array to filter and to pass on.
  render: ({ [key]: chosen }, change) => (
    <PeopleField
      title={title}
      role={role}
      people={chosen ?? []}
      onChange={(changed) => change({ [key]: orNull(changed) })}
    />
  ),
});

/**
 * Needs nothing from the page, so it is a constant and not built by a function. It is required,
 * but shows only while the PDF way is ticked.
 */
const contractPdf: Field = {
  kind: 'custom',
  key: 'contractFileFour',
  ...needed('合同附件'),
  isShown: hasWay(1),
  describe: ({ contractFileFour }) => ({ text: contractFileFour?.map(({ name }) => name).join('、') }),
  render: ({ contractFileFour }, change) => (
    <PdfCell
      title="合同附件"
      isRequired
      files={contractFileFour ?? []}
      onChange={(files) => change({ contractFileFour: orNull(files) })}
    />
  ),
};

interface Choices {
  /**
   * Written into the entries of newly added pictures as `newHouseId`; no other field uses it.
   */
  houseId: string;
  /** Set while an estate is added from the estate dictionary (楼盘字典), which gives its name. */
  isNameFixed: boolean;
  /**
   * The texts to choose from for each enum field, looked up by the field's own key.
   */
  options: Record<EnumField, string[]>;
  /** The city's districts. */
  areas: string[];
  /**
   * Its `list` may be missing, which is different from being empty; see `tradeArea` below.
   */
  tradeAreas: TradeAreas;
}

/** The form for all details of an estate. */
export function estateSchema({
  houseId,
  isNameFixed,
  options,
  areas,
  tradeAreas,
}: Choices): FormSchema<EstateEditRecord> {
  // Required unless the caller passes false, as the developer's duplicate check does. Here
  // `isRequired` is a plain boolean, without a message of its own.
  const choice = (key: EnumField, title: string, isRequired = true): Field => ({
    kind: 'select',
    key,
    title,
    isRequired,
    options: options[key],
  });
  // While there is no list, a field from `missingTradeAreas` takes this place under the same key
  // and is still required. Once there is a list, it becomes a normal select.
  const tradeArea: Field = tradeAreas.list
    ? {
        kind: 'select',
        key: 'tradeAreaList',
        title: '行政商圈',
        isRequired: true,
        options: tradeAreas.list.map(({ name }) => name),
        // A district without trade areas has an empty list, and a select without options would
        // leave the user nothing to choose.
        isShown: () => !!tradeAreas.list?.length,
      }
    : { ...missingTradeAreas(tradeAreas), key: 'tradeAreaList', isRequired: true };
  // `EditHouseDetail` makes its tabs from the titles of these sections, so their order here is
  // also the order of the tabs.
  return [
    {
      title: '楼盘基本信息',
      fields: [
        { ...short, key: 'newHouseName', ...needed('楼盘名称'), isReadOnly: isNameFixed },
        choice('decorationStandard', '装修标准'),
        choice('status', '楼盘状态'),
        { kind: 'number', key: 'salePrice', ...needed('楼盘价格'), unit: '元/m²' },
        { kind: 'date', key: 'startSaleTime', ...needed('开盘时间'), canBeNone: true },
        { kind: 'date', key: 'makingRoomTime', ...needed('交房时间'), canBeNone: true },
        choice('houseKeeperType', '物业类型'),
        { ...short, key: 'developers', ...needed('开发商') },
        { ...short, key: 'newHousePreferential', ...needed('楼盘优惠'), canBeNone: true },
        {
          kind: 'select',
          key: 'subordinateList',
          title: '行政区域',
          isRequired: true,
          options: areas,
          // Hidden if there are no districts, since the select would then have no options.
          isShown: () => areas.length > 0,
        },
        tradeArea,
        { ...address, key: 'newHouseAddress', ...needed('楼盘地址') },
        { ...address, key: 'saleAddress', ...needed('售楼处地址') },
        ...pointFields('请填写楼盘经纬度'),
      ],
    },
    {
      title: '楼盘合同',
      fields: [
        {
          kind: 'checks',
          key: 'contractFileUploadType',
          ...needed('上传协议'),
          options: ['合同图片', '合同PDF', '楼盘进场函'].map((text, value) => ({ value, text })),
        },
        contractPictures('contractFileOne', { ...needed('合同图片'), isShown: hasWay(0) }, 1, 20),
        contractPdf,
        contractPictures('contractFileThree', { ...needed('进场函'), isShown: hasWay(2) }, 3, 20),
        contractPictures('contractFileTwo', { title: '预售许可证' }, 2, 5),
      ],
    },
    {
      title: '楼盘图片',
      fields: [
        pictures('imageone', '区位图', 10, houseId),
        pictures('imagetwo', '总规图', 14, houseId),
        pictures('imagethree', '户型图', 15, houseId),
      ],
    },
    {
      title: '客户规则',
      fields: [
        { kind: 'timeRange', key: 'takeLookStartTime', toKey: 'takeLookEndTime', title: '可带看时间' },
        { ...amount, key: 'advanceReportedTime', ...needed('提前报备时间'), unit: '分钟' },
        { ...short, key: 'reportedNumber', title: '报备完整号码' },
        choice('isDevelopersRechecking', '开发商查重', false),
        { ...amount, key: 'reportedProtectTime', ...needed('报备保护时间'), unit: '小时' },
        { ...amount, key: 'takeLookTime', ...needed('带看保护时间'), unit: '天' },
        { ...amount, key: 'takeLookProtectTime', title: '团购保护时间', unit: '天' },
        { ...long, key: 'confirmRole', title: '客户确认规则' },
      ],
    },
    {
      title: '激励政策',
      fields: [
        {
          ...long,
          key: 'incentivePolicy',
          ...needed('激励政策'),
          // The text is sent trimmed, so spaces alone count as empty.
          check: ({ incentivePolicy }) => !String(incentivePolicy).trim() && '请填写激励政策',
        },
        { kind: 'date', key: 'incentivePolicyEffectiveTime', ...needed('生效日期') },
      ],
    },
    {
      title: '规划信息',
      fields: [
        choice('newHouseType', '建筑类型'),
        choice('propertyFixedYear', '产权年限'),
        { ...short, key: 'plotRatio', ...needed('容积率(%)'), canBeNone: true },
        { ...short, key: 'afforestationRate', ...needed('绿化率(%)'), canBeNone: true },
        { ...short, key: 'planningNumber', ...needed('规划户数'), canBeNone: true },
        { ...short, key: 'planningParkingSpace', ...needed('规划车位'), canBeNone: true },
      ],
    },
    {
      title: '配套信息',
      fields: [
        choice('waterElectricity', '水电燃气'),
        { ...short, key: 'houseKeeperCompany', ...needed('物业公司'), canBeNone: true },
        {
          kind: 'range',
          key: 'houseKeeperPriceStart',
          toKey: 'houseKeeperPriceEnd',
          title: '物业费',
          // Both results are non-empty texts, so the fee is required either way and only the
          // message differs: 请输入物业费 once a start price is entered, 请填写物业费 before that.
          isRequired: ({ houseKeeperPriceStart }) =>
            houseKeeperPriceStart ? '请输入物业费' : '请填写物业费',
          canBeNone: true,
        },
        choice('heatingType', '供暖方式'),
      ],
    },
    {
      title: '角色信息',
      fields: [
        people('caseCourtList', 'R新房案场', 'A240'),
        people('managerList', 'S新房经理', 'A231'),
        people('chiefInspectorList', 'D新房总监', 'A232'),
      ],
    },
  ];
}
