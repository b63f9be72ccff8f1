/*
 * Draws a loaded list whose entries may be companies, departments or people, and tells them apart
 * by their fields. Companies and departments push `DepartmentAddressBook` with the parameters it
 * loads from, and people are left to `MemberCell`. Failure, loading and an empty list are handled
 * before any entry is drawn.
 */
import { StyleSheet } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { VirtualList } from '@/component/zvComponent/lists/VirtualList';
import { NavigationService } from '@/core/NavigationService';
import type { RecordResult } from '@/core/useRecord';
import type {
  AddressBookMember,
  AdminCompany,
  FunctionalDepartment,
} from '@/data/addressBook/AddressBookApi';
import { checkIsEmptyString } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { MemberCell } from './MemberCell';
import { OrganisationRow } from './OrganisationRow';

/**
 * There is no common field that names the kind. A filled `userId` means a person, otherwise a
 * `functionalDepartmentId` means a department, and what remains is a company.
 */
export type OrganisationEntry = AdminCompany | FunctionalDepartment | AddressBookMember;

interface OrganisationProps {
  result: RecordResult<OrganisationEntry[]>;
  /** Used for departments without a `companyId` of their own. */
  companyId: string;
  /** The breadcrumbs, from the company to this page. */
  titleList: string[];
}

/**
 * Tests in the same order as `draw`, so an entry is keyed as the kind it is drawn as. A person who
 * also carries a department id is still keyed by `userId`.
 */
const keyOf = (entry: OrganisationEntry) => {
  if ('userId' in entry && entry.userId) return entry.userId;
  return 'functionalDepartmentId' in entry ? entry.functionalDepartmentId : (entry as AdminCompany).companyId;
};

/** Companies, departments and people; a tap opens their page. */
export function Organisation({ result, companyId, titleList }: OrganisationProps) {
  const { record, hasFailed, reload } = result;
  // Comes before the check for a missing record, or a failed load without a record would show the
  // skeleton instead of the retry.
  if (hasFailed) return <LoadingFailed onRetry={reload} />;
  if (!record) return <SkeletonLoader _Type="messageNotice" />;
  if (record.length === 0) return <EmptyState Type="emptyData" />;

  const draw = (entry: OrganisationEntry) => {
    if ('userId' in entry && entry.userId) return <MemberCell member={entry} />;
    if ('functionalDepartmentId' in entry) {
      const { functionalDepartmentName, number } = entry;
      const title = functionalDepartmentName ?? '';
      // Extends a copy of the breadcrumbs, so this page's own stay as they are: ['甲公司'] becomes
      // ['甲公司', '财务部'].
      const open = () =>
        NavigationService.pushPage(
          {
            department: entry,
            title,
            titleList: [...titleList, title],
            companyId: entry.companyId || companyId,
          },
          'DepartmentAddressBook',
        );
      // The count is left out if it is empty; otherwise 12 people give "财务部（12）".
      return (
        <OrganisationRow
          icon={AppImages.addressBookLefts}
          text={checkIsEmptyString(number) ? title : `${title}（${number}）`}
          onPress={open}
        />
      );
    }
    // The cast is needed because an entry with an empty `userId` also gets past the first check,
    // so the compiler can't narrow the type to a company.
    const company = entry as AdminCompany;
    const open = () =>
      NavigationService.pushPage(
        {
          companyInfo: company,
          title: '通讯录',
          titleList: [company.companyName],
          companyId: company.companyId,
        },
        'DepartmentAddressBook',
      );
    return <OrganisationRow icon={AppImages.contactCompany} text={company.companyName} onPress={open} />;
  };
  return (
    <VirtualList
      data={record}
      keyExtractor={keyOf}
      renderItem={({ item }) => draw(item)}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: scaleSize(16) } });
