/*
 * Builds a table from picture keys to functions without parameters, so a picture is drawn only
 * when its function is called. Small entries colour one lucide icon; larger ones stack shapes, and
 * later shapes cover earlier ones. `entry`, `total` and `medal` already return such a function,
 * while `strip`, `sorter` and `upload` return the picture itself and are therefore called inside
 * an arrow function. In `total`, `ground` must be two six-digit colours joined by ">": slice(8)
 * skips seven characters and the ">", so '#FFAE5E>#FF6A1A' gives '#FF6A1A'.
 */
import ArrowLeftRight from 'lucide/dist/esm/icons/arrow-left-right';
import ArrowRight from 'lucide/dist/esm/icons/arrow-right';
import Building from 'lucide/dist/esm/icons/building';
import CalendarDays from 'lucide/dist/esm/icons/calendar-days';
import ChartNoAxesColumn from 'lucide/dist/esm/icons/chart-no-axes-column';
import ChartNoAxesCombined from 'lucide/dist/esm/icons/chart-no-axes-combined';
import Check from 'lucide/dist/esm/icons/check';
import ChevronRight from 'lucide/dist/esm/icons/chevron-right';
import ChevronsRight from 'lucide/dist/esm/icons/chevrons-right';
import CircleCheck from 'lucide/dist/esm/icons/circle-check';
import CirclePlus from 'lucide/dist/esm/icons/circle-plus';
import CircleX from 'lucide/dist/esm/icons/circle-x';
import ClipboardClock from 'lucide/dist/esm/icons/clipboard-clock';
import ClipboardPen from 'lucide/dist/esm/icons/clipboard-pen';
import CreditCard from 'lucide/dist/esm/icons/credit-card';
import Download from 'lucide/dist/esm/icons/download';
import Info from 'lucide/dist/esm/icons/info';
import Landmark from 'lucide/dist/esm/icons/landmark';
import MapPin from 'lucide/dist/esm/icons/map-pin';
import Maximize from 'lucide/dist/esm/icons/maximize';
import NotebookTabs from 'lucide/dist/esm/icons/notebook-tabs';
import Phone from 'lucide/dist/esm/icons/phone';
import Plus from 'lucide/dist/esm/icons/plus';
import RefreshCw from 'lucide/dist/esm/icons/refresh-cw';
import SquarePen from 'lucide/dist/esm/icons/square-pen';
import Store from 'lucide/dist/esm/icons/store';
import Trash from 'lucide/dist/esm/icons/trash';
import UserRoundPlus from 'lucide/dist/esm/icons/user-round-plus';
import UsersRound from 'lucide/dist/esm/icons/users-round';
import X from 'lucide/dist/esm/icons/x';
import { chat } from './common';
import { emptyChart } from './empty';
import { C, disc, glyph, type IconNode, line, radioOn, ring, soft } from './icons';
import { label } from './lettering';
import { countedList } from './orders';
import { coin, sheet, skyline, sparkle } from './scenery';
import { box, circle, drawing, oval, shape, stroke } from './svg';

/** The icon of a button on the page "数据中心". */
const entry = (node: IconNode, ground: string) => () =>
  drawing(96, 96, box(4, 4, 88, 88, 28, ground), glyph(node, 24, 24, 48, C.white, 1.8, 0.25));

/** The picture beside a total: an icon of what is counted, in front of rising bars. */
const total = (node: IconNode, ground: string, pale: string) => () =>
  drawing(
    232,
    208,
    circle(116, 98, 86, pale),
    ...[0, 1, 2, 3].map((i) =>
      box(44 + i * 38, 124 - i * 22, 22, 56 + i * 22, 6, C.white, 'fill-opacity=".85"'),
    ),
    oval(116, 184, 88, 11, ground.slice(8), 'fill-opacity=".15"'),
    box(72, 72, 88, 88, 26, ground),
    glyph(node, 90, 90, 52, C.white, 1.7, 0.25),
    sparkle(40, 58, 8, ground.slice(8)),
    sparkle(196, 44, 6, ground.slice(8)),
  );

