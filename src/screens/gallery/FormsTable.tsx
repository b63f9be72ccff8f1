/*
 * Describes a long estate form as data and lets the form components draw and check it. `table`
 * lists the sections and fields, and each field's `key` names an entry of the `estate` state,
 * which starts as `empty`. Edits come back through `change`, which merges them and passes the new
 * values down again. Saving first asks the form to check itself through its ref, then counts the
 * values that `sentValues` picks from the table and the state.
 */
import { useRef, useState } from 'react';
import { FormFields, type FormHandle } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import type { FormTable } from '@/component/forms/fields';
import { sentValues } from '@/component/forms/rules';
import { SubmitBar } from '@/component/SubmitBar';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/layers/Toast';

/**
 * Used for the fields marked `canBeNone` in the table, whose value may be null as well as text.
 */
type Text = string | null;

/**
 * Serves both as the initial values and as the source of the `Estate` type. The casts are needed
 * because a bare `[]` or `''` would give a type too narrow for photos or null.
 * `contractFileUploadType` starts as [0], so the first kind of contract is ticked and its photo
 * field is visible from the start.
 */
const empty = {
  newHouseName: '',
  decorationStandard: '',
  status: '',
  salePrice: '',
  startSaleTime: '' as Text,
  makingRoomTime: '' as Text,
  houseKeeperType: '',
  developers: '',
  newHousePreferential: '' as Text,
  subordinateList: '',
  tradeAreaList: '',
  newHouseAddress: '',
  saleAddress: '',
  longitude: '',
  latitude: '',
  contractFileUploadType: [0],
  contractFileOne: [] as string[],
  contractFileThree: [] as string[],
  contractFileTwo: [] as string[],
  imageone: [] as string[],
  imagetwo: [] as string[],
  imagethree: [] as string[],
  takeLookStartTime: '',
  takeLookEndTime: '',
  advanceReportedTime: '',
  reportedNumber: '',
  isDevelopersRechecking: '',
  reportedProtectTime: '',
  takeLookTime: '',
  takeLookProtectTime: '',
  confirmRole: '',
  incentivePolicy: '',
  incentivePolicyEffectiveTime: '',
  newHouseType: '',
  propertyFixedYear: '',
  plotRatio: '' as Text,
  afforestationRate: '' as Text,
  planningNumber: '' as Text,
  planningParkingSpace: '' as Text,
  waterElectricity: '',
  houseKeeperCompany: '' as Text,
  houseKeeperPriceStart: '' as Text,
  houseKeeperPriceEnd: '' as Text,
  heatingType: '',
};

/**
 * Derived from the initial values, so a new field needs an entry in `empty` before the table can
 * refer to its key.
 */
type Estate = typeof empty;

/**
 * Meant to be spread into a field. `required('开发商')` gives that title and the message "请填写开发商" as
 * `isRequired`; fields that pass `true` instead supply no message of their own.
 */
const required = (title: string) => ({ title, isRequired: `请填写${title}` });
/**
 * Used twice below: the keys are options of the district field, and each key also yields a trade
 * area field with its list as options.
 */
const tradeAreas: Record<string, string[]> = { 吴中区: ['木渎', '越溪'], 姑苏区: ['观前'] };

/**
 * The order here is the order of the tabs and of the fields. `kind` decides which further
 * properties an entry takes, such as `limit` for photos or `toKey` for the second value of a
 * range.
 */
