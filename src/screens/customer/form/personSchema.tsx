/*
 * Describes the form for a customer's personal details in two groups, the basic ones and further
 * optional ones. Both phone fields share one validity rule, which reads the numbers already stored
 * from the same form object. The main and standby numbers are edited, checked and summarised as a
 * single field.
 */
import type { FormSchema } from '@/component/forms/fields';
import type { PersonInfo } from '@/data/customer/form/person';
import { RegularUtil } from '@/utils/RegularUtil';
import { SELECTLIST, WHEELLIST } from '@/utils/selectLists';
import { PhoneRows } from './PhoneRows';

/** Whether a typed phone number is invalid. Loaded ones may be masked, so they count as valid. */
const isWrong = (phone: string | null | undefined, { storedPhones }: PersonInfo) =>
  !!phone && !storedPhones.includes(phone) && !RegularUtil.checkout_mobliePhone(phone);

/**
 * Shared by the radio fields for the customer and for the second contact.
 */
const sexes = SELECTLIST.sex;
/**
 * The stored value is the text's position, starting at 0. Inserting or reordering texts would
 * therefore change what an already stored number stands for.
 */
const aptitudes = SELECTLIST.buyAptitude.map((text, value) => ({ text, value }));

export const personSchema: FormSchema<PersonInfo> = [
  {
    title: '基本信息',
    fields: [
      {
        kind: 'text',
        key: 'name',
        title: '姓名',
        isRequired: true,
        placeholder: '请输入姓名',
        maxLength: 10,
      },
      { kind: 'radio', key: 'sex', title: '性别', isRequired: true, options: sexes },
      {
        kind: 'custom',
        key: 'mobileNumber',
        dependsOn: ['standbyMobiles'],
        title: '手机号码',
        isRequired: true,
        // One bad number among the main and standby ones is enough to flag the whole field. Empty
        // numbers pass this check.
        check: (person) =>
          [person.mobileNumber, ...person.standbyMobiles.map(({ tel }) => tel)].some((phone) =>
            isWrong(phone, person),
          ) && '请输入正确的手机号码',
        // Main number first, then the standby ones in their order.
        describe: ({ mobileNumber, standbyMobiles }) => ({
          text: [mobileNumber, ...standbyMobiles.map(({ tel }) => tel)].join('、'),
        }),
        // `change` is handed over as it is, so `PhoneRows` reports its edits as form properties.
        render: ({ mobileNumber, standbyMobiles }, change) => (
          <PhoneRows mobileNumber={mobileNumber} standbyMobiles={standbyMobiles} onChange={change} />
        ),
      },
      { kind: 'stars', key: 'customerWishes', title: '客户意愿', isRequired: true },
    ],
  },
  {
    title: '更多信息',
    fields: [
      { kind: 'select', key: 'customerAge', title: '客户年龄', options: SELECTLIST.customerAge },
      { kind: 'wheels', key: 'marriageInfo', title: '婚姻状况', wheels: WHEELLIST.marriageInfo },
      { kind: 'select', key: 'buyAptitude', title: '购房资格', options: aptitudes },
      { kind: 'wheels', key: 'customerHouseInfo', title: '名下房产', wheels: WHEELLIST.customerHouseInfo },
      { kind: 'select', key: 'loanRecord', title: '贷款记录', options: SELECTLIST.loanRecord },
      { kind: 'text', key: 'remark2', title: '备用联系人', placeholder: '请输入姓名', maxLength: 10 },
      { kind: 'radio', key: 'customerSex', title: '性别', options: sexes },
      {
        kind: 'phone',
        key: 'customerTel',
        title: '电话号码',
        placeholder: '请输入手机号',
        // An empty number passes, as this field is optional.
        check: (person) => isWrong(person.customerTel, person) && '请输入正确的电话号码',
      },
      { kind: 'area', key: 'remark', title: '备注', maxLength: 20 },
    ],
  },
];
