/*
 * Draws the tab bar icons, the round of entry tiles, the banners and the brand pictures of a home
 * screen. A tab's icon comes in two states made from the same path constants: `tab` strokes the
 * outline in grey and `openTab` fills it. Most tiles differ just in icon and colour pair, while
 * the banners share the `town` backdrop and add text in the free space at its left. The record
 * holds functions, so nothing is drawn until an entry is called. Within a picture, later fragments
 * cover earlier ones.
 */
import ArrowLeftRight from 'lucide/dist/esm/icons/arrow-left-right';
import BookUser from 'lucide/dist/esm/icons/book-user';
import Building from 'lucide/dist/esm/icons/building';
import BuildingComplex from 'lucide/dist/esm/icons/building-complex';
import Calculator from 'lucide/dist/esm/icons/calculator';
import ChartNoAxesColumn from 'lucide/dist/esm/icons/chart-no-axes-column';
import ClipboardPen from 'lucide/dist/esm/icons/clipboard-pen';
import Database from 'lucide/dist/esm/icons/database';
import FilePen from 'lucide/dist/esm/icons/file-pen';
import FileText from 'lucide/dist/esm/icons/file-text';
import Footprints from 'lucide/dist/esm/icons/footprints';
import HandGrab from 'lucide/dist/esm/icons/hand-grab';
import Handshake from 'lucide/dist/esm/icons/handshake';
import Image from 'lucide/dist/esm/icons/image';
import MapPinned from 'lucide/dist/esm/icons/map-pinned';
import MessageSquareExclamationPoint from 'lucide/dist/esm/icons/message-square-exclamation-point';
import Network from 'lucide/dist/esm/icons/network';
import ReceiptJapaneseYen from 'lucide/dist/esm/icons/receipt-japanese-yen';
import SearchCheck from 'lucide/dist/esm/icons/search-check';
import Smartphone from 'lucide/dist/esm/icons/smartphone';
import Store from 'lucide/dist/esm/icons/store';
import Trophy from 'lucide/dist/esm/icons/trophy';
import UserRoundSearch from 'lucide/dist/esm/icons/user-round-search';
import UsersRound from 'lucide/dist/esm/icons/users-round';
import { C, glyph, tile } from './icons';
import { label } from './lettering';
import { cloud, mark, skyline, tree, wordmark } from './scenery';
import { box, circle, drawing, oval, shape, stroke } from './svg';

/**
 * `openTab` fills this path and `tab` strokes it, so the outline has to be closed by `Z`. The same
 * holds for the other `TAB_` outlines.
 */
const TAB_HOME = 'M3.8 10.8L10.4 4.6q1.6-1.4 3.2 0L20.2 10.8V18q0 2.6-2.6 2.6H6.4Q3.8 20.6 3.8 18Z';
/**
 * Two closed outlines, a tall block and a lower wing, which share the edge at x = 15.2.
 */
const TAB_HOUSE = 'M4.6 20.6V6q0-2.6 2.6-2.6h5.4q2.6 0 2.6 2.6V20.6ZM15.2 9.6h1.9q2.4 0 2.4 2.4v8.6H15.2Z';
const TAB_MESSAGE =
  'M12 3.6c5 0 8.8 3.3 8.8 7.7S17 19 12 19q-1.4 0-2.7-.3L5.4 20.6l.5-3.7A7.3 7.3 0 0 1 3.2 11.3C3.2 6.9 7 3.6 12 3.6Z';
/**
 * The head is made of two half circles of radius 4, since a single SVG arc cannot describe a full
 * circle. The second outline is the shoulders.
 */
const TAB_CUSTOMER = 'M9.6 11.4a4 4 0 1 0 0-8 4 4 0 0 0 0 8ZM2.6 20.6v-1q0-5.2 5.2-5.2h3.6q5.2 0 5.2 5.2v1Z';
const TAB_MINE =
  'M12 11.8a4.3 4.3 0 1 0 0-8.6 4.3 4.3 0 0 0 0 8.6ZM3.8 20.6v-.6q0-5.4 5.4-5.4h5.6q5.4 0 5.4 5.4v.6Z';
