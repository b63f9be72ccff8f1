/** How long a report has waited for its audit. */
export interface ReportAgingRow {
  agentId?: string;
  reportNum?: string;
  status?: number;
  houseName?: string;
  agentName?: string;
  createTime?: string;
  storeName?: string;
  /** The case-site person who audited it. */
  fieldName?: string;
  checkTime?: string;
  checkTimePeriod?: string;
}
