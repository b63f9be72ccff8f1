/*
 * Lets the user pick a channel specialist from a searched list and hands over one record or
 * several. For one record, `useReplacement` works with the present specialist, which is pinned in
 * the list. For several, the ids are kept in state, because a refused change can shorten them.
 * `handOver` chooses the request from the two `enterFrom` flags.
 */
import { useState } from 'react';
import { useSearchedList } from '@/component/lists/useSearchedList';
import { PickOnePage } from '@/component/records/PickOnePage';
import { useRowsLeft } from '@/component/records/usePicks';
import { useReplacement } from '@/component/records/useReplacement';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import type { RouteParams } from '@/core/routes';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import type { ChannelSpecialistItem } from '@/data/partner/store/types';
import { RefreshState } from '@/utils/RefreshState';
import { specialistOf } from './specialistOf';

/** Sets the specialist of one or more companies or stores. */
export default function ChannelSpecialist() {
  const params = useParams('ChannelSpecialist');
  const { selectedData, cityCode, isShowLog, storeId = '', enterFromCompany, enterFromList } = params;
  // Starts from the params but lives in state: after a refusal it shrinks to the records that
  // still exist, and the next attempt sends those.
  const [storeIds, setStoreIds] = useState(params.storeIds ?? []);
  const dropChanged = useRowsLeft(params.onApiError, storeIds.length, (left) =>
    setStoreIds(left.map(({ id }) => id)),
  );
  // `selectedData` overrides the blank specialist, so something can be shown without waiting for a
  // request.
  const { present, replace } = useReplacement({
    shown: { ...specialistOf(undefined), ...selectedData },
    // Reads the present specialist anew from the single record. `storeId` holds a company's id if
    // `enterFromCompany` is set, and the specialist then sits in `companyInfo`, not on the record
    // itself.
    load: async () => {
      if (!enterFromCompany) {
        const store = await CompanyApi.getStoreDetail({ storeId });
        return store && specialistOf(store);
      }
      const company = await CompanyApi.getCompanyDetailInfo({ companyId: storeId });
      return company && specialistOf(company.companyInfo);
    },
    idOf: ({ id }) => id,
  });
  const { search, keyword, list, reload } = useSearchedList({
    reloadOn: ['partners'],
    size: 10,
    rejectsPunctuation: true,
    pinned: present.id ? [present] : undefined,
    // The typed keyword goes out under the name `search`, next to the paging values.
    request: ({ keyword, ...paging }) =>
      CompanyApi.getChannelSpecialist({ ...paging, search: keyword, cityCode }),
    keyOf: ({ id }) => id,
  });

  const choose = (specialist: ChannelSpecialistItem) => {
    // Picking the present specialist again does nothing, not even ask.
    if (specialist.id === present.id) return;
    // The state's `storeIds` must come after `...params` to replace the ids the page was opened
    // with. A change from the list skips `replace`, whose `load` reads one record by `storeId`;
    // the list gives no such id.
    const request = () => handOver({ ...params, storeIds }, specialist.id);
    runAction({
      question: '是否更换外渠？',
      confirmText: '确认',
      request: enterFromList ? request : replace(request),
      onSuccess: params.channelCallBack,
      // Either list may be out of date after a refusal: the specialists are loaded again, and the
      // picked ids are reduced to those left.
      onApiError: () => {
        reload();
        dropChanged();
      },
      next: NavigationService.goBack,
    });
  };

  return (
    <PickOnePage
      {...list}
      header={{
        title: '外渠人员',
        rightTitle: isShowLog ? '查看日志' : undefined,
        rightClick: () => NavigationService.goPage({ id: storeId, enterFromCompany }, 'StoreChangeLog'),
      }}
      search={{ ...search, placeholder: '请输入外渠姓名、电话、系统号' }}
      keyword={keyword}
      keepsTitles={list.refreshState !== RefreshState.EmptyData}
      columns={[
        { title: '姓名', text: ({ name }) => name },
        { title: '电话号码', text: ({ phone }) => phone },
        { title: '系统号', text: ({ systemNum }) => systemNum },
      ]}
      current={present.id || undefined}
      onPick={choose}
    />
  );
}

/**
 * The flags give four requests. `enterFromList` decides between `storeIds` and `storeId`, and
 * `enterFromCompany` decides whether those are sent as company ids or store ids.
 */
function handOver(
  { enterFromList, enterFromCompany, storeIds = [], storeId = '' }: RouteParams['ChannelSpecialist'],
  userId: string,
) {
  if (enterFromList)
    return enterFromCompany
      ? CompanyApi.companyChangeOuterCanalMultiple({ userId, companyIds: storeIds })
      : CompanyApi.updateExternalChannelListMultiple({ userId, storeIds });
  return enterFromCompany
    ? CompanyApi.companyChangeOuterCanal({ userId, companyId: storeId })
    : CompanyApi.updateExternalChannelList({ userId, storeId });
}
