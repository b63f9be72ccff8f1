import { useState } from 'react';
import { useSearchedList } from '@/component/lists/useSearchedList';
import { PickOnePage } from '@/component/records/PickOnePage';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { CooperativeCompanyApi } from '@/state/cooperativeCompany/CooperativeCompanyApi';
import type { AgencyItem } from '@/state/cooperativeCompany/types';

/** Stands for an estate without agency. */
const none: AgencyItem = { id: '', name: '暂无' };

/** Chooses which agency sells an estate. A tap on it is enough. */
export default function CooperativeCompanyChange() {
  const { newHouseId, currentCoopId, currentCoop } = useParams('CooperativeCompanyChange');
  const [ticked, setTicked] = useState(currentCoopId ?? '');
  const { search, word, list, refresh } = useSearchedList({
    shows: ['partners'],
    isLive: true,
    refusesMarks: true,
    size: 15,
    pinned: currentCoop
      ? [none, { id: currentCoop.coopCompanyId, name: currentCoop.coopCompanyName }]
      : [none],
    request: ({ word: companyName, ...paging }) =>
      CooperativeCompanyApi.getcooperativeCompanyList({ ...paging, companyName, status: true }),
  });

  const bind = ({ id }: AgencyItem) =>
    runAction({
      request: () => {
        setTicked(id);
        const query = { newHouseId, cooperativeCompanyId: id };
        return CooperativeCompanyApi.changeCooperativeCompany(query).catch((error) => {
          setTicked(ticked);
          throw error;
        });
      },
      success: '更换成功',
      onRefused: refresh,
      delay: 0,
      next: NavigationService.goBack,
    });

  return (
    <PickOnePage
      {...list}
      data={word ? list.data.filter(({ id }) => id) : list.data}
      header={{ title: '代理商' }}
      search={{ ...search, placeholder: '请输入代理商名称' }}
      word={word}
      columns={[{ text: ({ name }) => name }]}
      keyOf={({ id }) => id}
      current={ticked}
      onPick={bind}
    />
  );
}
