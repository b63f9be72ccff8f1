/*
 * Builds a second table of picture keys and drawing functions, in which nothing is drawn until a
 * function is called. Pictures needed under several keys are constants, such as `man`, `woman` and
 * `uploadSign`, so a change to one alters each key that uses it. `stamped` takes its word and
 * colour when the module loads and returns the function that draws later. `countedList` is also
 * used by the table in `office`, so this module must not import from there, or the two would
 * depend on each other.
 */
import Building from 'lucide/dist/esm/icons/building';
import CalendarClock from 'lucide/dist/esm/icons/calendar-clock';
import CalendarDays from 'lucide/dist/esm/icons/calendar-days';
import ChartPie from 'lucide/dist/esm/icons/chart-pie';
import Check from 'lucide/dist/esm/icons/check';
import ChevronDown from 'lucide/dist/esm/icons/chevron-down';
import ChevronRight from 'lucide/dist/esm/icons/chevron-right';
import ChevronUp from 'lucide/dist/esm/icons/chevron-up';
import CircleCheck from 'lucide/dist/esm/icons/circle-check';
import CirclePlus from 'lucide/dist/esm/icons/circle-plus';
import CircleX from 'lucide/dist/esm/icons/circle-x';
import Clock from 'lucide/dist/esm/icons/clock';
import Copy from 'lucide/dist/esm/icons/copy';
import ExclamationMark from 'lucide/dist/esm/icons/exclamation-mark';
import IdCard from 'lucide/dist/esm/icons/id-card';
import ListChecks from 'lucide/dist/esm/icons/list-checks';
import MapPin from 'lucide/dist/esm/icons/map-pin';
import MapPinHouse from 'lucide/dist/esm/icons/map-pin-house';
import Minus from 'lucide/dist/esm/icons/minus';
import PenLine from 'lucide/dist/esm/icons/pen-line';
import Phone from 'lucide/dist/esm/icons/phone';
import ScrollText from 'lucide/dist/esm/icons/scroll-text';
import SquarePen from 'lucide/dist/esm/icons/square-pen';
import Star from 'lucide/dist/esm/icons/star';
import UserRound from 'lucide/dist/esm/icons/user-round';
import UserRoundPlus from 'lucide/dist/esm/icons/user-round-plus';
import UsersRound from 'lucide/dist/esm/icons/users-round';
import X from 'lucide/dist/esm/icons/x';
import { C, disc, glyph, line, radioOn, ring, soft } from './icons';
import { stamp } from './lettering';
import { portrait } from './scenery';
import { circle, drawing, shape, stroke } from './svg';

/**
 * Takes no parameters, so the table can hold the function itself without an arrow function around
 * it.
 */
const man = () => drawing(100, 100, portrait('#DCEBFF>#B9D6FF', '#6FA8F5>#337DE0'));
/**
 * Differs from `man` in its colours and in the last argument, which selects the other form of the
 * portrait.
 */
const woman = () => drawing(100, 100, portrait('#FFE3E6>#FFC9D0', '#FF9AA6>#F2647A', true));

/** A list icon on a disc, over which a count can be shown. */
export const countedList = (colour: string) =>
  drawing(
    64,
    64,
    circle(32, 32, 30, colour, 'fill-opacity=".12"'),
    glyph(ListChecks, 16, 16, 32, colour, 2.2),
  );

/**
 * The square of 140 fits `stamp`, whose outer ring has its centre at 70 and reaches 66 with half
 * its stroke, leaving a margin of 4. Words of up to three characters, such as 退单中, are set at size
 * 28, longer ones such as 处理完成 at 24.
 */
const stamped = (word: string, colour: string) => () => drawing(140, 140, stamp(word, colour));

/**
 * A bare plus sign, centred at 27 of 54, with no frame or ground of its own.
 */
const uploadSign = () => drawing(54, 54, stroke('M27 8V46M8 27H46', C.light, 4));

