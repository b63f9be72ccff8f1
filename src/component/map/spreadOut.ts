import type { MapPoint } from './types';

const ROUNDS = 40;
/** The width of the whole world at zoom 0, in points. */
const WORLD = 256;

/** Moves places apart if their discs, `diameter` points wide, would overlap at this zoom. */
export function spreadOut(places: readonly MapPoint[], zoom: number, diameter: number): MapPoint[] {
  const [first] = places;
  if (!first) return [];
  const perLongitude = (WORLD * 2 ** zoom) / 360;
  const perLatitude = perLongitude / Math.cos((first.latitude * Math.PI) / 180);
  const discs = places.map(({ longitude, latitude }) => ({
    x: longitude * perLongitude,
    y: latitude * perLatitude,
  }));
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const [index, a] of discs.entries()) {
      for (const b of discs.slice(index + 1)) {
        const distance = Math.hypot(b.x - a.x, b.y - a.y);
        if (distance >= diameter) continue;
        // Two discs on the same spot move apart sideways.
        const [x, y] = distance ? [(b.x - a.x) / distance, (b.y - a.y) / distance] : [1, 0];
        const step = (diameter - distance) / 2;
        a.x -= x * step;
        a.y -= y * step;
        b.x += x * step;
        b.y += y * step;
      }
    }
  }
  return discs.map(({ x, y }) => ({ longitude: x / perLongitude, latitude: y / perLatitude }));
}
