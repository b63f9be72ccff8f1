import { get, post } from '@/core/api';
import type { Role } from './reducer';

export const RoleApi = {
  /** The roles to choose from, keyed by the name of their group. */
  getRoles: () => get<Record<string, Role[] | null> | null>('/login/getRoleList'),
  /** The session continues with the token in the response. */
  changeRole: (params: { role: string }) =>
    post<{ token?: string } | null | undefined>('/login/changeRoles', params, {
      changes: 'people',
      sets: { role: null },
    }),
};
