import { letters } from './letters';
import { sparkle } from './scenery';
import { circle, move, shape, stroke, turn } from './svg';

/**
 * Text with its baseline at y, centred at x or starting there. A letter missing from `letters` breaks the
 * picture, which a test detects.
 */
export function label(
  x: number,
  y: number,
  size: number,
  fill: string,
  text: string,
  anchor: 'middle' | 'start' = 'middle',
) {
  let width = 0;
  let path = '';
  for (const letter of text) {
    const [advance, outline] = letters[letter] ?? [Number.NaN, ''];
    path += `M${width} 0${outline}`;
    width += advance;
  }
  const scale = size / 100;
  return move(anchor === 'middle' ? x - (width * scale) / 2 : x, y, scale, shape(path, fill));
}

export const stamp = (word: string, colour: string) =>
  `<g fill="none" stroke="${colour}">` +
  circle(70, 70, 64, 'none', 'stroke-width="4"') +
  circle(70, 70, 56, 'none', 'stroke-width="1.5"') +
  '</g>' +
  turn(
    -22,
    70,
    70,
    stroke('M24 50H116M24 90H116', colour, 2),
    label(70, word.length > 3 ? 79 : 80, word.length > 3 ? 24 : 28, colour, word),
    [50, 70, 90]
      .map((x) => sparkle(x, x === 70 ? 32 : 36, 6, colour) + sparkle(x, x === 70 ? 108 : 104, 6, colour))
      .join(''),
  );
