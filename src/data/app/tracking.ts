import { AppApi } from '@/core/AppApi';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { BURIED_TABLE_NAME, BuriedPointDB, type BuriedPointRow } from '@/core/BuriedPointDB';
import { deviceInfo } from '@/platform/deviceInfo';
import { getPageNumFromName, type TrackedName } from '@/utils/pageCodes';

export interface TrackingEvent {
  eventType: number;
  pageName: TrackedName;
  pageUrl: string;
  userName: string | null;
}

const device = () => ({
  appVersion: deviceInfo.appVersion,
  OS: deviceInfo.systemName,
  systemVersion: deviceInfo.systemVersion,
  brand: deviceInfo.brand,
  deviceSn: deviceInfo.uniqueId,
});

const upload = (dataList: object[]) => ({ dataList, pushTime: Math.floor(Date.now() / 1000) * 1000 });

/** Converts stored page visits for the upload. `lastScene` is the `scene` of the visit before. */
export const pageViews = (rows: BuriedPointRow[]) =>
  rows.map((row, index) => ({
    cityCode: row.cityCode,
    deviceInfo: device(),
    enterTimestamp: row.createTime,
    leaveTimestamp: row.leaveTime,
    eventType: row.eventType,
    guid: row.guid,
    pageName: row.pageName,
    pageUrl: row.pageUrl,
    scene: row.scene,
    selectCityCode: row.selectCityCode,
    userId: row.userId,
    extraInfo: row.extraInfo || null,
    lastScene: rows[index - 1]?.scene,
    userName: row.userName,
  }));

/** Rows per request: few enough to upload before the timeout on a slow line. */
const BATCH = 300;

let pendingUpload: Promise<void> | undefined;

/**
 * Uploads the stored page visits. They stay on the phone until the backend has accepted them, so a second upload
 * at the same time would send them twice.
 */
export function uploadPageViews() {
  pendingUpload ??= uploadStored().finally(() => {
    pendingUpload = undefined;
  });
  return pendingUpload;
}

async function uploadStored() {
  const rows = await BuriedPointDB.getInfoFromTable(BURIED_TABLE_NAME);
  const views = pageViews(rows);
  for (let start = 0; start < rows.length; start += BATCH) {
    const end = start + BATCH;
    await AppApi.submitBuriedPoint(upload(views.slice(start, end)));
    await BuriedPointDB.deleteRows(
      BURIED_TABLE_NAME,
      rows.slice(start, end).map(({ id }) => id),
    );
  }
}

export const buttonEvent = (event: TrackingEvent) =>
  upload([
    {
      cityCode: '',
      extraInfo: '',
      guid: AppStorage.get('BuriedPointGuid'),
      lastScene: '',
      scene: getPageNumFromName(event.pageName),
      selectCityCode: currentCityCode(),
      userId: AppStorage.get('id'),
      deviceInfo: device(),
      enterTimestamp: '',
      leaveTimestamp: '',
      ...event,
    },
  ]);
