/** Makes a picture of a page that a test has saved: `npm run picture HouseDetail.ios.json`. */
import { readFileSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { draw } from '../../backend/pictures.ts';
import type { Box } from './boxes.ts';
import type { Phone } from './phones.ts';
import { measureText } from './text.ts';

const [file = ''] = process.argv.slice(2);
const { page, phone }: { page: Box; phone: Phone } = JSON.parse(readFileSync(file, 'utf8'));

function colorOf(color: unknown) {
  if (typeof color !== 'number') return typeof color === 'string' ? color : 'none';
  const [alpha = 0, ...channels] = [24, 16, 8, 0].map((bits) => (color >>> bits) & 255);
  return `rgba(${channels},${alpha / 255})`;
}

const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

function linesOf({ x, y, width, height, style, runs = [], maxLines, inset }: Box) {
  const [left, top, right, bottom] = inset;
  const { lines, isCut } = measureText(runs, width - left - right + 1, phone.os, maxLines);
  const high = (height - top - bottom) / lines.length;
  const size = runs[0]?.fontSize ?? 0;
  const places = { center: ['middle', x + width / 2], right: ['end', x + width - right] } as const;
  const [anchor, at] = places[style.textAlign as 'center' | 'right'] ?? ['start', x + left];
  const look = `font-size="${size}" font-weight="${runs[0]?.isBold ? 700 : 400}" fill="${colorOf(style.color ?? '#000')}"`;
  return lines.map((line, index) => {
    const text = escaped(line) + (isCut && index === lines.length - 1 ? '…' : '');
    const baseline = y + top + high * (index + 0.5) + size * 0.36;
    return `<text x="${at}" y="${baseline}" text-anchor="${anchor}" ${look}>${text}</text>`;
  });
}

let ids = 0;

function gradientOf(colors: unknown[], [x1, y1] = [0.5, 0], [x2, y2] = [0.5, 1], area: string) {
  const id = `gradient${ids++}`;
  const stops = colors.map(
    (color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${colorOf(color)}"/>`,
  );
  return `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops.join('')}</linearGradient><rect ${area} fill="url(#${id})"/>`;
}

const fits: Record<string, string> = { contain: 'xMidYMid meet', fill: 'none', stretch: 'none' };

/** Shows the backend's pictures and the app's own; others are plain blue. */
function imageOf({ source, contentFit, resizeMode }: Record<string, unknown>, area: string) {
  const { uri = '' } = ([source].flat()[0] ?? {}) as { uri?: string };
  const drawing = uri.startsWith('http') ? draw(new URL(uri).pathname) : undefined;
  const address = drawing ? `data:image/svg+xml;base64,${Buffer.from(drawing).toString('base64')}` : uri;
  if (!address.startsWith('data:')) return `<rect ${area} fill="#88ccff" fill-opacity="0.35"/>`;
  const fit = fits[`${contentFit ?? resizeMode}`] ?? 'xMidYMid slice';
  return `<image ${area} preserveAspectRatio="${fit}" href="${escaped(address)}"/>`;
}

/** Rotates and scales around the centre. The box's `x` and `y` include translations. */
function transformOf({ style, x, y, width, height }: Box) {
  const [centreX, centreY] = [x + width / 2, y + height / 2];
  const steps = Array.isArray(style.transform) ? style.transform.flatMap(Object.entries) : [];
  return steps.map(([name, value]) => {
    if (name === 'rotate') return `rotate(${Number.parseFloat(value)} ${centreX} ${centreY})`;
    if (!name.startsWith('scale')) return '';
    const scale = [name === 'scaleY' ? 1 : value, name === 'scaleX' ? 1 : value];
    return `translate(${centreX} ${centreY}) scale(${scale}) translate(${-centreX} ${-centreY})`;
  });
}

function drawingOf(box: Box): string {
  const { type, x, y, width, height, style, children, view } = box;
  if (style.display === 'none') return '';
  const radius = Math.min(Number(style.borderRadius) || 0, width / 2, height / 2);
  const area = `x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}"`;
  const line = style.borderWidth
    ? `stroke="${colorOf(style.borderColor)}" stroke-width="${style.borderWidth}"`
    : '';
  const { colors, startPoint, endPoint, ...picture } = view?.props ?? {};
  const isSeen =
    width > 0 && height > 0 && x < phone.width && x + width > 0 && y < phone.height && y + height > 0;
  const isClipped = style.overflow === 'hidden' || !!box.scrolls;
  // The SVG library fails on clipped or translucent parts outside the picture.
  if (style.opacity === 0 || (!isSeen && (isClipped || style.opacity !== undefined))) return '';
  const own = [
    `<rect ${area} fill="${colorOf(style.backgroundColor)}" ${line}/>`,
    isSeen && colors ? gradientOf(colors, startPoint, endPoint, area) : '',
    isSeen && type.includes('Image') ? imageOf(picture, area) : '',
    ...(box.runs ? linesOf(box) : []),
  ].join('');
  const layerOf = (child: Box) => Number(child.style.zIndex) || 0;
  const inner = children
    .toSorted((one, other) => layerOf(one) - layerOf(other))
    .map(drawingOf)
    .join('');
  const id = `clip${ids++}`;
  const all = isClipped
    ? `${own}<clipPath id="${id}"><rect ${area}/></clipPath><g clip-path="url(#${id})">${inner}</g>`
    : own + inner;
  const opacity = style.opacity === undefined || style.opacity === 1 ? '' : `opacity="${style.opacity}"`;
  return `<g ${opacity} transform="${transformOf(box).join(' ')}">${all}</g>`;
}

const size = `width="${phone.width}" height="${phone.height}"`;
const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${size} font-family="Noto Sans CJK SC"><rect ${size} fill="#fff"/>${drawingOf(page)}</svg>`;
writeFileSync(
  file.replace(/json$/, 'png'),
  new Resvg(svg, { fitTo: { mode: 'zoom', value: 2 } }).render().asPng(),
);
