/*
 * Lists companies and stores, reviews them, and assigns their owners and specialists. Most
 * endpoints are wrapped in `managed`, which demands the general grant, and sensitive actions
 * demand a further one inside. Ids are resolved by `findCompany` and `findStore`, which throw, so
 * later steps work on live records and change them in place. Companies and stores share `listed`,
 * `review` and `handOver`, which treat both as partners.
 */
import { type AuthorityKey, roleMap } from '../../src/utils/authority.ts';
import type { Account } from '../accounts.ts';
import {
  codeOf,
  companyDetail,
  companyRow,
  hasAreas,
  invoicingList,
  publicStore,
  storeDetail,
  storeRow,
} from '../companyResponses.ts';
import { changeOwner, joinFirstStore, notifyOfPosts } from '../departures.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { holdersOf } from '../grants.ts';
import { provinceCities } from '../provinces.ts';
import {
  type Company,
  changeSpecialist,
  isSpecialist,
  type Partner,
  partnerStatus,
  reject,
} from '../records/companies.ts';
import { deleteTaskMessages, notify } from '../records/messages.ts';
import type { Store } from '../records/stores.ts';
import { type Region, regions } from '../regions.ts';

export function findCompany({ records }: Call, id: unknown): Company {
  const company = records.companies.find((entry) => entry.id === id);
  if (!company) throw new ApiError('公司不存在');
  return company;
}

/**
 * Needs only `records`, so callers such as the certification endpoints can use it without passing
 * a whole call.
 */
export function findStore({ records }: Pick<Call, 'records'>, id: unknown): Store {
  const store = records.stores.find((entry) => entry.id === id);
  if (!store) throw new ApiError('门店不存在');
  return store;
}

/** An endpoint only for users who manage companies and stores. */
const managed = (answer: (call: Call) => unknown) => (call: Call) => {
  // Runs on each request and before `answer`, so a caller without the grant never reaches the
  // lookups and learns nothing about which ids exist.
  requireGrant(call, 'shopManagerBtn');
  return answer(call);
};

/** Whether a filter is missing or empty, so that everything matches. */
const isOpen = (filter: unknown) => filter === undefined || filter === null || filter === '';

/**
 * Filters by exact status and by keyword, which may occur in the given texts or in the
 * specialist's name or phone number. The keyword is case-sensitive.
 */
function listed<Kind extends Partner>(
  partners: Kind[],
  { keyword, status }: Call['body'],
  textsOf: (partner: Kind) => string[],
) {
  // `filter` returns a new array, so sorting by latest change doesn't reorder the records.
  return partners
    .filter(
      (partner) =>
        (isOpen(status) || partner.status === status) &&
        (isOpen(keyword) ||
          [...textsOf(partner), partner.specialist?.name, partner.specialist?.phone].some((text) =>
            text?.includes(keyword),
          )),
    )
    .sort((a, b) => b.changedAt - a.changedAt);
}

const companyList = ({ records, body }: Call) =>
  paginate(
    listed(records.companies, body, ({ name, legalPerson, address }) => [name, legalPerson, address]),
    body,
    (company) => companyRow(records, company),
  );

/**
 * `companyId` narrows the list to one company before the other filters apply. The keyword also
 * finds a store through its company's name or legal person.
 */
const storeList = ({ records, body }: Call) =>
  paginate(
    listed(
      records.stores.filter(({ company }) => isOpen(body.companyId) || company.id === body.companyId),
      body,
      ({ name, company, address }) => [name, company.name, company.legalPerson, address],
    ),
    body,
    storeRow,
  );

/** Passes or rejects a pending company or store. */
function review(call: Call, partner: Company | Store, [toPass, toReject]: [AuthorityKey, AuthorityKey]) {
  const { status, reason } = call.body;
  // Rules out other values first, because everything below treats a status that isn't `passed` as
  // a rejection.
  if (status !== partnerStatus.passed && status !== partnerStatus.rejected)
    throw new ApiError('审核状态不正确');
  const isPassing = status === partnerStatus.passed;
  // Passing and rejecting need different grants, so the check has to wait until the direction is
  // known.
  requireGrant(call, isPassing ? toPass : toReject);
  // Only a pending partner can be reviewed. If two reviewers act on the same one, the second gets
  // this error instead of overturning the first decision.
  if (partner.status !== partnerStatus.pending) throw new ApiError('已被审核，请勿重复操作');
  if (!isPassing && !reason?.trim()) throw new ApiError('请填写驳回原因');
  // All checks are done by now, so a refused review leaves the partner unchanged.
  if (isPassing) Object.assign(partner, { status, changedAt: Date.now() });
  else reject(partner, reason, Date.now());
  const outcome = isPassing ? '审核通过' : `被驳回，原因：${reason}`;
  const { records } = call;
  // Going through the accounts yields each person once, so someone who is both author and
  // specialist gets a single message.
  const concerned = records.accounts.filter(
    (account) => account === partner.author || account === partner.specialist,
  );
  // If author and specialist are both missing, notifies those who can assign a specialist.
  const to = concerned.length > 0 ? concerned : holdersOf(records, 'companyChangeOutCanal');
  deleteTaskMessages(records, partner.id);
  notify(records, to, {
    about: 'system',
    title: isPassing ? '合作方审核通过' : '合作方被驳回',
    content: `${partner.name}${outcome}。`,
  });
}

