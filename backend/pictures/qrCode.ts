import QRCode from 'qrcode';
import { svg } from './svg.ts';

const MARGIN = 2;

/** A code that phones can scan. */
export function qrCode(text: string) {
  const { data, size } = QRCode.create(text, { errorCorrectionLevel: 'M' }).modules;
  const cells = Array.from(data, (isDark, index) =>
    isDark ? `M${(index % size) + MARGIN} ${Math.floor(index / size) + MARGIN}h1v1h-1z` : '',
  );
  const scale = 10;
  const full = (size + 2 * MARGIN) * scale;
  return svg(
    full,
    full,
    `<rect width="${full}" height="${full}" fill="#fff"/><path transform="scale(${scale})" d="${cells.join('')}"/>`,
  );
}