const table: FormTable<Estate> = [
  {
    title: '楼盘基本信息',
    fields: [
      { kind: 'text', key: 'newHouseName', ...required('楼盘名称'), maxLength: 32 },
      {
        kind: 'select',
        key: 'decorationStandard',
        title: '装修标准',
        isRequired: true,
        options: ['毛坯', '精装'],
      },
      { kind: 'select', key: 'status', title: '楼盘状态', isRequired: true, options: ['待售', '在售'] },
      { kind: 'number', key: 'salePrice', ...required('楼盘价格'), unit: '元/m²' },
      { kind: 'date', key: 'startSaleTime', ...required('开盘时间'), canBeNone: true },
      { kind: 'date', key: 'makingRoomTime', ...required('交房时间'), canBeNone: true },
      {
        kind: 'select',
        key: 'houseKeeperType',
        title: '物业类型',
        isRequired: true,
        options: ['普通住宅', '别墅'],
      },
      { kind: 'text', key: 'developers', ...required('开发商'), maxLength: 32 },
      {
        kind: 'text',
        key: 'newHousePreferential',
        ...required('楼盘优惠'),
        maxLength: 32,
        canBeNone: true,
      },
      {
        kind: 'select',
        key: 'subordinateList',
        title: '行政区域',
        isRequired: true,
        options: [...Object.keys(tradeAreas), '相城区'],
      },
      ...Object.entries(tradeAreas).map(
        ([area, options]) =>
          ({
            kind: 'select',
            key: 'tradeAreaList',
            title: '行政商圈',
            isRequired: true,
            options,
            // These fields share the key `tradeAreaList`, but at most one is shown, since the
            // district can equal only one `area`. For 吴中区 the options are 木渎 and 越溪; 相城区 has no
            // entry in `tradeAreas`, so no trade area field appears.
            isShown: ({ subordinateList }: Estate) => subordinateList === area,
          }) as const,
      ),
      { kind: 'text', key: 'newHouseAddress', ...required('楼盘地址'), maxLength: 50 },
      { kind: 'text', key: 'saleAddress', ...required('售楼处地址'), maxLength: 50 },
      {
        kind: 'link',
        key: 'longitude',
        reads: ['latitude'],
        title: '楼盘经纬度',
        isRequired: true,
        // Without a longitude this returns the empty string itself, so no half-filled label is
        // shown.
        text: ({ longitude, latitude }) => longitude && `经度: ${longitude}\n纬度: ${latitude}`,
        placeholder: '',
        icon: AppImages.estatePosition,
        // Sets both coordinates in a single change, so the text never shows one without the other.
        // They are strings, like the initial values.
        open: (_, change) => change({ longitude: '120.585', latitude: '31.298' }),
      },
    ],
  },
  {
    title: '楼盘合同',
    fields: [
      {
        kind: 'checks',
        key: 'contractFileUploadType',
        ...required('上传协议'),
        options: ['合同图片', '合同PDF', '楼盘进场函'].map((text, value) => ({ value, text })),
      },
      {
        kind: 'photos',
        key: 'contractFileOne',
        ...required('合同图片'),
        limit: 20,
        // The numbers are positions in the options above, because `map` uses the index as the
        // value: 0 is 合同图片. Reordering those options would tie this field to the wrong one.
        isShown: ({ contractFileUploadType }) => contractFileUploadType.includes(0),
      },
      {
        kind: 'photos',
        key: 'contractFileThree',
        ...required('进场函'),
        limit: 20,
        // 2 is 楼盘进场函, the third option. Several options can be ticked, so with [0, 2] both photo
        // fields show; 1 reveals no field here.
        isShown: ({ contractFileUploadType }) => contractFileUploadType.includes(2),
      },
      { kind: 'photos', key: 'contractFileTwo', title: '预售许可证', limit: 5 },
    ],
  },
  {
    title: '楼盘图片',
    fields: [
      { kind: 'photos', key: 'imageone', ...required('区位图'), limit: 5 },
      { kind: 'photos', key: 'imagetwo', ...required('总规图'), limit: 5 },
      { kind: 'photos', key: 'imagethree', ...required('户型图'), limit: 5 },
    ],
  },
  {
    title: '客户规则',
    fields: [
      { kind: 'timeRange', key: 'takeLookStartTime', toKey: 'takeLookEndTime', title: '可带看时间' },
      { kind: 'number', key: 'advanceReportedTime', ...required('提前报备时间'), unit: '分钟' },
      { kind: 'text', key: 'reportedNumber', title: '报备完整号码', maxLength: 32 },
      { kind: 'select', key: 'isDevelopersRechecking', title: '开发商查重', options: ['是', '否'] },
      { kind: 'number', key: 'reportedProtectTime', ...required('报备保护时间'), unit: '小时' },
      { kind: 'number', key: 'takeLookTime', ...required('带看保护时间'), unit: '天' },
      { kind: 'number', key: 'takeLookProtectTime', title: '团购保护时间', unit: '天' },
      { kind: 'area', key: 'confirmRole', title: '客户确认规则', maxLength: 500 },
    ],
  },
  {
    title: '激励政策',
    fields: [
      { kind: 'area', key: 'incentivePolicy', ...required('激励政策'), maxLength: 500 },
      { kind: 'date', key: 'incentivePolicyEffectiveTime', ...required('生效日期') },
    ],
  },
  {
    title: '规划信息',
    fields: [
      { kind: 'select', key: 'newHouseType', title: '建筑类型', isRequired: true, options: ['板楼', '塔楼'] },
      {
        kind: 'select',
        key: 'propertyFixedYear',
        title: '产权年限',
        isRequired: true,
        options: ['40年', '70年'],
      },
      { kind: 'text', key: 'plotRatio', ...required('容积率(%)'), maxLength: 32, canBeNone: true },
      { kind: 'text', key: 'afforestationRate', ...required('绿化率(%)'), maxLength: 32, canBeNone: true },
      { kind: 'text', key: 'planningNumber', ...required('规划户数'), maxLength: 32, canBeNone: true },
      { kind: 'text', key: 'planningParkingSpace', ...required('规划车位'), maxLength: 32, canBeNone: true },
    ],
  },
  {
    title: '配套信息',
    fields: [
      {
        kind: 'select',
        key: 'waterElectricity',
        title: '水电燃气',
        isRequired: true,
        options: ['民用', '商用'],
      },
      { kind: 'text', key: 'houseKeeperCompany', ...required('物业公司'), maxLength: 32, canBeNone: true },
      {
        kind: 'range',
        key: 'houseKeeperPriceStart',
        toKey: 'houseKeeperPriceEnd',
        title: '物业费',
        isRequired: true,
        canBeNone: true,
      },
      {
        kind: 'select',
        key: 'heatingType',
        title: '供暖方式',
        isRequired: true,
        options: ['集中', '自采暖'],
      },
    ],
  },
];

