/*
 * Holds a table of functions that each compose one SVG picture when called. The shape helpers give
 * markup strings, which can be joined with `+`, nested in `move` or `turn`, and handed to
 * `drawing` after its width and height. Later shapes cover earlier ones, so the order of arguments
 * matters. The helpers before the table hold motifs that several pictures share, and a colour may
 * be a pair joined by `>`.
 */
import BadgeJapaneseYen from 'lucide/dist/esm/icons/badge-japanese-yen';
import Bell from 'lucide/dist/esm/icons/bell';
import BookUser from 'lucide/dist/esm/icons/book-user';
import BroomSparkles from 'lucide/dist/esm/icons/broom-sparkles';
import Building from 'lucide/dist/esm/icons/building';
import Camera from 'lucide/dist/esm/icons/camera';
import Check from 'lucide/dist/esm/icons/check';
import ChevronLeft from 'lucide/dist/esm/icons/chevron-left';
import ChevronRight from 'lucide/dist/esm/icons/chevron-right';
import ClipboardPen from 'lucide/dist/esm/icons/clipboard-pen';
import Ellipsis from 'lucide/dist/esm/icons/ellipsis';
import ExclamationMark from 'lucide/dist/esm/icons/exclamation-mark';
import Eye from 'lucide/dist/esm/icons/eye';
import EyeClosed from 'lucide/dist/esm/icons/eye-closed';
import FilePen from 'lucide/dist/esm/icons/file-pen';
import House from 'lucide/dist/esm/icons/house';
import IdCard from 'lucide/dist/esm/icons/id-card';
import Info from 'lucide/dist/esm/icons/info';
import Megaphone from 'lucide/dist/esm/icons/megaphone';
import MessageSquareText from 'lucide/dist/esm/icons/message-square-text';
import Network from 'lucide/dist/esm/icons/network';
import PenLine from 'lucide/dist/esm/icons/pen-line';
import Search from 'lucide/dist/esm/icons/search';
import Settings from 'lucide/dist/esm/icons/settings';
import Star from 'lucide/dist/esm/icons/star';
import Store from 'lucide/dist/esm/icons/store';
import UsersRound from 'lucide/dist/esm/icons/users-round';
import Wallet from 'lucide/dist/esm/icons/wallet';
import X from 'lucide/dist/esm/icons/x';
import { scene, sign } from './empty';
import { C, disc, glyph, type IconNode, line, radioOn, ring, soft } from './icons';
import { label } from './lettering';
import { cottage, portrait, sheet, skyline, sparkle, tower } from './scenery';
import { box, circle, drawing, move, oval, shape, stroke, turn } from './svg';

/**
 * A tick in the coordinates of a whole scene, not of the sign. It fits only where `sign` puts its
 * ground.
 */
const DONE = 'M185 200L193 208L208 192';
/**
 * `successImage` fills a circle with it too. `contactQualificationTag` and two of the category
 * icons repeat the pair as text, so a change here doesn't reach them.
 */
const GREEN_SIGN = '#66D9B9>#2FA98B';

/**
 * Returns a function, so its result can be an entry of the table as it is. The glyph starts at 24
 * and is 48 wide, which puts its middle at 48, the centre of the circle.
 */
const category = (node: IconNode, ground: string) => () =>
  drawing(96, 96, circle(48, 48, 46, ground), glyph(node, 24, 24, 48, C.white, 1.8, 0.25));

/** Head and shoulders in one colour, 70 units wide and 84 high. */
const person = (colour: string) =>
  circle(35, 24, 20, colour) + shape('M2 84V76Q2 52 26 52H44Q68 52 68 76V84Z', colour);

/** A round emblem of rays and a star. */
const emblem = (colour: string) =>
  circle(40, 40, 38, colour, 'fill-opacity=".18"') +
  circle(40, 40, 29, 'none', `stroke="${colour}" stroke-width="4" stroke-dasharray="5 4"`) +
  shape('M40 20L45 34H60L48 43L52 57L40 48L28 57L32 43L20 34H35Z', colour);

/**
 * The border is 2 wide and centred on the box's edge. Starting at 1 and being 334 wide, the box
 * keeps the whole border within the 336 units.
 */
