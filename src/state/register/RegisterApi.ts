/*
 * Sends the registration and the request for a phone code, both without a token because they serve
 * somebody who has not signed in yet.
 */
import { httpRequest } from '@/core/httpRequest';

interface Registration {
  code: string;
  name: string;
  password: string;
  phone: string;
  account: string;
  birthday: string | null;
  certificateNumber: string;
  certificateType: number;
  /** 1 agent, 2 platform */
  registerType: number;
  cityCode: string | null;
  cityCompanyId: string;
}

export const RegisterApi = {
  accountRegister: (params: Registration) =>
    httpRequest<unknown>({ url: '/login/register/v108', method: 'POST', params, noToken: true }),
  // The headers may be left out, but sign and t have to come as a pair.
  getVerificationCode: (params: { phone: string }, headers?: { sign: string; t: string }) =>
    httpRequest<unknown>({ url: '/login/getPhoneCode', method: 'POST', params, headers, noToken: true }),
};
