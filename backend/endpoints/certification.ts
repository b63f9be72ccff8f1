/*
 * Takes a user through two steps, first certifying the identity and then joining a store.
 * `account.certification` carries the state between them: status 2 means certified, 3 means
 * refused and open to resubmission, and `toBindStore` tells whether a store may still be chosen.
 */
import type { Account } from '../accounts.ts';
import { ApiError, type Call, type EndpointTable } from '../endpoint.ts';
import { partnerStatus } from '../records/companies.ts';
import { dateTime } from '../time.ts';
import { findStore } from './companies.ts';

const PERSON_FIELDS = ['userName', 'identityNum', 'identityFront', 'identityBack'] as const;

/** Certifies the person at once, unless the identity card number is invalid. */
function certify({ account, body }: Call) {
  if (body.userId !== account.userId) throw new ApiError('只能认证本人身份');
  if (PERSON_FIELDS.some((field) => !body[field])) throw new ApiError('身份信息不完整');
  const { certification } = account;
  for (const field of PERSON_FIELDS) certification[field] = body[field];
  // Checks only the form: 17 digits, then a digit or an X in either case. The submitted fields are
  // kept even if this gives 3.
  certification.status = /^\d{17}[\dX]$/i.test(body.identityNum) ? 2 : 3;
  return { status: certification.status };
}

/**
 * Checks nothing itself, so the caller must have verified store and certification. Clearing
 * `toBindStore` makes a second attempt fail.
 */
function bindStore(account: Account, storeId: string) {
  account.storeId = storeId;
  account.joinedStoreAt = dateTime(Date.now());
  account.certification.toBindStore = false;
  account.grants.delete('openStoreCertificationModal');
}

/** Certifying one's identity and joining a store. */
export const certificationEndpoints: EndpointTable = {
  'POST /login/saveCertification': (call) => {
    if (call.account.certification.status === 2) throw new ApiError('您已完成实名认证');
    return certify(call);
  },
  'PUT /login/updateCertification': (call) => {
    const { id, status } = call.account.certification;
    // An update must name the caller's own certification and is possible only after a refusal.
    if (call.body.id !== id || status !== 3) throw new ApiError('没有可以重新提交的认证');
    return certify(call);
  },
  'POST /management/certifiedStore': ({ records, account, body }) => {
    const store = findStore({ records }, body.storeId);
    if (store.status !== partnerStatus.passed) throw new ApiError('门店尚未通过审核');
    const { status, toBindStore } = account.certification;
    if (status !== 2) throw new ApiError('未进行实名认证，请先实名');
    if (!toBindStore) throw new ApiError('您已绑定门店，更换请联系客服');
    if (body.legalPersonName !== store.company.legalPerson) throw new ApiError('法人姓名与门店登记信息不符');
    bindStore(account, store.id);
  },
};
