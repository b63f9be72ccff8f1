/*
 * Shows a searchable list of estates of which several can be ticked. The picks live in this page's
 * own state, which starts from the form's `selectedList`, and reach the form only when 保存 hands
 * them to `selectEstateList`. Leaving without saving thus keeps the form as it was. `picked` holds
 * whole estates rather than ids, so an estate outside the current search results can still be
 * summarized and saved.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSearchedList } from '@/component/lists/useSearchedList';
import { PickLimit } from '@/component/records/PickLimit';
import { PickManyList } from '@/component/records/PickManyList';
import { Tick } from '@/component/records/Tick';
import { cardAccessibility } from '@/component/zvComponent/cardAccessibility';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { EstateName } from './EstateName';

/**
 * One constant for the hint, the check and its message, so the three can't disagree.
 */
const MOST = 5;

/** Lets the user pick estates of any city, to report a customer to them. */
export default function ReportEstateList() {
  const { selectedList = [], selectEstateList } = useParams('ReportEstateList');
  const [picked, pick] = useState(selectedList);
  // Decides about the agency in two places: the second line of a row, with `NO_VALUE_TEXT` if
  // there is no company, and the detail of the summary, which otherwise shows the address.
  const showsAgency = useGrants()('stateMentShowCompanyName');
  const { search, cancel, list } = useSearchedList({
    reloadOn: ['estates'],
    // The request calls the keyword `searchText`; the rest of the argument is passed on unchanged.
    request: ({ keyword, ...paging }) =>
      EstateOperationApi.getReportEstates({ ...paging, searchText: keyword }),
    // An estate preselected by the form is a different object from the one loaded here and has
    // fewer fields, so `houseId` is what links them.
    keyOf: ({ houseId }) => houseId,
  });
  // `refuse` answers false or a message. With four others, 4 >= 5 is false and a fifth estate is
  // accepted; with five others the answer is 最多选择5项. A row drawn without `row` has no press
  // handler and an empty tick.
  return (
    <View style={styles.page}>
      <PageHeader title="楼盘名称" />
      <SearchBar {...search} onSubmit={search.onSearch} onCancel={cancel} placeholder="请输入楼盘名称" />
      <PickLimit most={MOST} />
      <WatermarkView>
        <PickManyList
          {...list}
          loaderSkeletonType="singleLine"
          footerFailureText="加载失败，点击重新加载"
          picked={picked}
          onPick={pick}
          refuse={(_, others) => others.length >= MOST && `最多选择${MOST}项`}
          renderRow={(estate, row) => (
            <Touchable {...cardAccessibility.card} onPress={row?.onPress} style={styles.row}>
              <View style={styles.texts}>
                <EstateName estate={estate} lines={10} />
                {showsAgency && (
                  <Text style={styles.agency}>{estate.cooperativeCompanyName || NO_VALUE_TEXT}</Text>
                )}
              </View>
              <Tick on={!!row?.picked} label={estate.name} />
            </Touchable>
          )}
          countIcon={AppImages.estateOperationChosenHouse}
          countText={(count) => `已选择${count}套房`}
          summary={({ name, address, cooperativeCompanyName }) => ({
            title: name,
            detail: showsAgency ? cooperativeCompanyName : address,
          })}
          actions={[
            {
              text: '保存',
              onPress: () => {
                // Passes the complete selection, because the form's setter replaces its list
                // rather than adding to it.
                selectEstateList(picked);
                NavigationService.goBack();
              },
            },
          ]}
        />
      </WatermarkView>
    </View>
  );
}

/**
 * The row has a minimum height instead of a fixed one, since a name may run over up to ten lines
 * and the agency may follow below it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  row: {
    minHeight: scaleSize(104),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(20),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  texts: { flex: 1, gap: scaleSize(8) },
  agency: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
});
