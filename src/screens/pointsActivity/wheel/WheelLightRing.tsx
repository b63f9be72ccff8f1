/*
 * Places bulbs in a circle and runs a light around them with a chain of timeouts. Each timeout
 * moves the light on and works out the next delay; that state change runs the effect again, which
 * sets the next timeout. The pace comes from outside and decides whether the chain runs and
 * whether it speeds up or slows down. At rest, every second bulb is lit.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';

export type Pace = 'idle' | 'faster' | 'slower';

const BULBS = Array.from({ length: 18 }, (_, number) => number);
const SIZE = scaleSize(30);
const FIRST_DELAY = 200;

/**
 * Speeding up takes 10 ms off each step, so 200 reaches the minimum of 50 after 15 steps. Slowing
 * down adds 60 only while the delay is below 500, so it can end above that: from 50 it goes 110,
 * 170 and so on to 470, then 530, where it stays.
 */
const nextDelay = (delay: number, pace: Pace) =>
  pace === 'faster' ? Math.max(50, delay - 10) : delay < 500 ? delay + 60 : delay;

/** The bulbs around the wheel. While the wheel turns, a single light runs around it. */
export function WheelLightRing({ pace, radius }: { pace: Pace; radius: number }) {
  const [chase, setChase] = useState({ lit: 0, delay: FIRST_DELAY });
  useEffect(() => {
    if (pace === 'idle') return;
    const timer = setTimeout(
      () => setChase(({ lit, delay }) => ({ lit: (lit + 1) % BULBS.length, delay: nextDelay(delay, pace) })),
      chase.delay,
    );
    // Drops the pending step when the pace changes or the ring unmounts, so two chains never run
    // side by side.
    return () => clearTimeout(timer);
  }, [pace, chase]);

  return (
    <View style={styles.ring} aria-hidden>
      {BULBS.map((number) => {
        // Bulb 0 sits at the top and the numbers run clockwise. The y axis points down, hence the
        // minus before the cosine: bulb 9 has the angle π and lands at +radius, the bottom.
        const angle = (number / BULBS.length) * 2 * Math.PI;
        const isLit = pace === 'idle' ? number % 2 === 1 : number === chase.lit;
        return (
          <View
            key={number}
            style={[
              styles.bulb,
              {
                transform: [
                  { translateX: Math.sin(angle) * radius },
                  { translateY: -Math.cos(angle) * radius },
                ],
              },
            ]}
          >
            <Image source={AppImages.luckWheelLightOff} style={StyleSheet.absoluteFill} />
            <Image
              source={AppImages.luckWheelLightOn}
              style={[StyleSheet.absoluteFill, !isLit && styles.dark]}
            />
          </View>
        );
      })}
    </View>
  );
}

/**
 * The lit picture stays mounted on each bulb and only turns transparent, so a step of the light
 * changes just an opacity.
 */
const styles = StyleSheet.create({
  ring: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  bulb: { position: 'absolute', width: SIZE, height: SIZE },
  dark: { opacity: 0 },
});
