/*
 * Defines what the backend knows about a user and creates the accounts it starts with.
 * `createAccount` fills a few given facts up with defaults and then derives the grants from the
 * result. `seedAccounts` uses it to make one account for each situation the app has to handle,
 * such as a shopkeeper, an uncertified newcomer or a user without the right to log in. Personal
 * data is computed from the phone number.
 */
import { randomUUID } from 'node:crypto';
import { type AuthorityKey, roleMap } from '../src/utils/authority.ts';
import { grantsOf } from './grants.ts';
import { picture } from './pictures.ts';
import { Random } from './random.ts';
import { FINANCE, PLATFORM } from './roles.ts';

/** A person's certification. Status: 1 not certified, 2 certified, 3 failed. */
export interface Certification {
  id: string;
  status: 1 | 2 | 3;
  /** Whether the person must still join a store. */
  toBindStore: boolean;
  userName?: string;
  identityNum?: string;
  identityFront?: string;
  identityBack?: string;
}

/** Data that users enter about themselves. `photoUrl` has a 3:4 ratio, `onePhotoUrl` is square. */
export interface PersonalData {
  /** YYYY-MM-DD. */
  birthday: string;
  certificateNumber: string;
  photoId: string | null;
  photoUrl: string | null;
  onePhotoId: string | null;
  onePhotoUrl: string | null;
}

export interface Account {
  /** The account's id; `personId` is the person's. */
  userId: string;
  login: string;
  password: string;
  phone: string;
  name: string;
  /**
   * The role in use now, as opposed to `roles`, which lists those on offer.
   */
  role: string;
  /** Roles the user can switch between. */
  roles: string[];
  personId: string;
  /**
   * Null for users without a store, as for the seeded staff accounts and the newcomer.
   */
  storeId: string | null;
  /** When an agent joined their store; empty without a store. */
  joinedStoreAt: string;
  cityCompanyId: string;
  hasLoginRight: boolean;
  mustChooseType: boolean;
  certification: Certification;
  /**
   * Computed from the account when it is created. Assigning another `role` later does not update
   * this set by itself, so it has to be computed again.
   */
  grants: Set<AuthorityKey>;
  personal: PersonalData;
}

export const PASSWORD = 'Pass1234';

/**
 * Accounts created without a phone and without their own `personal` all refer to this one object.
 * Writing into its fields would change every one of them, replacing `personal` changes just one.
 */
export const newPerson: PersonalData = {
  birthday: '',
  certificateNumber: '',
  photoId: null,
  photoUrl: null,
  onePhotoId: null,
  onePhotoUrl: null,
};

/**
 * Makes up a person from the phone number, which seeds the generator: 13800000001 % 10007 gives
 * the seed 6763, and 13800000002 gives 6764. The values are drawn in a fixed order, so an
 * additional draw in between changes the ones after it.
 */
function seededPerson(phone: string): PersonalData {
  const random = new Random(Number(phone) % 10_007);
  // Pads to two digits, so that March becomes "03" in the birthday and in the certificate number.
  const two = (number: number) => String(number).padStart(2, '0');
  // Days end at 28, so the date exists in every month, February included.
  const [year, month, day] = [random.whole(1975, 1999), two(random.whole(1, 12)), two(random.whole(1, 28))];
  return {
    birthday: `${year}-${month}-${day}`,
    certificateNumber: `320502${year}${month}${day}${random.whole(100, 999)}X`,
    photoId: `portrait-${phone}`,
    photoUrl: picture('portrait', Number(phone)),
    onePhotoId: `avatar-${phone}`,
    onePhotoUrl: picture('avatar', Number(phone)),
  };
}

/**
 * Login, name and role have no default and must be given. Any other field may be given to replace
 * its default.
 */
type Given = Pick<Account, 'login' | 'name' | 'role'> & Partial<Account>;

/**
 * `given` is spread last, so its fields win over the defaults. A field given explicitly as
 * undefined would also win and erase the default. Without a list of roles, the user can only use
 * their own role.
 */
export function createAccount(given: Given): Account {
  const account = {
    userId: randomUUID(),
    personId: randomUUID(),
    password: PASSWORD,
    phone: '',
    roles: [given.role],
    storeId: null,
    joinedStoreAt: '',
    cityCompanyId: 'company-suzhou',
    hasLoginRight: true,
    mustChooseType: false,
    certification: { id: randomUUID(), status: 2, toBindStore: false } as Certification,
    personal: given.phone ? seededPerson(given.phone) : newPerson,
    ...given,
  };
  // The grants come from the merged account, so they see the final role and any other given field.
  // A `grants` in `given` is overwritten here.
  return { ...account, grants: grantsOf(account) };
}

/**
 * A function and not a constant: each call creates new accounts with new random ids, so one
 * backend's changes do not reach another's. Code must therefore find these accounts by login, not
 * by id.
 */
export const seedAccounts = () => [
  createAccount({
    login: 'agent',
    name: '陈晓明',
    role: roleMap.agent,
    phone: '13800000001',
    storeId: 'store-1',
  }),
  createAccount({
    login: 'shopkeeper',
    name: '王建国',
    role: roleMap.shopKeeper,
    phone: '13800000002',
    storeId: 'store-1',
  }),
  createAccount({
    login: 'operator',
    name: '李静',
    role: roleMap.houseOperator,
    phone: '13800000003',
    roles: [roleMap.houseOperator, roleMap.estateS],
  }),
  createAccount({ login: 'auditor', name: '赵敏', role: roleMap.supervision, phone: '13800000004' }),
  createAccount({ login: 'director', name: '何志远', role: roleMap.estateS, phone: '13800000012' }),
  createAccount({ login: 'finance', name: '孙丽', role: FINANCE, phone: '13800000005' }),
  createAccount({ login: 'inner', name: '周强', role: roleMap.channelSpecialistD, phone: '13800000006' }),
  createAccount({ login: 'outer', name: '吴磊', role: roleMap.channelSpecialist, phone: '13800000007' }),
  createAccount({
    login: 'manager',
    name: '郑海燕',
    role: roleMap.superManager,
    phone: '13800000008',
    roles: [roleMap.superManager, roleMap.manager, roleMap.houseOperator, roleMap.agent],
  }),
  createAccount({
    login: 'newcomer',
    name: '刘洋',
    role: roleMap.agent,
    phone: '13800000009',
    certification: { id: randomUUID(), status: 1, toBindStore: true },
  }),
  createAccount({
    login: 'norights',
    name: '黄婷',
    role: PLATFORM,
    phone: '13800000010',
    hasLoginRight: false,
  }),
  createAccount({
    login: 'chooser',
    name: '林峰',
    role: roleMap.noRole,
    phone: '13800000011',
    mustChooseType: true,
  }),
];
