export type InnerCanalReportTypes = 'INNER_CANAL_REPORT_TIME_TABLE_CHANGE_PARAM';
