import { type ComparedFields, fingerprint } from './comparedFields';
import { recordKinds } from './events';
import { HANDLED_BY_CALLER } from './httpRequest';
import { notices } from './notices';
import { ApiError } from './requestErrors';
import { notifyRecordsChanged } from './submissions';

interface Seen<Record> {
  /** The shown record, as it was loaded. */
  shown: Record;
  /** Loads the record again. */
  load: () => Promise<Record | null | undefined>;
  /** Says for each field of the record whether it must be unchanged. */
  comparedFields: ComparedFields<NonNullable<Record>>;
}

/** Wraps a request so that it is sent only if the record is unchanged. */
export type IfUnchanged = <Result>(request: () => Promise<Result>) => () => Promise<Result | undefined>;

/** Always sends the request, for a page that was opened without a record to compare. */
export const unconditionally: IfUnchanged = (request) => request;

export const OUT_OF_DATE_TEXT = '数据已更新，请确认后再提交';

/** Makes the open pages reload, and returns an error like the backend's. */
export function outOfDate(errorMsg = OUT_OF_DATE_TEXT) {
  notifyRecordsChanged(...recordKinds);
  return new ApiError({ code: HANDLED_BY_CALLER, errorMsg });
}

/** Refuses an action, by default since its record is outdated. */
export function refuse(errorMsg?: string): never {
  const error = outOfDate(errorMsg);
  notices.toast.show(error.message);
  throw error;
}

/**
 * Sends a request only if the compared fields are still as shown; otherwise the open pages reload. The
 * request gets the current record, since its other fields may have changed.
 */
export const ifUnchanged =
  <Record>({ shown, load, comparedFields }: Seen<Record>) =>
  <Result>(request: (present: Record) => Promise<Result>) =>
  async (): Promise<Result | undefined> => {
    const present = await load().catch((error) => {
      // The record may be gone, or the user may have lost access, so the open pages reload.
      if (error instanceof ApiError) notifyRecordsChanged(...recordKinds);
      throw error;
    });
    if (present === undefined) return undefined;
    if (fingerprint(present, comparedFields) !== fingerprint(shown, comparedFields)) refuse();
    return request(present as Record);
  };