function reviewStore(call: Call) {
  const store = findStore(call, call.body.storeId);
  // The first grant is for passing and the second for rejecting, as `review` expects.
  review(call, store, ['storeDetailPassBtn', 'storeDetailRejectedBtn']);
  // Runs only if `review` didn't throw, but after a rejection as well as after a pass.
  joinFirstStore(call.records, store.company);
}

/** Store owners without a company, and the requested company's present owner. */
const ownerCandidates = ({ records, body }: Call) =>
  records.accounts.filter(
    (account) =>
      account.role === roleMap.shopKeeper &&
      !records.companies.some(({ id, owner }) => owner === account && id !== body.companyId),
  );

function bindOwner(call: Call) {
  requireGrant(call, 'companyBindExecutiveBtn');
  const company = findCompany(call, call.body.companyId);
  // Searches the candidates instead of all accounts, which refuses people with another role and
  // owners of another company. Only the first of `userIds` is used.
  const owner = ownerCandidates(call).find(({ userId }) => userId === call.body.userIds?.[0]);
  if (!owner) throw new ApiError('该人员不能绑定为店东');
  // The present owner is among the candidates, so this case needs its own check. If A owns company
  // 1, binding A to it again fails here, while binding A to company 2 already fails above.
  if (owner === company.owner) throw new ApiError('与当前店东相同');
  changeOwner(call.records, company, owner);
}

const specialists = ({ records, body }: Call) => {
  // Accounts hold a city company and no city code, so the code is first translated into the ids of
  // its city companies.
  const companies = new Set(
    records.cityCompanies.filter(({ cityCode }) => cityCode === body.cityCode).map(({ id }) => id),
  );
  // City and search text must both fit, and an empty one fits everybody. Both sides are put in
  // upper case, so the case of a name or code doesn't matter.
  const fits = (account: Account) =>
    isSpecialist(account) &&
    (isOpen(body.cityCode) || companies.has(account.cityCompanyId)) &&
    (isOpen(body.search) ||
      [account.name, account.phone, codeOf(account)].some((text) =>
        text.toUpperCase().includes(body.search.toUpperCase()),
      ));
  return paginate(records.accounts.filter(fits), body, (account) => ({
    id: account.userId,
    name: account.name,
    phone: account.phone,
    systemNum: codeOf(account),
  }));
};

/** Assigns a specialist to companies or stores. Skips any that already have this specialist. */
function handOver(call: Call, partners: (Company | Store)[], userId: unknown, grant: AuthorityKey) {
  requireGrant(call, grant);
  const { records, account } = call;
  const specialist = records.accounts.find((entry) => entry.userId === userId);
  if (!specialist || !isSpecialist(specialist)) throw new ApiError('外渠人员不存在');
  // With store A already held by X and store B held by Y, handing both to X changes only B.
  // Handing over A alone leaves nothing to change and throws, as does an empty list.
  const changing = partners.filter((partner) => partner.specialist !== specialist);
  if (changing.length === 0) throw new ApiError('与当前外渠相同');
  // Notes the former specialists now, because the loop below overwrites them.
  const posts = changing.map(({ name, specialist: former }) => ({ name, former }));
  notifyOfPosts(records, '外渠', posts, specialist);
  for (const partner of changing) changeSpecialist(partner, specialist, account);
}

/**
 * Resolves all ids before `handOver` starts, so one unknown id stops the request before any
 * company has changed.
 */
const handOverCompanies = (call: Call, ids: unknown[] = []) =>
  handOver(
    call,
    ids.map((id) => findCompany(call, id)),
    call.body.userId,
    'companyChangeOutCanal',
  );

/**
 * The GET endpoint passes the user id from its query, and the POST endpoint relies on the default
 * from the body. As with companies, one unknown id stops the whole request.
 */
const handOverStores = (call: Call, ids: unknown[] = [], userId = call.body.userId) =>
  handOver(
    call,
    ids.map((id) => findStore(call, id)),
    userId,
    'storeChangeChannelSpecialistBtn',
  );

const tradeAreaRow = ({ value, label }: Region) => ({ id: value, name: label });

