/*
 * Answers address book requests: companies, their departments, lists of people and single contact
 * cards. A handler passes the ids from the request to the finders below, which look the record up
 * and throw an ApiError if it is missing or out of the user's sight. Platform managers may open
 * any company, while other users are held to their own. The people found are then turned into
 * replies by `memberReply` or `cardReply`, so raw accounts don't leave this module. Nothing here
 * changes the records.
 */
import { roleMap } from '../../src/utils/authority.ts';
import type { Account } from '../accounts.ts';
import { cardReply, isFoundBy, memberReply, organisationOf, organisationsOf, peopleOf } from '../contacts.ts';
import { ApiError, type Call, type EndpointTable, paginate } from '../endpoint.ts';
import { roleName } from '../roles.ts';

/** Whether the user sees all companies, as only platform managers do. */
const seesAll = ({ account }: Call) =>
  account.role === roleMap.superManager || account.role === roleMap.manager;

/**
 * Without an id, this gives the user's own company, or undefined if the account has none, so
 * callers must cope with undefined. The own company is compared before the rights are checked,
 * because it is open to its members. A missing company and a hidden one give the same error, so
 * the reply doesn't reveal which ids exist.
 */
function findOrganisation(call: Call, wanted: unknown) {
  const own = organisationOf(call.records, call.account);
  if (!wanted || own?.id === wanted) return own;
  const other = organisationsOf(call.records).find(({ id }) => id === wanted);
  if (!other || !seesAll(call)) throw new ApiError('公司不存在或无权查看');
  return other;
}

/**
 * Searches only within the company that the user may see, so a department id from elsewhere counts
 * as missing. A user without a company ends in the same error.
 */
function findDepartment(call: Call, companyId: unknown, wanted: unknown) {
  const department = findOrganisation(call, companyId)?.departments.find(({ id }) => id === wanted);
  if (!department) throw new ApiError('部门不存在');
  return department;
}

/**
 * Users know themselves even without a company. Two accounts that both lack a company aren't
 * colleagues, which is why `own` must be defined before the ids are compared.
 */
function isKnown(call: Call, person: Account) {
  const own = organisationOf(call.records, call.account);
  return (
    person === call.account ||
    seesAll(call) ||
    (own !== undefined && organisationOf(call.records, person)?.id === own.id)
  );
}

function findPerson(call: Call, key: 'userId' | 'personId', wanted: unknown) {
  // The wanted id is put in lower case but the stored one isn't, so stored ids have to be in lower
  // case to be found.
  const id = String(wanted).toLowerCase();
  const person = call.records.accounts.find((account) => account[key] === id);
  if (!person || !isKnown(call, person)) throw new ApiError('联系人不存在或无权查看');
  return person;
}

/** The people to search: all in a city, or all in one company. */
function searchable(call: Call) {
  // `roleCode` holds a city code here, as it is compared with `cityCode`. For users who don't see
  // all companies it is ignored, and the search falls back to one company.
  const { companyId, roleCode } = call.body;
  if (roleCode && seesAll(call))
    return organisationsOf(call.records)
      .filter(({ cityCode }) => cityCode === roleCode)
      .flatMap(peopleOf);
  const organisation = findOrganisation(call, companyId);
  return organisation ? peopleOf(organisation) : [];
}

/**
 * Filters before paginating, so pages and totals count matches only. Both search endpoints use it,
 * one with `searchText` and one with `tag`.
 */
const search = (call: Call, text = '') =>
  paginate(
    searchable(call).filter((account) => isFoundBy(account, text)),
    call.body,
    memberReply,
  );

/** Departments of this name are split into one group per role. */
const GROUPED = '渠道拓展';

function departmentPeople(call: Call) {
  const { companyId, deptId, channelType } = call.body;
  const { people } = findDepartment(call, companyId, deptId);
  // `channelType` is the role that `getOrganizationList` returns with each group, so sending it
  // back lists that group. Without it, the whole department is listed.
  return paginate(
    people.filter(({ role }) => !channelType || role === channelType),
    call.body,
    memberReply,
  );
}

/** The address book of platform and partners. */
export const contactEndpoints: EndpointTable = {
  'POST /addressBook/getUserInfoType': (call) => {
    const company = organisationOf(call.records, call.account);
    return { userType: seesAll(call) ? 1 : 2, companyId: company?.id, companyName: company?.name };
  },
  'POST /addressBook/getAdminCompanyList': (call) => {
    if (!seesAll(call)) throw new ApiError('暂无权限，请联系管理员');
    return organisationsOf(call.records)
      .filter(({ cityCode }) => cityCode === call.body.cityCode)
      .map(({ id, name }) => ({ companyId: id, companyName: name }));
  },
  'POST /addressBook/getDepartmentByCompanyId': (call) => {
    const organisation = findOrganisation(call, call.body.companyId);
    if (!organisation) return [];
    // The array mixes two shapes: first the heads as people, then the departments with their
    // sizes.
    return [
      ...organisation.heads.map(memberReply),
      ...organisation.departments.map(({ id, name, people }) => ({
        functionalDepartmentId: id,
        functionalDepartmentName: name,
        number: people.length,
        companyId: organisation.id,
      })),
    ];
  },
  'POST /addressBook/getMemberByDepartmentId': (call) => {
    const { cityCompanyId, functionalDepartmentId } = call.body;
    return findDepartment(call, cityCompanyId, functionalDepartmentId).people.map(memberReply);
  },
  'POST /addressBook/contractSearchByName': (call) => search(call, call.body.searchText),
  'POST /addressBook/getContactsUserDetail': (call) =>
    cardReply(call.records, findPerson(call, 'userId', call.body.userId)),
  'POST /my/getUserInfoById': (call) => cardReply(call.records, findPerson(call, 'personId', call.body.id)),

  'GET /addressBook/getOrganizationList': (call) =>
    findOrganisation(call, call.query.companyId)?.departments.map(({ id, name, people }) => ({
      deptId: id,
      deptName: name,
      deptPeopleNum: people.length,
      channel:
        name === GROUPED
          ? [...Map.groupBy(people, ({ role }) => role)].map(([role, group]) => ({
              channelName: roleName(role),
              channelPeopleNum: group.length,
              channelType: role,
              deptId: id,
            }))
          : [],
    })) ?? [],
  'POST /addressBook/getDeptPeopleListByPage': departmentPeople,
  'POST /addressBook/getDeptPeopleListByTag': (call) => search(call, call.body.tag),
};
