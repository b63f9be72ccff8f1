/*
 * Maps picture names to functions that return SVG text, either composed here with `drawing` or
 * made by the helpers from `icons`. Nothing is drawn when the module loads; a picture's text is
 * built when its function is called, which suits `lazyImages` in `svg`. Within a drawing, the
 * arguments are painted from back to front, and whatever lies outside the given width and height
 * is cut off.
 */
import ChevronDown from 'lucide/dist/esm/icons/chevron-down';
import ChevronLeft from 'lucide/dist/esm/icons/chevron-left';
import ChevronRight from 'lucide/dist/esm/icons/chevron-right';
import CirclePlus from 'lucide/dist/esm/icons/circle-plus';
import ExclamationMark from 'lucide/dist/esm/icons/exclamation-mark';
import Eye from 'lucide/dist/esm/icons/eye';
import EyeClosed from 'lucide/dist/esm/icons/eye-closed';
import Funnel from 'lucide/dist/esm/icons/funnel';
import Headset from 'lucide/dist/esm/icons/headset';
import Phone from 'lucide/dist/esm/icons/phone';
import Plus from 'lucide/dist/esm/icons/plus';
import QrCode from 'lucide/dist/esm/icons/qr-code';
import RotateCcw from 'lucide/dist/esm/icons/rotate-ccw';
import Search from 'lucide/dist/esm/icons/search';
import X from 'lucide/dist/esm/icons/x';
import { C, disc, glyph, line, radioOn, ring } from './icons';
import { cloud, mark, skyline, sparkle, tree, wordmark } from './scenery';
import { box, circle, drawing, oval, stroke } from './svg';

/** Pictures for the launch page and the login page. */
export const start = {
  // The back skyline runs from -40 to 790, past both edges, so no gap shows at the sides. The two
  // ovals are hills that cover the front towers' feet at 1450, and the trees come after them to
  // stand on the hills. The logo is 64 units at scale 2, so 311 + 64 puts its centre at 375, the
  // middle of the picture.
  appStartAdvImage: () =>
    drawing(
      750,
      1624,
      box(0, 0, 750, 1624, 0, '#FFFDFB>#FFE7D6'),
      circle(375, 1150, 330, '#FFD9BD', 'fill-opacity=".6"'),
      circle(375, 1150, 230, '#FFC79E', 'fill-opacity=".6"'),
      cloud(70, 820, 2.4, C.white),
      cloud(520, 930, 2, C.white),
      skyline(-40, 1430, 830, '#FFC79E>#FFB07A', '#FFDFC8'),
      skyline(90, 1450, 600, '#FF9D5C>#FF7A2E', '#FFD3B0'),
      oval(190, 1640, 520, 230, '#FF7A2E>#FF5A0A'),
      oval(620, 1660, 460, 220, '#FF8E47>#F2600F'),
      ...[60, 130, 660, 710].map((x) => tree(x, 1450, 110, '#FFD27A')),
      mark(311, 420, 2),
      wordmark(273, 590, 2.1, C.ink),
      sparkle(250, 440, 14, '#FFB98A'),
      sparkle(512, 520, 10, '#FFCFAE'),
    ),
  // The logo ends at about 76 and the name begins at 92, so a new scale for one means moving the
  // other.
  loginLogoImage: () => drawing(330, 84, mark(4, 6, 1.12), wordmark(92, 18, 1.75, C.ink)),
  // The last box has to stay last: it fades from transparent to white over the lowest 120 units,
  // so that the skyline's feet dissolve into the picture's white lower edge.
  loginBgImage: () =>
    drawing(
      750,
      560,
      box(0, 0, 750, 560, 0, '#FFD9BF>#FFFFFF'),
      circle(620, 130, 180, C.white, 'fill-opacity=".35"'),
      circle(640, 150, 90, C.white, 'fill-opacity=".5"'),
      skyline(330, 560, 460, '#FFD0AC>#FFF3EA', '#FFFFFF'),
      box(0, 440, 750, 120, 0, '#FFFFFF00>#FFFFFF'),
    ),
  loginEyeOpenGrayImage: () => line(Eye, C.grey),
  loginEyeCloseGrayImage: () => line(EyeClosed, C.grey),
  serviceCustomerServiceAvatar: () => line(Headset, C.orange, 1.8, 0.18),
  serviceTelephoneSmall: () => line(Phone, C.dark),
  serviceQrCodeIcon: () => line(QrCode, C.dark),
  arrowDownGreyIcon: () => line(ChevronDown, C.light, 2.2),
  closeIcon: () => line(X, C.grey),
  leftArrow: () => line(ChevronLeft, C.ink),
  // The disc comes first, since the cross is painted over it.
  commonShadowClearImage: () =>
    drawing(24, 24, circle(12, 12, 10, '#EEEEEE'), glyph(X, 6, 6, 12, C.grey, 2.6)),
  // The same picture as `kit.tickOn`, as the next one equals `kit.tickOff`: changing `radioOn` or
  // `ring` affects both sets.
  commonSelectedImage: () => radioOn(),
  commonUnselectedImage: () => ring(C.light),
};

/** Pictures for the component kit itself. Pages use `AppImages`. */
export const kit = {
  iconRight: () => line(ChevronRight, C.light, 2),
  warnIng: () => disc(ExclamationMark, C.red, C.white, 14, 3),
  search: () => line(Search, C.ink),
  add: () => line(Plus, C.ink),
  filter: () => line(Funnel, C.ink),
  filter_color: () => line(Funnel, C.orange, 1.8, 0.2),
  iconadd: () => line(CirclePlus, C.orange),
  // The ring has no fill and all strokes are white, so it needs a dark background. Its outer edge
  // is at 20 + 1.7 units from the centre, within the 24 available.
  toastSuccess: () =>
    drawing(
      48,
      48,
      circle(24, 24, 20, 'none', 'stroke="#FFFFFF" stroke-width="3.4"'),
      stroke('M15 25l6.5 6.5L33.5 18', C.white, 3.8),
    ),
  // Uses the same ring as `toastSuccess`, so the two can take each other's place without a shift.
  toastFail: () =>
    drawing(
      48,
      48,
      circle(24, 24, 20, 'none', 'stroke="#FFFFFF" stroke-width="3.4"'),
      stroke('M17 17l14 14M31 17L17 31', C.white, 3.8),
    ),
  resetIcon: () => line(RotateCcw, C.dark),
  tickOn: () => radioOn(),
  tickOff: () => ring(C.light),
};
