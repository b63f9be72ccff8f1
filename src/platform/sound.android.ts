import { logPlatformCall } from './calls';

const CHANNEL = 'reports';
const SOUND = 'report.wav';

/**
 * Plays a sound for newly reported customers. As part of a hidden notification, the sound has the volume of
 * notifications, and muted phones stay silent.
 */
export async function playReportSound() {
  logPlatformCall('sound', 'playReportSound');
  const service = await import('expo-notifications');
  // Hides the notification that plays the sound. Push messages are still shown.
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
