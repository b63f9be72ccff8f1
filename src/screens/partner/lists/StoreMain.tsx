/*
 * Puts the company tab and the store tab into one `FilteredTabs`. A company's card can switch to
 * the stores, filtered by that company, through the ref that both sides share.
 */
import { useRef } from 'react';
import { FilteredTabs, type FilteredTabsHandle } from '@/component/lists/FilteredTabs';
import { useGrants } from '@/core/grants';
import { type PartnerChoices, partnerLists } from '@/data/partner/company/lists';
import { addCompany, companyTab } from './companyTab';
import { storeTab } from './storeTab';
import { usePartnerTab } from './usePartnerTab';

/**
 * Position of `stores` in the `tabs` array below; the two must change together.
 */
const STORES = 1;

/** Lists the partner companies and their stores. */
export default function StoreMain() {
  const tabs = useRef<FilteredTabsHandle<PartnerChoices>>(null);
  const canAdd = useGrants()('companyAddBtn');
  // The ref is read when a card is pressed, not during render, when it may still be null.
  const companies = usePartnerTab(companyTab((companyId) => tabs.current?.open(STORES, { companyId })));
  const stores = usePartnerTab(storeTab);
  return (
    <FilteredTabs
      ref={tabs}
      definition={partnerLists}
      tabs={[{ ...companies, action: canAdd ? addCompany : undefined }, stores]}
      placeholder="公司名称、法人姓名、地址、外渠姓名、电话"
    />
  );
}