/**
 * Open curves, meant for stroking only. They are passed as `beside` and not joined to the outline,
 * because `openTab` would otherwise fill the area between their ends.
 */
const SECOND_PERSON = 'M15.9 3.8a3.9 3.9 0 0 1 0 7.2M18.4 14.6q3 1.1 3 5v1';

/**
 * Returns a function, so the entries of `home` can hold the result of the call directly. The three
 * strings are joined into one path, which works because each part begins with an absolute `M` and
 * does not depend on where the previous one ended.
 */
const tab =
  (d: string, detail: string, beside = '') =>
  () =>
    drawing(24, 24, stroke(d + detail + beside, C.grey, 1.6));

/**
 * Takes the same arguments as `tab`, but keeps the parts separate, as they need different colours.
 * `detail` lies on the filled shape and is painted white after it; `beside` lies outside the shape
 * and so stays orange.
 */
const openTab =
  (d: string, detail: string, beside = '') =>
  () =>
    drawing(
      24,
      24,
      shape(d, '#FF9A4D>#FF6010', `stroke="${C.orange}" stroke-width="1.2" stroke-linejoin="round"`),
      stroke(detail, C.white, 1.8),
      stroke(beside, C.orange, 1.8),
    );

/** A banner with a town at its right end. The left is free for text. */
const town = (w: number, h: number, sky = '#FFB56B>#FF7A2E') =>
  box(0, 0, w, h, 0, sky) +
  circle(w - h * 0.42, h * 0.4, h * 0.2, '#FFF1D6', 'fill-opacity=".75"') +
  circle(w - h * 0.42, h * 0.4, h * 0.3, '#FFF1D6', 'fill-opacity=".25"') +
  cloud(w * 0.12, h * 0.1, h / 260, C.white, 'fill-opacity=".4"') +
  cloud(w - h * 1.1, h * 0.2, h / 380, C.white, 'fill-opacity=".4"') +
  skyline(w - h * 1.12, h * 0.97, h * 1.2, '#FF9D5C', '#FFC79E') +
  skyline(w - h, h, h * 0.98, '#FFE9D8>#FFD0AC', '#FF9D5C') +
  oval(w * 0.2, h * 1.12, w * 0.55, h * 0.24, '#F26A20') +
  oval(w * 0.85, h * 1.14, w * 0.5, h * 0.22, '#E85F17') +
  [1.08, 0.94, 0.14, 0.05].map((x) => tree(w - h * x, h * 0.96, h * 0.2, '#FFD98A')).join('');

/**
 * This and the pairs below are the grounds of the tiles, written as two colours joined by `>`.
 */
const ORANGE = '#FFAE5E>#FF6A1A';
const BLUE = '#78B6FF>#337DE0';
const GREEN = '#66D9B9>#2FA98B';
const AMBER = '#FFD066>#F59A13';
const PURPLE = '#B0A3FF>#7460E8';
const RED = '#FF988F>#E64340';
const CYAN = '#67D8E8>#1E9FC4';

/**
 * Three dots that grow and gain strength towards the right if `big` is non-zero, or shrink and
 * fade if it is 0. The radii are 2, 3.4 and 4.8 with opacities 0.4, 0.7 and 1, or the same values
 * in reverse, so the two results mirror each other.
 */
const dots = (big: number) =>
  drawing(
    40,
    24,
    ...[0, 1, 2].map((i) =>
      circle(
        8 + i * 12,
        12,
        big ? 2 + i * 1.4 : 4.8 - i * 1.4,
        C.orange,
        `fill-opacity="${big ? 0.4 + i * 0.3 : 1 - i * 0.3}"`,
      ),
    ),
  );

