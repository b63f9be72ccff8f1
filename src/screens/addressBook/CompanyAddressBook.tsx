/*
 * Puts the organisation and a search for people into the shared tabs. The `userType` parameter
 * picks the list: 1 gives the companies of the current city, any other value the departments of
 * `companyId`.
 */
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { useParams } from '@/core/hooks';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { useRecord } from '@/core/useRecord';
import { AddressBookApi } from '@/data/addressBook/AddressBookApi';
import { roleMap } from '@/utils/authority';
import { ContactTabs } from './ContactTabs';
import { Organisation, type OrganisationEntry } from './Organisation';

const ALL_COMPANIES = 1;

/** The city's companies, or the departments of the user's company. */
export default function CompanyAddressBook() {
  usePageViewWhileMounted({ pageName: 'CompanyAddressBook', pageUrl: './addressBook/companyAddressBook' });
  // The defaults let the page open with a `userType` alone, as the list of companies needs no
  // company. `companyInfo` itself must be there.
  const { companyId = '', companyName = '', userType } = useParams('CompanyAddressBook').companyInfo;
  // Super managers see no company name above the list, and their search sends the city code as
  // `roleCode`, where others send null.
  const isSuperManager = AppStorage.get('role') === roleMap.superManager;
  const result = useRecord<OrganisationEntry[]>({
    id: 'organisation',
    request: () =>
      userType === ALL_COMPANIES
        ? AddressBookApi.getAdminCompanyList({ cityCode: currentCityCode() })
        : AddressBookApi.getDepartmentByCompanyId({ companyId }),
  });
  return (
    <ContactTabs
      companyName={isSuperManager ? undefined : companyName}
      placeholder="人员姓名、电话、职位"
      awaits="search"
      search={({ keyword, ...paging }) =>
        AddressBookApi.contractSearchByName({
          ...paging,
          companyId,
          roleCode: isSuperManager ? currentCityCode() : null,
          searchText: keyword,
          userId: AppStorage.get('userId'),
        })
      }
    >
      <Organisation result={result} companyId={companyId} titleList={[companyName]} />
    </ContactTabs>
  );
}
