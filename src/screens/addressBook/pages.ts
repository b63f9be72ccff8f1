import { comingSoon } from '@/component/comingSoon';
import type { Pages } from '@/core/routes';
import type { ServerRecord } from '@/core/types';

declare module '@/core/routes' {
  interface RouteParams {
    /** with a `roleCode` the card is loaded, otherwise `roleInfo` is shown */
    BusinessCard: { userId: string; roleName: string; roleCode?: string; roleInfo?: ServerRecord };
    ContactList: undefined | { companyInfo?: ServerRecord };
    /** the departments of `companyInfo`, or the members of `department` */
    DepartmentAddressBook: {
      companyInfo?: ServerRecord;
      department?: ServerRecord;
      companyId: string;
      title: string;
      titleList: string[];
    };
    CompanyAddressBook: { companyInfo: ServerRecord };
  }
}

export const addressBookPages = {
  BusinessCard: comingSoon('个人主页'),
  ContactList: comingSoon('通讯录'),
  DepartmentAddressBook: comingSoon('通讯录'),
  CompanyAddressBook: comingSoon('通讯录'),
} satisfies Pages;
