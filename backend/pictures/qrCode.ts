import QRCode from 'qrcode';
import { svg } from './svg.ts';

const SIZE = 400;
/** Radius of the circle around the QR code. The code's corners touch the circle. */
const RADIUS = 186;

/** A QR code that fits into a round frame, as on posters. */
export function roundCode(text: string) {
  const { data, size } = QRCode.create(text, { errorCorrectionLevel: 'L' }).modules;
  const cells = Array.from(data, (isDark, index) =>
    isDark ? `M${index % size} ${Math.floor(index / size)}h1v1h-1z` : '',
  );
  const side = RADIUS * Math.SQRT2;
  const start = (SIZE - side) / 2;
  return svg(
    SIZE,
    SIZE,
    `<rect width="${SIZE}" height="${SIZE}" fill="#fff"/><path transform="translate(${start} ${start}) scale(${side / size})" d="${cells.join('')}"/>`,
  );
}
