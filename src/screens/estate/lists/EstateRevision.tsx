/*
 * Lists the estates by release status on a page with a single tab, using the same release card and
 * row kind as the third tab of the estate management page. The add button depends on one grant and
 * leads to the page for picking a known project.
 */
import { FilteredTabs } from '@/component/lists/FilteredTabs';
import { AppImages } from '@/component/zvComponent/images';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { estateLists } from '@/data/estate/lists';
import type { CooperativeEstateItem } from '@/data/estate/types';
import { ReleaseCard } from './estateCards';

/** The estates to be released, and those already released. */
export default function EstateRevision() {
  // `useGrants` returns a checking function, which is called at once because only this one grant
  // matters here.
  const mayAdd = useGrants()('estateAddBtn');
  usePageViewWhileMounted({ pageName: 'EstateRevision', pageUrl: './estate/estateRevision' });
  return (
    <FilteredTabs
      definition={estateLists}
      title="楼盘管理"
      placeholder="请输入楼盘名称、区域"
      tabs={[
        {
          title: '楼盘管理',
          kind: 'cooperativeEstate',
          // The cast holds only as long as `kind` asks for cooperative estates.
          renderCard: (estate) => <ReleaseCard estate={estate as CooperativeEstateItem} />,
          action: mayAdd
            ? {
                icon: AppImages.commonAddBlackIcon,
                label: '新增楼盘',
                // Starts with the choice of a project, whereas the add button in `Estate` goes
                // directly to `EditEstateDetail`.
                onPress: () => NavigationService.goPage({}, 'AddNewHouse'),
              }
            : undefined,
        },
      ]}
    />
  );
}
