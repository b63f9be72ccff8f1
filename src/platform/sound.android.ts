import { logPlatformCall } from './calls';

const CHANNEL = 'reports';
const SOUND = 'report.wav';

/**
 * Tells a user who isn't looking that customers were reported: as loud as the phone rings, and silent where it is
 * muted. Of a notification that is not to be shown, the phone plays the sound alone.
 */
export async function playReportSound() {
  logPlatformCall('sound', 'playReportSound');
  const service = await import('expo-notifications');
  // The push service shows its own notifications; these are the only ones that ask.
  service.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: false,
      shouldShowList: false,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  await service.setNotificationChannelAsync(CHANNEL, {
    name: '客户报备',
    importance: service.AndroidImportance.DEFAULT,
    sound: SOUND,
  });
  await service.scheduleNotificationAsync({ content: { sound: SOUND }, trigger: { channelId: CHANNEL } });
}
