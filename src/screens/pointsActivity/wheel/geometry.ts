/** Returns the index of the first prize with that many points, or -1. */
export const placeOf = (prizes: { integral: number | string }[], point: number) =>
  prizes.findIndex(({ integral }) => Number(integral) === point);

/** Degrees per millisecond while the wheel waits for the response. */
export const SPEED = 360 / 1000;

const LAST_ROUNDS = 2;

/**
 * Returns how the wheel brakes from `angle`, along a sine, until the prize with the index `place` is at the
 * top. At angle 0 the first prize is at the top; the others follow clockwise.
 */
export function braking(angle: number, place: number, places: number) {
  const end = (Math.ceil(angle / 360) + LAST_ROUNDS) * 360 - (place * 360) / places;
  return { end, duration: ((end - angle) * Math.PI) / 2 / SPEED };
}
