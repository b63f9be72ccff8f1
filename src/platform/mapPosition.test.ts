/*
 * Compares one position inside the shifted area and one outside, which must come back unchanged.
 */
import { wgs84ToGcj02 } from './mapPosition';

test('positions in China are shifted to match its maps, others are not', () => {
  // 天安门
  const { longitude, latitude } = wgs84ToGcj02({ longitude: 116.391083, latitude: 39.907333 });
  // Four digits tolerate 0.00005 degrees, roughly five metres.
  expect(longitude).toBeCloseTo(116.39732, 4);
  expect(latitude).toBeCloseTo(39.90873, 4);
  const paris = { longitude: 2.3522, latitude: 48.8566 };
  expect(wgs84ToGcj02(paris)).toEqual(paris);
});
