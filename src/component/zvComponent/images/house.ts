/*
 * Draws the icons and backgrounds for house listings: panorama signs, surroundings, selling
 * points, policy and award cards and a share picture. Small helpers fix the look of a group, so
 * that a group's style is changed in one place. They come in two kinds: `place`, `vr` and `handle`
 * return a picture and need an arrow function around them in the record, whereas `chapter` and
 * `openChapter` return a function that is stored as it is. Drawn scenes stack fragments from back
 * to front, and the speech bubbles come from `chat`.
 */
import BriefcaseMedical from 'lucide/dist/esm/icons/briefcase-medical';
import BusFront from 'lucide/dist/esm/icons/bus-front';
import ChevronRight from 'lucide/dist/esm/icons/chevron-right';
import CircleArrowDown from 'lucide/dist/esm/icons/circle-arrow-down';
import CircleArrowUp from 'lucide/dist/esm/icons/circle-arrow-up';
import Clapperboard from 'lucide/dist/esm/icons/clapperboard';
import ClipboardPen from 'lucide/dist/esm/icons/clipboard-pen';
import Clock from 'lucide/dist/esm/icons/clock';
import Crown from 'lucide/dist/esm/icons/crown';
import Download from 'lucide/dist/esm/icons/download';
import Ellipsis from 'lucide/dist/esm/icons/ellipsis';
import ExclamationMark from 'lucide/dist/esm/icons/exclamation-mark';
import FilePen from 'lucide/dist/esm/icons/file-pen';
import FileText from 'lucide/dist/esm/icons/file-text';
import Footprints from 'lucide/dist/esm/icons/footprints';
import Gift from 'lucide/dist/esm/icons/gift';
import GraduationCap from 'lucide/dist/esm/icons/graduation-cap';
import HandCoins from 'lucide/dist/esm/icons/hand-coins';
import Handshake from 'lucide/dist/esm/icons/handshake';
import Image from 'lucide/dist/esm/icons/image';
import LayoutGrid from 'lucide/dist/esm/icons/layout-grid';
import LocateFixed from 'lucide/dist/esm/icons/locate-fixed';
import MapPinned from 'lucide/dist/esm/icons/map-pinned';
import PenLine from 'lucide/dist/esm/icons/pen-line';
import ScrollText from 'lucide/dist/esm/icons/scroll-text';
import Share2 from 'lucide/dist/esm/icons/share-2';
import ShoppingCart from 'lucide/dist/esm/icons/shopping-cart';
import Star from 'lucide/dist/esm/icons/star';
import ThumbsUp from 'lucide/dist/esm/icons/thumbs-up';
import TreePine from 'lucide/dist/esm/icons/tree-pine';
import UsersRound from 'lucide/dist/esm/icons/users-round';
import X from 'lucide/dist/esm/icons/x';
import { chat } from './common';
import { C, cornerTick, disc, glyph, type IconNode, line, soft } from './icons';
import { cloud, coin, skyline } from './scenery';
import { box, circle, drawing, move, shape, stroke } from './svg';

/** The icon for a category of an estate's surroundings, such as schools. */
const place = (node: IconNode, colour: string) => line(node, colour, 1.8, 0.18);

/** The grey icon of a topic in an estate's selling points (楼盘卖点), such as traffic or schools. */
const chapter = (node: IconNode) => () => line(node, C.grey);
/** The orange icon of the selected topic. */
const openChapter = (node: IconNode) => () => line(node, C.orange, 1.8, 0.18);

/**
 * Draws the letters V and R above an open ring on a grid of 48 units. The ring's lowest point is
 * (24, 38), and the last stroke puts an arrowhead there, so the ring reads as a turn. It returns a
 * fragment, which `x`, `y` and `scale` fit into a larger canvas.
 */
const vrSign = (x: number, y: number, scale: number, colour: string) =>
  move(
    x,
    y,
    scale,
    stroke('M15 14L19.5 28L24 14M29 28V14H33.5a4 4 0 0 1 0 8H29M33.5 22L37.5 28', colour, 3.4),
    stroke('M9 24C2 29 5 38 24 38S46 29 39 24', colour, 2.8),
    stroke('M20 33.5L25 38L20 42.5', colour, 2.8),
  );

const vr = (colour: string) => drawing(48, 48, vrSign(0, 0, 1, colour));

/**
 * A flat stroke on a canvas of 72 by 14. `d` should keep to the range of 4 to 10 downwards,
 * because half the line width of 5 needs 2.5 units of room above and below.
 */
const handle = (d: string) => drawing(72, 14, stroke(d, C.light, 5));

/**
 * `houseTypeSelected` names `cornerTick` without calling it, so it is the function itself that is
 * stored.
 */
