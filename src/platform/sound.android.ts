import { logPlatformCall } from './calls';

const CHANNEL = 'reports';
const SOUND = 'report.wav';

/**
 * Alerts the user to newly reported customers, at the ringer's volume, and silently if it is muted. For a
 * notification that isn't shown, the phone plays only the sound.
 */
export async function playReportSound() {
  logPlatformCall('sound', 'playReportSound');
  const service = await import('expo-notifications');
  // Only the app's own notifications use this handler; the push service shows its own.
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
