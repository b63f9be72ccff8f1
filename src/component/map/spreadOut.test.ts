/*
 * Runs `spreadOut` on a small crowd and one far place, then measures the results in screen points
 * with its own projection.
 */
import { spreadOut } from './spreadOut';
import type { MapPoint } from './types';

/**
 * At this zoom, one degree of longitude is 256 * 1024 / 360, or about 728 points.
 */
const ZOOM = 10;
const DIAMETER = 70;

/** In screen points, not degrees. */
function distance(a: MapPoint, b: MapPoint) {
  const scale = (256 * 2 ** ZOOM) / 360;
  const east = (a.longitude - b.longitude) * scale;
  const north = ((a.latitude - b.latitude) * scale) / Math.cos((a.latitude * Math.PI) / 180);
  return Math.hypot(east, north);
}

test('discs that cover each other move apart, the others stay', () => {
  // The last two are equal, which covers the case without a direction to move in.
  const crowd = [
    { longitude: 120.617, latitude: 31.311 },
    { longitude: 120.57, latitude: 31.295 },
    { longitude: 120.632, latitude: 31.262 },
    { longitude: 120.632, latitude: 31.262 },
  ];
  // Over 400 points east of the crowd.
  const distant = { longitude: 121.2, latitude: 31.3 };
  const places = spreadOut([...crowd, distant], ZOOM, DIAMETER);
  const pairs = places.flatMap((a, index) => places.slice(index + 1).map((b) => distance(a, b)));
  expect(Math.min(...pairs)).toBeGreaterThan(DIAMETER - 2);
  expect(distance(places[4] as MapPoint, distant)).toBeLessThan(0.01);
});
