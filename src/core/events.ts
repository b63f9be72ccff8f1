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
  /** What users tell about themselves. */
  'people',
] as const;

export type RecordKind = (typeof recordKinds)[number];

/** What distant parts of the app tell each other, and what each message carries. */
export interface AppEvents {
  jPushInit: undefined;
  refreshHomePages: undefined;
  changeAuthmodal: { ModalType: ModalType; personDetail?: PersonDetail };
  /** What the next `openAuthmodal` asks for. */
  prepareAuthmodal: AppEvents['changeAuthmodal'];
  openAuthmodal: undefined;
  closeAuthmodal: undefined;
  /** The session's values can still be read. */
  sessionEnd: undefined;
  /** The user works in another city from now on. What was still asked for the last one concerns nobody any more. */
  cityLeft: undefined;
  /** The user goes to the message, wherever they were. */
  notificationOpened: undefined;
  /** Something was submitted. Records of these kinds may be other ones than pages show. */
  recordsChanged: readonly RecordKind[];
  /** A submission is over: pages that were about to close may still be open. */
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
  /** A list has moved under the finger. */
  listScrolled: undefined;
  /** The user works for another city company now. */
  ChangeRoleCompanyInfo: undefined;
  switchToMessagePage: undefined;
  switchTab: TabName;
  /** The open viewer shows that picture, counted from 1, of that category. */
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

/** Returns the function that ends the subscription. */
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
