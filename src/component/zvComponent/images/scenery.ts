/*
 * Builds scenery, people and logos as strings of SVG elements, using the helpers from `svg`. The
 * strings are no documents yet: `drawing` has to wrap them, and it also turns colours written
 * `#top>#bottom` into the gradients that SVG understands. What is joined later is painted over
 * what comes before, so the order of the parts is their stacking order. Some pieces derive all
 * sizes from a width, height or radius; others are drawn in fixed units and then placed and scaled
 * by `move`. As y grows downwards, heights are subtracted from `ground`.
 */
import { box, circle, move, oval, shape, stroke } from './svg';

/** A high-rise with rows of windows, standing on `ground`. */
export const tower = (x: number, ground: number, w: number, h: number, wall: string, glass: string) => {
  // Each column is a single vertical line, from 0.28 `w` below the roof down to 2 units above the
  // ground.
  const columns = [0.26, 0.5, 0.74].map((part) => `M${x + w * part} ${ground - h + w * 0.28}V${ground - 2}`);
  // Dashes cut the columns into windows: with `w` 100 they are 13 wide and 18 high, with gaps of
  // 20. As only `w` counts, a higher tower gets more rows, not larger windows.
  return (
    box(x, ground - h, w, h, w * 0.08, wall) +
    `<path d="${columns.join('')}" stroke="${glass}" stroke-width="${w * 0.13}" stroke-dasharray="${w * 0.18} ${w * 0.2}"/>`
  );
};

/** Towers side by side, `w` units wide altogether. */
export const skyline = (x: number, ground: number, w: number, wall: string, glass: string) =>
  [
    [0, 0.1, 0.16],
    [0.11, 0.13, 0.3],
    [0.26, 0.1, 0.2],
    [0.38, 0.15, 0.38],
    [0.55, 0.1, 0.24],
    [0.67, 0.13, 0.32],
    [0.82, 0.1, 0.18],
    [0.93, 0.07, 0.12],
  ]
    .map(([left = 0, width = 0, height = 0]) =>
      tower(x + left * w, ground, width * w, height * w, wall, glass),
    )
    .join('');

/**
 * The flat base lies 30 units below `y` before scaling: at `y` 820 and scale 2.4 it is at 892. The
 * top bulges slightly above `y`.
 */
export const cloud = (x: number, y: number, scale: number, fill: string, more = '') =>
  move(x, y, scale, shape('M12 30a11 11 0 0 1 0-22 16 16 0 0 1 30-2 12 12 0 1 1 6 24z', fill, more));

/**
 * The crown is painted over the trunk and hides its upper end. With `h` 110 the trunk rises 55 and
 * the crown spans 26.4 to 110 above the ground, so the tree is exactly `h` high.
 */
export const tree = (x: number, ground: number, h: number, leaves: string) =>
  stroke(`M${x} ${ground}V${ground - h * 0.5}`, '#B98A66', h * 0.07) +
  oval(x, ground - h * 0.62, h * 0.25, h * 0.38, leaves);

/** A small house, 100 units wide and 90 high, its upper left corner at x, y. */
export const cottage = (
  x: number,
  y: number,
  scale: number,
  roof = '#FFA05C>#FF6010',
  wall = '#FFFFFF>#FFE3D0',
) =>
  move(
    x,
    y,
    scale,
    box(70, 10, 12, 26, 2, '#FFB98A'),
    box(14, 36, 72, 54, 5, wall, 'stroke="#FFC9A6" stroke-width="1.2"'),
    shape('M45 5q5-4 10 0l40 33q4 4 1 8t-8 1L50 15 12 47q-5 3-8-1t1-8z', roof),
    shape('M41 90V67q0-9 9-9t9 9v23z', '#FFB98A>#FF8A45'),
    circle(50, 42, 6, '#FFD9C2'),
  );

/**
 * All four curves have the centre as their control point, which draws the sides inwards between
 * the tips.
 */
export const sparkle = (x: number, y: number, r: number, fill: string) =>
  shape(
    `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`,
    fill,
  );

