import { sliceReducer } from '@/store/sliceReducer';

const initialState = {
  account: '',
  password: '',
  showPwd: false,
  /** Whether the login form's consent box is ticked. */
  isChecked: false,
  pwdInputFoucsed: false,
  accountInputFoucsed: false,
};

export const loginReducer = sliceReducer(initialState, {
  UPDATE_LOGIN_ACCOUNT: ['account'],
  UPDATE_LOGIN_PWD: ['password'],
  UPDATE_PRIVACY_CHECK_STATUS: ['isChecked'],
  UPDATE_SHOW_PWD_STATUS: ['showPwd'],
  UPDATE_LOGIN_PWD_INPUT_FOCUS_STATUS: ({ focused }: { focused: boolean }) => ({ pwdInputFoucsed: focused }),
  UPDATE_LOGIN_ACCOUNT_INPUT_FOCUS_STATUS: ({ focused }: { focused: boolean }) => ({
    accountInputFoucsed: focused,
  }),
});
