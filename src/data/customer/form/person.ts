import type { CustomRecord } from '@/data/customer/types';
import { maskPhones } from '@/utils/RegularUtil';

/** A row for an additional phone number. */
export interface StandbyPhone {
  key: number;
  tel: string;
}

/** The customer form's basic information. */
export interface PersonInfo extends Omit<CustomRecord, 'customerTels' | 'required' | 'maintenance'> {
  mobileNumber: string;
  standbyMobiles: StandbyPhone[];
  /** An edited customer's phone numbers as loaded. Masked ones are sent back unchanged. */
  storedPhones: string[];
}

export const emptyPersonInfo: PersonInfo = {
  id: null,
  name: '',
  sex: '',
  mobileNumber: '',
  standbyMobiles: [],
  storedPhones: [],
  customerWishes: 0,
  customerAge: '',
  marriageInfo: '',
  buyAptitude: '',
  customerHouseInfo: '',
  loanRecord: '',
  remark2: '',
  customerSex: null,
  customerTel: '',
  remark: '',
};

export function personOf({ customerTels, ...record }: CustomRecord): PersonInfo {
  const phones = (customerTels ?? []).map(({ tel }) => tel);
  const [mobileNumber = '', ...others] = phones;
  return {
    ...emptyPersonInfo,
    ...record,
    mobileNumber,
    standbyMobiles: others.map((tel, key) => ({ key, tel })),
    storedPhones: [...phones, record.customerTel ?? ''],
  };
}

/** Returns the form's data with newly typed phone numbers masked, as the backend masks them on saving. */
export function withMaskedPhones({ mobileNumber, standbyMobiles, customerTel, ...person }: PersonInfo) {
  const masked = <Phone extends string | null | undefined>(phone: Phone) =>
    person.storedPhones.includes(phone ?? '') ? phone : maskPhones(phone);
  return {
    ...person,
    mobileNumber: masked(mobileNumber),
    standbyMobiles: standbyMobiles.map(({ key, tel }) => ({ key, tel: masked(tel) })),
    customerTel: masked(customerTel),
  };
}

/** The customer fields to send. None is optional, so that none is forgotten. */
type SentRecord = {
  [Name in keyof Required<Omit<CustomRecord, 'createTime' | 'takeLookCount'>>]: CustomRecord[Name];
};

export const recordOf = (person: PersonInfo): SentRecord => ({
  id: person.id,
  name: person.name,
  sex: person.sex,
  customerWishes: person.customerWishes,
  customerTels: [person.mobileNumber, ...person.standbyMobiles.map(({ tel }) => tel)]
    .filter(Boolean)
    .map((tel) => ({ tel, telType: '大陆' })),
  required: '新房',
  maintenance: '',
  customerAge: person.customerAge,
  marriageInfo: person.marriageInfo,
  buyAptitude: person.buyAptitude,
  customerHouseInfo: person.customerHouseInfo,
  loanRecord: person.loanRecord,
  remark2: person.remark2,
  customerSex: person.customerSex,
  customerTel: person.customerTel,
  remark: person.remark,
});