/**
 * The darker circle sits lower and shows as the coin's edge. `sign` must be drawn around 0, 0 for
 * a coin of radius 14: with `r` 28 it is doubled, its stroke included.
 */
export const coin = (x: number, y: number, r: number, sign = 'M-4-6L0 0l4-6M0 0v7M-4 0h8M-4 3.5h8') =>
  circle(x, y + r * 0.08, r, '#E88A12') +
  circle(x, y - r * 0.04, r * 0.96, '#FFE07A>#FFB320') +
  circle(x, y - r * 0.04, r * 0.74, '#FFC93F>#FFD96B', `stroke="#F2A01E" stroke-width="${r * 0.06}"`) +
  move(x, y - r * 0.04, r / 14, stroke(sign, '#D9730B', 2));

/** A sheet of paper with lines of writing. */
export const sheet = (x: number, y: number, w: number, h: number, lines = 3) => {
  const rows = Array.from({ length: lines }, (_, row) => {
    // Lines start at 30% of the height and share the next 55%: with `h` 100 and three lines they
    // lie at 30, 48.3 and 66.7.
    const top = y + h * 0.3 + (row * h * 0.55) / lines;
    return `M${x + w * 0.18} ${top}H${x + w * (row % 2 ? 0.66 : 0.82)}`;
  });
  return (
    box(x, y, w, h, w * 0.09, '#FFFFFF>#F5F7FB', 'stroke="#DFE4EE" stroke-width="2"') +
    stroke(rows.join(''), '#DDE3EE', h * 0.05)
  );
};

const SKIN = '#FFDCC4';

/** Head and shoulders inside a disc 100 units wide. */
export const portrait = (ground: string, shirt: string, woman = false) =>
  circle(50, 50, 50, ground) +
  (woman ? shape('M27 70C22 22 36 15 50 15S78 22 73 70Q50 78 27 70Z', '#5B4038') : '') +
  shape('M14.6 85.4C20 74 34 69 50 69S80 74 85.4 85.4A50 50 0 0 1 14.6 85.4Z', shirt) +
  shape('M42 56H58V69Q50 80 42 69Z', '#F7C6A8') +
  oval(50, 43, 17.5, 20, SKIN) +
  (woman
    ? shape('M32 44C30 24 42 20 50 20S70 24 68 44C64 38 60 34 57 28C50 36 38 36 32 44Z', '#5B4038')
    : shape(
        'M31 42C27 20 42 16 52 17C68 17 73 28 69 42C68 35 65 31 61 29C53 33 41 32 36 30C33 34 32 37 31 42Z',
        '#4A3B36',
      )) +
  circle(43, 43, 1.7, '#4A3B36') +
  circle(57, 43, 1.7, '#4A3B36') +
  stroke('M45 53q5 4 10 0', '#E08E6D', 1.8);

/** Head and shoulders in one colour, inside a disc 100 units wide. */
export const silhouette = (ground: string, figure: string) =>
  circle(50, 50, 50, ground) +
  circle(50, 41, 16.5, figure) +
  shape('M14.6 85.4C20 70 34 64 50 64S80 70 85.4 85.4A50 50 0 0 1 14.6 85.4Z', figure);

/** The app's logo, 64 units square: a house whose wall is a Z. */
export const mark = (x: number, y: number, scale: number) =>
  move(
    x,
    y,
    scale,
    box(0, 0, 64, 64, 16, '#FF8F3F>#FF5A0A'),
    stroke('M12 29L32 13L52 29', '#FFFFFF', 6),
    stroke('M23 32H41L23 50H42', '#FFFFFF', 6),
  );

/** The app's name, 95 units wide and 26 high. */
export const wordmark = (x: number, y: number, scale: number, colour: string) =>
  move(
    x,
    y,
    scale,
    stroke(
      'M3 3H19L3 27H19M26 19H42A8 8 0 1 0 39.6 24.7M50 2V27M57 11.5L64 27L71 11.5M94 19a8 8 0 1 0-16 0a8 8 0 1 0 16 0',
      colour,
      4.6,
    ),
  );
