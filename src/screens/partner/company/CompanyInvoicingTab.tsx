/*
 * Lists a company's invoicing records as numbered sections in the order received, or an empty
 * state if there are none.
 */
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import type { InvoicingRecord } from '@/data/partner/company/types';
import { tabStyles } from './tabStyles';

/**
 * The numbers start at 1, and the default mark depends on the position alone: position 0 gives
 * 开票信息1（默认）, position 1 gives 开票信息2. Sorting or filtering the records before this point would
 * therefore move the mark to another record.
 */
export const CompanyInvoicingTab = ({ records }: { records: InvoicingRecord[] }) =>
  records.length === 0 ? (
    <EmptyState Type="emptyData" _Flex />
  ) : (
    <ScrollPage style={tabStyles.page} contentContainerStyle={tabStyles.blocks}>
      {[...records.entries()].map(([position, record]) => (
        <Section key={position} title={`开票信息${position + 1}${position ? '' : '（默认）'}`}>
          <RecordRows
            rows={[
              { label: '公司名称', value: record.companyName, lines: 10 },
              { label: '发票抬头', value: record.invoiceHead, lines: 10 },
              { label: '纳税人识别号', value: record.taxpayersNo },
              { label: '开户行', value: record.bank, lines: 2 },
              { label: '开户账号', value: record.account },
            ]}
          />
        </Section>
      ))}
    </ScrollPage>
  );
