/*
 * Typed calls to the backend's address book, with the shapes of their queries and answers. The way
 * in is `getUserInfoType`; from there companies, departments or channels lead to lists of
 * `AddressBookMember`. A tapped member's `userId` and `searchType` then load the fuller
 * `BusinessCardUser`. Calls that answer with a plain array set `isList`, while the paged ones
 * answer with a `PageResult`.
 */
import { get, postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';

/** The address book that the backend assigns to the user. */
export interface AddressBookCompanyInfo {
  /** 1: all companies of the city; otherwise the departments of the user's company. */
  userType?: number;
  /**
   * `addressBookGetUserType` replaces a null answer with an empty object, so a page must cope
   * without an id or a name.
   */
  companyId?: string;
  companyName?: string;
}

export interface AdminCompany {
  companyId: string;
  companyName: string;
}

/**
 * `getDepartmentByCompanyId` mixes these with people in one array: a department has
 * `functionalDepartmentId`, a person has `userId`.
 */
export interface FunctionalDepartment {
  functionalDepartmentId: string;
  functionalDepartmentName: string | null;
  number?: number | null;
  companyId?: string;
}

export interface AddressBookMember {
  userId: string;
  userName?: string | null;
  /** The square photo; `photoUrl` is the 3:4 one. */
  onePhotoUrl?: string | null;
  photoUrl?: string | null;
  /**
   * `roleNames` skips entries without a name and takes null as an empty list, so the business card
   * then gets an empty text.
   */
  roleInfoList?: { roleName?: string | null }[] | null;
  cellPhone?: string | null;
  /**
   * Goes back to the backend in `getContactsUserDetail`; `addressBookGetUserDetail` sends 1 if it
   * is missing.
   */
  searchType?: number | null;
}

/**
 * Extends the list row because `openBusinessCard` takes either one; opened from a plain row, the
 * card has none of these extra fields.
 */
export interface BusinessCardUser extends AddressBookMember {
  userCode?: string | null;
  cityName?: string | null;
  /** 2 if the person works in a store. */
  roleType?: number | null;
  companyName?: string | null;
  storeName?: string | null;
  departmentName?: string | null;
  superiorName?: string | null;
}

interface ChannelGroup {
  channelName: string | null;
  channelPeopleNum?: number | null;
  channelType: string | number;
}

export interface OrganizationDepartment {
  deptId: string;
  deptName: string | null;
  deptPeopleNum?: number | null;
  channel?: ChannelGroup[] | null;
}

interface NameSearch extends Paging {
  companyId?: string;
  /** Despite its name, the code of the city to search. Null searches only the company. */
  roleCode: string | null;
  searchText: string;
  userId: string | null;
}

interface DepartmentQuery extends Paging {
  companyId?: string;
  deptId: string;
  channelType?: string | number;
}

export const AddressBookApi = {
  getUserInfoType: postTo<{ userId: string | null; roleCode: string }, AddressBookCompanyInfo | null>(
    '/addressBook/getUserInfoType',
  ),
  getAdminCompanyList: postTo<{ cityCode: string }, AdminCompany[]>('/addressBook/getAdminCompanyList', {
    isList: true,
  }),
  /** Also returns the company's heads, who belong to no department. */
  getDepartmentByCompanyId: postTo<{ companyId?: string }, (FunctionalDepartment | AddressBookMember)[]>(
    '/addressBook/getDepartmentByCompanyId',
    { isList: true },
  ),
  getMemberByDepartmentId: postTo<
    { cityCompanyId: string; functionalDepartmentId: string },
    AddressBookMember[]
  >('/addressBook/getMemberByDepartmentId', { isList: true }),
  contractSearchByName: postTo<NameSearch, PageResult<AddressBookMember>>(
    '/addressBook/contractSearchByName',
  ),
  getContactsUserDetail: postTo<{ searchType: number; userId: string }, BusinessCardUser | null>(
    '/addressBook/getContactsUserDetail',
    { codes: ['roleType'] },
  ),
  getUserInfoById: postTo<{ id: string; roleCode: string }, BusinessCardUser | null>('/my/getUserInfoById', {
    codes: ['roleType'],
  }),

  // Wrapped in a function because `get` takes the parameters directly, whereas `postTo` returns a
  // function that takes them later.
  getOrganizationList: (companyId?: string) =>
    get<OrganizationDepartment[]>('/addressBook/getOrganizationList', { companyId }, { isList: true }),
  getDeptPeopleListByPage: postTo<DepartmentQuery, PageResult<AddressBookMember>>(
    '/addressBook/getDeptPeopleListByPage',
  ),
  getDeptPeopleListByTag: postTo<Paging & { tag: string }, PageResult<AddressBookMember>>(
    '/addressBook/getDeptPeopleListByTag',
  ),
};