const identityCard = (...shapes: string[]) =>
  drawing(
    336,
    212,
    box(1, 1, 334, 210, 14, '#FFF8F3>#FFEADC', 'stroke="#FFD3B5" stroke-width="2"'),
    ...shapes,
  );

/**
 * Draws one line for each width, 30 units apart, as a single path. `rows(32, 56, 96, 130, 70)`
 * gives lines at y 56, 86 and 116, all starting at x 32.
 */
const rows = (x: number, y: number, ...widths: number[]) =>
  stroke(widths.map((w, i) => `M${x} ${y + i * 30}h${w}`).join(''), '#FFCBA8', 11);

/** Corner marks, as in a camera's viewfinder. */
const corners = (w: number, h: number, inset: number, arm: number, colour: string, width: number) => {
  // The stroke is centred on these edges, so `inset` must be at least half of `width`, or the
  // marks are cut off. With 510, an inset of 5 and a width of 9 they begin at 0.5.
  const [right, bottom] = [w - inset, h - inset];
  // Goes clockwise from the top left. Each mark is a line of its own that runs from the end of one
  // arm through the corner to the end of the other.
  return stroke(
    `M${inset} ${inset + arm}V${inset}H${inset + arm}M${right - arm} ${inset}H${right}V${inset + arm}M${right} ${bottom - arm}V${bottom}H${right - arm}M${inset + arm} ${bottom}H${inset}V${bottom - arm}`,
    colour,
    width,
  );
};

/** The camera's frame for an identity card held sideways. */
const cardFrame = (inner: string) =>
  drawing(
    500,
    790,
    box(
      14,
      14,
      472,
      762,
      26,
      'none',
      'stroke="#FFFFFF" stroke-opacity=".6" stroke-width="3" stroke-dasharray="14 10"',
    ),
    corners(500, 790, 8, 60, C.orange, 8),
    `<g opacity=".55">${inner}</g>`,
  );

/**
 * The figure keeps its size whatever the slot's: 70 by 84 times 1.5 is 105 by 126. Subtracting
 * about half of that centres it, slightly above the middle.
 */
const avatarSlot = (w: number, h: number) =>
  drawing(
    w,
    h,
    box(2, 2, w - 4, h - 4, 12, '#F7F8FB', 'stroke="#D5DCE8" stroke-width="3" stroke-dasharray="10 8"'),
    move(w / 2 - 52, h / 2 - 66, 1.5, person('#D5DCE8')),
  );

/**
 * The shoulders come before the portrait, so the neck and head lie over them. Their measures are
 * shares of `w` and `h`, which lets one outline serve both the square and the taller sample.
 */
const avatarSample = (w: number, h: number) => {
  // Brings the portrait's point (50, 46) to the middle of the width and 44% of the height. For 300
  // by 300 the scale is about 3.26 and the point lands at (150, 132).
  const scale = w / 92;
  return drawing(
    w,
    h,
    box(0, 0, w, h, 12, '#DCEBFF>#B9D6FF'),
    shape(`M${w * 0.06} ${h}Q${w * 0.1} ${h * 0.74} ${w / 2} ${h * 0.72}T${w * 0.94} ${h}Z`, '#337DE0'),
    move(w / 2 - 50 * scale, h * 0.44 - 46 * scale, scale, portrait('none', 'none')),
    corners(w, h, 14, 30, C.white, 5),
  );
};

