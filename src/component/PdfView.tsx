/*
 * Shows a PDF through `PdfPages`, with a progress ring on top until the pages appear. Progress
 * reports move the ring and renew an idle timeout. That timeout, an error in the viewer and a
 * killed web view all end in `fail`, which replaces the viewer with a message that retries on a
 * tap. A URL that isn't a web address never reaches the viewer.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Touchable } from '@/component/zvComponent/Touchable';
import { screenOrientation } from '@/platform/screenOrientation';
import { isWebAddress } from '@/utils/isWebAddress';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import PdfPages from './pdf/PdfPages';
import { useIdleTimeout } from './useIdleTimeout';
import { EmptyState } from './zvComponent/lists/EmptyState';

interface PdfViewProps {
  /** Only http and https URLs open. */
  url?: string | null;
  /**
   * Runs on each failure, so possibly again after a retry.
   */
  onFailure?: () => void;
}

/** A PDF document as wide as its parent. */
export function PdfView({ url, onFailure }: PdfViewProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [progress, setProgress] = useState(0);
  // Passed directly as the effect, so whatever `widenFrame` returns is what React uses as the
  // cleanup on unmount.
  useLayoutEffect(screenOrientation.widenFrame, []);
  const fail = () => {
    setState('failed');
    onFailure?.();
  };
  // Counts only while a valid document is loading. The hook must stay above the early returns
  // below, because React needs the same hooks on every render.
  const renewTimeout = useIdleTimeout(state === 'loading' && isWebAddress(url), fail);

  if (!isWebAddress(url)) return <EmptyState Type="contentDeleted" _Flex />;
  if (state === 'failed') {
    // The failed state has unmounted `PdfPages`, so going back to `loading` mounts a new viewer
    // that starts over. The progress is cleared too, or the ring would begin at the old value.
    const retry = () => {
      setProgress(0);
      setState('loading');
    };
    return (
      <Touchable style={styles.view} onPress={retry} accessibilityRole="button">
        <EmptyState Type="loadingFailed" StatesText="加载失败，点击重新加载" _Flex />
      </Touchable>
    );
  }
  return (
    <View style={styles.view}>
      <PdfPages
        // On phones the viewer is a local file, so its requests to servers and to other files are
        // cross-origin. Only `react-native-webview` can allow them, not Expo's own web view.
        dom={{
          useExpoDOMWebView: false,
          allowUniversalAccessFromFileURLs: true,
          // If Android kills the web view, the user can retry.
          onRenderProcessGone: fail,
        }}
        url={url}
        onProgress={(part) => {
          // A slow document doesn't fail as long as progress keeps arriving.
          renewTimeout();
          setProgress(part);
        }}
        onShown={() => setState('shown')}
        onFailure={fail}
      />
      {state === 'loading' && <Progress part={progress} />}
    </View>
  );
}

const Progress = ({ part }: { part: number }) => {
  // `part` runs from 0 to 1: 0.256 gives 26%.
  const percent = Math.round(part * 100);
  return (
    <View
      style={styles.progress}
      accessible
      role="progressbar"
      aria-label="加载进度"
      aria-valuenow={percent}
      aria-valuetext={`${percent}%`}
    >
      <Svg width={RING} height={RING} style={styles.ring}>
        <Circle {...circle} stroke={TEXT_COLOR.TEXT_WHITE_VII_COLOR} />
        <Circle
          {...circle}
          stroke={TEXT_COLOR.TEXT_BLUE_VV_COLOR}
          strokeLinecap="round"
          strokeDasharray={CIRCUMFERENCE}
          strokeDashoffset={CIRCUMFERENCE * (1 - part)}
        />
      </Svg>
      <Text style={styles.percent}>{percent}%</Text>
    </View>
  );
};

const RADIUS = 16;
const WIDTH = scaleSize(8);
/**
 * The stroke is centred on the radius, so half its width lies outside the circle on either side.
 * Without the added width, the edges would be cut off.
 */
const RING = 2 * RADIUS + WIDTH;
/**
 * The dash is as long as the whole circle, and its offset hides the part still to load. At 0.25,
 * about 75.4 of 100.5 are hidden and a quarter shows.
 */
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const circle = { cx: RING / 2, cy: RING / 2, r: RADIUS, strokeWidth: WIDTH, fill: 'none' };

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  progress: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // The arc starts at the top.
  ring: { transform: [{ rotate: '-90deg' }] },
  percent: {
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
});
