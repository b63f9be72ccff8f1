import AsyncStorage from '@react-native-async-storage/async-storage';
import type { AuthorityMap } from '@/utils/authority';
import type { TabName } from './events';

export const TOKEN_KEY = 'userToken';

export interface CityData {
  name: string;
  cityCode: string;
  areaCode: string;
  id: string;
  gcjLatitude?: string;
  gcjLongitude?: string;
}

export interface EnumEntry {
  key: string | number;
  value: string;
}

export interface CompanyInfo {
  cityCompanyId?: string;
  cityCompanyName?: string;
}

export interface Unanswered {
  /**
   * Hashes that identify what the submission changes or creates. The plain texts may contain phone numbers,
   * which mustn't stay on the phone after a logout.
   */
  marks: string[];
  time: number;
}

/** The values kept between runs. The type of an `unknown` value is declared where it is stored. */
export interface StoredValues {
  userToken: string;
  loginName: string;
  loginNotice: string;
  cellPhone: string;
  name: string;
  role: string;
  userId: string;
  region: string;
  photoId: string;
  photoUrl: string;
  id: string;
  userCode: string;
  userData: Record<string, unknown>;
  certification: boolean;
  authority: AuthorityMap;
  roleCompanyInfo: CompanyInfo;
  cityData: CityData;
  enumsJson: Record<string, EnumEntry[]>;
  /** Submissions without a response, by idempotency key. */
  unanswered: Record<string, Unanswered>;
  Agree: boolean;
  BuriedPointGuid: string;
  currentTabPageName: TabName;
  IOSDeviceToken: string;
  HWToken: string;
  OPPORegID: string;
  SearchHistory: string[];
  houseLevelList: EnumEntry[];
  houseTagList: EnumEntry[];
  bankProvinceCity: unknown;
  AllCityData_: unknown;
  AreaTradeData_: unknown;
  ChannelStoreCityData_: unknown;
}

export type StorageKey = keyof StoredValues;

let texts = new Map<string, string>();

/** Caches the parsed values, so that list rows needn't parse large ones each time. */
const parsed = new Map<string, { text: string; value: never }>();

/** Writes run one after the other, in the order of their calls. */
let writes: Promise<unknown> = Promise.resolve();
const write = (operation: () => Promise<unknown>) => {
  // Failures are ignored, because the value in memory stays valid until the app closes.
  writes = writes.then(operation).catch(() => undefined);
};

/** The key-value store. `get` reads from a copy in memory, so it never waits. */
export const AppStorage = {
  /** Reads each value separately: if one is unreadable, reading all at once would fail. */
  async init() {
    const keys = await AsyncStorage.getAllKeys().catch(() => []);
    await Promise.all(
      keys.map(async (key) => {
        const text = await AsyncStorage.getItem(key).catch(() => null);
        if (text !== null) texts.set(key, text);
      }),
    );
  },

  /** Returns the cached object itself, which must not be modified. */
  get<Key extends StorageKey>(key: Key): StoredValues[Key] | null {
    const text = texts.get(key);
    if (!text) return null;
    const known = parsed.get(key);
    if (known?.text === text) return known.value;
    try {
      const value = JSON.parse(text) as never;
      parsed.set(key, { text, value });
      return value;
    } catch {
      return null;
    }
  },

  save<Key extends StorageKey>(key: Key, value: StoredValues[Key] | null | undefined) {
    const text = JSON.stringify(value) as string | undefined;
    if (text === undefined) return AppStorage.delete(key);
    if (text === texts.get(key)) return;
    texts.set(key, text);
    write(() => AsyncStorage.setItem(key, text));
  },

  delete(key: StorageKey) {
    texts.delete(key);
    write(() => AsyncStorage.removeItem(key));
  },

  clear() {
    texts = new Map();
    write(() => AsyncStorage.clear());
  },

  /** Reads the token's JSON from the device, as a notification may be tapped before `init` has finished. */
  async getUserToken() {
    await writes;
    return AsyncStorage.getItem(TOKEN_KEY);
  },
};

/** Used where no city is known. */
export const defaultCity: CityData = {
  name: '苏州市',
  cityCode: '320500',
  areaCode: '',
  id: '1b92e5ca-e29b-4454-8726-55c73c696eb2',
  gcjLatitude: '31.299758',
  gcjLongitude: '120.585294',
};

export const currentCityCode = () => AppStorage.get('cityData')?.cityCode || defaultCity.cityCode;
