/** A page of a list as the backend returns it. */
export interface PageResult<Row> {
  data?: Row[] | null;
  page?: number;
  totalPages?: number | string | null;
  totalRecords?: number | string | null;
}

/** A district or trade area. */
export interface Region {
  label: string;
  value: string | number;
  longitude?: string;
  latitude?: string;
  children?: Region[];
}

/** A record as the backend sent it. Only the features that read it know its fields. */
export type ServerRecord = Record<string, unknown>;

/** A city that the app serves. */
export interface AppCity {
  id: string;
  name: string;
  cityCode: string;
  areaCode: string;
}

/** A city of the region tree. */
export interface RegionCity {
  code: string;
  label: string;
  value: string;
}

/** The user's real-name certification. `{}`: not certified yet. */
export interface PersonDetail {
  id?: string;
  /** 1 not certified, 2 certified, 3 failed */
  status?: number;
  toBindStore?: boolean;
  userName?: string;
  identityNum?: string;
  identityFront?: string;
  identityBack?: string;
}

export type ModalType = 'Autonym' | 'Store' | 'Company';
