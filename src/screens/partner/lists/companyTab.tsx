/*
 * Defines the company tab for `usePartnerTab`: how a row is read and drawn, and what an empty list
 * offers. A card opens the company's details; once the company has passed the audit, it also has
 * actions for its owner and its stores. The stores are reached through `showStoresOf`, since the
 * tabs belong to the caller.
 */
import type { RowPick } from '@/component/lists/useRowPicking';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { granted } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import { auditStatus, type CompanyListItem } from '@/data/partner/company/types';
import { actions } from '@/store/Actions';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { openOwnerChoice } from '../people/openOwnerChoice';
import { PartnerCard } from './PartnerCard';
import type { PartnerTab } from './usePartnerTab';

/**
 * Resets the company data in the store before the form opens. The reset takes no company here,
 * unlike for a resubmission. The add action and the empty list share this function.
 */
const openForm = () => {
  actions.resetCompanyData();
  NavigationService.goPage({}, 'AddCompanyInfo');
};

export const addCompany = { icon: AppImages.storeAdd, label: '新增公司', onPress: openForm };

const openStore = (storeId: string) => NavigationService.goPage({ storeId }, 'StoreDetail');

interface CompanyCardProps {
  company: CompanyListItem;
  pick: RowPick | undefined;
  showStoresOf: (companyId: string) => void;
}

function CompanyCard({ company, pick, showStoresOf }: CompanyCardProps) {
  const { id, status, storeNum, storeId } = company;
  // With any other status, or none, the card has no actions, but a tap still opens the details.
  const isPassed = status?.statusId === auditStatus.passed;
  return (
    <PartnerCard
      item={company}
      icon={AppImages.storeCompanyImg}
      rows={[
        { label: '法人代表', value: company.legalPersonName },
        { label: '公司地址', value: company.address },
      ]}
      actions={
        isPassed
          ? [
              {
                text: company.examinerList?.[0]?.id ? '更新店东' : '绑定店东',
                color: TEXT_COLOR.TEXT_VVII_COLOR,
                grant: 'companyBindExecutiveBtn',
                // The list goes along as it is; the button's text looks only at its first entry's
                // `id`.
                onPress: () => openOwnerChoice(id, company.examinerList),
              },
              String(storeNum) !== '0' && {
                text: '查看门店信息',
                plain: true,
                // `String` makes 1 and "1" equal. A count of 1 with a `storeId` opens that store
                // directly; a count of 3, or of 1 without a `storeId`, opens the store tab
                // filtered by this company. For 0 the button is left out.
                onPress: () => (String(storeNum) === '1' && storeId ? openStore(storeId) : showStoresOf(id)),
              },
              {
                text: '上传门店信息',
                grant: 'storeAddBtn',
                onPress: () => NavigationService.goPage({ companyId: id }, 'AddStoreCompany'),
              },
            ]
          : []
      }
      onPress={() => NavigationService.goPage({ companyId: id, status: status?.statusId }, 'CompanyDetail')}
      pick={pick}
    />
  );
}

/**
 * A function, unlike `storeTab`, because its cards need the caller's callback. `empty` asks
 * `granted` at the time it is called, as a hook would not be allowed in such a callback.
 */
export const companyTab = (showStoresOf: CompanyCardProps['showStoresOf']): PartnerTab => ({
  kind: 'company',
  title: '公司管理',
  rowName: '公司',
  changeGrant: 'companyChangeOutCanal',
  read: ({ id }) => CompanyApi.getCompanyDetailInfo({ companyId: id }),
  renderCard: (company, pick) => <CompanyCard company={company} pick={pick} showStoresOf={showStoresOf} />,
  // Offers to add a company, unless the list is filtered by status.
  empty: ({ status }) =>
    granted('companyAddBtn') && status === null ? (
      <EmptyState Type="companyData" TabBar addBtnClick={openForm} />
    ) : (
      <EmptyState Type="emptyData" TabBar />
    ),
});
