import type { ReactNode } from 'react';
import { RecordRows } from '@/component/records/RecordRows';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import type { CaseSiteContact } from '@/data/estateOperation/types';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { CustomerRows, type CustomerRowsProps } from './CustomerRows';
import { SiteRows } from './people';

type Text = string | null;

interface ReportInfoProps extends CustomerRowsProps {
  order: CustomerRowsProps['order'] & {
    estateName?: Text;
    estateAddress?: Text;
    cooperativeCompanyName?: Text;
    contactList?: CaseSiteContact[] | null;
  };
  times: { 报备时间?: Text; 预计到访时间?: Text };
  /** Undefined hides the remark, which only a report's own page shows. */
  remark?: Text;
  /** Shown between the customer and the estate's on-site contacts. */
  children?: ReactNode;
  hasCaseInfo?: boolean;
  hidesAgency?: boolean;
}

/** A report: which customer comes to which estate. */
export const ReportInfo = (props: ReportInfoProps) => {
  const { order, times, remark, children, hasCaseInfo, hidesAgency, ...customer } = props;
  return (
    <>
      <RecordRows
        rows={[
          { label: '报备单号', value: order.reportNum, copy: true },
          ...Object.entries(times).map(([label, value]) => ({ label, value })),
          { label: '楼盘名称', value: order.estateName, lines: 2 },
          { label: '楼盘地址', value: order.estateAddress, lines: 100 },
          !hidesAgency && {
            label: '代理商渠道',
            value: order.cooperativeCompanyName,
            lines: 100,
            color: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
            grant: 'stateMentShowCompanyName',
          },
          remark !== undefined && {
            label: '备注',
            value: remark,
            lines: 100,
            grant: 'stateMentShowCompanyName',
          },
        ]}
      />
      <SeparatorLine />
      <CustomerRows order={order} {...customer} />
      {children}
      {hasCaseInfo && <SiteRows contacts={order.contactList} />}
    </>
  );
};
