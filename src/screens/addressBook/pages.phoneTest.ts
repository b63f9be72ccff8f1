/*
 * Supplies the parameters with which `testPages` opens the address book's pages, separately for an
 * agent and a manager. The agent's are built from the first company, store and account of the test
 * records.
 */
import { first } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { addressBookPages } from './pages';

testPages(addressBookPages, {
  agent: ({ companies, stores, accounts }) => {
    const { id: companyId, name: companyName } = first(companies);
    const { id, name } = first(stores);
    const { userId } = first(accounts);
    return [
      ['CompanyAddressBook', { companyInfo: { companyId, companyName, userType: 2 } }],
      [
        'DepartmentAddressBook',
        {
          department: { functionalDepartmentId: id, functionalDepartmentName: name },
          companyId,
          title: name,
          titleList: [companyName, name],
        },
      ],
      ['ContactList', { companyInfo: { companyId, companyName } }],
      ['BusinessCard', { userId, roleName: '经纪人', roleCode: 'A1101' }],
    ];
  },
  // A `userType` of 1 lists companies, so no company is given.
  manager: () => [['CompanyAddressBook', { companyInfo: { userType: 1 } }]],
});
