import { createSlice } from '@/store/createSlice';

const initialState = {
  account: '',
  password: '',
  showPwd: false,
  /** The consent box of the login form is ticked. */
  isChecked: false,
  pwdInputFoucsed: false,
  accountInputFoucsed: false,
};

export const loginReducer = createSlice(initialState, {
  UPDATE_LOGIN_ACCOUNT: ({ account }) => ({ account }),
  UPDATE_LOGIN_PWD: ({ password }) => ({ password }),
  UPDATE_PRIVACY_CHECK_STATUS: ({ isChecked }) => ({ isChecked }),
  UPDATE_SHOW_PWD_STATUS: ({ showPwd }) => ({ showPwd }),
  UPDATE_LOGIN_PWD_INPUT_FOCUS_STATUS: ({ focused }) => ({ pwdInputFoucsed: focused }),
  UPDATE_LOGIN_ACCOUNT_INPUT_FOCUS_STATUS: ({ focused }) => ({ accountInputFoucsed: focused }),
});
