/*
 * Shows the agencies as a filtered list with a single tab, where a tap on a card opens the
 * agency's detail page. One grant decides whether adding is offered, both as the tab's action and
 * in the empty state, and both lead to the same form. The card's tag and the status handed to the
 * detail page come from the same function, so that page receives exactly the text that the row
 * showed.
 */
import { FilteredTabs } from '@/component/lists/FilteredTabs';
import { RecordCard } from '@/component/records/RecordCard';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { agencyLists, VALID } from '@/data/cooperativeCompany/lists';
import type { AgencyItem } from '@/data/cooperativeCompany/types';
import { validityOf } from './validity';

/**
 * With isEdit false the route takes no agency, and the form opens blank.
 */
const openForm = () => NavigationService.goPage({ isEdit: false }, 'CooperativeCompanyAdd');

/** The agencies that sell estates for their developers. */
export default function CooperativeCompany() {
  usePageViewWhileMounted({
    pageName: 'CooperativeCompany',
    pageUrl: './cooperativeCompany/cooperativeCompany',
  });
  // The hook returns a lookup function, which is called here with the grant's name. The detail
  // page tests the same grant for its header buttons.
  const canAdd = useGrants()('cooperativeCompanyAddCompanyBtn');
  return (
    <FilteredTabs
      definition={agencyLists}
      title="合作公司"
      placeholder="请输入代理商名称、联系人姓名/电话、地址"
      reloadsOnClear
      tabs={[
        {
          title: '合作公司',
          kind: 'company',
          skeleton: 'estateOperationList',
          // AgencyCard is a const defined further down, which works because this function first
          // runs when a row is rendered, after the module has been evaluated.
          renderCard: (agency) => <AgencyCard agency={agency} />,
          // After a search or with another status than "有效", an empty list doesn't offer to add an agency.
          empty: ({ status, keyword }) =>
            canAdd && status === VALID && !keyword ? (
              <EmptyState Type="companyData" StatesText="新增代理商" TabBar addBtnClick={openForm} />
            ) : (
              <EmptyState Type="emptyData" TabBar />
            ),
          action: canAdd ? { icon: AppImages.storeAdd, label: '新增代理商', onPress: openForm } : undefined,
        },
      ]}
    />
  );
}

/**
 * A missing contact name is replaced by NO_VALUE_TEXT, while a missing phone is dropped together
 * with its dash: the name 'A' without a phone gives 'A', with the phone '1' it gives 'A-1'. A
 * missing isValid mutes the card just as false does.
 */
const AgencyCard = ({ agency }: { agency: AgencyItem }) => (
  <RecordCard
    icon={AppImages.cooperativeCompanyAgencyIcon}
    title={agency.name}
    tag={validityOf(agency)}
    muted={!agency.isValid}
    rows={[
      {
        label: '联系人',
        value: [agency.contacts || NO_VALUE_TEXT, agency.contactsMobile].filter(Boolean).join('-'),
        lines: 1,
      },
      { label: '备注', value: agency.remarks, lines: 1 },
    ]}
    onPress={() =>
      NavigationService.goPage({ id: agency.id, status: validityOf(agency).text }, 'CooperativeCompanyDetail')
    }
  />
);
