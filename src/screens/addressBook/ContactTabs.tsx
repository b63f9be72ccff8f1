/*
 * Frames an address book as two tabs, with the caller's organisation in one and a search for
 * people in the other. The caller supplies the search request and says through `awaits` when
 * people are listed. `People` joins the search field to a paged list and decides whether to show
 * that list or a hint.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SwitchedView } from '@/component/lists/SwitchedView';
import { useSearchedList } from '@/component/lists/useSearchedList';
import { SearchField } from '@/component/SearchField';
import { TabStrip } from '@/component/TabStrip';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type { AddressBookMember } from '@/data/addressBook/AddressBookApi';
import { Image } from '@/platform/Image';
import { normalizeKeyword } from '@/utils/normalizeInput';
import { RefreshState } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { MemberCell } from './MemberCell';

interface PeopleSearch {
  placeholder: string;
  /**
   * Receives the keyword beside the paging fields, so a caller can rename the keyword and pass the
   * rest on to its own request.
   */
  search: (query: Paging & { keyword: string }) => Promise<PageResult<AddressBookMember>>;
  /**
   * "search": any search lists people, and typing hides them. "keyword": only a search with a keyword lists
   * people, and they stay until the next search.
   */
  awaits: 'search' | 'keyword';
  /** Opens a person found by the search. */
  onOpen?: (person: AddressBookMember) => void;
}

interface ContactTabsProps extends PeopleSearch {
  /** Shown at the top of the tab "职能". */
  companyName?: string;
  /** The content of the tab "职能". */
  children: ReactNode;
}

/**
 * The order matters, since the views below are matched by index: 0 is the organisation and 1 the
 * search.
 */
const tabs = [{ title: '职能' }, { title: '姓名' }];

/** An address book with two tabs: the organisation, and a search for people. */
export function ContactTabs({ companyName, children, ...people }: ContactTabsProps) {
  const [selected, setSelected] = useState(0);
  return (
    <View style={styles.page}>
      <PageHeader title="通讯录" />
      <View style={styles.tabs}>
        <TabStrip items={tabs} selected={selected} onSelect={setSelected} style={styles.strip} />
      </View>
      <WatermarkView>
        <SwitchedView isShown={selected === 0}>
          {!!companyName && (
            <View style={styles.company}>
              <Image source={AppImages.contactCompany} style={styles.icon} />
              <Text style={styles.name} numberOfLines={1}>
                {companyName}
              </Text>
            </View>
          )}
          {children}
        </SwitchedView>
        <SwitchedView isShown={selected === 1}>
          <People {...people} />
        </SwitchedView>
      </WatermarkView>
    </View>
  );
}

/**
 * The `search` prop is renamed to `request` because `useSearchedList` returns a `search` of its
 * own, which holds the field's text and handlers.
 */
function People({ placeholder, search: request, awaits, onOpen }: PeopleSearch) {
  const { keyword, hasSearched, search, list } = useSearchedList({
    reloadOn: ['people'],
    request,
    size: 10,
    awaits,
    // People are identified by `userId` in the list.
    keyOf: ({ userId }) => userId,
  });
  // Covers people already found, without discarding them. It is set by typing and reset by the
  // next search.
  const [hidesPeople, setHidesPeople] = useState(false);
  // Decides whether to hide the people, then always passes the raw text on, or the field would
  // stop following what is typed. The comparison uses the normalised text, so an edit that
  // normalises to the same keyword hides nothing.
  const onChangeText = (text: string) => {
    const typed = normalizeKeyword(text);
    // Clearing the field keeps the people found.
    const hasPeople = list.data.length > 0 || list.refreshState === RefreshState.HeaderRefreshing;
    // Applies if the list has people or is still loading its first ones; a finished search without
    // results keeps its own message. With "王" searched and people found, typing "王小" hides them.
    // Deleting back to "王" doesn't bring them back, since only `onSearch` resets the flag.
    if (awaits === 'search' && typed && typed !== keyword && hasPeople) setHidesPeople(true);
    search.onChangeText(text);
  };
  // Resets the flag even if the keyword is the same as before, so searching again also reveals a
  // list that typing had hidden.
  const onSearch = () => {
    setHidesPeople(false);
    search.onSearch();
  };
  // The list appears only after a search and while typing hasn't hidden it. In both other cases
  // the hint takes its place.
  return (
    <>
      <SearchField
        text={search.text}
        placeholder={placeholder}
        onChangeText={onChangeText}
        onSearch={onSearch}
      />
      {hasSearched && !hidesPeople ? (
        <RefreshListView
          {...list}
          searchedFor={keyword}
          renderItem={({ item }) => <MemberCell member={item} onOpen={onOpen} />}
          loaderSkeletonType="messageNotice"
          isShowProView
        />
      ) : (
        <EmptyState Type="searchEmptyData" StatesText="请输入“联系人、电话、职位”等搜索相关信息" />
      )}
    </>
  );
}

/**
 * The tab strip takes half of the width, and the white background of `tabs` fills the rest of the
 * bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  tabs: { backgroundColor: '#FFFFFF' },
  strip: { width: '50%' },
  company: {
    minHeight: scaleSize(104),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  icon: { width: scaleSize(64), height: scaleSize(64) },
  name: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '500',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
