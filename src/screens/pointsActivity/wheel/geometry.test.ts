/*
 * Checks that a prize is found by its points and that braking ends with the wanted place at the
 * top, after more than a full turn and without a jump in speed.
 */
import { braking, placeOf } from './geometry';

/**
 * Mixes numbers and strings, and has 50 twice, so the tests also cover conversion and the choice
 * of the first match.
 */
const prizes = [{ integral: 10 }, { integral: '50' }, { integral: 100 }, { integral: 50 }];

test.each([
  [10, 0],
  [50, 1],
  [100, 2],
  [7, -1],
])('a prize of %d points is at place %d', (point, place) => {
  expect(placeOf(prizes, point)).toBe(place);
});

// For 1234.5 and place 2, the end is (4 + 2) * 360 - 90 = 2070, which leaves 270, so the place 90
// degrees clockwise is at the top.
test.each([
  [0, 0],
  [1080, 1],
  [1234.5, 2],
  [359.9, 7],
])('braking from %d degrees stops with place %d at the top', (angle, place) => {
  const { end, duration } = braking(angle, place, 8);
  expect((360 - (end % 360)) % 360).toBe(place * 45);
  expect(end - angle).toBeGreaterThan(360);
  // The wheel starts braking at its previous speed.
  expect(((end - angle) * (Math.PI / 2)) / duration).toBeCloseTo(0.36);
});
