/*
 * Builds the wheel as an SVG image source. One slice path is computed for the top position, then
 * repeated with its label and coin, turned by one more slice angle for each prize, and a disc
 * covers the middle. This matches the braking code, which also counts places clockwise from the
 * top.
 */
import { label } from '@/component/zvComponent/images/lettering';
import { coin } from '@/component/zvComponent/images/scenery';
import { circle, drawing, shape, toSource, turn } from '@/component/zvComponent/images/svg';

const SIZE = 750;
const MIDDLE = SIZE / 2;
const COLOURS = ['#FE3E65', '#FFE0D1'];
/** From this slice on, labels are white, whatever the slice's colour. */
const WHITE_FROM = 8;
const STAR = 'M0-7L2-2.2H7L3 1L4.6 6L0 3L-4.6 6L-3 1L-7-2.2H-2Z';

/** Draws the wheel with one slice for each prize. The first slice is centred at the top. */
export function wheelPicture(prizes: { integral: number | string }[]) {
  const angle = 360 / prizes.length;
  // Half a slice in radians. The cap matters for a single prize: at a full 360 degrees the arc
  // would start and end at the same point, and SVG would draw no arc.
  const half = (Math.min(angle, 359.9) / 2) * (Math.PI / 180);
  const [x, y] = [Math.sin(half) * MIDDLE, Math.cos(half) * MIDDLE];
  const slice = `M${MIDDLE} ${MIDDLE}L${MIDDLE - x} ${MIDDLE - y}A${MIDDLE} ${MIDDLE} 0 ${angle > 180 ? 1 : 0} 1 ${MIDDLE + x} ${MIDDLE - y}Z`;
  // Shrinks labels and coins on narrow slices. Twelve prizes give a half angle of 15 degrees, so
  // 0.259 * 600 / 230 is about 0.68 and the label size drops from 44 to about 30. The inner cap at
  // 90 degrees stops the sine from falling again for very wide slices.
  const room = Math.min(1, (Math.sin(Math.min(half, Math.PI / 2)) * 2 * 300) / 230);
  return toSource(
    drawing(
      SIZE,
      SIZE,
      ...prizes.map(({ integral }, index) =>
        turn(
          index * angle,
          MIDDLE,
          MIDDLE,
          shape(slice, COLOURS[index % 2] ?? '', 'stroke="#FFF3E0" stroke-width="4"'),
          label(
            MIDDLE,
            84,
            44 * room,
            index < WHITE_FROM ? (COLOURS[(index + 1) % 2] ?? '') : '#FFFFFF',
            `${Number(integral)} 积分`,
          ),
          coin(MIDDLE, 146, 38 * room, STAR),
        ),
      ),
      circle(MIDDLE, MIDDLE, 100, '#C9341F'),
    ),
  );
}
