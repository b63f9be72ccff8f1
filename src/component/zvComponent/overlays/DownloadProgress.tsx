/*
 * Draws a progress strip and a round percentage badge, which a parent controls through the ref
 * handle. `startProgress` shows both and starts a timer, whose ticks raise the percentage in
 * random steps to 95 and then stop the timer. `endMove` hides everything once the transfer is
 * over. Percentage, visibility and timer are separate states, so the display can rest at 95 with
 * no timer running.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages } from '../images';

export interface DownloadProgressHandle {
  startProgress(): void;
  /**
   * Resumes the climb from the present percentage. Unlike `startProgress`, it neither resets nor
   * shows the ring.
   */
  startMove(): void;
  endMove(): void;
}

interface DownloadProgressRingProps {
  ref?: Ref<DownloadProgressHandle>;
  /** Shows the ring from the start, for a transfer already in progress. */
  isShowProgress?: boolean;
  startCallBack?: () => void;
  /** Runs when the percentage stops at 95, and when the transfer ends. */
  endCallBack?: () => void;
}

const TICK_MS = 600;
const CEILING = 95;

/** Shows that a transfer is running. The percentage is simulated, since the transfer reports no progress. */
export function DownloadProgressRing(props: DownloadProgressRingProps) {
  const { ref, isShowProgress = false, startCallBack, endCallBack } = props;
  const [isShown, setShown] = useState(isShowProgress);
  // A transfer already in progress starts at the ceiling with no timer. `isShowProgress` is read
  // on mounting only, so changing it later has no effect.
  const [progress, setProgress] = useState(isShowProgress ? CEILING : 0);
  const [isClimbing, setClimbing] = useState(false);

  // An effect event sees the latest `progress` and `endCallBack`, so the timer needn't restart
  // after each step.
  const tick = useEffectEvent(() => {
    // Comes one tick after 95 was set. A climb from 0 takes 5 to 9 ticks to get there, so this
    // runs about 3.6 to 6 seconds after the start.
    if (progress >= CEILING) {
      setClimbing(false);
      endCallBack?.();
      return;
    }
    const next = progress + 10 + Math.random() * 10;
    // Steps are at least 10 and below 20. From 60, a step of 15 gives 75, and another 15 makes 90,
    // which jumps to 95.
    setProgress(next < 90 ? next : CEILING);
  });
  useEffect(() => {
    if (!isClimbing) return;
    const timer = setInterval(() => tick(), TICK_MS);
    return () => clearInterval(timer);
  }, [isClimbing]);

  // Without a dependency list the handle is rebuilt on each render, so its methods call the
  // current callbacks.
  useImperativeHandle(ref, () => ({
    startProgress() {
      startCallBack?.();
      setProgress(0);
      setShown(true);
      setClimbing(true);
    },
    startMove: () => setClimbing(true),
    endMove() {
      endCallBack?.();
      setClimbing(false);
      setProgress(100);
      setShown(false);
    },
  }));

  if (!isShown) return null;
  // The picture fills the strip, and `rest` covers the unfinished part from the right: at 30 it is
  // 70% wide.
  return (
    <>
      <View style={styles.strip}>
        <Image source={AppImages.progressGifIcon} style={StyleSheet.absoluteFill} contentFit="cover" />
        <View style={[styles.rest, { width: `${100 - progress}%` }]} />
      </View>
      <Badge progress={progress} />
    </>
  );
}

const Badge = ({ progress }: { progress: number }) => (
  <View
    style={styles.badge}
    accessible
    role="progressbar"
    aria-label="下载进度"
    aria-valuenow={Math.round(progress)}
    aria-valuemin={0}
    aria-valuemax={100}
  >
    <Svg width={RING} height={RING} style={styles.ring}>
      <Circle {...circle} stroke="#f6f6f6" />
      <Circle
        {...circle}
        stroke={TEXT_COLOR.TEXT_BLUE_VV_COLOR}
        strokeLinecap="round"
        strokeDasharray={CIRCUMFERENCE}
        strokeDashoffset={CIRCUMFERENCE * (1 - progress / 100)}
      />
    </Svg>
    <Text style={styles.percent}>
      {Math.round(progress)}
      <Text style={styles.sign}>%</Text>
    </Text>
    <Text style={styles.caption}>下载进度</Text>
  </View>
);

const RING = scaleSize(120);
const RADIUS = scaleSize(55);
/**
 * The dash is as long as the whole circle, and its offset hides the remainder: at 25, the offset
 * is three quarters of this length and a quarter is drawn.
 */
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
/**
 * Half the stroke lies outside the radius: 55 + 4 = 59 units, which fits within the 60 from the
 * middle to the edge.
 */
const circle = { cx: RING / 2, cy: RING / 2, r: RADIUS, strokeWidth: scaleSize(8), fill: 'none' };

const styles = StyleSheet.create({
  strip: { width: '100%', height: scaleSize(16), backgroundColor: '#337de1', overflow: 'hidden' },
  rest: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  badge: {
    position: 'absolute',
    right: scaleSize(47),
    bottom: scaleSize(360),
    width: scaleSize(130),
    height: scaleSize(130),
    borderRadius: scaleSize(65),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    zIndex: 1,
  },
  // The arc starts at the bottom.
  ring: { position: 'absolute', transform: [{ rotate: '90deg' }] },
  percent: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: 'bold', color: TEXT_COLOR.TEXT_VVV_COLOR },
  sign: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
