interface Position {
  longitude: number;
  latitude: number;
}

/** The reference ellipsoid's semi-major axis, in metres. */
const AXIS = 6378245;
/** The square of the ellipsoid's eccentricity. */
const ECCENTRICITY = 0.006693421622965943;

const { PI, abs, cos, sin, sqrt } = Math;

/** Adds up sine waves with the amplitude `height * 2 / 3` and the wavelength `length * 2`. */
const waves = (value: number, ...parts: [height: number, length: number][]) =>
  parts.reduce((sum, [height, length]) => sum + (height * sin((value / length) * PI) * 2) / 3, 0);

const isAbroad = ({ longitude, latitude }: Position) =>
  longitude < 72.004 || longitude > 137.8347 || latitude < 0.8293 || latitude > 55.8271;

/**
 * Satellites report positions in WGS-84. Maps of mainland China use GCJ-02, which is shifted by a few hundred
 * metres.
 */
export function wgs84ToGcj02({ longitude, latitude }: Position): Position {
  if (isAbroad({ longitude, latitude })) return { longitude, latitude };
  const x = longitude - 105;
  const y = latitude - 35;
  const common = waves(x, [20, 1 / 6], [20, 1 / 2]);
  const north =
    -100 +
    2 * x +
    3 * y +
    0.2 * y * y +
    0.1 * x * y +
    0.2 * sqrt(abs(x)) +
    common +
    waves(y, [20, 1], [40, 3], [160, 12], [320, 30]);
  const east =
    300 +
    x +
    2 * y +
    0.1 * x * x +
    0.1 * x * y +
    0.1 * sqrt(abs(x)) +
    common +
    waves(x, [20, 1], [40, 3], [150, 12], [300, 30]);

  const angle = (latitude / 180) * PI;
  const curve = 1 - ECCENTRICITY * sin(angle) ** 2;
  const metresNorth = ((AXIS * (1 - ECCENTRICITY)) / (curve * sqrt(curve))) * (PI / 180);
  const metresEast = (AXIS / sqrt(curve)) * cos(angle) * (PI / 180);
  return { longitude: longitude + east / metresEast, latitude: latitude + north / metresNorth };
}
