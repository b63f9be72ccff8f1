/*
 * Builds the table of pictures for the prize wheel, daily sign-in, points and red packets, again
 * as functions that draw on demand. The helpers above the table hold what several pictures share:
 * `festive` paints the full-screen backgrounds, `button` the two button states, `envelope` and
 * `flap` the red packet. `bulb`, `panelTab` and `round` return a function for the table, while the
 * other helpers return markup or a path. Shapes are listed from back to front, so changing their
 * order changes what is hidden. Wording is part of the picture, and each character used must exist
 * in `letters`.
 */
import CalendarCheck from 'lucide/dist/esm/icons/calendar-check';
import Check from 'lucide/dist/esm/icons/check';
import ClipboardPen from 'lucide/dist/esm/icons/clipboard-pen';
import Footprints from 'lucide/dist/esm/icons/footprints';
import Gift from 'lucide/dist/esm/icons/gift';
import HandCoins from 'lucide/dist/esm/icons/hand-coins';
import House from 'lucide/dist/esm/icons/house';
import ScrollText from 'lucide/dist/esm/icons/scroll-text';
import { C, glyph, type IconNode, line } from './icons';
import { label, stamp } from './lettering';
import { coin, sparkle } from './scenery';
import { box, circle, drawing, oval, shape, stroke, turn } from './svg';

/**
 * Drawn around 0, 0 and up to 7 units from it in each direction, so that it can be moved and
 * scaled from its centre. It is handed to `coin` as the mark on its face.
 */
const STAR = 'M0-7L2-2.2H7L3 1L4.6 6L0 3L-4.6 6L-3 1L-7-2.2H-2Z';

/** Wedge-shaped beams around a centre, `width` units wide at the far end. */
const beams = (x: number, y: number, length: number, width: number, colour: string, opacity: number) =>
  `<g fill="${colour}" fill-opacity="${opacity}">${Array.from({ length: 12 }, (_, i) =>
    turn(i * 30, x, y, `<path d="M${x} ${y}L${x - width / 2} ${y - length}H${x + width / 2}Z"/>`),
  ).join('')}</g>`;

/**
 * The beams are 1200 long because the farthest corners of the 750 by 1624 screen are about 1128
 * from their centre at 375, 560; shorter ones could end in view. The rows of numbers are complete,
 * so the defaults of 0 do not take effect.
 */
const festive = (sky: string) =>
  drawing(
    750,
    1624,
    box(0, 0, 750, 1624, 0, sky),
    beams(375, 560, 1200, 260, C.white, 0.07),
    circle(375, 560, 380, '#FFE7A8', 'fill-opacity=".14"'),
    ...[
      [70, 250, 24],
      [676, 330, 28],
      [50, 860, 20],
      [700, 930, 22],
    ].map(([x = 0, y = 0, r = 0]) => coin(x, y, r)),
    ...[
      [150, 180],
      [610, 200],
      [90, 560],
      [680, 640],
    ].map(([x = 0, y = 0]) => sparkle(x, y, 11, '#FFE7A8')),
  );

/**
 * `foot` has the same size as the face but lies 8 units lower, so it shows as a thick lower edge.
 * That is why the picture is 104 high and not 96. The radius of 48 is half the height and makes
 * the ends round.
 */
const button = (ground: string, foot: string) =>
  drawing(
    600,
    104,
    box(0, 8, 600, 96, 48, foot),
    box(0, 0, 600, 96, 48, ground),
    box(36, 10, 528, 22, 11, C.white, 'fill-opacity=".18"'),
  );

const round = (node: IconNode, ground: string) => () =>
  drawing(96, 96, circle(48, 48, 46, ground), glyph(node, 24, 24, 48, C.white, 1.8, 0.25));

/**
 * The white spot sits 3 units up and to the left of the centre and is painted last, as a
 * reflection on the bulb.
 */
const bulb = (glow: string, face: string) => () =>
  drawing(
    30,
    30,
    circle(15, 15, 14, glow, 'fill-opacity=".45"'),
    circle(15, 15, 9, face),
    circle(12, 12, 3, C.white, 'fill-opacity=".8"'),
  );

/** The background of a tab in the panel under the prize wheel. */
const panelTab = (ground: string) => () =>
  drawing(320, 88, shape('M0 88Q20 88 26 66L38 22Q44 0 66 0H254Q276 0 282 22L294 66Q300 88 320 88Z', ground));

