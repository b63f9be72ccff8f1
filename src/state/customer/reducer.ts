import type { CustomerDemand, CustomRecord } from '@/state/customerList/types';
import { createSlice } from '@/store/createSlice';

/** The basic information as the form holds it. An edited customer's own fields stay beside it. */
export interface PersonInfo extends CustomRecord {
  mobileNumber: string;
  /** The other numbers by the position of their rows. */
  standbyMobiles: (string | undefined)[];
  /** One entry for each row of another number. */
  standbyTex: { key: number }[];
  buyAptitudeName: string;
}

export interface TradeAreaRow {
  key: number;
  /** The names of the district and the trade area joined by ",", or an empty list. */
  value: string | [];
  /** Their ids. */
  id: [string | number, string | number] | '';
}

/** The demand as the form holds it: kinds are labels, and several choices are lists of keys. */
export interface CustomDemandForm
  extends Omit<CustomerDemand, 'decoration' | 'face' | 'floor' | 'id' | 'customerId'> {
  id: string;
  customerId: string;
  decoration: number[] | '';
  face: number[] | '';
  floor: number[] | '';
  decorationName: string;
  faceName: string;
  floorName: string;
  tradeArr: TradeAreaRow[];
}

export interface CustomerState {
  personInfo: PersonInfo;
  customDemand: CustomDemandForm;
  /** 1 while the button of that step can be pressed. */
  save_infoBtn_status: 0 | 1;
  save_demandBtn_status: 0 | 1;
}

export const emptyPersonInfo: PersonInfo = {
  name: '',
  mobileNumber: '',
  standbyMobiles: [],
  standbyTex: [],
  customerAge: '',
  marriageInfo: '',
  buyAptitude: '',
  buyAptitudeName: '',
  customerHouseInfo: '',
  loanRecord: '',
  remark2: '',
  customerTel: '',
  remark: '',
};

export const emptyCustomDemand: CustomDemandForm = {
  id: '',
  cityId: '',
  cityName: '',
  customerId: '',
  firstPayBudgetFrom: '',
  firstPayBudgetTo: '',
  totalBudgetFrom: '',
  totalBudgetTo: '',
  squareFrom: '',
  squareTo: '',
  roomsFrom: '',
  roomsTo: '',
  houseCheckoutType: '',
  propertyType: '',
  propertyPurpose: '',
  paymentMode: '',
  decoration: '',
  decorationName: '',
  face: '',
  faceName: '',
  floor: '',
  floorName: '',
  tradeId: '',
  tradeInfo: '',
  tradeArr: [{ key: 0, value: [], id: '' }],
  wantBuilding: '',
  estateId: '',
};

const initialState: CustomerState = {
  personInfo: emptyPersonInfo,
  customDemand: emptyCustomDemand,
  save_infoBtn_status: 0,
  save_demandBtn_status: 0,
};

export const customerReducer = createSlice<CustomerState>(initialState, {
  CUSTOMER_BASICINFO: ({ personInfo }) => ({ personInfo }),
  CUSTOMER_DEMANDINFO: ({ customDemand }) => ({ customDemand }),
  CUSTOMER_RESETINFO: () => initialState,
  CUSTOMER_UPDATE_COMMIT_NEXTBTNSTATUS: (action) => ({ save_infoBtn_status: action.save_infoBtn_status }),
  CUSTOMER_UPDATE_COMMIT_DEMANDBTNSTATUS: (action) => ({
    save_demandBtn_status: action.save_demandBtn_status,
  }),
});
