import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { AddressBookApi, type AddressBookMember } from './AddressBookApi';

/** Opens the address book that the backend assigns to the user. */
export const addressBookGetUserType = () =>
  runAction({
    loading: '跳转中...',
    request: () =>
      AddressBookApi.getUserInfoType({
        userId: AppStorage.get('userId'),
        roleCode: AppStorage.get('role') ?? '',
      }),
    changesNothing: true,
    failure: '分配失败',
    next: (companyInfo) => NavigationService.goPage({ companyInfo: companyInfo ?? {} }, 'CompanyAddressBook'),
  });

/** Opens the person's business card with the data in `person`. */
export const openBusinessCard = (person: AddressBookMember) =>
  NavigationService.goPage(
    { userId: person.userId, roleName: roleNames(person).join('、'), roleInfo: person },
    'BusinessCard',
  );

/** Loads the person's data and opens their business card. */
export const addressBookGetUserDetail = ({ searchType, userId }: AddressBookMember) =>
  runAction({
    request: () => AddressBookApi.getContactsUserDetail({ searchType: searchType ?? 1, userId }),
    changesNothing: true,
    next: (person) => person && openBusinessCard(person),
  });

export const roleNames = ({ roleInfoList }: AddressBookMember) =>
  (roleInfoList ?? []).flatMap(({ roleName }) => roleName || []);
