/** A page of a list as the backend answers it. */
export interface PageResult<Row> {
  data: Row[];
  page: number;
  totalPages: number;
  totalRecords: number;
}

/** A district or trade area. */
export interface Region {
  label: string;
  value: string | number;
  longitude?: string;
  latitude?: string;
  children?: Region[];
}
