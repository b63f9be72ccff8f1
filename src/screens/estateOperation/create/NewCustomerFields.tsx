import { FormFields } from '@/component/forms/FormFields';
import type { Change, FormSchema } from '@/component/forms/fields';
import { NoStoreNotice } from '@/component/NoStoreNotice';
import type { CustomerAddRequest } from '@/data/customer/CustomerApi';
import { RegularUtil } from '@/utils/RegularUtil';

/** A new customer's data, as needed for a report. */
export interface NewCustomer {
  name: string;
  sex: string;
  phone: string;
  /** How keen the customer is to buy, in stars. */
  wishes: number;
}

export const noNewCustomer: NewCustomer = { name: '', sex: '', phone: '', wishes: 0 };

const schema: FormSchema<NewCustomer> = [
  {
    fields: [
      {
        kind: 'text',
        key: 'name',
        title: '客源名称',
        isRequired: true,
        placeholder: '请输入客源名称',
        maxLength: 10,
      },
      { kind: 'radio', key: 'sex', title: '性别', isRequired: true, options: ['男', '女'] },
      { kind: 'phone', key: 'phone', title: '客源电话', isRequired: true, placeholder: '请输入手机号码' },
      { kind: 'stars', key: 'wishes', title: '客户意愿', isRequired: true },
    ],
  },
];

interface NewCustomerFieldsProps {
  customer: NewCustomer;
  onChange: Change<NewCustomer>;
}

/** Form fields for a customer added while creating a report. */
export const NewCustomerFields = ({ customer, onChange }: NewCustomerFieldsProps) => (
  <>
    <NoStoreNotice />
    <FormFields schema={schema} values={customer} onChange={onChange} />
  </>
);

/** Checks for `runAction`: failure conditions with their messages. */
export const newCustomerChecks = ({ name, phone, sex, wishes }: NewCustomer): [boolean, string][] => [
  [!name, '请输入客源名称'],
  [!RegularUtil.checkout_mobliePhone(phone), '请输入正确的手机号码'],
  [!sex, '请选择客源性别'],
  [!wishes, '请选择客户意愿'],
];

/** Request body for the customer. The demand can be added later. */
export const newCustomerRequest = ({ name, phone, sex, wishes }: NewCustomer): CustomerAddRequest => ({
  custom: {
    name,
    sex,
    customerWishes: wishes,
    required: '新房',
    customerTels: [{ tel: phone, telType: '大陆' }],
  },
  customNewHouseDetail: {},
});
