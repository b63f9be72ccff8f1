import { AppStorage } from '@/core/AppStorage';
import { CommonApi } from '@/core/CommonApi';
import { deviceInfo } from '@/platform/deviceInfo';
import { playReportSound } from '@/platform/sound';
import { Device } from '@/utils/Device';

const PAUSE_MS = 30000;

let isOn = false;
/** The scheduled or running poll. While there is one, no other is scheduled. */
let pending: ReturnType<typeof setTimeout> | undefined;

function schedule() {
  // On iPhones and Xiaomi phones, the notification plays its own sound.
  if (!isOn || pending || Device.isiOS || deviceInfo.brand === 'Xiaomi') return;
  const timer = setTimeout(async () => {
    await poll().catch(() => undefined);
    if (pending !== timer) return;
    pending = undefined;
    schedule();
  }, PAUSE_MS);
  pending = timer;
}

async function poll() {
  if (!AppStorage.get('userToken')) return;
  const { Data } = await CommonApi.getZvhmReportPush();
  if (Data?.length) await playReportSound();
}

/** Checks every 30 seconds whether customers were reported, and plays a sound if so. */
export const reportSound = {
  start() {
    isOn = true;
    schedule();
  },
  stop() {
    isOn = false;
    clearTimeout(pending);
    pending = undefined;
  },
};
