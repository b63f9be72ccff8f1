/*
 * Shows a searchable list in one of two forms, chosen once when the page opens: store orders or
 * developers' statements. That choice sets the title, the page view name, the list definition, the
 * card and the bottom bar. Grants then decide whether a statement can be created, from the add
 * button or from the prompt in an empty list.
 */
import { useState } from 'react';
import { FilteredTabs } from '@/component/lists/FilteredTabs';
import { ActionBar } from '@/component/records/ActionBar';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { stateMentLists } from '@/data/stateMent/lists';
import type { CombinationOrder, StateMentRecord } from '@/data/stateMent/types';
import { ShopStateMentCard } from './ShopStateMentCard';
import { StateMentCard } from './StateMentCard';

const createStateMent = () => NavigationService.goPage({}, 'CreateStateMent');

/** Lists the statements of developers or stores. */
export default function StateMent() {
  const params = useParams('StateMent');
  // Once open, the page keeps listing the same kind of statements, whatever params it gets later.
  const [isShop] = useState(() => params?.isShop === true);
  const granted = useGrants();
  // Gates both ways to create a statement, so the button and the empty-list prompt appear under
  // the same grant.
  const mayCreate = granted('stateMentAddBtn');
  const title = isShop ? '店东对账' : '楼盘对账';
  usePageViewWhileMounted({
    pageName: isShop ? 'ShopStateMent' : 'StateMent',
    pageUrl: './home/stateMent/stateMent',
  });
  return (
    <FilteredTabs
      definition={stateMentLists(isShop, isShop && granted('stateMentReportDimension'))}
      title={title}
      placeholder="请输入结佣单号、认购编号、楼盘名称、地址、报备单号"
      tabs={[
        {
          title,
          kind: 'stateMent',
          skeleton: 'renderStateMentList',
          // The casts hold because the list definition above is built from the same `isShop`,
          // which does not change while the page is mounted. Choosing card and definition by
          // different flags would give a card the wrong kind of record.
          renderCard: (row) =>
            isShop ? (
              <ShopStateMentCard order={row as CombinationOrder} />
            ) : (
              <StateMentCard record={row as StateMentRecord} />
            ),
          // Prompts to create a first statement only if the list is empty without a search or
          // filter. With a keyword, a date range or a status chosen, an empty result does not mean
          // that no statements exist, so the prompt is left out.
          empty: ({ keyword, usedDateRange, statusIndex }) =>
            !isShop && mayCreate && !keyword && !usedDateRange.length && !statusIndex.length ? (
              <EmptyState Type="stateMentData" addBtnClick={createStateMent} />
            ) : undefined,
          action: mayCreate
            ? { icon: AppImages.add, label: '生成对账单', onPress: createStateMent }
            : undefined,
          bottomBar: isShop && (
            <ActionBar
              actions={[
                {
                  text: '组合抵扣',
                  grant: 'stateMentAddCombinationOrder',
                  onPress: () => NavigationService.goPage({}, 'StateMentSelectList'),
                },
              ]}
            />
          ),
        },
      ]}
    />
  );
}
