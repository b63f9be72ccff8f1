/*
 * Plays the bundled report sound with one player, created at the first call and kept for later
 * ones.
 */
import type { AudioPlayer } from 'expo-audio';
import { logPlatformCall } from './calls';

let player: AudioPlayer | undefined;

/** Alerts the user to newly reported customers. */
export async function playReportSound() {
  logPlatformCall('sound', 'playReportSound');
  const { createAudioPlayer } = await import('expo-audio');
  player ??= createAudioPlayer(require('../../assets/sounds/report.wav'));
  // A finished player stays at the end, so it must be rewound to sound again.
  await player.seekTo(0);
  player.play();
}
