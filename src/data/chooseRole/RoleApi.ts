import { get, post } from '@/core/api';
import type { Role } from './reducer';

export const RoleApi = {
  /** The user's roles by class. */
  getRoles: () => get<Record<string, Role[] | null> | null>('/login/getRoleList'),
  /** The session goes on with the token of the answer. */
  changeRole: (params: { role: string }) =>
    post<{ token?: string } | null | undefined>('/login/changeRoles', params, {
      changes: 'people',
      sets: { role: null },
    }),
};
