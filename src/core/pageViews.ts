/*
 * Records page visits in the table `BURIED_TABLE_NAME`: the start of a visit inserts a row, and
 * its end updates that row through the same `id`.
 */
import { getPageNumFromName, type TrackedName } from '@/utils/pageCodes';
import { AppStorage, currentCityCode } from './AppStorage';
import { BURIED_TABLE_NAME, BuriedPointDB } from './BuriedPointDB';

interface PageView {
  /** Identifies one visit: the same on focus and on blur. */
  id: string;
  pageName: TrackedName | null;
  event: 'focus' | 'blur';
  pageUrl?: string;
  eventType?: number;
  extraInfo?: string;
  userName?: string | null;
  isLeave?: boolean;
}

/** Tracks the start of a page visit, or with `isLeave` its end. Failures are ignored. */
export function operateBuriedPoint({
  id,
  pageName,
  event,
  pageUrl,
  eventType,
  extraInfo,
  userName,
  isLeave,
}: PageView) {
  if (!pageName) return;
  const now = Date.now();
  const name = userName ?? AppStorage.get('name');
  // `isLeave` alone decides between update and insert; `event` is merely stored. A new row has
  // `leaveTime` equal to `createTime`, so a visit has zero length until its end is written.
  const written = isLeave
    ? BuriedPointDB.updateFromTable(BURIED_TABLE_NAME, id, now, name ?? '')
    : BuriedPointDB.insertDataToTable(BURIED_TABLE_NAME, {
        id,
        event,
        cityCode: '',
        createTime: now,
        leaveTime: now,
        eventType: eventType ?? 1,
        extraInfo: extraInfo ?? '',
        guid: AppStorage.get('BuriedPointGuid'),
        lastScene: '',
        pageName,
        pageUrl: pageUrl ?? '',
        scene: getPageNumFromName(pageName),
        selectCityCode: currentCityCode(),
        userId: AppStorage.get('id'),
        userName: name,
      });
  // Nobody awaits the write, so a rejection would otherwise go unhandled.
  written.catch(() => undefined);
}
