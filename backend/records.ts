import { type Account, seedAccounts } from './accounts.ts';
import { type City, cities } from './cities.ts';
import { createFirstMessages } from './firstMessages.ts';
import { createPartnerStaff } from './records/companies.ts';
import { createEstateWork, type EstateWork } from './records/estateWork.ts';
import type { Feedback } from './records/feedback.ts';
import { createMarket, type Market } from './records/market.ts';
import type { Message } from './records/messages.ts';
import { notesFile } from './records/notes.ts';
import { createPointsActivity, type PointsActivity } from './records/points.ts';
import { createProjectAwards, type ProjectAwards } from './records/projectAwards.ts';
import { createSiteStaff } from './records/siteStaff.ts';
import { createInnerOperators } from './records/storeCare.ts';
import { createAgents, createStoreOwners } from './records/stores.ts';
import { DAY, dateTime } from './time.ts';

export interface StoredFile {
  id: string;
  type: string;
  bytes: Buffer;
}

/** All of the backend's data, created again at each start. */
export interface Records extends Market, EstateWork, PointsActivity, ProjectAwards {
  accounts: Account[];
  /** Accounts by session token. */
  sessions: Map<string, Account>;
  /** Whether each login of an account, in the same role, gets the same token. */
  reusesTokens: boolean;
  /**
   * Old tokens, by the tokens that replace them. An old token stays valid until its successor is used, as the
   * response with the successor may have been lost.
   */
  formerTokens: Map<string, string>;
  /** The last code sent to each phone number, until it's used. */
  smsCodes: Map<string, string>;
  cities: City[];
  cityCompanies: { id: string; name: string; cityCode: string }[];
  files: Map<string, StoredFile>;
  /** Uploads of page visits and button events, as received. */
  trackingUploads: { dataList: Record<string, unknown>[]; pushTime: number }[];
  skin: Record<string, string>;
  /** Sounds that announce new reports. One without `listenerId` goes to the first user who asks. */
  reportSounds: { listenerId?: string }[];
  /** The phone that receives a user's notifications, by the user's id. */
  pushDevices: Map<string, Record<string, string>>;
  latestVersion: AppVersion;
  /** Texts that the app sends to its maintainers. */
  errorReports: string[];
  feedback: Feedback[];
  /** Newest first. */
  messages: Message[];
}

export interface AppVersion {
  currentVersion: string;
  memo: string;
  url: string;
  force: boolean;
  /** Whether users who are offered this version must log in again. */
  mandatoryLogin: boolean;
}

export function createRecords(now = Date.now()): Records {
  const accounts = [
    ...seedAccounts(),
    ...createAgents(),
    ...createSiteStaff(),
    ...createPartnerStaff(),
    ...createInnerOperators(),
    ...createStoreOwners(),
  ];
  // Every four days, someone joined a store.
  for (const [index, account] of accounts.filter(({ storeId }) => storeId).entries())
    account.joinedStoreAt = dateTime(now - index * 4 * DAY);
  const market = createMarket(accounts, now);
  const { estateLevels: levels, estateTags: tags, agencies } = market;
  const records: Records = {
    ...market,
    // Adds unpublished estates, which have no orders.
    ...createEstateWork(market.estates, { now, levels, tags, agencies, accounts }),
    ...createPointsActivity(accounts, now),
    ...createProjectAwards(market.takeLooks, now),
    accounts,
    sessions: new Map(),
    reusesTokens: false,
    formerTokens: new Map(),
    smsCodes: new Map(),
    cities,
    cityCompanies: [
      { id: 'company-suzhou', name: '苏州公司', cityCode: '320500' },
      { id: 'company-suzhou-east', name: '苏州园区公司', cityCode: '320500' },
      { id: 'company-wuxi', name: '无锡公司', cityCode: '320200' },
    ],
    files: new Map([[notesFile.id, notesFile]]),
    trackingUploads: [],
    skin: {},
    reportSounds: [],
    pushDevices: new Map(),
    latestVersion: { currentVersion: '1.0.0', memo: '', url: '', force: false, mandatoryLogin: false },
    errorReports: [],
    feedback: [],
    messages: [],
  };
  createFirstMessages(records, now);
  return records;
}