/** Lists a city's districts, or for Kunshan (昆山) its trade areas. */
function subordinates({ body }: Call) {
  // A city missing from `regions` gives an empty list instead of an error.
  const districts = regions[body.cityCode] ?? [];
  // `show` tells the caller which kind of list it got. True comes with districts, whose ids
  // `getTradeAreaList` accepts as `cityAreaCode`. False comes with the trade areas of all
  // districts joined: D1 with a and b and D2 with c give a, b, c.
  return hasAreas(body.cityCode)
    ? { show: true, list: districts.map(({ value, label }) => ({ id: value, name: label, areaCode: value })) }
    : { show: false, list: districts.flatMap(({ children }) => children.map(tradeAreaRow)) };
}

/** Throws if another company or store has the name. */
export const checkName = (
  others: { id: string; name: string }[],
  id: unknown,
  name: string,
  message: string,
) => {
  // The entry with the same id is skipped, so a form can keep its own name. Spaces around the new
  // name are ignored, but the stored names are compared as they are. A missing name matches
  // nothing here.
  if (others.some((other) => other.id !== id && other.name === name?.trim())) throw new ApiError(message);
};

/** Managing companies and stores. `partnerForms.ts` saves their forms. */
export const companyEndpoints: EndpointTable = {
  'POST /management/getCompanyList': managed(companyList),
  'POST /management/getCompanyDetail': managed((call) =>
    companyDetail(call.records, findCompany(call, call.body.companyId)),
  ),
  'POST /management/getCompanyInvoicingDetail': managed((call) =>
    invoicingList(call.records, findCompany(call, call.body.companyId)),
  ),
  'POST /management/checkCompanyNameExists': managed(({ records, body }) =>
    checkName(records.companies, body.companyId, body.companyName, '公司名称已存在'),
  ),
  'POST /management/reviewCompany/v2': managed((call) =>
    review(call, findCompany(call, call.body.companyId), [
      'companyDetailPassBtn',
      'companyDetailRejectedBtn',
    ]),
  ),
  'POST /management/getCompanyRejectList': managed((call) =>
    paginate(findCompany(call, call.body.companyId).rejections, call.body),
  ),
  'POST /management/company/updateExternal': managed((call) =>
    handOverCompanies(call, [call.body.companyId]),
  ),
  'POST /management/companyList/updateExternal': managed((call) =>
    handOverCompanies(call, call.body.companyIds),
  ),
  'POST /management/operateCompanyLog': managed((call) =>
    paginate(findCompany(call, call.body.companyId).specialistChanges, call.body),
  ),
  'POST /management/getExecutiveList': managed((call) =>
    paginate(
      ownerCandidates(call).filter(
        (account) =>
          isOpen(call.body.name) ||
          [account.name, codeOf(account)].some((text) => text.includes(call.body.name.toUpperCase())),
      ),
      call.body,
      (account) => ({
        id: account.personId,
        userId: account.userId,
        userName: account.name,
        userPhone: account.phone,
        userCode: codeOf(account),
      }),
    ),
  ),
  'POST /management/companyBindExecutives': managed(bindOwner),

  'POST /management/getStoreList': managed(storeList),
  /** Users who join the store by QR code get only its public data. */
  'POST /management/getStoreDetail': (call) => {
    const { records, account, body } = call;
    const store = findStore(call, body.storeId);
    // This endpoint isn't wrapped in `managed`, so the grant decides the reply instead of access.
    // Managers see full details in any status, while others must not see a store before it has
    // passed.
    if (account.grants.has('shopManagerBtn')) return storeDetail(records, store);
    if (store.status !== partnerStatus.passed) throw new ApiError('门店尚未通过审核');
    return publicStore(records, store);
  },
  'POST /management/checkStoreNameExists': managed(({ records, body }) =>
    checkName(records.stores, body.storeId, body.storeName, '门店名称已存在'),
  ),
  'POST /management/reviewStore': managed(reviewStore),
  'POST /management/getStoreRejectList': managed((call) =>
    paginate(findStore(call, call.body.storeId).rejections, call.body),
  ),
  'GET /management/updateExternalChannelList': managed((call) =>
    handOverStores(call, [call.query.storeId], call.query.userId),
  ),
  'POST /management/updateExternal': managed((call) => handOverStores(call, call.body.storeIds)),
  'POST /management/operateStoreLog': managed((call) =>
    paginate(findStore(call, call.body.storeId).specialistChanges, call.body),
  ),

  'POST /management/getChannelSpecialist': managed(specialists),
  'GET /management/getOperateCity': managed(({ records }) =>
    records.cities.map(({ id, name, cityCode }) => ({ id, name, cityCode })),
  ),
  'POST /management/getSubordinateList': managed(subordinates),
  'POST /management/getTradeAreaList': managed(
    ({ body }) =>
      Object.values(regions)
        .flat()
        .find(({ value }) => value === body.cityAreaCode)
        ?.children.map(tradeAreaRow) ?? [],
  ),
  'GET /cityRegion/provinceCity': () => provinceCities,
};
