/*
 * Lists the roles an account can switch to and carries out the switch. A switch changes the
 * account first, then starts a session and links its token to the former one.
 */
import { ApiError, type EndpointTable } from '../endpoint.ts';
import { grantsOf } from '../grants.ts';
import { roleClasses } from '../roles.ts';
import { startSession } from './account.ts';

/**
 * Roles marked as coming are listed for everyone but disabled. Classes left without a role are
 * dropped.
 */
export const roleEndpoints: EndpointTable = {
  'GET /login/getRoleList': ({ account }) =>
    Object.fromEntries(
      Object.entries(roleClasses)
        .map(([name, roles]) => [
          name,
          roles
            .filter(({ roleCode, isComing }) => isComing || account.roles.includes(roleCode))
            .map(({ roleCode, roleName, isComing = false }) => ({ roleCode, roleName, disbales: isComing })),
        ])
        .filter(([, roles]) => roles?.length),
    ),
  /** The new role gets a new token. */
  'POST /login/changeRoles': ({ records, account, token, body }) => {
    if (!account.roles.includes(body.role)) throw new ApiError('您没有该角色');
    account.role = body.role;
    // Must follow the new role, as the grants are worked out from the account.
    account.grants = grantsOf(account);
    const next = startSession(records, account);
    // The key is the new token and the value the one it follows.
    records.formerTokens.set(next, token);
    return { token: next };
  },
};
