/**
 * Measures the distance in metres between points given in degrees, treating the earth as flat
 * nearby, and tells by counting crossed edges whether a point lies in a polygon.
 */
export interface Point {
  longitude: number;
  latitude: number;
}

const metresPerDegree = 111_320;

export function distanceBetween(a: Point, b: Point) {
  // A degree of longitude shrinks with the cosine of the latitude: at 60° it counts half.
  const east = (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180);
  return Math.hypot(east, a.latitude - b.latitude) * metresPerDegree;
}

export function isInside({ longitude, latitude }: Point, ring: Point[]) {
  let inside = false;
  let previous = ring.at(-1);
  for (const corner of ring) {
    // Only edges that span the point's latitude count, so level edges never cause a division by
    // zero below. Starting with the last corner closes the ring; an empty ring contains nothing.
    if (previous && corner.latitude > latitude !== previous.latitude > latitude) {
      const share = (latitude - corner.latitude) / (previous.latitude - corner.latitude);
      if (longitude < corner.longitude + share * (previous.longitude - corner.longitude)) inside = !inside;
    }
    previous = corner;
  }
  return inside;
}
