/*
 * Loads a company together with its invoicing records and spreads the result over the tabs of a
 * `RecordPage`. The loaded status also drives the audit: `usePartnerAudit` supplies the actions,
 * the dialog and the grant for the specialist row. A rejected company additionally shows its
 * latest reason, with a way to the history. Resubmitting puts the loaded company into the store
 * and then opens the form.
 */
import { LatestReject } from '@/component/records/LatestReject';
import { RecordPage } from '@/component/records/RecordPage';
import { RecordStatus } from '@/component/records/RecordStatus';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { useRowStatus } from '@/core/useRowStatus';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import { ifCompanyUnchanged } from '@/data/partner/company/ifUnchanged';
import { auditStatus, type CompanyDetail as Company } from '@/data/partner/company/types';
import { actions } from '@/store/Actions';
import { SpecialistRow } from '../audit/SpecialistRow';
import { stateOf } from '../audit/stateOf';
import { usePartnerAudit } from '../audit/usePartnerAudit';
import { CompanyAccountTab } from './CompanyAccountTab';
import { CompanyCertificateTab } from './CompanyCertificateTab';
import { CompanyInfoTab } from './CompanyInfoTab';
import { CompanyInvoicingTab } from './CompanyInvoicingTab';
import { CompanyPersonnelTab } from './CompanyPersonnelTab';

/**
 * Gives one record for all tabs, or an empty result if either answer is missing. An empty
 * invoicing list is truthy, so a company without invoicing records still loads.
 */
async function load(companyId: string): Promise<Company | null> {
  // Neither request needs the other's answer, so they run side by side. If one rejects, `load`
  // rejects too.
  const [invoicingList, company] = await Promise.all([
    CompanyApi.getCompanyInvoicingDetail({ companyId }),
    CompanyApi.getCompanyDetailInfo({ companyId }),
  ]);
  // Without login right, `invoicingList` is undefined.
  return company && invoicingList && { ...company, invoicingList };
}

/** A company's submitted data, with its audit. */
export default function CompanyDetail() {
  const { companyId, status } = useParams('CompanyDetail');
  const result = useRecord({ id: companyId, request: load });
  // Takes both the status from the list row that opened the page and the loaded one, which is
  // undefined until the record is there.
  useRowStatus('partners', status, result.record?.status?.statusId);
  const { actionsOf, dialog, contactGrant } = usePartnerAudit('company', companyId, {
    status: result.record?.status,
    ifUnchanged: ifCompanyUnchanged(companyId, result.record),
  });
  // Read outside the tabs because it decides whether the personnel tab exists. An empty list
  // removes the tab; undefined, as during loading, keeps it.
  const people = result.record?.personnelInfo;

  // The store is filled before the form opens. `companyTab` calls the same action without a
  // company when it opens the form for a new one.
  const resubmit = (company: Company) => {
    actions.resetCompanyData(company);
    NavigationService.goPage({ companyId, companyInfo: company }, 'AddCompanyInfo');
  };

  return (
    <>
      <RecordPage
        title="公司信息"
        result={result}
        tabs={[
          { title: '公司信息', content: (company) => <CompanyInfoTab company={company} /> },
          people?.length !== 0 && {
            title: '相关人员信息',
            // A loaded company may lack `personnelInfo` and still have this tab, hence the
            // fallback to an empty list.
            content: ({ personnelInfo }) => <CompanyPersonnelTab people={personnelInfo ?? []} />,
          },
          {
            title: '账户信息',
            content: ({ accountInfo }) => <CompanyAccountTab accounts={accountInfo ?? []} />,
          },
          {
            title: '证件上传',
            content: ({ certificateInfo }) => <CompanyCertificateTab certificates={certificateInfo ?? {}} />,
          },
          {
            title: '开票信息',
            content: ({ invoicingList }) => <CompanyInvoicingTab records={invoicingList ?? []} />,
          },
        ]}
        foot={({ companyInfo }) => <SpecialistRow partner={companyInfo} grant={contactGrant} />}
        actions={(company) =>
          actionsOf({
            specialist: company.companyInfo,
            cityCode: company.companyInfo?.cityCode,
            // Passes on the loaded company, so the form starts from the data shown here.
            resubmit: () => resubmit(company),
          })
        }
      >
        {({ status, reason }) => (
          <>
            <RecordStatus state={stateOf(status)} />
            {status?.statusId === auditStatus.rejected && (
              <LatestReject
                reason={reason}
                onHistory={() => NavigationService.goPage({ companyId }, 'RejectReason')}
              />
            )}
          </>
        )}
      </RecordPage>
      {dialog}
    </>
  );
}
