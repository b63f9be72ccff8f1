/** The place of the won prize on the wheel: the first with that many points. */
export const placeOf = (prizes: { integral: number | string }[], point: number) =>
  prizes.findIndex(({ integral }) => Number(integral) === point);

/** Degrees in a millisecond while the wheel waits for the answer. */
export const SPEED = 360 / 1000;

const LAST_ROUNDS = 2;

/**
 * How the wheel comes to rest from `angle`: on the place, counted clockwise from the one that is at the top when the
 * wheel stands at 0. It slows down from full speed along a sine.
 */
export function braking(angle: number, place: number, places: number) {
  const end = (Math.ceil(angle / 360) + LAST_ROUNDS) * 360 - (place * 360) / places;
  return { end, duration: ((end - angle) * Math.PI) / 2 / SPEED };
}
