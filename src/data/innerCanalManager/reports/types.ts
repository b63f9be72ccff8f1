/** A report, with the time from its creation to its audit. */
export interface ReportAgingRow {
  agentId?: string;
  reportNum?: string;
  status?: number;
  houseName?: string;
  agentName?: string;
  createTime?: string;
  storeName?: string;
  /** The name of the auditor. */
  fieldName?: string;
  checkTime?: string;
  checkTimePeriod?: string;
}