export const house = {
  redImageDeep: () => disc(ExclamationMark, C.red, C.white, 14, 3),
  notCollectIcon: () => line(Star, C.ink),
  collectIcon: () => line(Star, C.orange, 1.8, 1),
  // The pale disc of radius 60 leaves a white rim of 8. The triangle mirrors about x = 70, so 62.5
  // pairs with 77.5, and the stroke of length 0.1 is the dot of the exclamation mark.
  houseDetailOutsidePop: () =>
    drawing(
      140,
      140,
      circle(70, 70, 68, C.white),
      circle(70, 70, 60, '#FFF1E7>#FFE3D0'),
      shape('M62.5 32q7.5-12 15 0L107 88q6 13-8 13H41q-14 0-8-13Z', '#FFA05C>#FF6010'),
      stroke('M70 50V72M70 86V86.1', C.white, 8),
    ),
  vrIcon: () => vr(C.orange),
  // At a scale of 1.1 the 48-unit sign is 52.8 wide, so starting at 22 puts its middle at 48.4,
  // close to the disc's centre. The half-transparent black disc sets off the white lines against a
  // picture behind it.
  vrDynamicIcon: () =>
    drawing(
      96,
      96,
      circle(48, 48, 46, '#000000', 'fill-opacity=".45"'),
      circle(48, 48, 44, 'none', 'stroke="#FFFFFF" stroke-width="3"'),
      vrSign(22, 20, 1.1, C.white),
    ),
  houseOrangeArrow: () => line(ChevronRight, C.orange),
  houseFloorMore: () => line(LayoutGrid, C.dark),
  houseTypeSelected: cornerTick,
  houseTypeClose: () => line(X, C.grey),
  houseListVR: () => vr(C.white),
  houseServeryVr: () => vr(C.white),
  houseDetailReport: () => line(ClipboardPen, C.white),
  houseDetailShare: () => line(Share2, C.ink),
  findMapBlack: () => line(MapPinned, C.ink),
  myLocationIcon: () => line(LocateFixed, C.dark),
  downloadIcon: () => line(Download, C.ink),
  // White bubbles need a coloured gap to stay apart. The green repeats the value of `CHAT_GREEN`,
  // which `common.ts` does not export, so the two have to be kept equal by hand.
  iconWechat: () => drawing(24, 24, chat(C.white, C.white, '#3DBE5B')),
  clockIcon: () => line(Clock, C.orange),
  // Peaks at y = 4 with its ends at 10; `houseLocationDown` swaps these two heights and is its
  // mirror image.
  houseLocationUp: () => handle('M14 10L36 4L58 10'),
  houseLocationDown: () => handle('M14 4L36 10L58 4'),
  // The arrow function matters here: `place` draws at once, so without it the record would hold a
  // finished picture and not a function.
  houseLocationTraffic: () => place(BusFront, C.blue),
  houseLocationSchool: () => place(GraduationCap, C.green),
  houseLocationMedical: () => place(BriefcaseMedical, C.red),
  houseLocationRelax: () => place(TreePine, '#7460E8'),
  houseLocationLife: () => place(ShoppingCart, C.amber),
  // The white set repeats the icons of the coloured set, so a new icon for a category has to be
  // entered twice.
  houseLocationTrafficWhite: () => place(BusFront, C.white),
  houseLocationSchoolWhite: () => place(GraduationCap, C.white),
  houseLocationMedicalWhite: () => place(BriefcaseMedical, C.white),
  houseLocationRelaxWhite: () => place(TreePine, C.white),
  houseLocationLifeWhite: () => place(ShoppingCart, C.white),
  housePutOnline: () => line(CircleArrowUp, C.dark),
  housePutOffline: () => line(CircleArrowDown, C.dark),
  // Only the lower left corner is rounded, by a curve that starts 24 units from it on both sides,
  // half of the tag's height. The other corners are square.
  houseOfflineTag: () => drawing(120, 48, shape('M0 0H120V48H24Q0 48 0 24Z', '#8C94A3>#666E7D')),
  houseMoreIcon: () => line(Ellipsis, C.dark, 2.4, 1),
  houseEditIncentivePolicyIcon: () => soft(Gift, C.red),
  houseEditCommissionPolicyIcon: () => soft(HandCoins, C.amber),
  // The coins overlap: their centres are about 65 apart, less than the 76 of both radii together.
  // The smaller one comes second and therefore lies in front.
  houseCommissionPolicyBg: () =>
    drawing(
      702,
      200,
      box(0, 0, 702, 200, 16, '#FFF3E6>#FFE0C2'),
      circle(640, 40, 110, C.white, 'fill-opacity=".35"'),
      coin(606, 120, 46),
      coin(664, 150, 30),
    ),
  houseShowOperationLogIcon: () => soft(ScrollText, C.blue),
  houseEditHouseLevelIcon: () => soft(Crown, C.orange),
  houseEditCooperativeCompanyIcon: () => soft(Handshake, C.green),
  houseEditErrorCorrectionIcon: () => soft(FilePen, '#7460E8'),
  houseEditCooperativeAddress: () =>
    drawing(96, 96, circle(48, 48, 46, '#FFF1E7>#FFE3D0'), glyph(MapPinned, 22, 22, 52, C.orange, 1.6, 0.15)),
  // Slanted stripes 30 wide, repeated every 60 units, orange for even `i` and blue for odd.
  // Thirteen are needed because twelve cover just 720 of the 750 units; the last begins at 720 and
  // is cut by the right edge.
  houseEditErrorCorrectionLine: () =>
    drawing(
      750,
      8,
      ...Array.from({ length: 13 }, (_, i) =>
        shape(`M${i * 60} 8L${i * 60 + 8} 0H${i * 60 + 38}L${i * 60 + 30} 8Z`, i % 2 ? '#8FBDF5' : '#FF9A5C'),
      ),
    ),
  houseEditIcon: () => line(PenLine, C.blue),
  // The right edge is a wave. The `q` bends the first 20 units inwards, and each pair after `t`
  // mirrors the bend before it, so the line swings between about 165 and 171. Ten steps of 20 make
  // up the height of 200; a taller picture needs more pairs.
  houseProjectAwardInfoImage: () =>
    drawing(
      180,
      200,
      shape('M0 0H168q-6 10 0 20t0 20 0 20 0 20 0 20 0 20 0 20 0 20 0 20 0 20H0Z', '#FFEBC8>#FFD79A'),
      circle(20, 24, 60, C.white, 'fill-opacity=".25"'),
    ),
  // The ribbons come first and the medal covers their upper ends. The darker disc sits 2 units
  // lower than the bright one and shows as a rim of 3 at the bottom. The glyph's middle is at 41 +
  // 19 = 60 and 29 + 19 = 48, the centre of the bright disc.
  houseProjectAwardTakeLookImage: () =>
    drawing(
      120,
      120,
      shape('M36 72L24 112L42 104L54 116L62 76ZM84 72L96 112L78 104L66 116L58 76Z', '#FF7A5C>#E64340'),
      circle(60, 50, 42, '#F2A01E'),
      circle(60, 48, 41, '#FFE596>#FFC02E'),
      circle(60, 48, 31, '#FFCF4D', 'stroke="#F2A01E" stroke-width="2"'),
      glyph(Footprints, 41, 29, 38, '#B8610A', 1.8, 0.25),
    ),

  // Passes the same style values as `openChapter` but has no grey partner. A change to the style
  // there has to be repeated here.
  estatesellingRoleinformation: () => line(UsersRound, C.orange, 1.8, 0.18),
  estatesellingRecommended: chapter(ThumbsUp),
  estatesellingRecommendedSelect: openChapter(ThumbsUp),
  estatesellingDescribe: chapter(FileText),
  estatesellingDescribeSelect: openChapter(FileText),
  estatesellingTraffic: chapter(BusFront),
  estatesellingTrafficSelect: openChapter(BusFront),
  estatesellingEducation: chapter(GraduationCap),
  estatesellingEducationSelect: openChapter(GraduationCap),
  estatesellingMedical: chapter(BriefcaseMedical),
  estatesellingMedicalSelect: openChapter(BriefcaseMedical),
  estatesellingEntertainment: chapter(Clapperboard),
  estatesellingEntertainmentSelect: openChapter(Clapperboard),
  estatesellingPark: chapter(TreePine),
  estatesellingParkSelect: openChapter(TreePine),
  estatesellingOther: chapter(LayoutGrid),
  estatesellingOtherSelect: openChapter(LayoutGrid),
  estatesellingPicture: chapter(Image),
  estatesellingPictureSelect: openChapter(Image),

  // The skyline spans the full width and stands on the lower edge at 1200. The circle and clouds
  // are faint white, between 8% and 20% opaque, so the orange ground shows through.
  houseSharePicBg: () =>
    drawing(
      750,
      1200,
      box(0, 0, 750, 1200, 0, '#FF9A4D>#FF5A0A'),
      circle(640, 120, 220, C.white, 'fill-opacity=".08"'),
      cloud(60, 130, 2.2, C.white, 'fill-opacity=".2"'),
      cloud(500, 250, 1.6, C.white, 'fill-opacity=".15"'),
      skyline(0, 1200, 750, '#FF8A45', '#FFB98A'),
    ),
};
