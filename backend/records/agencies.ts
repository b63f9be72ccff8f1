/**
 * Creates the agencies that the backend starts with. Both lists number their entries and pass them
 * to `createAgency`, which lays generated values over the blank defaults, and the given facts over
 * both. Numbers run from 1 to 4 in the first list and start at 5 in the second, so ids don't
 * collide.
 */
interface AgencyAccount {
  bankCode: string;
  bankName: string;
  bankNumber: string;
  isDefault: boolean;
}

/** An agency that sells estates for their developers. */
export interface Agency {
  id: string;
  name: string;
  isValid: boolean;
  /** Whether the agency has signed with the developers itself. */
  isDirect: boolean;
  creditCode: string;
  invoiceHead: string;
  taxNumber: string;
  address: string;
  contactName: string;
  contactPhone: string;
  remarks: string;
  accounts: AgencyAccount[];
}

const blank: Agency = {
  id: '',
  name: '',
  isValid: true,
  isDirect: false,
  creditCode: '',
  invoiceHead: '',
  taxNumber: '',
  address: '',
  contactName: '',
  contactPhone: '',
  remarks: '',
  accounts: [],
};

/**
 * The same object as the defaults of `createAgency`, so changing it would also change agencies
 * created later.
 */
export const noAgency = blank;

/**
 * The facts are spread last and win: the further agencies pass an empty `accounts` list, which
 * replaces the generated bank account. Number 3 is direct, as it's odd, and its address has the
 * house number 48.
 */
function createAgency(number: number, facts: Partial<Agency> & { name: string }): Agency {
  const code = `91320500MA3Q${String(number).padStart(4, '0')}7D`;
  const bankName = `苏州${facts.name}有限公司`;
  return {
    ...blank,
    id: `agency-${number}`,
    isDirect: number % 2 === 1,
    creditCode: code,
    invoiceHead: bankName,
    taxNumber: code,
    address: `工业园区星湖街${number * 16}号`,
    accounts: [
      {
        bankCode: '苏州银行湖西支行',
        bankName,
        bankNumber: `62280005${String(number).padStart(11, '0')}`,
        isDefault: true,
      },
    ],
    ...facts,
  };
}

export const createAgencies = (): Agency[] =>
  [
    {
      name: '拾光营销策划',
      contactName: '沈知秋',
      contactPhone: '13700000001',
      remarks: '工作日 9:00-18:00 可联系，周末请提前一天预约。',
    },
    { name: '筑见代理', contactName: '方亦凡', contactPhone: '13700000002' },
    { name: '同屿地产顾问', contactName: '陆书瑶', contactPhone: '13700000003' },
    { name: '青禾新房联盟', contactName: '江月明' },
  ].map((facts, index) => createAgency(index + 1, facts));

/** Agencies without published estates. */
export const createFurtherAgencies = (): Agency[] =>
  [
    '望野营销',
    '半山地产顾问',
    '知行代理',
    '云栖新房',
    '朗润策划',
    '清渠营销',
    '一苇代理',
    '南浔置业顾问',
  ].map((name, index) => createAgency(index + 5, { name, isValid: index !== 2, accounts: [] }));