/** A long form, all from its table. */
export default function FormsTable() {
  // Gives `save` access to the form's `check`; null until `FormFields` is mounted.
  const form = useRef<FormHandle>(null);
  const [estate, setEstate] = useState(empty);
  // Merges into the current state, not into the `estate` of this render, so two changes in a row
  // both survive. A change of district also clears the trade area, since the old one may not
  // belong to the new district. That reset is spread last so that it wins, and it happens even if
  // the same district is picked again. For other changes the spread value is false, which adds
  // nothing.
  const change = (changes: Partial<Estate>) =>
    setEstate((current) => ({
      ...current,
      ...changes,
      ...('subordinateList' in changes && { tradeAreaList: '' }),
    }));
  const save = () => {
    // Nothing happens here if the check fails or the ref is still null. The number in the toast is
    // the count of keys returned by `sentValues`, not of all keys in `estate`.
    if (form.current?.check()) Toast.success(`${Object.keys(sentValues(table, estate)).length}项已保存`);
  };
  // A section's title is optional in the table, so a missing one becomes an empty tab title. That
  // keeps one tab per section, in the same order.
  return (
    <FormScroll tabs={table.map(({ title = '' }) => title)} bar={<SubmitBar text="保存" onPress={save} />}>
      <FormFields ref={form} table={table} values={estate} onChange={change} />
    </FormScroll>
  );
}
