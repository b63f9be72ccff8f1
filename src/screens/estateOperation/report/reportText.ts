import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import type { ReportDetail } from '@/data/estateOperation/types';

interface Included {
  hasAgency: boolean;
  /** Undefined if the user isn't allowed to see phone numbers. */
  phones?: string | null;
}

/** Returns the report as text, for the staff at the estate. */
export function reportText(report: Partial<ReportDetail>, { hasAgency, phones }: Included) {
  const lines: (false | [label: string, value?: string | null])[] = [
    ['报备单号', report.reportNum],
    ['报备时间', report.createTime],
    ['预计到访时间', report.expectArriveTime],
    ['楼盘名称', report.estateName],
    ['楼盘地址', report.estateAddress],
    hasAgency && ['代理商渠道', report.cooperativeCompanyName],
    ['备注', report.remark],
    ['客源姓名', report.customName],
    phones !== undefined && ['客源电话', phones],
  ];
  return lines.map((line) => (line ? `${line[0]}：${line[1] || NO_VALUE_TEXT}\r\n` : '')).join('');
}