export const home = {
  tabHomeDefaultImage: tab(TAB_HOME, 'M9 15.8q3 2 6 0'),
  tabHomeSelectedImage: openTab(TAB_HOME, 'M9 15.8q3 2 6 0'),
  tabHouseDefaultImage: tab(TAB_HOUSE, 'M8.2 7.8h3.4M8.2 11.8h3.4M8.2 15.8h3.4'),
  tabHouseSelectedImage: openTab(TAB_HOUSE, 'M8.2 7.8h3.4M8.2 11.8h3.4M8.2 15.8h3.4'),
  tabMessageDefaultImage: tab(TAB_MESSAGE, 'M8.4 9.8h7.2M8.4 13.2h4'),
  tabMessageSelectedImage: openTab(TAB_MESSAGE, 'M8.4 9.8h7.2M8.4 13.2h4'),
  tabCustomerDefaultImage: tab(TAB_CUSTOMER, '', SECOND_PERSON),
  tabCustomerSelectedmage: openTab(TAB_CUSTOMER, '', SECOND_PERSON),
  tabMineDefaultImage: tab(TAB_MINE, 'M10.4 17.8h3.2'),
  tabMineSelectedmage: openTab(TAB_MINE, 'M10.4 17.8h3.2'),

  // `town` measures its buildings from the right edge in units of the height, so they start at
  // about 750 - 1.12 × 364 = 342. The line of eleven characters at size 24 begins at 48 and ends
  // near 312, which keeps it clear of them. Longer text would run into the houses.
  homeDefaultBannerImage: () =>
    drawing(
      750,
      364,
      town(750, 364),
      mark(48, 164, 0.8),
      wordmark(112, 170, 1.5, C.white),
      label(48, 252, 24, C.white, '好房来了，安家更近一步', 'start'),
    ),
  // The colours of the upper box end in the same `#F5F5F5` as the full ground. Change both
  // together, or an edge may show where the box stops at 760.
  homeBgImage: () =>
    drawing(
      750,
      1624,
      box(0, 0, 750, 1624, 0, '#F5F5F5'),
      box(0, 0, 750, 760, 0, '#FFE3D0>#F5F5F5'),
      circle(690, 90, 220, C.white, 'fill-opacity=".3"'),
      circle(40, 420, 170, C.white, 'fill-opacity=".25"'),
    ),
  homeBtnHouseImage: () => tile(Building, ORANGE),
  homeBtnCustomerImage: () => tile(UsersRound, BLUE),
  homeBtnContactListImage: () => tile(BookUser, GREEN),
  homeBtnCaculatorImage: () => tile(Calculator, AMBER),
  homeBtnMapImage: () => tile(MapPinned, CYAN),
  homeBtnDominationImage: () => tile(Smartphone, PURPLE),
  homeBtnHouseManagerImage: () => tile(BuildingComplex, ORANGE),
  // Icon and colour equal those of `homeBtnHouseManagerImage`, so the `true` is all that tells the
  // two calls apart. The shop, estate, selling and award pairs work the same way.
  homeBtnHouseVerificationImage: () => tile(BuildingComplex, ORANGE, true),
  homeBtnShopManagerImage: () => tile(Store, GREEN),
  homeBtnShopVerificationImage: () => tile(Store, GREEN, true),
  homeBtnContractVerificationImage: () => tile(FileText, BLUE, true),
  homeBtnEstateOperationImage: () => tile(ClipboardPen, ORANGE),
  homeBtnEstateAuditImage: () => tile(ClipboardPen, ORANGE, true),
  homeBtnStateMenntShopImage: () => tile(ReceiptJapaneseYen, GREEN),
  homeBtnStateMenntHouseImage: () => tile(ReceiptJapaneseYen, AMBER),
  homeBtnDataCenterImage: () => tile(Database, PURPLE),
  homeBtnInnerCanalManagerImage: () => tile(Network, BLUE),
  homeBtnCooperativeCompanyImage: () => tile(Handshake, CYAN),
  homeBtnDataBoardImage: () => tile(ChartNoAxesColumn, PURPLE),
  homeBtnReconciliationChangeImage: () => tile(ArrowLeftRight, AMBER),
  homeBtnCustomerPool: () => tile(UserRoundSearch, BLUE),
  homeBtnPublicityPosterImage: () => tile(Image, RED),
  homeBtnSellingChangeImage: () => tile(FilePen, RED),
  homeBtnSellingChangeAuditImage: () => tile(FilePen, RED, true),
  homeBtnProjectAwardApplyImage: () => tile(Trophy, AMBER),
  homeBtnProjectAwardAuditImage: () => tile(Trophy, AMBER, true),
  homeVistorManagerBtn: () => tile(Footprints, GREEN),
  projectErrorCorrectionImage: () => tile(SearchCheck, RED),
  myErrorCorrectionImage: () => tile(MessageSquareExclamationPoint, PURPLE),
  homeOperateBigImage: () =>
    drawing(702, 167, town(702, 167, '#FFC07A>#FF8A3D'), label(40, 92, 34, C.white, '精选好房', 'start')),
  // The tightest of the banners: at this size the buildings begin near 343 - 187 = 156, and four
  // characters of size 30 from 24 end near 144.
  homeOperateSmallImage: () =>
    drawing(343, 167, town(343, 167, '#8CC4FF>#4A92EC'), label(24, 84, 30, C.white, '好房推荐', 'start')),
  homeOperateDetailDefault: () => drawing(750, 375, town(750, 375)),
  // The second quotation mark is the first one moved right by 22, so an edit to one has to be
  // repeated in the other.
  operateQuotes: () =>
    drawing(
      48,
      40,
      shape(
        'M4 22C4 10 10 4 20 3V10Q13 12 13 18H20V36H4ZM26 22C26 10 32 4 42 3V10Q35 12 35 18H42V36H26Z',
        '#FFC29B>#FF8A45',
      ),
    ),
  // A glyph of 52 at 22 has its middle at 48, the centre of the disc.
  handImage: () =>
    drawing(96, 96, circle(48, 48, 44, '#FFF1E7>#FFE3D0'), glyph(HandGrab, 22, 22, 52, C.orange, 1.6, 0.15)),
  leftDotImage: () => dots(1),
  rightDotImage: () => dots(0),
  // The radius of 30 is half the height and gives fully round ends. The text is placed at 65, half
  // of the width.
  homeSearchBarIcon: () =>
    drawing(130, 60, box(0, 0, 130, 60, 30, '#FF9A4D>#FF6010'), label(65, 40, 28, C.white, '搜索')),
  // The text runs from 20 to about 140 while the skyline begins at 98, so the label must come
  // after the skyline to stay readable. The large circle reaches beyond the canvas on purpose of
  // layout: just its lower left part shows.
  homeBtnHouseImageBg: () =>
    drawing(
      222,
      126,
      box(0, 0, 222, 126, 12, '#FFAE5E>#FF6A1A'),
      circle(196, 14, 52, C.white, 'fill-opacity=".14"'),
      skyline(98, 126, 112, '#FFE9D8>#FFC79E', '#FF8A45'),
      label(20, 50, 30, C.white, '全部楼盘', 'start'),
      box(20, 66, 58, 26, 13, C.white, 'fill-opacity=".3"'),
      stroke('M34 79H62M55 72L62 79L55 86', C.white, 3),
    ),

  brandVQKM: () => drawing(240, 80, mark(8, 12, 0.88), wordmark(84, 22, 1.4, C.orange)),
  brandPartner: () =>
    drawing(
      240,
      80,
      circle(40, 40, 28, '#6FB1FF>#337DE0'),
      stroke('M26 48L40 28L54 48M33 48H47', C.white, 5),
      label(150, 51, 30, C.blue, '合作品牌'),
    ),
};
