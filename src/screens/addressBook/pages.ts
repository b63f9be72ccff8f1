import type { Pages } from '@/core/routes';
import type {
  AddressBookCompanyInfo,
  AdminCompany,
  BusinessCardUser,
  FunctionalDepartment,
} from '@/data/addressBook/AddressBookApi';

declare module '@/core/routes' {
  interface RouteParams {
    /** `roleInfo`: shown until the card has loaded. Other users' cards only load with a `roleCode`. */
    BusinessCard: { userId: string; roleName: string; roleCode?: string; roleInfo?: BusinessCardUser };
    ContactList: undefined | { companyInfo?: AddressBookCompanyInfo };
    /** The departments of `companyInfo`, or the members of `department`. */
    DepartmentAddressBook: {
      companyInfo?: AdminCompany;
      department?: FunctionalDepartment;
      companyId: string;
      title: string;
      titleList: string[];
    };
    CompanyAddressBook: { companyInfo: AddressBookCompanyInfo };
  }
}

export const addressBookPages = {
  BusinessCard: () => import('./BusinessCard'),
  ContactList: () => import('./ContactList'),
  DepartmentAddressBook: () => import('./DepartmentAddressBook'),
  CompanyAddressBook: () => import('./CompanyAddressBook'),
} satisfies Pages;
