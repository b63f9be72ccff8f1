/*
 * Turns the tree of departments, groups and people into one flat array of rows for a virtual list.
 * Three pieces of state say what is expanded: the open department, the key of the open people
 * list, and its people. A tap on a department with groups expands it at once, while people are
 * requested first and shown when they arrive. No more than one department and one people list are
 * open at a time.
 */
import { useState } from 'react';
import { LoadingFailed } from '@/component/LoadingFailed';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { VirtualList } from '@/component/zvComponent/lists/VirtualList';
import { useParams } from '@/core/hooks';
import { runAction } from '@/core/runAction';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { useRecord } from '@/core/useRecord';
import {
  AddressBookApi,
  type AddressBookMember,
  type OrganizationDepartment,
} from '@/data/addressBook/AddressBookApi';
import { openBusinessCard } from '@/data/addressBook/openAddressBook';
import { ContactTabs } from './ContactTabs';
import { MemberCell } from './MemberCell';
import { OrganisationRow } from './OrganisationRow';

/** A department, or one of its groups if there is a `channelType`. */
interface Group {
  deptId: string;
  channelType?: string | number;
}

/**
 * Department "7" without a `channelType` gives "7 " with a trailing space, and its group 3 gives
 * "7 3". So people who belong directly to a department are told apart from those of its groups,
 * and neither key equals the plain id that keys the department's row.
 */
const keyOf = ({ deptId, channelType = '' }: Group) => `${deptId} ${channelType}`;
/**
 * A missing name becomes empty and a missing count 0, so the caption keeps its form:
 * `captionOf(null, null)` gives "（0人）".
 */
const captionOf = (name: string | null, people: number | null | undefined) =>
  `${name ?? ''}（${people ?? 0}人）`;
/**
 * The expanded people have no paging of their own, so a single page of up to 1000 stands for the
 * whole list.
 */
const ALL_AT_ONCE = { page: 1, size: 1000 };

/** The departments of a company with their people, all on one page. */
export default function ContactList() {
  usePageViewWhileMounted({ pageName: 'AddressBook', pageUrl: './addressBook/addressBook' });
  const { companyId, companyName } = useParams('ContactList')?.companyInfo ?? {};
  const result = useRecord({
    id: 'organisation',
    request: () => AddressBookApi.getOrganizationList(companyId),
  });
  const [openDepartment, setOpenDepartment] = useState<string>();
  // Holds a key made by `keyOf`, unlike `openDepartment`, which holds a plain id. `people` belongs
  // to this key, so the two are set and cleared together.
  const [openGroup, setOpenGroup] = useState<string>();
  const [people, setPeople] = useState<AddressBookMember[]>([]);

  // Leaves the open department alone, so that its groups stay visible when one of them is closed
  // or another is opened.
  const close = () => {
    setOpenGroup(undefined);
    setPeople([]);
  };
  // Hides the previous people at once, but marks the new group as open only when its people
  // arrive. Until then the department that was open stays expanded.
  const openPeople = (group: Group) => {
    close();
    runAction({
      request: () => AddressBookApi.getDeptPeopleListByPage({ ...group, ...ALL_AT_ONCE, companyId }),
      changesNothing: true,
      next: (page) => {
        // A department without groups isn't marked as open by the tap itself, so it happens here.
        // For a group, this sets its parent.
        setOpenDepartment(group.deptId);
        setOpenGroup(keyOf(group));
        setPeople(page?.data ?? []);
      },
    });
  };
  // A closed department without groups loads its people, and `openPeople` does the rest. A closed
  // one with groups expands without a request. A tap on the open department collapses it together
  // with any people shown.
  const pressDepartment = ({ deptId, channel }: OrganizationDepartment) => {
    if (deptId !== openDepartment && !channel?.length) return openPeople({ deptId });
    close();
    setOpenDepartment(deptId === openDepartment ? undefined : deptId);
  };

  // Gives rows for the open group only and none for the others, so it can be called for every
  // department and group.
  const peopleOf = (group: Group) =>
    keyOf(group) === openGroup
      ? people.map((member) => ({
          key: `${keyOf(group)} ${member.userId}`,
          view: <MemberCell member={member} onOpen={openBusinessCard} />,
        }))
      : [];
  // Stays undefined without a record, which tells loading from an empty list below. Each
  // department is followed by its own people, then by its groups with theirs.
  const rows = result.record?.flatMap((department) => {
    const { deptId, deptName, deptPeopleNum, channel } = department;
    const isOpen = deptId === openDepartment;
    return [
      {
        key: deptId,
        view: (
          <OrganisationRow
            icon={AppImages.addressBookLefts}
            text={captionOf(deptName, deptPeopleNum)}
            isOpen={isOpen}
            onPress={() => pressDepartment(department)}
          />
        ),
      },
      ...peopleOf({ deptId }),
      ...((isOpen && channel) || []).flatMap(({ channelName, channelPeopleNum, channelType }) => {
        const group = { deptId, channelType };
        const isGroupOpen = keyOf(group) === openGroup;
        return [
          {
            key: keyOf(group),
            view: (
              <OrganisationRow
                icon={AppImages.contactLefts}
                text={captionOf(channelName, channelPeopleNum)}
                isInner
                isOpen={isGroupOpen}
                onPress={() => (isGroupOpen ? close() : openPeople(group))}
              />
            ),
          },
          ...peopleOf(group),
        ];
      }),
    ];
  });

  // The sticky header needs an index into the flattened rows, not into the departments. A closed
  // department takes one row, so if only the second is open its index is 1.
  return (
    <ContactTabs
      companyName={companyName}
      placeholder="请输入联系人姓名、电话、职位"
      awaits="keyword"
      onOpen={openBusinessCard}
      search={({ keyword: tag, ...paging }) => AddressBookApi.getDeptPeopleListByTag({ ...paging, tag })}
    >
      {result.hasFailed && <LoadingFailed onRetry={result.reload} />}
      {!rows && !result.hasFailed && <SkeletonLoader _Type="messageNotice" />}
      {rows?.length === 0 && <EmptyState Type="emptyData" />}
      {rows && rows.length > 0 && (
        <VirtualList
          data={rows}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => item.view}
          stickyHeaderIndices={openHeaders(rows, openDepartment)}
        />
      )}
    </ContactTabs>
  );
}

/** Keeps the open department visible while its people scroll. */
const openHeaders = (rows: { key: string }[], open?: string) =>
  open ? [rows.findIndex(({ key }) => key === open)] : [];
