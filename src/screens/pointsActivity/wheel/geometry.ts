/** Returns the won prize's place on the wheel: the first with that many points. */
export const placeOf = (prizes: { integral: number | string }[], point: number) =>
  prizes.findIndex(({ integral }) => Number(integral) === point);

/** Degrees per millisecond while the wheel waits for the response. */
export const SPEED = 360 / 1000;

const LAST_ROUNDS = 2;

/**
 * Returns how the wheel brakes from `angle` to stop at `register`, counted clockwise from the one at the top
 * when the wheel's angle is 0. It slows down from full speed along a sine.
 */
export function braking(angle: number, place: number, places: number) {
  const end = (Math.ceil(angle / 360) + LAST_ROUNDS) * 360 - (place * 360) / places;
  return { end, duration: ((end - angle) * Math.PI) / 2 / SPEED };
}