/** The dashed line between the head and the body of a card. */
const strip = (colour: string, ...ends: string[]) =>
  drawing(
    702,
    16,
    `<path d="M16 8H686" stroke="${colour}" stroke-width="3" stroke-dasharray="10 8"/>`,
    ...ends,
  );

/**
 * Two triangles with their tips at y 4 and y 20, leaving a gap from y 10 to 14. The outline in the
 * fill's own colour is there to round the corners.
 */
const sorter = (up: string, down: string) =>
  drawing(
    24,
    24,
    shape('M12 4L17 10H7Z', up, `stroke="${up}" stroke-linejoin="round"`),
    shape('M12 20L17 14H7Z', down, `stroke="${down}" stroke-linejoin="round"`),
  );

/**
 * The ribbon comes first so that the discs cover its lower ends. The rim is one unit larger and
 * one lower than the face: both start at y 19, but the rim ends at 61 and the face at 59, so the
 * edge shows mainly at the bottom, like thickness.
 */
const medal = (place: string, face: string, rim: string, ribbon: string) => () =>
  drawing(
    56,
    64,
    shape('M14 2H26L34 24L22 28ZM42 2H30L22 24L34 28Z', ribbon),
    circle(28, 40, 21, rim),
    circle(28, 39, 20, face),
    circle(28, 39, 15, 'none', `stroke="${C.white}" stroke-opacity=".6" stroke-width="1.5"`),
    label(28, 47, 22, C.white, place),
  );

/**
 * The pages are painted in the order given, the last one on top, and the plus sign on its disc
 * covers them all at the centre, 78 of 156.
 */
const upload = (...pages: string[]) =>
  drawing(
    156,
    156,
    ...pages,
    circle(78, 78, 20, '#FFA05C>#FF6010'),
    stroke('M78 69V87M69 78H87', C.white, 4),
  );

/**
 * At 39, 28 a page of 78 by 100 is centred in the 156-unit square, as 39 + 78 + 39 and 28 + 100 +
 * 28 both make 156.
 */
const page = (x: number, y: number) => sheet(x, y, 78, 100, 4);

