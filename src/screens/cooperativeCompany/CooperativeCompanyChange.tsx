/*
 * Lists agencies with a search by name and submits the tapped one for an estate. The estate's
 * present agency is pinned below the "no agency" row and is marked as current until a tap marks
 * another. The submission is wrapped by the replacement hook, which also gets a way to load the
 * estate's present agency. Success leads back to the previous page, and an API error reloads the
 * list.
 */
import { useState } from 'react';
import { useSearchedList } from '@/component/lists/useSearchedList';
import { PickOnePage } from '@/component/records/PickOnePage';
import { useReplacement } from '@/component/records/useReplacement';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { CooperativeCompanyApi } from '@/data/cooperativeCompany/CooperativeCompanyApi';
import type { AgencyItem } from '@/data/cooperativeCompany/types';
import { HouseDetailApi } from '@/data/house/HouseDetailApi';
import type { CoopCompany } from '@/data/house/types';

/** Stands for "no agency" in the list. */
const none: AgencyItem = { id: '', name: '暂无' };

/**
 * An agency without an id becomes the "no agency" row, whatever its name; one with an id but no
 * name gets an empty name.
 */
const agencyOf = ({ coopCompanyId, coopCompanyName }: CoopCompany): AgencyItem =>
  coopCompanyId ? { id: coopCompanyId, name: coopCompanyName ?? '' } : none;

/** Chooses which agency sells an estate. A tap submits at once. */
export default function CooperativeCompanyChange() {
  // Without currentCoop just the id is known. If that is null too, it becomes '', the id of the
  // "no agency" row, and no second row is pinned.
  const { newHouseId, currentCoopId, currentCoop } = useParams('CooperativeCompanyChange');
  const { present, replace } = useReplacement({
    shown: currentCoop ? agencyOf(currentCoop) : { ...none, id: currentCoopId ?? '' },
    // An estate without agency info counts as having no agency, while a missing estate is handed
    // on as it is.
    load: async () => {
      const estate = await HouseDetailApi.houseDetail(newHouseId);
      return estate && agencyOf(estate.coopCompanyInfo ?? {});
    },
    idOf: ({ id }) => id,
  });
  /** The submitted agency's id. */
  const [chosen, setChosen] = useState<string>();
  const { search, keyword, list, reload } = useSearchedList({
    reloadOn: ['partners'],
    debounced: true,
    rejectsPunctuation: true,
    size: 15,
    pinned: present.id ? [none, present] : [none],
    // The keyword is renamed for the API, the rest is the paging, and `status: true` goes with
    // every request of this list.
    request: ({ keyword: companyName, ...paging }) =>
      CooperativeCompanyApi.getcooperativeCompanyList({ ...paging, companyName, status: true }),
    keyOf: ({ id }) => id,
  });

  const bind = ({ id }: AgencyItem) =>
    runAction({
      request: replace(() => {
        // Set before the request, so that the mark moves to the tapped row at once.
        setChosen(id);
        const query = { newHouseId, cooperativeCompanyId: id };
        // A failure takes the mark back to the present agency. The error is thrown again, as
        // runAction would otherwise take the failed request for a success.
        return CooperativeCompanyApi.changeCooperativeCompany(query).catch((error) => {
          setChosen(undefined);
          throw error;
        });
      }),
      success: '更换成功',
      onApiError: reload,
      next: NavigationService.goBack,
    });

  // While a keyword is set, rows with an empty id are left out, which removes the pinned "no
  // agency" row from the results. The current row needs `??` rather than `||`, because choosing
  // "no agency" sets `chosen` to '', which must win over the present id.
  return (
    <PickOnePage
      {...list}
      data={keyword ? list.data.filter(({ id }) => id) : list.data}
      header={{ title: '代理商' }}
      search={{ ...search, placeholder: '请输入代理商名称' }}
      keyword={keyword}
      columns={[{ text: ({ name }) => name }]}
      current={chosen ?? present.id}
      onPick={bind}
    />
  );
}