export const orders = {
  estateRoleIcon: () => line(UsersRound, C.orange, 1.8, 0.18),
  estateRolePhone: () => soft(Phone, C.orange),
  estateRoleDefaultAvatar: man,
  // The pale disc is painted first and shows as a halo 4.5 units wide around the solid dot.
  estateFollowBlueBall: () =>
    drawing(24, 24, circle(12, 12, 10, C.blue, 'fill-opacity=".2"'), circle(12, 12, 5.5, C.blue)),
  estateContractAddImage: uploadSign,
  estateEditCross: () => disc(X, C.light),
  estatePosition: () => line(MapPin, C.orange, 1.8, 0.18),
  // The tip of the pin is at 36, 96 in a picture of 72 by 104, so the exact spot lies 8 units
  // above the lower edge, which matters when the marker is anchored on a map. The head is a half
  // circle of radius 31 around 36, 36, the same centre as the white dot. The shadow comes first so
  // that the pin stands on it.
  estateMapMarker: () =>
    drawing(
      72,
      104,
      `<ellipse cx="36" cy="97" rx="13" ry="5" fill="#000000" fill-opacity=".16"/>`,
      shape(
        'M36 96C31 78 5 66 5 36a31 31 0 0 1 62 0C67 66 41 78 36 96Z',
        '#FF9A4D>#FF5A0A',
        'stroke="#FFFFFF" stroke-width="4"',
      ),
      circle(36, 36, 12, C.white),
    ),
  estateRejectIcon: () => line(CircleX, C.white),
  estatePassIcon: () => line(CircleCheck, C.white),
  estateWarningTime: () => line(Clock, C.orange),

  estatePhoneCellIcon: () => line(Phone, C.orange, 1.8, 0.15),
  estateUserHeaderIcon: man,
  estateJournalIcon: () => line(ScrollText, C.ink),
  estateOperationMinusLine: () => disc(Minus, C.red),
  estateOperationHouse: () => line(Building, C.grey),
  estateOperationLocation: () => line(MapPin, C.grey),
  estateOperationIconAdd: () => line(CirclePlus, C.orange),
  // Called without an argument to get the default orange. Storing `radioOn` itself would let an
  // argument from the caller become the colour.
  estateOperationChosen: () => radioOn(),
  estateOperationIconRight: () => line(ChevronRight, C.grey),
  estateOperationCalendar: () => line(CalendarDays, C.grey),
  estateOperationSelect: () => radioOn(),
  // Its outer edge is 9.2 plus half of the 1.6 stroke, which makes 10, the radius of the disc in
  // `radioOn`. Selecting an entry therefore does not change the size of the icon.
  estateOperationUnselect: () => ring(C.light),
  // At size 14 the mark starts at 12 - 7 = 5. The stroke shrinks with it: 3 becomes 3 × 14 / 24 =
  // 1.75 units.
  estateOperationWarning: () => disc(ExclamationMark, C.orange, C.white, 14, 3),
  // Has the same disc and icon position as `countedList`, so the two look alike side by side.
  estateOperationChosenHouse: () =>
    drawing(
      64,
      64,
      circle(32, 32, 30, C.orange, 'fill-opacity=".12"'),
      glyph(Building, 16, 16, 32, C.orange, 2),
    ),
  estateOperationMale: man,
  estateOperationFemale: woman,
  estateOperationStampInvalid: stamped('无效', '#B4BAC5'),
  estateOperationStampReject: stamped('驳回', C.red),
  estateOperationStampInChargeback: stamped('退单中', C.amber),
  estateOperationStampChargeback: stamped('已退单', '#9AA2B0'),
  estateOperationAgent: () => line(UserRound, C.grey),
  estateOperationDown: () => line(ChevronDown, C.grey),
  estateOperationUp: () => line(ChevronUp, C.grey),
  // Fills the upper left half of the square and leaves the other half transparent, so it suits the
  // corner of a card.
  estateOperationTriangle: () => drawing(32, 32, shape('M0 0H32L0 32Z', '#FF9A4D>#FF6010')),

  subscribeEditMoney: () => line(PenLine, C.blue),
  subscribeEditClear: () => disc(X, C.light),
  subscribeEditAdopt: () => line(CircleCheck, C.white),
  subscribeEditReject: () => line(CircleX, C.white),
  subscribeEditAdd: () => line(CirclePlus, C.orange),
  subscribeEditCopy: () => line(Copy, C.orange),
  subscribeEditCross: () => line(X, C.grey),
  subscribeEditPhone: () => soft(Phone, C.orange),
  subscribeEditTime: () => line(CalendarClock, C.grey),

  stateMentNumebrImg: () => countedList(C.orange),
  stateMenteditImg: () => line(PenLine, C.orange),
  stateMentDownDeepImg: () => line(ChevronDown, C.dark),
  stateMentUpDeepImg: () => line(ChevronUp, C.dark),
  // Both circles reach beyond the top and right edges, where the picture cuts them off, so only
  // their lower left parts form the background.
  stateMentFashionableImg: () =>
    drawing(
      180,
      140,
      circle(150, 20, 100, '#E4F0FF', 'fill-opacity=".8"'),
      circle(166, 8, 60, '#C9E0FF', 'fill-opacity=".7"'),
      glyph(ChartPie, 88, 24, 68, C.blue, 1.5, 0.18),
    ),
  stateMentRightImg: () => line(ChevronRight, C.blue),

  errorCorrectionStatus: stamped('处理完成', C.green),
  errorCorrectionAddIcon: uploadSign,

  customerAddImg: () => line(CirclePlus, C.orange),
  customerDeleteImg: () => disc(Minus, C.red),
  customerPhoneImg: () => line(MapPinHouse, C.orange, 1.8, 0.15),
  // A tint of 1 fills the star completely. The selected star has the same shape and stroke and
  // differs only in colour.
  customerDefaultStarImg: () => line(Star, '#DDDDDD', 1.5, 1),
  customerSelectedStarImg: () => line(Star, C.amber, 1.5, 1),
  customerOrangePhoneImg: () => line(Phone, C.orange, 1.8, 0.15),
  // The stroke lies half outside the radius, so the ring runs from 7 to 10 units and its middle is
  // white, not transparent.
  customerPointImg: () =>
    drawing(24, 24, circle(12, 12, 8.5, C.white, `stroke="${C.orange}" stroke-width="3"`)),
  customerBlackEditImg: () => line(SquarePen, C.ink),
  customerEditImg: () => line(SquarePen, C.orange),
  customerChooseSelectedImg: () => line(Check, C.orange, 2.4),
  customerWarningImg: () => disc(ExclamationMark, C.orange, C.white, 14, 3),
  // Grey here and orange in the next entry; the shape is the same, so switching between them does
  // not move anything.
  customerSelectAll: () => countedList(C.grey),
  customerSelectIcon: () => countedList(C.orange),

  visitorManagerAdd: () => line(UserRoundPlus, C.white, 1.8, 0.15),
  visitorManagerArrow: () => line(ChevronRight, C.orange),
  visitorManagerFemale: woman,
  visitorManagerMale: man,
  visitorManagerCopy: () => line(Copy, C.orange),
  visitorManagerDetail: () => line(IdCard, C.white, 1.8, 0.15),
};