export const account = {
  loginEyeCloseImage: () => line(EyeClosed, C.orange),
  loginEyeOpenImage: () => line(Eye, C.orange),
  accStoreImage: () =>
    drawing(
      200,
      160,
      oval(100, 148, 84, 9, '#F1F3F7'),
      cottage(84, 44, 1.15),
      move(10, 44, 1.02, portrait('#FFE6D6>#FFD2B5', '#FF9A5C>#FF7A2E')),
    ),
  // The middle tower is drawn after its neighbours because it overlaps both: it spans x 68 to 130,
  // while they end at 76 and begin at 124. All three stand on y 148, the centre line of the
  // shadow.
  accPlatformImage: () =>
    drawing(
      200,
      160,
      oval(100, 148, 84, 9, '#F1F3F7'),
      tower(36, 148, 40, 84, '#B9D6FF>#8CBCF8', C.white),
      tower(124, 148, 40, 68, '#B9D6FF>#8CBCF8', C.white),
      tower(68, 148, 62, 124, '#78B6FF>#337DE0', '#DCEBFF'),
      sparkle(168, 44, 9, '#8CBCF8'),
    ),
  accSelectImage: () => ring(C.light),
  accSelectedImage: () => radioOn(),
  accCloseImage: () => line(X, C.ink),
  registerSuccessImage: () =>
    scene(
      sheet(84, 60, 112, 150, 4),
      circle(140, 62, 10, '#FFA05C'),
      sparkle(58, 108, 9, '#FFC93F'),
      sparkle(224, 150, 9, '#66D9B9'),
      sign(DONE, GREEN_SIGN),
    ),
  closeCircleRedIcon: () => disc(X, C.red),
  cancelWarningIcon: () => disc(ExclamationMark, C.red, C.white, 14, 3),
  cancelWarningInfo: () => line(Info, C.red),
  cancelWarningImage: () =>
    scene(
      box(58, 86, 164, 118, 14, '#FFFFFF>#F5F7FB', 'stroke="#DFE4EE" stroke-width="2"'),
      move(78, 106, 0.9, person('#C3CCDA')),
      stroke('M162 122H200M162 144H200M162 166H180', '#DDE3EE', 9),
      sign('M196 187V202M196 212V212.1', '#FF8A7A>#E64340'),
    ),

  // Has the same layout as `cancelWarningImage`, with other colours and another sign. Move a shape
  // in both, or the two results no longer match.
  autonymImage: () =>
    scene(
      box(58, 86, 164, 118, 14, '#FFFFFF>#FFF4EC', 'stroke="#FFD3B5" stroke-width="2"'),
      move(78, 106, 0.9, person('#FFB98A')),
      stroke('M162 122H200M162 144H200M162 166H180', '#FFD9C2', 9),
      sign(DONE, GREEN_SIGN),
    ),
  // The awning's scallops have a radius of 15.5 and centres 31 apart, so they just touch, and they
  // cover the roof's lower edge. The remainder of x by 62 is 16 for 78, 140 and 202 and 47 for the
  // other two, which makes the colours alternate from white to orange. Moving the circles means
  // adapting that test.
  storeImage: () =>
    scene(
      box(74, 128, 132, 98, 6, '#FFFFFF>#FFF4EC', 'stroke="#FFD3B5" stroke-width="2"'),
      box(90, 164, 42, 62, 4, '#FFC9A6'),
      box(146, 164, 44, 34, 4, '#DCEBFF'),
      shape('M80 84H200L218 126H62Z', '#FFA05C>#FF6010'),
      shape('M104 84H128L122 126H93ZM152 84H176L187 126H158Z', C.white, 'fill-opacity=".75"'),
      `<g fill="#FF8A45">${[78, 109, 140, 171, 202].map((x) => circle(x, 128, 15.5, x % 62 === 16 ? '#FFFFFF' : '#FF8A45')).join('')}</g>`,
      sign(DONE, GREEN_SIGN),
    ),
  leftIconImage: () => line(ChevronLeft, C.white),
  // Three ovals on the same centre get thinner and more opaque, which looks like a glow around a
  // bright line. The width equals that of `scanImageImage`.
  scanLineImage: () =>
    drawing(
      510,
      16,
      oval(255, 8, 250, 7, C.orange, 'fill-opacity=".2"'),
      oval(255, 8, 248, 3.5, C.orange, 'fill-opacity=".5"'),
      oval(255, 8, 240, 1.6, '#FFB98A'),
    ),
  scanImageImage: () =>
    drawing(
      510,
      510,
      box(3, 3, 504, 504, 4, 'none', 'stroke="#FFFFFF" stroke-opacity=".45" stroke-width="2"'),
      corners(510, 510, 5, 46, C.orange, 9),
    ),
  warningImage: () => disc(ExclamationMark, C.orange, C.white, 14, 3),
  clearInputImage: () => disc(X, C.light),
  searchIconImage: () => line(Search, C.grey),
  cardIeftImage: () =>
    identityCard(rows(32, 56, 96, 130, 70), rows(32, 168, 190), move(226, 44, 1.05, person('#FFB98A'))),
  cardrightImage: () =>
    identityCard(move(28, 30, 1, emblem('#FF8A45')), rows(132, 56, 160, 110), rows(96, 152, 190, 140)),
  addOriginImage: () =>
    drawing(80, 80, circle(40, 40, 38, '#FFA05C>#FF6010'), stroke('M40 24V56M24 40H56', C.white, 5)),
  progressAuthStateImage: () => disc(Ellipsis, C.amber, C.white, 15, 3.2),
  failureImage: () => disc(X, C.red),
  // The emblem has its centre at 40 and a radius of 38, so 80 by 80 holds it without scaling.
  guohuiImage: () => drawing(80, 80, emblem(C.red)),
  iconsdefImage: () => drawing(70, 84, person('#C3CCDA')),
  zhangImage: () => drawing(80, 80, emblem(C.orange)),
  backgroundImageImage: () =>
    drawing(
      750,
      400,
      box(0, 0, 750, 400, 0, '#FFE3D0>#FFF9F5'),
      circle(660, 60, 150, C.white, 'fill-opacity=".4"'),
      skyline(400, 400, 380, '#FFD3B5', '#FFF1E7'),
    ),
  // `turn` rotates the card's content by 90° around (250, 395), the middle of the frame, so
  // positions are given as if the card lay upright. The emblem's centre is at (-32, 248) before
  // the turn and at (397, 113) after it. The negative x is therefore inside the frame.
  cardDownImage: () => cardFrame(turn(90, 250, 395, move(-100, 180, 1.7, emblem(C.white)))),
  cardphotoImage: () => line(X, C.white),
  cardTopImage: () =>
    drawing(
      120,
      120,
      circle(60, 60, 55, 'none', 'stroke="#FFFFFF" stroke-width="6"'),
      circle(60, 60, 44, C.white),
      glyph(Camera, 38, 38, 44, C.orange, 1.7, 0.15),
    ),
  // Before the turn the figure reaches x 559, beyond the frame's width of 500. The turn makes that
  // y 704, well within the height of 790.
  cardUpImage: () => cardFrame(turn(90, 250, 395, move(370, 270, 2.7, person(C.white)))),
  // Uses the same circles as `redFauilImage`, so success and failure take up the same room.
  successImage: () =>
    drawing(
      120,
      120,
      circle(60, 60, 58, C.green, 'fill-opacity=".14"'),
      circle(60, 60, 46, GREEN_SIGN),
      stroke('M40 61L54 75L82 46', C.white, 8),
    ),
  redFauilImage: () =>
    drawing(
      120,
      120,
      circle(60, 60, 58, C.red, 'fill-opacity=".14"'),
      circle(60, 60, 46, '#FF8A7A>#E64340'),
      stroke('M44 44L76 76M76 44L44 76', C.white, 8),
    ),

  minePersonalInfoBg: () =>
    drawing(
      702,
      240,
      box(0, 0, 702, 240, 20, '#FFAE5E>#FF6A1A'),
      circle(620, 20, 140, C.white, 'fill-opacity=".12"'),
      circle(520, 240, 90, C.white, 'fill-opacity=".08"'),
    ),
  mineSystemIdImg: () => line(IdCard, C.orange, 1.8, 0.15),
  mineAddressBookImg: () => line(BookUser, C.orange, 1.8, 0.15),
  mineFeedBackImg: () => line(MessageSquareText, C.orange, 1.8, 0.15),
  mineSettingImg: () => line(Settings, C.orange, 1.8, 0.15),
  eyeOpenIcon: () => line(Eye, C.dark),
  eyeCloseIcon: () => line(EyeClosed, C.dark),
  // Draws a QR code of 21 by 21 squares. At 12 units each it is 252 wide, and 30 units of white on
  // every side fill the box of 312.
  serviceTechnicalSupport: () => {
    const side = 12;
    // Each word is a row of squares. `toString(2)` drops leading zeros, so without the padding a
    // row would slide to the left: "5" becomes "101", and padded to 21 digits it sets the squares
    // 18 and 20. `SUPPORT_CODE` is declared after the table, which works because it is read only
    // when this function runs. Calling it while the module loads would throw.
    const modules = SUPPORT_CODE.split(' ').flatMap((row, y) =>
      Array.from(Number.parseInt(row, 36).toString(2).padStart(21, '0'), (bit, x) =>
        bit === '1' ? `M${x * side} ${y * side}h${side}v${side}h-${side}z` : '',
      ),
    );
    return drawing(
      750,
      368,
      box(0, 0, 750, 368, 0, C.white),
      box(219, 28, 312, 312, 16, C.white, 'stroke="#EEEEEE" stroke-width="2"'),
      move(249, 58, 1, shape(modules.join(''), '#222222')),
    );
  },
  // The camera, from 50 with a width of 56, and the caption share the middle at x 78.
  problemAddImg: () =>
    drawing(
      156,
      156,
      box(1, 1, 154, 154, 8, '#FAFBFC', 'stroke="#DDDDDD" stroke-width="2" stroke-dasharray="8 6"'),
      glyph(Camera, 50, 38, 56, '#B5BBC6', 1.5),
      label(78, 122, 20, C.grey, '添加图片'),
    ),
  contactStoreImg: () => soft(Store, C.orange),
  // The tick's path is relative after its start: from (18, 20) it goes to (24, 26) and then to
  // (35, 14).
  contactQualificationTag: () =>
    drawing(
      120,
      40,
      box(0, 0, 120, 40, 20, '#66D9B9>#2FA98B'),
      stroke('M18 20l6 6 11-12', C.white, 4),
      label(74, 28, 21, C.white, '已认证'),
    ),
  contactMailList: () => line(BookUser, C.grey),
  contactLefts: () => soft(UsersRound, C.green),
  addressBookLefts: () => soft(Network, C.blue),
  eidtIcon: () => line(PenLine, C.orange),
  uploadAvatarOne: () => avatarSlot(240, 240),
  uploadAvatarTwo: () => avatarSlot(240, 320),
  // The samples are larger than the slots but keep their proportions, 1:1 and 3:4. Change a slot's
  // shape together with its sample.
  uploadAvatarThree: () => avatarSample(300, 300),
  uploadAvatarFour: () => avatarSample(300, 400),
  // The line at the bottom is 3 wide and centred on y 190, so it ends at 191.5, just inside the
  // height of 192.
  businessCard: () =>
    drawing(
      750,
      192,
      box(0, 0, 750, 192, 0, '#4A4E5A>#2B2E38'),
      circle(660, 20, 150, '#FFD9A0', 'fill-opacity=".1"'),
      circle(560, 190, 90, '#FFD9A0', 'fill-opacity=".07"'),
      stroke('M0 190H750', '#E8C48A', 3),
    ),
  // The ribbons come first, so the coin hides their upper ends. The darker circle lies 2 units
  // lower than the bright one and is 1 unit larger, which leaves a rim visible at the bottom.
  userMedalIcon: () =>
    drawing(
      96,
      96,
      shape('M30 52L20 88L36 82L46 94L54 60ZM66 52L76 88L60 82L50 94L42 60Z', '#E8A64A>#C57F22'),
      circle(48, 38, 33, '#D9962F'),
      circle(48, 36, 32, '#FFE9B8>#F3BE5B'),
      circle(48, 36, 23, 'none', 'stroke="#FFFFFF" stroke-opacity=".8" stroke-width="2"'),
      glyph(Star, 33, 21, 30, '#B9741A', 1.5, 1),
    ),
  // The confetti is scattered by remainders instead of random numbers, so the picture is the same
  // on every call. Piece 5 lies at x 815 % 750 = 65 and y 485 % 400 = 85. `turn` and `box` must
  // use the same position, or a piece would swing away from its place instead of turning on its
  // corner. The balloons' arrays mix numbers and text, hence `Number` and `String`.
  birthdaryBg: () =>
    drawing(
      750,
      420,
      box(0, 0, 750, 420, 0, '#FFB0A3>#FF6F61'),
      circle(375, 210, 190, C.white, 'fill-opacity=".12"'),
      circle(375, 210, 140, C.white, 'fill-opacity=".14"'),
      ...[
        [90, 130, '#FFD96B'],
        [160, 80, '#FFFFFF'],
        [600, 90, '#8CD3FF'],
        [670, 150, '#FFD96B'],
      ].map(([x, y, colour]) =>
        move(
          Number(x),
          Number(y),
          1,
          stroke('M0 42Q10 80 -4 130', '#FFFFFF', 2),
          oval(0, 0, 34, 42, String(colour), 'fill-opacity=".9"'),
          oval(-11, -14, 7, 11, C.white, 'fill-opacity=".6"'),
        ),
      ),
      ...Array.from({ length: 26 }, (_, n) => n + 1).map((i) =>
        turn(
          i * 47,
          (i * 163) % 750,
          (i * 97) % 400,
          box(
            (i * 163) % 750,
            (i * 97) % 400,
            14,
            7,
            2,
            ['#FFD96B', '#FFFFFF', '#8CD3FF', '#FFE0DA'][i % 4] ?? C.white,
          ),
        ),
      ),
      label(375, 392, 36, C.white, '生日快乐'),
    ),
  // The jewels are inside the same `turn` as the crown, so they tilt with it by 18° around the
  // picture's middle.
  birthdayCrownIcon: () =>
    drawing(
      64,
      64,
      turn(
        18,
        32,
        32,
        shape(
          'M8 20L21 32L32 12L43 32L56 20L51 52H13Z',
          '#FFE07A>#F5A012',
          'stroke="#FFFFFF" stroke-width="3" stroke-linejoin="round"',
        ),
        circle(32, 42, 4, C.red),
        circle(22, 43, 3, C.white),
        circle(42, 43, 3, C.white),
      ),
    ),
  mineCompanyIcon: () => soft(Building, C.orange),
  mineCompanySelected: () => line(Check, C.orange, 2.4),
  // The last box goes from a fully transparent #F5F5F5 to the opaque colour and must stay last,
  // since it fades out what lies beneath it from y 380 down.
  mineBg: () =>
    drawing(
      750,
      540,
      box(0, 0, 750, 540, 0, '#FF9A4D>#FFD3B5'),
      circle(650, 60, 210, C.white, 'fill-opacity=".12"'),
      circle(80, 300, 150, C.white, 'fill-opacity=".1"'),
      skyline(250, 500, 520, '#FFC79E', '#FFE3D0'),
      box(0, 380, 750, 160, 0, '#F5F5F500>#F5F5F5'),
    ),
  cashOutAccountIcon: () => line(Wallet, C.orange, 1.8, 0.15),

  messageCancel: () => line(X, C.grey),
  messageArrowRight: () => line(ChevronRight, C.orange),
  messageImReadall: () => line(BroomSparkles, C.ink),
  messageImReport: () => line(ClipboardPen, C.orange, 1.8, 0.15),
  messageIconHouse: category(House, '#FFAE5E>#FF6A1A'),
  messageIconCostom: category(UsersRound, '#78B6FF>#337DE0'),
  messageIconFloor: category(Building, '#66D9B9>#2FA98B'),
  messageIconContract: category(FilePen, '#B0A3FF>#7460E8'),
  messageIconSystem: category(Bell, '#FF988F>#E64340'),
  messageImNoticeClient: category(UsersRound, '#78B6FF>#337DE0'),
  messageImNoticePrice: category(BadgeJapaneseYen, '#FFAE5E>#FF6A1A'),
  messageImNoticePlatform: category(Megaphone, '#66D9B9>#2FA98B'),
  // Nothing is filled behind the white ring and cross, so they need a darker surface to be seen.
  messageImNoticeClose: () =>
    drawing(
      64,
      64,
      circle(32, 32, 29, 'none', 'stroke="#FFFFFF" stroke-width="3"'),
      glyph(X, 16, 16, 32, C.white, 2),
    ),
};

/** A QR code that reads "Zelvo support". Each row is a number in base 36, whose bits are the squares. */
const SUPPORT_CODE =
  '18n0f mzi9 wp5p wspp wpjx mxc1 18prz 1kw 18696 g9st 15v2m mhel lqzl 5y2 18q2u muni ws17 wsvw wtuo mxek 18pxu';
