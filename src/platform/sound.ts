import type { AudioPlayer } from 'expo-audio';
import { logPlatformCall } from './calls';

let player: AudioPlayer | undefined;

/** Tells a user who isn't looking that customers were reported. */
export async function playReportSound() {
  logPlatformCall('sound', 'playReportSound');
  const { createAudioPlayer } = await import('expo-audio');
  player ??= createAudioPlayer(require('../../assets/sounds/report.wav'));
  await player.seekTo(0);
  player.play();
}
