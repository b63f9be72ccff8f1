import { notices } from '@/core/notices';
import { runAction } from '@/core/runAction';
import { updateLoginAccount, updateLoginPassword } from '@/data/login/actions';
import { ActionTypes } from '@/store/ActionTypes';
import { fieldSetter } from '@/store/fieldSetter';
import type { AppThunk } from '@/store/types';
import { RegisterApi } from './RegisterApi';

/** ASCII, Chinese and Japanese characters with their punctuation; no emoji. */
const nameText =
  /^[\r\n\u0020-\u007e\u0080-\u009f\u00a0-\u00be\u2000-\u201f\u2022\u2026\u20ac\u2e80-\ua4cf\uf900-\ufaff\ufe30-\ufe4f\uff00-\uffef]*$/;

/** Updates the name, unless it has a character that `nameText` excludes. */
export const updateRegisterName =
  (name: string): AppThunk =>
  (dispatch) => {
    if (nameText.test(name)) dispatch({ type: ActionTypes.UPDATE_REGISTER_NAME, name: name.slice(0, 10) });
  };
export const updateRegisterPhoneNum = (phoneNum: string) => ({
  type: ActionTypes.UPDATE_REGISTER_PHONE_NUM,
  phoneNum: phoneNum.slice(0, 11),
});
export const updateRegitsterVerificationCode = (code: string) => ({
  type: ActionTypes.UPDATE_REGISTER_VERIFICATION_CODE,
  verificationCode: code.slice(0, 6),
});
export const updateRegitsterPwd = (password: string) => ({ type: ActionTypes.UPDATE_REGISTER_PWD, password });
export const updateRegitsterShowPwdStatus = (showPwd: boolean) => ({
  type: ActionTypes.UPDATE_REGISTER_SHOW_PWD_STATUS,
  showPwd,
});
export const updateRegitsterParam = fieldSetter('UPDATE_REGISTER_PARAM');
export const clearRegisterPageData = () => ({ type: ActionTypes.CLEAR_REGISTER_DATA });

export const getVerificationCodeByPhone = (): AppThunk => (_, getState) =>
  runAction({
    request: () => RegisterApi.getVerificationCode({ phone: getState().register.phoneNum }),
    changesNothing: true,
    next: () => notices.toast.show('发送成功，请耐心等待！'),
  });

/** Submits the registration form, then copies its phone number and password to the login form. */
export const registerBtnPressed =
  (accountType: number, onRegistered?: () => void): AppThunk =>
  (dispatch, getState) => {
    const form = getState().register;
    const password = form.password.trim();
    runAction({
      request: () =>
        RegisterApi.accountRegister({
          code: form.verificationCode,
          name: form.name.trim(),
          password,
          phone: form.phoneNum,
          account: form.account,
          birthday: form.birthday,
          certificateNumber: form.idCardSn,
          certificateType: form.idCardType,
          registerType: accountType,
          cityCode: form.company.cityCode ?? null,
          cityCompanyId: form.company.cityCompanyId ?? '',
        }),
      success: '注册成功',
      delay: 1000,
      failure: '注册失败',
      onSuccess: () => {
        dispatch(updateLoginAccount(form.phoneNum));
        dispatch(updateLoginPassword(password));
      },
      next: onRegistered,
    });
  };
