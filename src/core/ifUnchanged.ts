import { type ComparedFields, fingerprint } from './comparedFields';
import { recordKinds } from './events';
import { READ_BY_CALLER, type ResponseEnvelope } from './httpRequest';
import { ApiError } from './requestErrors';
import { notifyRecordsChanged } from './submissions';

interface Seen<Record> {
  /** What the page shows, as it was loaded. */
  shown: Record;
  /** Loads it once more. */
  load: () => Promise<Record | null | undefined>;
  /** What the user answers for, above all the amounts. A record of which little counts is given a type with no more. */
  comparedFields: ComparedFields<NonNullable<Record>>;
}

/** Makes a request that is sent only as long as the record is what the user has seen. */
export type IfUnchanged = <Result>(
  request: () => Promise<Result>,
) => () => Promise<Result | ResponseEnvelope | undefined>;

/** For a page that was opened without the record: there is nothing to compare. */
export const unconditionally: IfUnchanged = (request) => request;

export const OUT_OF_DATE_TEXT = '数据已更新，请确认后再提交';

/** Refuses an action as the backend would, and makes the pages reload. */
export function refuse(errorMsg: string): ResponseEnvelope {
  notifyRecordsChanged(...recordKinds);
  return { code: READ_BY_CALLER, errorMsg };
}

/** Refuses an action on an outdated record. */
export const outOfDate = () => refuse(OUT_OF_DATE_TEXT);

/**
 * For actions that pass money. One that comes too late ends as after a refusal, which brings the page up to date. The
 * request gets the record as it is now: fields that aren't compared may have changed.
 */
export const ifUnchanged =
  <Record>({ shown, load, comparedFields }: Seen<Record>) =>
  <Result>(request: (present: Record) => Promise<Result>) =>
  async (): Promise<Result | ResponseEnvelope | undefined> => {
    const present = await load().catch((error) => {
      // It is gone, or no longer the user's business.
      if (error instanceof ApiError) notifyRecordsChanged(...recordKinds);
      throw error;
    });
    if (present === undefined) return undefined;
    return fingerprint(present, comparedFields) === fingerprint(shown, comparedFields)
      ? request(present as Record)
      : outOfDate();
  };
