import Check from 'lucide/dist/esm/icons/check';
import { box, circle, drawing, shape, stroke } from './svg';

export type IconNode = [tag: string, attributes: Record<string, string | number>][];

export const C = {
  orange: '#FF6010',
  green: '#3CB298',
  red: '#E64340',
  blue: '#337DE0',
  amber: '#F5A623',
  ink: '#333333',
  dark: '#666666',
  grey: '#999999',
  light: '#CCCCCC',
  white: '#FFFFFF',
};

/**
 * Draws an icon as part of a picture: `size` units wide, its upper left corner at x, y. `tint` is the
 * opacity of its filled areas.
 */
export function glyph(
  node: IconNode,
  x: number,
  y: number,
  size: number,
  colour: string,
  width = 2,
  tint = 0,
): string {
  const shapes = node.map(([tag, attributes]) => {
    const written = Object.entries(attributes).map(
      ([name, value]) => `${name}="${value === 'currentColor' ? colour : value}"`,
    );
    return `<${tag} ${written.join(' ')}/>`;
  });
  const fill = tint > 0 ? `${colour}" fill-opacity="${tint}` : 'none';
  return `<g transform="translate(${x} ${y}) scale(${size / 24})" fill="${fill}" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${shapes.join('')}</g>`;
}

/** A line icon. `tint` is the opacity of its filled areas: 0 empty, 1 solid. */
export const line = (node: IconNode, colour: string, width = 1.8, tint = 0) =>
  drawing(24, 24, glyph(node, 0, 0, 24, colour, width, tint));

/** A small icon on a filled disc, such as a tick or a cross. */
export const disc = (node: IconNode, ground: string, colour = C.white, size = 13, width = 2.8) =>
  drawing(24, 24, circle(12, 12, 10, ground), glyph(node, 12 - size / 2, 12 - size / 2, size, colour, width));

/** An icon on a disc of the same colour, but lighter. */
export const soft = (node: IconNode, colour: string) =>
  drawing(48, 48, circle(24, 24, 23, colour, 'fill-opacity=".12"'), glyph(node, 12, 12, 24, colour, 2, 0.18));

const tick =
  circle(58, 58, 12, C.white) +
  circle(58, 58, 10, C.green) +
  stroke('M53.5 58.2l3.2 3.2 6-6.4', C.white, 2.4);

/** The coloured tile of a menu button. An audit button carries a tick in its corner. */
export const tile = (node: IconNode, ground: string, audit = false) =>
  drawing(
    72,
    72,
    box(4, 4, 64, 64, 22, ground),
    glyph(node, 18, 18, 36, C.white, 1.9, 0.25),
    audit ? tick : '',
  );

/** The tick that fills the lower right corner of a chosen cell. */
export const cornerTick = () =>
  drawing(40, 40, shape('M40 0V34q0 6-6 6H0Z', C.orange), stroke('M20 29l5 5 9-10', C.white, 3.4));

export const ring = (colour: string, fill = 'none', more = '') =>
  drawing(24, 24, circle(12, 12, 9.2, fill, `stroke="${colour}" stroke-width="1.6" ${more}`));

export const radioOn = (colour = C.orange) => disc(Check, colour, C.white, 13, 3.2);
