import type { CompanyInfo } from '@/core/AppStorage';
import { sliceReducer } from '@/store/sliceReducer';

export interface RegisterState {
  name: string;
  phoneNum: string;
  password: string;
  showPwd: boolean;
  verificationCode: string;
  /** The login name of a platform account. */
  account: string;
  /** A date without leading zeros, such as 1990-1-5. */
  birthday: string | null;
  /** 1 identity card, 0 none. */
  idCardType: number;
  idCardSn: string;
  /** The platform company whose code the user has scanned. */
  company: CompanyInfo & { cityCode?: string };
}

const initialState: RegisterState = {
  name: '',
  phoneNum: '',
  password: '',
  showPwd: false,
  verificationCode: '',
  account: '',
  birthday: null,
  idCardType: 1,
  idCardSn: '',
  company: {},
};

export const registerReducer = sliceReducer(initialState, {
  UPDATE_REGISTER_NAME: ['name'],
  UPDATE_REGISTER_PHONE_NUM: ['phoneNum'],
  UPDATE_REGISTER_PWD: ['password'],
  UPDATE_REGISTER_SHOW_PWD_STATUS: ['showPwd'],
  UPDATE_REGISTER_VERIFICATION_CODE: ['verificationCode'],
  UPDATE_REGISTER_PARAM: { key: 'paraKey', value: 'paraValue' },
  CLEAR_REGISTER_DATA: () => initialState,
});
