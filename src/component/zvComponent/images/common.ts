/*
 * Draws general icons and stock pictures, such as arrows, search, close, share and switch icons,
 * from lucide icon nodes and hand-written SVG path data. The values in `common` are functions, so
 * a picture is built when its entry is called and not when the module loads. Plain icons go
 * straight to the helpers of `icons`, while larger ones join fragments inside `drawing`, where a
 * later fragment is painted over an earlier one. A colour may also be two hex values joined by
 * `>`. `chat` yields a bare fragment, so a caller has to put it inside a `drawing`.
 */
import Aperture from 'lucide/dist/esm/icons/aperture';
import ArrowLeftRight from 'lucide/dist/esm/icons/arrow-left-right';
import ArrowUpToLine from 'lucide/dist/esm/icons/arrow-up-to-line';
import Building from 'lucide/dist/esm/icons/building';
import CalendarDays from 'lucide/dist/esm/icons/calendar-days';
import Check from 'lucide/dist/esm/icons/check';
import ChevronDown from 'lucide/dist/esm/icons/chevron-down';
import ChevronLeft from 'lucide/dist/esm/icons/chevron-left';
import ChevronRight from 'lucide/dist/esm/icons/chevron-right';
import ChevronUp from 'lucide/dist/esm/icons/chevron-up';
import ChevronsDown from 'lucide/dist/esm/icons/chevrons-down';
import ChevronsUp from 'lucide/dist/esm/icons/chevrons-up';
import CirclePlus from 'lucide/dist/esm/icons/circle-plus';
import Clock from 'lucide/dist/esm/icons/clock';
import Copy from 'lucide/dist/esm/icons/copy';
import Download from 'lucide/dist/esm/icons/download';
import ExclamationMark from 'lucide/dist/esm/icons/exclamation-mark';
import Funnel from 'lucide/dist/esm/icons/funnel';
import Image from 'lucide/dist/esm/icons/image';
import ImageDown from 'lucide/dist/esm/icons/image-down';
import Info from 'lucide/dist/esm/icons/info';
import NotebookPen from 'lucide/dist/esm/icons/notebook-pen';
import Phone from 'lucide/dist/esm/icons/phone';
import Plus from 'lucide/dist/esm/icons/plus';
import Search from 'lucide/dist/esm/icons/search';
import Star from 'lucide/dist/esm/icons/star';
import Trash from 'lucide/dist/esm/icons/trash';
import UserRoundX from 'lucide/dist/esm/icons/user-round-x';
import Wallet from 'lucide/dist/esm/icons/wallet';
import X from 'lucide/dist/esm/icons/x';
import { empty, placeholder } from './empty';
import { C, cornerTick, disc, glyph, type IconNode, line, radioOn, ring, soft } from './icons';
import { label } from './lettering';
import { coin, mark, silhouette, sparkle, wordmark } from './scenery';
import { box, circle, drawing, move, oval, shape, stroke } from './svg';

/**
 * The path mirrors about x = 12, so the x values of matching points add up to 24, as in 6.6 and
 * 17.4 or 10.8 and 13.2. The `q` segments round the three corners. Moving one point without its
 * partner tilts the triangle.
 */
const triangle = (colour: string) =>
  drawing(
    24,
    24,
    shape('M6.6 8.5H17.4q2.2 0 .9 1.8L13.2 16.4q-1.2 1.4-2.4 0L5.7 10.3q-1.3-1.8.9-1.8Z', colour),
  );

/** Two speech bubbles. */
export const chat = (back: string, front = back, gap = C.white) =>
  shape('M3 10C3 5.9 6.6 3 11 3s8 2.9 8 7-3.6 7-8 7q-1.3 0-2.5-.3L5 18.5l.6-3.2A6.6 6.6 0 0 1 3 10Z', back) +
  shape(
    'M10.5 15.5c0-3.3 2.8-5.7 6.2-5.7s6.2 2.4 6.2 5.7q0 2.4-1.8 4l.5 2.4-2.7-1.2q-1 .4-2.2.4c-3.4 0-6.2-2.3-6.2-5.6Z',
    front,
    `stroke="${gap}" stroke-width="1.2"`,
  ) +
  stroke('M14.2 15.4v.1M16.7 15.4v.1M19.2 15.4v.1', gap, 1.5);

