export interface CustomerListItem {
  id: string;
  name: string;
  /** One to three stars. */
  customerWishes?: number | null;
  maintenance?: string | null;
  dealTrade?: boolean | number | null;
  dealRent?: boolean | number | null;
  dealNew?: boolean | number | null;
  required: CustomerBudget[];
  followUpData?: string | null;
  createTime?: string | null;
  takeLookCount?: number | null;
  /** Whether `tel` is the full number. If not, it is requested when the user calls. */
  noShow?: boolean | number | null;
  tel?: string | null;
}

/** The down payment that a customer can make, in 万. */
export interface CustomerBudget {
  firstPayBudgetFrom?: number | string | null;
  firstPayBudgetTo?: number | string | null;
}

export interface CustomerFollowRecord {
  id: string;
  time: string;
  userName?: string | null;
  memo: string;
}

export interface CustomerPhone {
  tel: string;
  telType?: string;
}

/** A customer's personal data. */
export interface CustomRecord {
  id?: string | null;
  name?: string;
  sex?: string;
  customerWishes?: number;
  /** The main number, then the others. */
  customerTels?: CustomerPhone[];
  required?: string | null;
  maintenance?: string | null;
  customerAge?: string | null;
  /** Marital status and children: two labels joined by ",". */
  marriageInfo?: string | null;
  buyAptitude?: number | '' | null;
  customerHouseInfo?: string | null;
  loanRecord?: string | null;
  /** The name of another contact, whose sex and number are `customerSex` and `customerTel`. */
  remark2?: string | null;
  customerSex?: string | null;
  customerTel?: string | null;
  remark?: string | null;
  createTime?: string | null;
  takeLookCount?: number | null;
}

/**
 * The new home a customer wants. Budgets are in 万, areas in square metres. The fields from
 * `houseCheckoutType` to `paymentMode` are codes.
 */
export interface CustomerDemand {
  id?: string | null;
  customerId?: string;
  cityId?: string | number;
  cityCode?: string;
  cityName?: string;
  firstPayBudgetFrom?: string | number | null;
  firstPayBudgetTo?: string | number | null;
  totalBudgetFrom?: string | number | null;
  totalBudgetTo?: string | number | null;
  squareFrom?: string | number | null;
  squareTo?: string | number | null;
  roomsFrom?: string | number | null;
  roomsTo?: string | number | null;
  houseCheckoutType?: number | string | null;
  propertyType?: number | string | null;
  propertyPurpose?: number | string | null;
  paymentMode?: number | string | null;
  /** Labels joined by ",", as in `face` and `floor`. */
  decoration?: string | null;
  face?: string | null;
  floor?: string | null;
  /** Ids and names of the trade areas, joined by "," in the same order. */
  tradeId?: string | null;
  tradeInfo?: string | null;
  wantBuilding?: string | null;
  estateId?: string | null;
}

export interface CustomerRole {
  photo?: string | null;
  name?: string | null;
  roleName?: string | null;
  storeName?: string | null;
  tel?: string | null;
}

/** What the user may do with the customer: 1 if allowed. */
interface CustomerMenu {
  baseInfoMenu?: number;
  requiredMenu?: number;
  /** 1: the shown number can be dialled directly. */
  privatePhoneMenu?: number;
}

export interface CustomerDetailInfo {
  custom?: CustomRecord;
  customNewHouseDetail?: CustomerDemand;
  menu?: CustomerMenu;
  customerRoleList?: CustomerRole[];
}
