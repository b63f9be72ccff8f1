/*
 * Starts the store form and shows the company that the store belongs to. On mounting, it resets
 * the 'store' slice, which the later steps read, so the wizard has to be entered here. Meanwhile
 * the company is requested by its ID, and once loaded it is handed to the next step.
 */
import { useEffect, useEffectEvent } from 'react';
import { LoadingFailed } from '@/component/LoadingFailed';
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import { WizardPage } from '@/screens/partner/wizard/WizardPage';
import { actions } from '@/store/Actions';
import { storeWizard } from './storeSchemas';

/** The first step of a store's form: shows the store's company. */
export default function AddStoreCompany() {
  const { companyId, isEditStore, storeDetailData } = useParams('AddStoreCompany');
  // An effect event reads the current parameters without becoming a dependency. The effect below
  // can thus run on mounting only; a repeated reset would discard what was entered in later steps.
  const start = useEffectEvent(() => {
    actions.resetStoreForm(companyId, isEditStore ? storeDetailData : undefined);
  });
  useEffect(() => start(), []);
  const {
    record: company,
    hasFailed,
    reload,
  } = useRecord({
    id: companyId,
    request: async (id) => (await CompanyApi.getCompanyDetailInfo({ companyId: id }))?.companyInfo,
  });
  // Stands in for the company's data: a retry after a failure, otherwise a skeleton while loading.
  const missing = hasFailed ? (
    <LoadingFailed onRetry={reload} />
  ) : (
    <SkeletonLoader _Type="estateOperationDetail" />
  );

  // The step isn't ready before the company has arrived, as AddStoreInfo takes the region and
  // address to copy from it.
  return (
    <WizardPage
      {...storeWizard}
      step={0}
      isReady={!!company}
      onNext={() => NavigationService.goPage({ company }, 'AddStoreInfo')}
    >
      {company
        ? [
            ['公司名称', company.name],
            ['公司法人', company.legalPersonName],
            ['联系电话', company.legalPersonMobile],
            ['证件类型', '身份证'],
            ['身份证号', company.idCardSn],
            ['具体地址', company.address],
          ].map(([title = '', value]) => <ValueCell key={title} title={title} isRequired value={value} />)
        : missing}
    </WizardPage>
  );
}