export const office = {
  cooperativeCompanyInvalidIcon: () => disc(X, C.light),
  cooperativeCompanyValidIcon: () => radioOn(C.green),
  cooperativeCompanyAgencyIcon: () => soft(Building, C.blue),
  cooperativeCompanyEditIcon: () => line(SquarePen, C.orange),
  // The radius of 20 is half the height, which makes the ends round. The text is centred on x 44,
  // half the width.
  cooperativeCompanyDefaultAccountIcon: () =>
    drawing(88, 40, box(0, 0, 88, 40, 20, '#FF9A4D>#FF6010'), label(44, 28, 22, C.white, '默认')),
  companySepArrow: () => line(ArrowRight, C.light),
  companyCalenday: () => line(CalendarDays, C.grey),

  storeCompanyImg: () => soft(Building, C.blue),
  // `glyph` has no parameter for the opacity of a whole icon, so it is written into the group's
  // opening tag. With a string pattern, replace changes the first match only, which is the outer
  // group. Opacity on the group fades the icon as one piece; on single strokes, crossings would
  // look darker.
  storeAccountBack: () =>
    drawing(
      702,
      280,
      box(0, 0, 702, 280, 16, '#FF9A5C>#F2600F'),
      circle(640, 30, 150, C.white, 'fill-opacity=".1"'),
      circle(560, 270, 110, C.white, 'fill-opacity=".08"'),
      glyph(Landmark, 560, 120, 120, C.white, 1.2).replace('<g ', '<g opacity=".25" '),
    ),
  // 1.8 is already the default width. It is repeated because `tint` comes after it in the
  // parameter list.
  storeAccountgskh: () => line(Landmark, C.orange, 1.8, 0.15),
  storeAccountzflx: () => line(CreditCard, C.orange, 1.8, 0.15),
  storeDownload: () => line(Download, C.orange),
  storemd: () => soft(Store, C.orange),
  storeAdd: () => line(CirclePlus, C.orange),
  storeChooseNormal: () => ring(C.light),
  // Has the same 9.2 radius as the `ring` of the unselected state, so the outline hardly changes
  // when the choice does: its outer edge is at 10.1 instead of 10.
  storeChooseSelected: () =>
    drawing(
      24,
      24,
      circle(12, 12, 9.2, C.white, `stroke="${C.orange}" stroke-width="1.8"`),
      circle(12, 12, 5.2, C.orange),
    ),
  storePass: () => line(Check, C.white, 2.8),
  storeDelete: () => line(Trash, C.red),
  // The coloured head has the same corner radius of 24 as the white card beneath, so no white
  // shows at the top corners. Its lower edge is a curve from y 190 to y 190 with the control point
  // at 280, so it sinks to 235 in the middle, halfway between the two.
  storeCodeBgImg: () =>
    drawing(
      702,
      900,
      box(0, 0, 702, 900, 24, C.white),
      shape('M0 24Q0 0 24 0H678Q702 0 702 24V190Q351 280 0 190Z', '#FFAE5E>#FF6A1A'),
      circle(620, 30, 130, C.white, 'fill-opacity=".12"'),
      circle(70, 150, 60, C.white, 'fill-opacity=".1"'),
    ),
  storeWXIcon: () => drawing(24, 24, chat(C.white, C.white, '#3DBE5B')),
  storeDownloadIcon: () => line(Download, C.white),
  // The inner disc is 6 units smaller in radius than the white one, which leaves a white rim. The
  // icon is centred, as 30 + 60 + 30 = 120.
  storeHeaderIcon: () =>
    drawing(
      120,
      120,
      circle(60, 60, 58, C.white),
      circle(60, 60, 52, '#FFF1E7>#FFE3D0'),
      glyph(Store, 30, 30, 60, C.orange, 1.6, 0.18),
    ),
  storeInfoClear: () => disc(X, C.light),
  storeInfoLocation: () => line(MapPin, C.orange, 1.8, 0.18),
  storeInfoAsyn: () => line(RefreshCw, C.orange),
  storeCerImgClear: () => disc(X, C.red),
  storeCerUpImgOne: () => upload(page(39, 28)),
  // Listed from back to front: each further page lies more to the left and lower, so the edges of
  // the earlier ones stay visible.
  storeCerUpImgMore: () => upload(page(56, 18), page(47, 24), page(34, 32)),
  storeAuditPass: () => line(CircleCheck, C.white),
  storeRefuse: () => line(CircleX, C.white),
  // White on a transparent ground, so it can be seen only on a coloured surface.
  storeAddWhite: () => line(Plus, C.white, 2.2),
  storeRelevantBack: () =>
    drawing(
      702,
      160,
      box(0, 0, 702, 160, 16, '#FFF6EF>#FFE7D6'),
      skyline(440, 160, 250, '#FFD3B5', '#FFECDF'),
    ),
  storePhoneImg: () => line(Phone, C.orange, 1.8, 0.15),
  storeChanngeImg: () => line(ArrowLeftRight, C.orange),
  storeChangeOuterCanal: () => countedList(C.orange),

  dataCenterMoreImg: () => line(ChevronsRight, C.grey),
  dataCenterParameterImg: entry(NotebookTabs, '#FFAE5E>#FF6A1A'),
  dataCenterStoreImg: entry(Store, '#66D9B9>#2FA98B'),
  dataCenteOuterCanalImg: entry(ChartNoAxesCombined, '#78B6FF>#337DE0'),
  dataCenteOuterCanalPeopleImg: entry(UsersRound, '#B0A3FF>#7460E8'),
  dataCenteReporTimeTableImg: entry(ClipboardClock, '#FFD066>#F59A13'),
  // The discs are centred on the left and right edges, so the picture's border cuts each in half
  // and they look like notches in a ticket. Their colour has to match the page behind the card.
  // The dashes start at x 16, 8 units clear of the disc.
  parameterListBackImg: () => strip('#DCE2EC', circle(0, 8, 8, '#F5F5F5'), circle(702, 8, 8, '#F5F5F5')),
  parameterOrangeBackImg: () => strip('#FFB3AD'),
  // The centres are 28 units apart and the radius is 16, so each coin overlaps the one before it
  // by 4.
  parameterCollectionImg: () => drawing(96, 48, coin(20, 28, 16), coin(48, 28, 16), coin(76, 28, 16)),
  // The first colour belongs to the upper triangle, so ascending order highlights the one that
  // points up.
  dataCenterTableAsc: () => sorter(C.orange, C.light),
  dataCenterTableDesc: () => sorter(C.light, C.orange),
  // Both triangles are pale while the column does not determine the order.
  dataCenterTableDefault: () => sorter(C.light, C.light),
  dataCenterTableInfo: () => line(Info, C.grey),
  channelStoreAgentImg: total(UserRoundPlus, '#B0A3FF>#7460E8', '#F2F0FF'),
  channelStoreCompanyImg: total(Building, '#78B6FF>#337DE0', '#ECF4FF'),
  channelStoreReportImg: total(ClipboardPen, '#FFAE5E>#FF6A1A', '#FFF1E7'),
  channelStoreStoreImg: total(Store, '#66D9B9>#2FA98B', '#E9F8F4'),
  channelStoreWarningImg: () => line(Info, C.grey),

  searchHistoryDeleteIcon: () => line(Trash, C.grey),
  searchRankOne: medal('1', '#FFD45E>#F5A012', '#D98A0B', C.red),
  searchRankTwo: medal('2', '#D3DCE9>#9DABC0', '#8593A9', C.blue),
  searchRankThree: medal('3', '#F0B98C>#C77B43', '#A8622E', C.green),
  searchRankBg: () =>
    drawing(
      702,
      480,
      box(0, 0, 702, 480, 16, '#FFF0E5>#FFFFFF'),
      circle(650, 20, 130, '#FFD9BD', 'fill-opacity=".5"'),
      skyline(470, 480, 220, '#FFF1E7', '#FFFFFF'),
    ),
  // The small yellow flame has to follow the large one, or it would be hidden. The title is
  // anchored at its start, so a longer text grows to the right and not into the flame.
  searchRankHot: () =>
    drawing(
      260,
      56,
      shape('M26 2Q42 16 42 32a18 20 0 0 1-36 0Q6 22 14 14Q16 22 21 23Q28 14 26 2Z', '#FF8A45>#E6330F'),
      shape('M25 28Q33 36 31 44a8 8 0 0 1-14-1Q17 36 22 34Q24 33 25 28Z', '#FFD96B'),
      label(56, 39, 32, '#D9480B', '热门楼盘榜', 'start'),
    ),

  innerCanalStore: () => soft(Store, C.orange),
  innerCanalData: () => soft(ChartNoAxesColumn, C.blue),
  innerCanalArrow: () => line(ChevronRight, C.grey),
  innerCanalBlueArrow: () => line(ChevronRight, C.blue),
  innerCanalPeople: () => soft(UsersRound, C.green),
  innerCanalPhone: () => line(Phone, C.orange, 1.8, 0.15),

  dataBoardFullScreen: () => line(Maximize, C.dark),
  dataBoardFullScreenEmpty: () => emptyChart(714, 308),
  dataBoardEmpty: () => emptyChart(400, 308),
  // T continues the wave smoothly by mirroring the previous control point: 80 90 around 150 112
  // gives 220 134. Moving one point therefore bends the next section too.
  dataBoardGMV: () =>
    drawing(
      480,
      158,
      box(0, 0, 480, 158, 12, '#FFF4F1>#FFE2DC'),
      shape('M0 158V126Q80 90 150 112T300 84T480 40V146q0 12-12 12Z', '#FFC7BE', 'fill-opacity=".45"'),
    ),
};