/**
 * The red of the packets, shared so that the small icons and the large envelope match.
 */
const pocket = '#FF6A55>#E1301E';

/**
 * Gives the closed and the opened packet the same size, so one can replace the other without a
 * shift.
 */
const envelope = (...shapes: string[]) => drawing(560, 720, ...shapes);

/**
 * The sides end at depth - 90 and the control point is at depth + 70, so the flap's lowest point
 * is halfway, at depth - 10. For 420 these are 330, 490 and 410.
 */
const flap = (depth: number) =>
  `M20 44Q20 20 44 20H516Q540 20 540 44V${depth - 90}Q280 ${depth + 70} 20 ${depth - 90}Z`;

export const points = {
  luckWheelBackground: () => festive('#FF7A4A>#E1301E'),
  luckWheelCoin: () => drawing(90, 90, coin(45, 44, 38, STAR)),
  // The pointer's base at y 64 lies behind the disc, whose top is at 120 - 82 = 38, so only the
  // tip stands out. The dark circle is 4 units lower than the gold one and shows beneath it as a
  // shadow. The red face of radius 68 leaves a gold rim of 14.
  luckWheelGoIcon: () =>
    drawing(
      240,
      240,
      shape('M120 4L152 64H88Z', '#FFD45E>#F5A012'),
      circle(120, 124, 82, '#B8230F', 'fill-opacity=".25"'),
      circle(120, 120, 82, '#FFE07A>#F5A012'),
      circle(120, 120, 68, '#FF6A55>#E1301E'),
      oval(120, 88, 48, 26, C.white, 'fill-opacity=".16"'),
      label(120, 142, 60, '#FFF3D0', 'GO'),
    ),
  luckWheelLightOn: bulb('#FFF3B0', '#FFFBE0>#FFD84A'),
  luckWheelLightOff: bulb('#C9341F', '#FFB7A3>#F08A72'),
  // Round on the left and square on the right, so it looks right only against the right edge of
  // its container.
  luckWheelCorner: () =>
    drawing(140, 52, shape('M26 0H140V52H26A26 26 0 0 1 26 0Z', '#B8230F', 'fill-opacity=".45"')),
  // Rings without a fill, so the wheel shows through the middle. The widest covers radius 243 to
  // 285 and just touches the picture's edge; the lighter one covers 251 to 281, leaving a darker
  // border on both sides. The dashes of 2 units get round caps, which turn them into dots.
  luckWheelWrap: () =>
    drawing(
      570,
      570,
      circle(285, 285, 264, 'none', 'stroke="#F5A012" stroke-width="42"'),
      circle(285, 285, 266, 'none', 'stroke="#FFE07A" stroke-width="30"'),
      circle(
        285,
        285,
        266,
        'none',
        'stroke="#FFF3C4" stroke-width="4" stroke-dasharray="2 22" stroke-linecap="round"',
      ),
      circle(285, 285, 245, 'none', 'stroke="#C9341F" stroke-opacity=".35" stroke-width="5"'),
    ),
  luckWheelTask: panelTab('#FFD9C7'),
  luckWheelTaskRed: panelTab('#FF7A5C>#E1301E'),
  // The beams come first so that the card covers their lower part. The button is only painted, at
  // x 130 to 470 and y 556 to 640 of 600 by 720, so a touch area laid over it has to move when
  // these numbers change.
  luckWheelCoinModal: () =>
    drawing(
      600,
      720,
      beams(300, 300, 300, 90, '#FFE7A8', 0.35),
      box(50, 150, 500, 520, 36, '#FF7A5C>#E1301E'),
      box(80, 250, 440, 230, 24, '#FFFBF2>#FFEFD2'),
      shape('M110 120H490L520 150L490 200H110L80 150Z', '#FFD45E>#F5A012'),
      label(300, 175, 42, '#A8330B', '恭喜中奖'),
      coin(110, 500, 34, STAR),
      coin(490, 506, 40, STAR),
      coin(462, 226, 22, STAR),
      box(130, 556, 340, 84, 42, '#FFE596>#FFB938'),
      label(300, 611, 36, '#A8330B', '开心收下'),
    ),
  signInPointMoneyIcon: () =>
    drawing(
      72,
      72,
      box(13, 6, 46, 60, 7, pocket),
      shape('M13 13q0-7 7-7H52q7 0 7 7V22Q36 40 13 22Z', '#FF8A70'),
      coin(36, 32, 10),
    ),
  signInPointsIcon: () => drawing(72, 72, coin(28, 44, 20, STAR), coin(46, 28, 22, STAR)),
  // The ribbons are painted before the coin, which hides their upper ends.
  signInPointMedal: () =>
    drawing(
      56,
      56,
      shape('M17 28L11 52L20 48L26 55L31 34ZM39 28L45 52L36 48L30 55L25 34Z', pocket),
      coin(28, 22, 19, STAR),
    ),
  signInPointInactiveBtn: () => button('#D8DBE1>#C3C7CF', '#B2B7C0'),
  // The coins come first, so the lid covers their lower parts and they seem to stick out of the
  // chest. The two straps run from y 28 to 82, across lid and body, and therefore follow both.
  signInPointTreasureBox: () =>
    drawing(
      90,
      90,
      coin(30, 30, 11, STAR),
      coin(58, 28, 12, STAR),
      coin(44, 22, 12, STAR),
      box(10, 38, 70, 44, 7, '#E58A3C>#B85A1B'),
      shape('M6 46V36Q6 28 14 28H76Q84 28 84 36V46Z', '#F6A75A>#D97B2C'),
      box(20, 28, 8, 54, 0, '#FFD45E'),
      box(62, 28, 8, 54, 0, '#FFD45E'),
      box(36, 38, 18, 20, 5, '#FFE596>#F5A012'),
      circle(45, 47, 3.4, '#A8530B'),
    ),
  // Same shape as the inactive button; only the colours differ, so the label over it can stay in
  // place.
  signInPointActiveBtn: () => button('#FFA24D>#FF4A12', '#D93A0B'),
  signInPointBg: () => festive('#FFB15E>#FF5A2A'),
  pointActivityCashoutIcon: round(HandCoins, '#FF988F>#E64340'),
  pointActivityAddHistoryIcon: round(ScrollText, '#FFD066>#F59A13'),
  pointActivityExchangeHistoryIcon: round(Gift, '#FFAE5E>#FF6A1A'),
  pointActivitySignInTaskIcon: round(CalendarCheck, '#FFAE5E>#FF6A1A'),
  pointActivityReportTaskIcon: round(ClipboardPen, '#78B6FF>#337DE0'),
  pointActivityTakelookTaskIcon: round(Footprints, '#66D9B9>#2FA98B'),
  pointActivitySubscribeTaskIcon: round(House, '#B0A3FF>#7460E8'),
  // The bar is 4 units high with 2 free above and below, and the radius of 2 rounds its ends.
  signInLineBg: () => drawing(620, 8, box(0, 2, 620, 4, 2, '#FFD3B5')),
  signInPointCheckIcon: () => line(Check, C.white, 3.4),
  // The wave at the foot rises to y 520 in the middle, halfway between its ends at 560 and the
  // control point at 480. Its lower corners repeat the card's radius of 32, or they would stick
  // out of the rounded card.
  pointsModalWrap: () =>
    drawing(
      580,
      640,
      box(0, 0, 580, 640, 32, '#FFA24D>#FF5A1F'),
      circle(290, 330, 190, C.white, 'fill-opacity=".1"'),
      label(290, 92, 48, C.white, '签到成功'),
      sparkle(150, 78, 12, '#FFE7A8'),
      sparkle(430, 78, 12, '#FFE7A8'),
      shape('M0 560Q290 480 580 560V608q0 32-32 32H32q-32 0-32-32Z', '#E8430F', 'fill-opacity=".45"'),
      coin(90, 556, 40, STAR),
      coin(172, 588, 30, STAR),
      coin(486, 552, 44, STAR),
      coin(404, 590, 28, STAR),
    ),
  // The corners of the beams are about 198 units from the centre, within the 200 available, so the
  // picture can be rotated without cutting them. With 12 beams it looks the same after every 30
  // degrees.
  pointsModalAnimate: () =>
    drawing(
      400,
      400,
      beams(200, 200, 196, 62, '#FFF3C4', 0.5),
      circle(200, 200, 110, '#FFF3C4', 'fill-opacity=".35"'),
      circle(200, 200, 84, '#FFF9E0', 'fill-opacity=".4"'),
    ),
  // The dark disc around y 400 straddles the edge of the flap, which is at 410 in the middle, so
  // both have to move together.
  registerRedPacketMoneyClose: () =>
    envelope(
      box(20, 20, 520, 680, 36, pocket),
      shape(flap(420), '#FF8A6E>#F04A35'),
      label(280, 150, 46, '#FFE7B8', '新人专享红包'),
      label(280, 210, 30, '#FFD9A8', '点开领取现金和积分'),
      circle(280, 400, 104, '#C9281A', 'fill-opacity=".35"'),
      sparkle(90, 560, 12, '#FFC9A0'),
      sparkle(462, 600, 16, '#FFC9A0'),
    ),
  // The order makes the depth: the back, the raised flap, the sheet, then the front pocket. The
  // pocket's upper edge sinks to y 480 in the middle while the sheet reaches down to 510, so the
  // sheet's lower edge stays hidden.
  registerRedPacketMoneyOpen: () =>
    envelope(
      box(20, 250, 520, 450, 36, '#C9281A'),
      shape('M20 290Q280 40 540 290Z', '#D93A28'),
      box(60, 30, 440, 480, 24, '#FFFBF2>#FFEFD2'),
      stroke('M100 250H460', '#F2D3A0', 2),
      shape('M20 400Q280 560 540 400V664q0 36-36 36H56q-36 0-36-36Z', pocket),
      coin(280, 590, 44),
      sparkle(120, 610, 12, '#FFC9A0'),
      sparkle(440, 610, 12, '#FFC9A0'),
    ),
  // The shadow is outside `turn`, so it stays level while the packet and its text tilt by 8
  // degrees.
  registerRedBox: () =>
    drawing(
      140,
      150,
      oval(70, 140, 46, 7, '#000000', 'fill-opacity=".12"'),
      turn(
        -8,
        70,
        70,
        box(28, 14, 84, 110, 12, pocket),
        shape('M28 26q0-12 12-12H100q12 0 12 12V48Q70 84 28 48Z', '#FF8A70'),
        coin(70, 64, 18),
        label(70, 112, 19, '#FFE7B8', '领红包'),
      ),
      sparkle(22, 34, 9, '#FFC93F'),
      sparkle(122, 104, 8, '#FFC93F'),
    ),
  // The lid is 10 units wider than the box on each side. Box, lid, ribbon and bow share the centre
  // at x 290, half the width. The bow is a single stroke that starts and ends at the knot.
  pointsExchangeModalWrap: () =>
    drawing(
      580,
      220,
      shape('M0 32Q0 0 32 0H548Q580 0 580 32V170Q290 250 0 170Z', '#FFA24D>#FF5A1F'),
      beams(290, 110, 130, 40, C.white, 0.12),
      box(236, 74, 108, 90, 8, '#FFF3E6>#FFD9B0'),
      box(226, 60, 128, 30, 7, C.white),
      box(280, 60, 20, 104, 0, '#FF8A45'),
      stroke('M290 58C268 58 250 40 262 32S288 44 290 58C292 44 306 24 318 32S312 58 290 58', '#FFE07A', 7),
      coin(120, 110, 26, STAR),
      coin(464, 96, 30, STAR),
    ),
  // The arcs of radius 18 cut half circles into both sides from y 196 to 232; their sweep flag of
  // 0 turns them inwards, and 1 would make them bulge out. The dotted line at y 214 joins the
  // centres of the two notches, so it has to move with them.
  pointsAwardModalWrap: () =>
    drawing(
      620,
      700,
      shape(
        'M0 24Q0 0 24 0H596Q620 0 620 24V196a18 18 0 0 0 0 36V676q0 24-24 24H24q-24 0-24-24V232a18 18 0 0 0 0-36Z',
        C.white,
      ),
      shape('M0 24Q0 0 24 0H596Q620 0 620 24V196q-12 4-15 18H15Q12 200 0 196Z', '#FFF1E7>#FFE0CC'),
      stroke('M34 214H586', '#FFC9A6', 3, 'stroke-dasharray="2 12"'),
    ),
  pointsAwardStatusIcon: () => drawing(140, 140, stamp('已核销', '#9AA2B0')),
  pointsAwardEntranceIcon: () => line(Gift, C.orange, 1.8, 0.15),
  // Uses the same grey and size as the stamp for 已核销, so both fit the same place on a card.
  projectAwardOverTimeIcon: () => drawing(140, 140, stamp('已过期', '#9AA2B0')),
};
