import jsQR from 'jsqr';

/** In pixels. Larger pictures are scaled down, which saves time but loses very small codes. */
const MAX_SIDE = 1000;

/** Reads the text of a QR code in a picture or a video's current frame. */
export function readCode(source: CanvasImageSource, width: number, height: number) {
  const scale = Math.min(1, MAX_SIDE / Math.max(width, height));
  const [columns, rows] = [Math.round(width * scale), Math.round(height * scale)];
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: columns, height: rows });
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) return undefined;
  context.fillStyle = '#FFFFFF';
  context.fillRect(0, 0, columns, rows);
  context.drawImage(source, 0, 0, columns, rows);
  return jsQR(context.getImageData(0, 0, columns, rows).data, columns, rows)?.data;
}

export async function readCodeOfPhoto(uri: string) {
  const image = new Image();
  image.src = uri;
  await image.decode();
  return readCode(image, image.naturalWidth, image.naturalHeight);
}
