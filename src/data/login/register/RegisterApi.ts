import { post } from '@/core/api';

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
    post<unknown>('/login/register/v108', params, {
      noToken: true,
      changes: 'people',
      sets: { account: 'phone' },
    }),
  getVerificationCode: (params: { phone: string }, headers?: { sign: string; t: string }) =>
    post<unknown>('/login/getPhoneCode', params, { headers, noToken: true }),
};
