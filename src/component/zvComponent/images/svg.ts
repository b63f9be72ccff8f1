export type ImageSource = { uri: string; width?: number; height?: number } | number;

/** Returns a picture: the text of an SVG document, or the source of a file that is shipped with the app. */
export type Drawing = () => string | ImageSource;

const GRADIENT = /"(#[0-9A-F]+)>(#[0-9A-F]+)"/gi;

const stop = (offset: number, colour: string) => {
  const opacity = colour.length > 7 ? ` stop-opacity="${Number.parseInt(colour.slice(7), 16) / 255}"` : '';
  return `<stop offset="${offset}" stop-color="${colour.slice(0, 7)}"${opacity}/>`;
};

/**
 * Returns an SVG document that image views can stretch, like a bitmap. A shape's colour may be a gradient,
 * written `#top>#bottom`. A fourth pair of digits sets the opacity, as in `#FFFFFF00>#FFFFFF`.
 */
export function drawing(width: number, height: number, ...shapes: string[]): string {
  const gradients: string[] = [];
  const body = shapes.join('').replace(GRADIENT, (_, from: string, to: string) => {
    const id = `g${gradients.length}`;
    gradients.push(
      `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stop(0, from)}${stop(1, to)}</linearGradient>`,
    );
    return `"url(#${id})"`;
  });
  const defs = gradients.length > 0 ? `<defs>${gradients.join('')}</defs>` : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none">${defs}${body}</svg>`;
}

/** `more`: further SVG attributes, such as `opacity="0.5"`. The other shapes take them, too. */
export const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;

export const box = (x: number, y: number, w: number, h: number, r: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`;

export const shape = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

export const stroke = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const move = (x: number, y: number, scale: number, ...shapes: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${shapes.join('')}</g>`;

export const turn = (degrees: number, x: number, y: number, ...shapes: string[]) =>
  `<g transform="rotate(${degrees} ${x} ${y})">${shapes.join('')}</g>`;

/** Encodes a drawing in base64, since Android reads no other data URLs. Escapes what `btoa` would refuse. */
export function toSource(drawn: string | ImageSource): ImageSource {
  if (typeof drawn !== 'string') return drawn;
  const latin = drawn.replace(/[^\0-\x7f]/gu, (letter) => `&#${letter.codePointAt(0)};`);
  return { uri: `data:image/svg+xml;base64,${btoa(latin)}` };
}

/** Adds the drawings' pictures to `images` under the same keys, each drawn on first use. */
export function lazyImages<Key extends string>(
  drawings: Record<Key, Drawing>,
  images = {},
): Readonly<Record<Key, ImageSource>> {
  for (const key of Object.keys(drawings) as Key[]) {
    let image: ImageSource | undefined;
    Object.defineProperty(images, key, {
      enumerable: true,
      // Lets hot reload replace changed drawings.
      configurable: true,
      get() {
        image ??= toSource(drawings[key]());
        return image;
      },
    });
  }
  return images as Record<Key, ImageSource>;
}
