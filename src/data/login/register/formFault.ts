/*
 * Looks for what is wrong with the registration form and gives the text of the first fault, or
 * undefined if there is none. `isFilled` asks only whether the required fields hold something, so
 * a filled form can still have a fault, such as a five-digit code. Both look at the account and
 * document fields only when `isPlatform` is set.
 */
import { RegularUtil } from '@/utils/RegularUtil';
import type { RegisterState } from './reducer';

/**
 * Sets a lower limit only; `isPassword` adds the upper one, so a password has 8 to 16 characters.
 */
const isPlainText = (text: string, minLength: number) =>
  RegularUtil.NumberOrENRegular(text) && text.length >= minLength;

export const isPassword = (text: string) => isPlainText(text, 8) && text.length <= 16;
export const isSmsCode = (text: string) => /^\d{6}$/.test(text);

/**
 * The order decides which text appears: each field is tested for being empty before its format.
 */
export function formFault(form: RegisterState, isPlatform: boolean, isAgreed: boolean) {
  if (!form.name.trim()) return '请填写姓名';
  if (!form.phoneNum) return '请填写手机号';
  if (!RegularUtil.checkout_mobliePhone(form.phoneNum)) return '请输入正确的手机号！';
  if (isPlatform) {
    if (!form.account) return '请填写账号';
    // Type 0 means no document, so it counts as not chosen.
    if (!form.idCardType) return '请选择证件类型';
    if (!form.idCardSn) return '请填写证件号';
    if (!isPlainText(form.idCardSn, 18)) return '证件号格式不正确';
  }
  if (!form.password.trim()) return '请填写密码';
  if (!isPassword(form.password.trim())) return '密码格式不正确';
  if (!form.verificationCode) return '请填写验证码';
  if (!isSmsCode(form.verificationCode)) return '验证码格式不正确';
  if (!isAgreed) return '请阅读并同意隐私政策与用户协议';
  return undefined;
}

export const isFilled = (form: RegisterState, isPlatform: boolean) =>
  !!(form.name.trim() && form.phoneNum && form.password.trim() && form.verificationCode) &&
  (!isPlatform || !!(form.account && form.idCardType && form.idCardSn));
