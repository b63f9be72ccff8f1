import { type Account, seedAccounts } from './accounts.ts';
import { type City, cities } from './cities.ts';

export interface StoredFile {
  id: string;
  type: string;
  bytes: Buffer;
}

/** Everything the backend knows. It is made anew at each start. */
export interface Records {
  accounts: Account[];
  /** Accounts by session token. */
  sessions: Map<string, Account>;
  cities: City[];
  cityCompanies: { id: string; name: string; cityCode: string }[];
  files: Map<string, StoredFile>;
  /** Uploads of page views and button events, as received. */
  trackingUploads: { dataList: Record<string, unknown>[]; pushTime: number }[];
  skin: Record<string, string>;
  /** Report sounds that wait to be played. */
  reportSounds: object[];
}

export const createRecords = (): Records => ({
  accounts: seedAccounts(),
  sessions: new Map(),
  cities,
  cityCompanies: [
    { id: 'company-suzhou', name: '苏州公司', cityCode: '320500' },
    { id: 'company-wuxi', name: '无锡公司', cityCode: '320200' },
  ],
  files: new Map(),
  trackingUploads: [],
  skin: {},
  reportSounds: [],
});