const CHAT_GREEN = '#3DBE5B';

/**
 * The disc has radius 46 on a canvas of 96, which leaves 2 units free at each side. `sign` is a
 * fragment in the same 96-unit coordinates and must be placed by the caller.
 */
const shareDisc = (ground: string, sign: string) => drawing(96, 96, circle(48, 48, 46, ground), sign);
/**
 * A glyph of size 46 at 25 has its middle at 25 + 23 = 48, the centre of the disc. A new size
 * needs a new offset of 48 minus half the size.
 */
const shareIcon = (ground: string, node: IconNode) =>
  shareDisc(ground, glyph(node, 25, 25, 46, C.white, 1.9, 0.2));

/**
 * `x` is the centre of the knob. The corner radius of 26 is half the height, which makes the track
 * a pill, and a knob of radius 22 leaves a rim of 4. The faint black circle is the knob's shadow:
 * it sits 1 unit lower and has to come first, or it would darken the knob.
 */
const toggle = (ground: string, x: number) =>
  drawing(
    88,
    52,
    box(0, 0, 88, 52, 26, ground),
    circle(x, 27, 22, '#000000', 'fill-opacity=".08"'),
    circle(x, 26, 22, C.white),
  );

/**
 * Centres a framed photo symbol of fixed size on a canvas of any size; only the offset depends on
 * `w` and `h`. For 204 by 86 the offset is 59 and 9. With its outline the frame takes up 82 by 62
 * units, so a canvas lower than about 64 would cut it.
 */
const photo = (w: number, h: number) =>
  drawing(
    w,
    h,
    move(
      w / 2 - 43,
      h / 2 - 34,
      1,
      box(4, 6, 78, 58, 8, '#FFFFFF', 'stroke="#CBD3E0" stroke-width="4"'),
      circle(26, 25, 7, '#FFC9A6'),
      shape('M9 60V52L30 36L44 48L58 32L77 48V60Z', '#D5DCE8'),
    ),
  );

