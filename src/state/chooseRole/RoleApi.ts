import { httpRequest } from '@/core/httpRequest';
import type { Role } from './reducer';

export const RoleApi = {
  /** The user's roles by class. */
  getRoles: () =>
    httpRequest<Record<string, Role[] | null> | null>({ url: '/login/getRoleList', isShowLoading: true }),
  /** The session goes on with the token of the answer. */
  changeRole: (params: { role: string }) =>
    httpRequest<{ token?: string } | null | undefined>({ url: '/login/changeRoles', method: 'POST', params }),
};
