/*
 * Derives the contact lists and business cards from the accounts. `organisationsOf` groups people
 * into city companies and partner companies on each call, so the result follows any change to the
 * records. `organisationOf` searches these groups for one account, and `cardReply` takes the
 * company and department names from there. People are compared as objects, so accounts must come
 * from the same records and not be copies.
 */
import { roleMap } from '../src/utils/authority.ts';
import type { Account } from './accounts.ts';
import type { Records } from './records.ts';
import { roleClasses, roleName } from './roles.ts';

export interface Department {
  id: string;
  name: string;
  people: Account[];
}

interface Organisation {
  id: string;
  name: string;
  cityCode: string;
  departments: Department[];
  /** The managers of a city company or the owner of a partner company, who are in no department. */
  heads: Account[];
}

/**
 * The three names are both the department's title and the key for its roles. A name without an
 * entry in `roleClasses` gets no roles, so its department stays empty and is dropped.
 */
const officeDepartments = [
  ...['楼盘运营', '审核结算', '渠道拓展'].map((name) => ({
    name,
    roles: (roleClasses[name] ?? []).map(({ roleCode }) => roleCode),
  })),
  { name: '案场', roles: [roleMap.estateR] },
];
const HEADS = (roleClasses.平台管理 ?? []).map(({ roleCode }) => roleCode);

/** The platform's city companies with their departments, and partner companies with their stores. */
export function organisationsOf({ accounts, cityCompanies, companies, stores }: Records): Organisation[] {
  const offices = cityCompanies.map(({ id, name, cityCode }): Organisation => {
    // Leaves out people with a store, who are listed under their partner company, and people who
    // may not log in.
    const staff = accounts.filter(
      (account) => !account.storeId && account.cityCompanyId === id && account.hasLoginRight,
    );
    // The ids are numbered before empty departments are removed, so they don't shift: if the first
    // department is empty, the second still ends in -2.
    return {
      id,
      name,
      cityCode,
      departments: officeDepartments
        .map(({ name: department, roles }, index) => ({
          id: `${id}-${index + 1}`,
          name: department,
          people: staff.filter(({ role }) => roles.includes(role)),
        }))
        .filter(({ people }) => people.length > 0),
      heads: staff.filter(({ role }) => HEADS.includes(role)),
    };
  });
  const partners = companies.map((company): Organisation => {
    const own = stores.filter((store) => store.company === company);
    // Each store becomes a department. Owners are left out of the store's people because they are
    // listed under `heads`, and would otherwise appear twice.
    return {
      id: company.id,
      name: company.name,
      cityCode: company.cityCode,
      departments: own.map(({ id, name }) => ({
        id,
        name,
        people: accounts.filter(({ storeId, role }) => storeId === id && role !== roleMap.shopKeeper),
      })),
      heads: company.owner ? [company.owner] : [],
    };
  });
  // An organisation without heads and department members is left out, so lookups by its id find
  // nothing.
  return [...offices, ...partners].filter((organisation) => peopleOf(organisation).length > 0);
}

/**
 * Heads come first, then the departments in their order.
 */
export const peopleOf = ({ heads, departments }: Organisation) => [
  ...heads,
  ...departments.flatMap(({ people }) => people),
];

const SELLERS: string[] = [roleMap.agent, roleMap.shopKeeper];

/** The account's organisation. Staff in no department belong to their city company. */
export const organisationOf = (records: Records, account: Account) => {
  const all = organisationsOf(records);
  // Being listed counts first. Staff whose role fits no department fall back to their city
  // company, but agents and shop owners don't: without a store they have no organisation. The
  // result is also undefined if the city company itself has been left out as empty.
  return (
    all.find((organisation) => peopleOf(organisation).includes(account)) ??
    all.find(({ id }) => id === account.cityCompanyId && !SELLERS.includes(account.role))
  );
};

const rolesOf = ({ roles }: Account) => roles.map((code) => ({ roleName: roleName(code) }));

/** A person as the contact lists show them. */
export const memberReply = (account: Account) => ({
  userId: account.userId,
  userName: account.name,
  onePhotoUrl: account.personal.onePhotoUrl,
  photoUrl: account.personal.photoUrl,
  roleInfoList: rolesOf(account),
  cellPhone: account.phone,
  searchType: 1,
});

/** The data of a business card. */
export function cardReply(records: Records, account: Account) {
  const { cities, stores } = records;
  const organisation = organisationOf(records, account);
  const store = stores.find(({ id }) => id === account.storeId);
  // People without a store have no head here, and an owner isn't their own superior; in both cases
  // `superiorName` is undefined.
  const head = store?.company.owner;
  return {
    ...memberReply(account),
    userCode: account.login.toUpperCase(),
    cityName: cities.find(({ cityCode }) => cityCode === organisation?.cityCode)?.name,
    roleType: store ? 2 : 1,
    companyName: organisation?.name,
    storeName: store?.name,
    departmentName: organisation?.departments.find(({ people }) => people.includes(account))?.name,
    superiorName: head === account ? undefined : head?.name,
  };
}

/**
 * Searches the name, the phone number and the names of all roles, ignoring case and outer spaces.
 * A blank text matches everyone.
 */
export const isFoundBy = (account: Account, text: string) =>
  [account.name, account.phone, ...rolesOf(account).map((role) => role.roleName)].some((value) =>
    value.toLowerCase().includes(text.trim().toLowerCase()),
  );