export const common = {
  arrowRightIcon: () => line(ChevronRight, C.grey),
  arrowRightWhiteIcon: () => line(ChevronRight, C.white),
  arrowRightOrangeGreyIcon: () => line(ChevronRight, '#C08A5E'),
  arrowLeftBlackIcon: () => line(ChevronLeft, C.ink),
  arrowUpIcon: () => line(ChevronUp, C.grey),
  arrowDownIcon: () => line(ChevronDown, C.grey),
  arrowDownBlackIcon: () => line(ChevronDown, C.ink),
  // A flatter and wider chevron than the lucide one, with its tip at 36, half of the width of 72.
  arrowDownShort: () => drawing(72, 24, stroke('M14 8L36 16L58 8', C.light, 6)),
  closeCircleGrayIcon: () => disc(X, C.light),
  blackCloseIcon: () => line(X, C.ink),
  selectedIcon: cornerTick,
  defaultAvatar: () => drawing(100, 100, silhouette('#F1F3F6>#E4E8EE', '#B9C1CD')),
  searchIcon: () => line(Search, C.grey),
  whiteSearchIcon: () => line(Search, C.white),
  blackSearchIcon: () => line(Search, C.ink),
  searchIconSelected: () => line(Search, C.orange, 2.4),
  // `front` is left out and so takes the same green as `back`. The white default for `gap`
  // outlines the front bubble and is what keeps the two apart.
  wechatIcon: () => drawing(24, 24, chat(CHAT_GREEN)),
  phoneCallIcon: () => line(Phone, C.orange, 1.8, 0.15),
  zvhmLogo: () => drawing(128, 128, mark(0, 0, 2)),
  zvhmLongLogo: () => drawing(258, 96, mark(14, 16, 1), wordmark(96, 28, 1.5, C.ink)),
  noImage: () => placeholder(300, 225),
  // `placeholder` passes the first seven characters of the ground on to the skyline, here
  // `#FFF6F0`. A ground given to it must therefore start with a six-digit hex colour, not a short
  // form or a colour name.
  noImageNew: () => placeholder(300, 300, '#FFF6F0>#FFECE0', '#FFE3D0'),
  // Both bubbles are white, so the gap needs a green close to the disc to part them. Scaled by
  // 2.3, the 24-unit grid of `chat` becomes 55.2 wide, and the offset of 20 puts its middle at
  // 47.6, near the disc's centre of 48.
  shareWechat: () => shareDisc('#5DD67B>#2FB052', move(20, 20, 2.3, chat(C.white, C.white, '#42C163'))),
  shareFriends: () => shareIcon('#FFC95C>#F59A13', Aperture),
  shareSave: () => shareIcon('#6FB1FF>#337DE0', Download),
  getImage: () => shareIcon('#FFA450>#FF6010', ImageDown),
  blueTriangle: () => triangle(C.blue),
  add: () => line(Plus, C.ink),
  addGrayIcon: () => line(CirclePlus, C.grey),
  filter: () => line(Funnel, C.dark),
  filterSelected: () => line(Funnel, C.orange, 1.8, 0.2),
  arrowDownGreen: () => line(ChevronDown, C.green),
  arrowDownSolid: () => triangle(C.ink),
  arrowDownSolidGray: () => triangle(C.light),
  triangleDownTheme: () => triangle(C.orange),
  triangleDownGrey: () => triangle(C.grey),
  themeChecked: () => line(Check, C.orange, 2.4),
  clearIcon: () => disc(X, C.light),
  starSelected: () => line(Star, C.amber, 1.5, 1),
  pictureCoverImage: () => placeholder(216, 216),
  phoneIcon: () => soft(Phone, C.orange),
  checked: () => line(Check, C.green, 2.4),
  copyIcon: () => line(Copy, C.grey),
  copyOrangeIcon: () => line(Copy, C.orange),
  calendarIcon: () => line(CalendarDays, C.orange),
  calendarGrayIcon: () => line(CalendarDays, C.grey),
  commonCancelImg: () => line(X, C.ink),
  commonSearchImg: () => line(Search, C.grey),
  // White, unlike `arrowLeftBlackIcon`, so it needs a dark or coloured ground to be seen.
  leftIconDeep: () => line(ChevronLeft, C.white),
  imageIconDeep: () => line(Image, C.white),
  listNoImageDeep: () => photo(204, 86),
  // A solid dot of radius 5.5 inside a halo of radius 10, both orange, with the halo at 20%
  // opacity.
  stepRoundDeep: () =>
    drawing(24, 24, circle(12, 12, 10, C.orange, 'fill-opacity=".2"'), circle(12, 12, 5.5, C.orange)),
  downLineDeep: () => line(ChevronsDown, C.grey),
  upLineDeep: () => line(ChevronsUp, C.grey),
  noImageShareHouseDeep: () => photo(300, 225),
  // The shadow disc lies 2 units lower than the white one and reaches 46 + 41 = 87, just inside
  // the canvas of 88. Only the round ground is drawn here; the arrow is the separate entry
  // `backToTop`.
  backToTopBg: () =>
    drawing(
      88,
      88,
      circle(44, 46, 41, '#000000', 'fill-opacity=".06"'),
      circle(44, 44, 40, C.white, 'stroke="#EEEEEE" stroke-width="1.5"'),
    ),
  backToTop: () => line(ArrowUpToLine, C.dark),
  warningIcon: () => disc(ExclamationMark, C.orange, C.white, 14, 3),
  // The ground is half-transparent black, so what lies behind shows through. The cross of size 13
  // is centred by 5.5 + 6.5 = 12.
  closeCircleIcon: () =>
    drawing(24, 24, circle(12, 12, 10, '#000000', 'fill-opacity=".5"'), glyph(X, 5.5, 5.5, 13, C.white, 2.6)),
  estateNotesImage: () => line(NotebookPen, C.white),
  commonSwitchOrangeImg: () => line(ArrowLeftRight, C.orange),
  commonWarningIcon: () => line(Info, C.orange),
  // The grip comes before the horn's body, so the body covers its upper end, and the pale oval
  // closes the wide end of the horn last. The parts inside `move` use their own coordinates,
  // shifted by 18 and 10.
  warningHornImage: () =>
    drawing(
      138,
      107,
      circle(72, 56, 44, '#FFF1E7>#FFFAF6'),
      move(
        18,
        10,
        1,
        shape('M30 52L34 78q1 6 7 5l6-1q5-1 4-6L47 50Z', '#F4612A'),
        shape('M12 34L44 28V60L14 58Q4 57 4 46T12 34Z', '#FFC48F>#FF9A5C'),
        shape('M42 28L86 4V84L42 60Z', '#FFA05C>#FF6010'),
        oval(86, 44, 9, 40, '#FFD9C2'),
        stroke('M104 26L114 18M108 45H120M104 64L114 72', '#FFB98A', 5),
      ),
      sparkle(18, 22, 6, '#FFC29B'),
    ),
  // The page's outline cuts its upper right corner from (30, 3) to (41, 14), and the second shape
  // has the same slanted edge to form the fold. Change both paths together, or a gap opens along
  // the fold.
  commonPdfIcon: () =>
    drawing(
      48,
      48,
      shape('M12 3H30L41 14V40q0 5-5 5H12q-5 0-5-5V8q0-5 5-5Z', '#FF8F86>#E64340'),
      shape('M30 3L41 14H34q-4 0-4-4Z', '#FFC9C4'),
      label(24, 34, 13, C.white, 'PDF'),
    ),
  // The knob's centre at 62 is 88 - 26, the mirror of the 26 used for the off state, so the rim is
  // equal at both ends.
  commonSwitchOn: () => toggle('#FF9A4D>#FF6010', 62),
  commonSwitchOff: () => toggle('#DDDDDD', 26),
  commonClockIcon: () => line(Clock, C.grey),
  commonAddBlackIcon: () => line(Plus, C.ink),
  commonSelectBlueIcon: () => radioOn(C.blue),
  commonUnselectTransparentIcon: () => ring(C.light),
  // The ring has no fill and ring and cross are white, so the picture shows only against a darker
  // backdrop.
  commonCloseModalIcon: () =>
    drawing(
      64,
      64,
      circle(32, 32, 29, 'none', 'stroke="#FFFFFF" stroke-width="3"'),
      glyph(X, 16, 16, 32, C.white, 2),
    ),
  alipayIcon: () =>
    drawing(48, 48, box(3, 3, 42, 42, 12, '#5AA6FF>#1F74E8'), glyph(Wallet, 12, 12, 24, C.white, 2, 0.2)),
  moneyIcon: () => drawing(48, 48, coin(24, 24, 20)),
  mineSwitchImg: () => line(ArrowLeftRight, C.ink),
  commonClearImage: () => disc(X, C.light),
  commonDeleteIcon: () => line(Trash, C.grey),
  commonInvalidCustomer: () => line(UserRoundX, C.orange),

  cDownDeep: () => line(ChevronDown, C.ink, 2.2),
  cUpDeep: () => line(ChevronUp, C.ink, 2.2),
  // Has a grey outline, since the panorama behind the arrow may be white.
  vrBack: () =>
    drawing(24, 24, glyph(ChevronLeft, 0, 0, 24, '#66666699', 4), glyph(ChevronLeft, 0, 0, 24, C.white, 2.2)),
  contactCompany: () => soft(Building, C.orange),

  ...empty,
};
