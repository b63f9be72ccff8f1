import type { ModalType, PersonDetail } from './types';

export type TabName = 'HomePage' | 'HousePage' | 'CustomerPage' | 'MessagePage' | 'MinePage';

export const recordKinds = [
  'customers',
  'orders',
  'estates',
  'statements',
  /** Companies, stores and agencies. */
  'partners',
  'awards',
  'points',
  /** Users' accounts and personal data. */
  'people',
] as const;

export type RecordKind = (typeof recordKinds)[number];

/**
 * The events between distant parts of the app, with their payloads.
 * Their names stay as they are, misspellings included.
 */
export interface AppEvents {
  jPushInit: undefined;
  refreshHomePages: undefined;
  changeAuthmodal: { ModalType: ModalType; personDetail?: PersonDetail };
  /** Sets what the next `openAuthmodal` shows. */
  prepareAuthmodal: AppEvents['changeAuthmodal'];
  openAuthmodal: undefined;
  closeAuthmodal: undefined;
  /** Sent before logout clears the stored values. */
  sessionEnd: undefined;
  /** The user is switching cities: requests are cancelled, except submissions and those with `silent`. */
  cityLeft: undefined;
  /** The user has tapped a notification: overlays close, except toasts and the update prompt. */
  notificationOpened: undefined;
  /** Records of these kinds may have changed: pages that show them reload. */
  recordsChanged: readonly RecordKind[];
  /** A submission is done. Open pages with outdated data reload now. */
  submissionSettled: undefined;
  refreshAuthDetail: undefined;
  /** These customers have left the pool: an agent looks after them now. */
  reloadCustomerPool: { customerIds: string[] };
  registerAndriodPush: { userId: string };
  registerDevicePush: undefined;
  notificationPermission: undefined;
  startZvhmReportPushListener: undefined;
  stopZvhmReportPushListener: undefined;
  ChangeUnreadNum: undefined;
  /** The user has read this message, in whatever list it was opened. */
  messageRead: { id: string };
  /** Sent repeatedly while the user scrolls. */
  listScrolled: undefined;
  /** The user goes back from the estates found, to type another search text. */
  searchResumed: undefined;
  /** The user works for another city company now. */
  ChangeRoleCompanyInfo: undefined;
  switchToMessagePage: undefined;
  switchTab: TabName;
  /** Shows a picture of the category `type` in `ImageWatch`. `index` counts from 1 over all categories. */
  changePreviewInndex: { type: number; index: number };
}

type Listener = (payload: never) => void;

const listeners = new Map<keyof AppEvents, Set<Listener>>();

export function emit<Name extends keyof AppEvents>(
  name: Name,
  ...payload: AppEvents[Name] extends undefined ? [] : [AppEvents[Name]]
) {
  for (const listener of [...(listeners.get(name) ?? [])]) listener(payload[0] as never);
}

/** Subscribes to an event. Returns a function that unsubscribes. */
export function listen<Name extends keyof AppEvents>(
  name: Name,
  listener: (payload: AppEvents[Name]) => void,
) {
  const set = listeners.get(name) ?? new Set();
  listeners.set(name, set.add(listener));
  return () => {
    set.delete(listener);
  };
}
