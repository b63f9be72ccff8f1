/*
 * Shows four totals for the chosen period, search and region, and leads on to the table behind
 * them. All choices sit in one state object, which `PeriodPage` and `RegionFilter` change through
 * `apply`. Each render derives `filter` from it, which serves both the request for the totals and
 * the params of the table page, so that both describe the same selection. A failed request
 * replaces the totals with a retry, while the head and the filter remain usable.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { presetRange } from '@/component/useTimeRange';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { Tooltip } from '@/component/zvComponent/overlays/Tooltip';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { useRecord } from '@/core/useRecord';
import { ChannelStoreApi } from '@/data/dataCenter/channelStore/ChannelStoreApi';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { EVERYWHERE } from '@/utils/regionChoice';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { PeriodPage } from '../PeriodPage';
import { timeTypeOf } from '../periods';
import { RegionFilter } from './RegionFilter';

/**
 * Shown in this order. `as const` keeps `field` and `picture` as literal types, so that they can
 * index the record and `AppImages` with type checking.
 */
const totals = [
  {
    field: 'companyNumTotal',
    label: '新增公司数（个）',
    explanation: '筛选条件下审核通过的公司数量',
    picture: 'channelStoreCompanyImg',
  },
  {
    field: 'storeNumTotal',
    label: '新增门店数（个）',
    explanation: '筛选条件下审核通过的门店数量',
    picture: 'channelStoreStoreImg',
  },
  {
    field: 'agentNumTotal',
    label: '新增经纪人（位）',
    explanation: '筛选条件下门店新增的经纪人数量',
    picture: 'channelStoreAgentImg',
  },
  {
    field: 'reportNumTotal',
    label: '新增报备（次）',
    explanation: '筛选条件下门店创建的报备单数量',
    picture: 'channelStoreReportImg',
  },
] as const;

/**
 * A function rather than a constant, so that `presetRange` is called anew for each mount instead
 * of once when the module loads.
 */
const firstChoice = () => ({
  range: presetRange(),
  keyword: '',
  /** An index in `channelStoreTypeData`. */
  searchType: 0,
  ...EVERYWHERE,
  /** Incremented to force a reload. */
  reloadCount: 0,
});

/** How many companies, stores, agents and reports (报备单) were added in a period. */
export default function ChannelStore() {
  usePageViewWhileMounted({ pageName: 'ChannelStore', pageUrl: './dataCenter/channelStore/channelStore' });
  // `region` collects whatever is not named before it. A field added to `firstChoice` must be
  // named here too, or it would be sent with the request as part of the region and could make the
  // filter button look active.
  const [{ range, keyword, searchType, reloadCount, ...region }, setChosen] = useState(firstChoice);
  // Merges into the latest state, so callers pass only what changed. The count rises even when the
  // same values are applied again.
  const apply = (changes: Partial<ReturnType<typeof firstChoice>>) =>
    setChosen((former) => ({ ...former, ...changes, reloadCount: former.reloadCount + 1 }));
  // `searchType` is an index from 0, while `queryType` counts from 1 and is empty if nothing is
  // searched. A keyword with type 0 gives "1", type 1 gives "2" even without a keyword, and type 0
  // without a keyword gives "".
  const filter = {
    startTime: range.startTime,
    endTime: range.endTime,
    queryType: keyword || searchType ? String(searchType + 1) : '',
    search: keyword,
    timeType: timeTypeOf(range),
    ...region,
  };
  // The id covers all filter values and the count, so applying an unchanged choice still makes a
  // new id. Until there is a record, the totals show a dash; a figure absent from the record shows
  // as 0.
  const { record, hasFailed, reload } = useRecord({
    id: JSON.stringify([filter, reloadCount]),
    // Sends `filter` alone; `reloadCount` serves only the id.
    request: () => ChannelStoreApi.getChannelStoreDetail(filter),
  });
  // The table counts search types from 1, so index 0 is passed as 1. Unlike `queryType`, it is
  // never empty, because the table needs a type to show even without a keyword.
  const openTable = () =>
    NavigationService.goPage(
      {
        screenData: {
          ...filter,
          currentSeletedIndex: range.currentSeletedIndex,
          searchType: searchType + 1,
          searchText: keyword,
        },
      },
      'channelStoreOrientation',
    );

  return (
    <PeriodPage
      title="渠道门店数据"
      search={{ keyword, searchType }}
      searchPage="ChannelStoreSearch"
      range={range}
      onChange={apply}
      isFiltered={Object.values(region).some(Boolean)}
      filter={(isOpen, close) => (
        <RegionFilter
          isOpen={isOpen}
          value={region}
          onConfirm={(picked) => {
            // Goes straight to this page's state, past the closing that `PeriodPage` does for a
            // new range, so the filter has to be closed separately.
            apply(picked);
            close();
          }}
          onClosed={close}
        />
      )}
    >
      {hasFailed ? (
        <LoadingFailed onRetry={reload} />
      ) : (
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          {totals.map(({ field, label, explanation, picture }) => (
            <View key={field}>
              <View style={styles.row}>
                <View style={styles.texts}>
                  <Text style={styles.count} accessibilityLabel={`${label} ${record?.[field] ?? ''}`}>
                    {record ? (record[field] ?? 0) : '—'}
                  </Text>
                  <View style={styles.label}>
                    <Text style={styles.labelText}>{label}</Text>
                    <Tooltip text={explanation}>
                      <Image source={AppImages.channelStoreWarningImg} style={styles.info} />
                    </Tooltip>
                  </View>
                </View>
                <Image source={AppImages[picture]} style={styles.picture} contentFit="contain" />
              </View>
              <SeparatorLine type={1} />
            </View>
          ))}
          <Button text="点击查看详细数据>>" type="primary" line style={styles.more} onPress={openTable} />
        </ScrollView>
      )}
    </PeriodPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: scaleSize(32) + windowInsets.bottom, backgroundColor: '#FFFFFF' },
  row: {
    minHeight: scaleSize(240),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSize(48),
    paddingRight: scaleSize(24),
  },
  texts: { flex: 1, gap: scaleSize(12) },
  count: {
    fontSize: TEXT_FONTSIZE.TEXT_28_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  labelText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  info: { width: scaleSize(32), height: scaleSize(32) },
  picture: { width: scaleSize(232), height: scaleSize(208) },
  more: {
    width: 'auto',
    marginTop: scaleSize(32),
    marginHorizontal: scaleSize(24),
    borderRadius: scaleSize(48),
  },
});
