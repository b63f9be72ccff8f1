/*
 * Shows companies and stores as two filtered tabs that share one search field.
 */
import { FilteredTabs } from '@/component/lists/StoredTabs';
import { useGrants } from '@/core/grants';
import { partnerCreators } from '@/state/company/partnerCreators';
import { addCompany, companyTab } from './companyTab';
import { storeTab } from './storeTab';
import { usePartnerTab } from './usePartnerTab';

/** The companies that sell, and their stores. */
export default function StoreMain() {
  // Only the company tab gets the add action, and only with this grant. The store tab is passed on
  // unchanged.
  const canAdd = useGrants()('companyAddBtn');
  const companies = usePartnerTab(companyTab);
  const stores = usePartnerTab(storeTab);
  return (
    <FilteredTabs
      creators={partnerCreators}
      tabs={[{ ...companies, action: canAdd ? addCompany : undefined }, stores]}
      placeholder="公司名称、法人姓名、地址、外渠姓名、电话"
    />
  );
}
