/*
 * Lets the user search for people and pick several of them for one role. Each page of the server's
 * users is converted into the contact shape of the estate form, so found people and those already
 * selected can be handled alike. Picks are kept on this page and reach the caller through
 * `callBackFun` only when the user saves.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSearchedList } from '@/component/lists/useSearchedList';
import { PickRow } from '@/component/records/PickedSheet';
import { PickLimit } from '@/component/records/PickLimit';
import { PickManyList } from '@/component/records/PickManyList';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { config } from '@/core/config';
import { useParams } from '@/core/hooks';
import { mapRows } from '@/core/lists/pagedList';
import { NavigationService } from '@/core/NavigationService';
import { EstateApi } from '@/data/estate/EstateApi';
import type { ContactField } from '@/data/estate/form/types';
import type { CaseUserRow } from '@/data/estate/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/**
 * Used for the hint above the list and for refusing a further pick, so the two can't disagree.
 */
const MOST = 5;

/** Chooses the people responsible for an estate in one role. */
export default function ChooseHouseUserList() {
  // The defaults cover the optional parameters only; `callBackFun` is required, because without it
  // a saved choice has nowhere to go.
  const { userType = '', title = '', selectedList = [], callBackFun } = useParams('ChooseHouseUserList');
  // Starts with the caller's selection, so people chosen earlier count towards the limit. Leaving
  // without saving hands nothing back.
  const [picked, setPicked] = useState(selectedList);
  const { search, cancel, list } = useSearchedList<ContactField>({
    reloadOn: ['estates'],
    keepPreviousRows: true,
    // `paging` is whatever the list asks for besides the keyword and is passed on unchanged. The
    // keyword goes out as `userName`, and the role restricts the search.
    request: async ({ keyword, ...paging }) => {
      const reply = await EstateApi.postHouseManageCaseUserList({
        ...paging,
        caseUserType: userType,
        userName: keyword,
      });
      return mapRows(reply, (user) => contactOf(user, userType));
    },
    // Identifies a person by user id, which stays the same across searches and pages, unlike a
    // name.
    keyOf: ({ userId }) => userId,
  });

  // Hands over the picks before going back, so the caller has them when it is visible again. An
  // empty selection is saved too, which lets the user clear a role.
  const save = () => {
    callBackFun(picked);
    NavigationService.goBack();
  };
  // The limit is checked against the `others` given to `refuse`: with four the result is false and
  // the pick goes through, with five it is the message to show.
  return (
    <View style={styles.page}>
      <PageHeader title={`新增${title}`} />
      <SearchBar {...search} onSubmit={search.onSearch} onCancel={cancel} placeholder="请输入姓名" />
      <PickLimit most={MOST} />
      <WatermarkView>
        <PickManyList
          {...list}
          loaderSkeletonType="singleLine"
          footerFailureText="加载失败，点击重新加载"
          onEndReachedThreshold={0.2}
          renderRow={(user, pick) => <PickRow {...summaryOf(user)} {...pick} />}
          picked={picked}
          onPick={setPicked}
          refuse={(_, others) => others.length >= MOST && `最多选择${MOST}项`}
          countText={(count) => `已选择${count}位联系人`}
          countIcon={AppImages.estateUserHeaderIcon}
          summary={summaryOf}
          actions={[{ text: '保存', onPress: save }]}
        />
      </WatermarkView>
    </View>
  );
}

/**
 * The role comes from the route and not from the user row, so each person found here carries the
 * role this page was opened for. Contacts from `selectedList` don't pass through here and keep
 * their own.
 */
const contactOf = ({ userId, name, phone, avatarUrl }: CaseUserRow, role: string): ContactField => ({
  userId,
  contactName: name,
  contactPhone: phone,
  contactImgUrl: avatarUrl,
  identityInfo: role,
});

/**
 * Serves both the list rows and the summary of picks, so a person looks the same in each. The
 * suffix for small images is added only to an existing url; otherwise the empty value is passed on
 * and the default avatar is there to stand in.
 */
const summaryOf = ({ contactName, contactPhone, contactImgUrl }: ContactField) => ({
  title: contactName,
  detail: contactPhone,
  picture: (
    <FallbackImage
      url={contactImgUrl && contactImgUrl + config.IMAGE_SMALL}
      imageSource={AppImages.defaultAvatar}
      imageStyle={styles.avatar}
    />
  ),
});

/**
 * The avatar's radius is half its side, 32 to 64, which makes it a circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  avatar: { width: scaleSize(64), height: scaleSize(64), borderRadius: scaleSize(32) },
});
