import { C } from './icons';
import { label } from './lettering';
import { cloud, cottage, sheet, skyline, sparkle } from './scenery';
import { box, circle, drawing, oval, shape, stroke, turn } from './svg';

/** A picture for an empty page or a result, 280 units square. Behind the shapes is a pale disc. */
export const scene = (...shapes: string[]) =>
  drawing(
    280,
    280,
    circle(140, 132, 100, '#FFF1E7>#FFFAF6'),
    oval(140, 236, 96, 9, '#EEF0F4'),
    cloud(28, 70, 0.9, '#FFE3D0'),
    cloud(206, 46, 0.7, '#FFE9DA'),
    sparkle(66, 48, 8, '#FFB98A'),
    sparkle(232, 118, 7, '#FFCFAE'),
    circle(44, 138, 4, '#FFD3B5'),
    circle(214, 30, 4, '#FFC29B'),
    ...shapes,
  );

/** The round sign at the lower right of a `scene`, such as a cross or a tick. */
export const sign = (d: string, ground = '#FFA05C>#FF6010') =>
  circle(196, 200, 30, '#FFFFFF') + circle(196, 200, 25, ground) + stroke(d, '#FFFFFF', 5.5);

/**
 * Centred on (196, 200), the middle of the disc that `sign` draws: 187 to 205 across and 191 to
 * 209 down. Paths passed to `sign` use scene coordinates, not ones relative to the disc.
 */
const CROSS = 'M187 191L205 209M205 191L187 209';
/**
 * The second part is a line just 0.1 long, which serves as the dot of the exclamation mark.
 */
const ALERT = 'M196 187V202M196 212V212.1';
const GREY = '#C3CCDA>#9FABBE';

/**
 * Paints stand, foot, case and panel in that order, then the given shapes on the panel. The panel
 * spans 70 to 210 across and 90 to 190 down, and the shapes need to stay within that, since
 * nothing clips them here.
 */
const screen = (...shapes: string[]) =>
  shape('M122 196H158L164 226H116Z', '#CBD3E0') +
  box(98, 224, 84, 9, 4, '#B7C1D1') +
  box(62, 82, 156, 116, 12, '#B9C4D5>#9FABBE') +
  box(70, 90, 140, 100, 6, '#FFFFFF>#F3F6FB') +
  shapes.join('');

/**
 * `x` and `y` are the centre of the lens. The handle is painted first and starts about 38 units
 * from the centre, just under the rim, whose outer edge is at 35 + 4 = 39, so no gap shows. The
 * lens is 88% opaque and lets the picture behind it show faintly.
 */
const magnifier = (x: number, y: number) =>
  stroke(`M${x + 27} ${y + 27}L${x + 46} ${y + 46}`, '#FF8A45', 13) +
  circle(x, y, 35, '#FFFFFF', 'fill-opacity=".88" stroke="#FF6F22" stroke-width="8"') +
  stroke(`M${x - 20} ${y - 3}A21 21 0 0 1 ${x - 3} ${y - 20}`, '#FFC29B', 5);

/**
 * A sheet folded into three panels at x = 110 and x = 170. The shaded middle panel repeats four
 * corners of the outline, so these must change together. The given shapes come last and lie over
 * the route.
 */
const map = (...shapes: string[]) =>
  shape(
    'M52 116L110 98L170 116L228 98V208L170 226L110 208L52 226Z',
    '#FFFFFF>#F1F4F9',
    'stroke="#DCE2EC" stroke-width="2"',
  ) +
  shape('M110 98L170 116V226L110 208Z', '#E7EDF5') +
  stroke('M56 182Q100 140 138 178T226 150', '#FFC9A6', 7) +
  shapes.join('');

/**
 * `x` and `y` are the tip, so a pin is placed by the point it marks. The head is an arc of radius
 * 34 around a centre 62 above the tip, which the white hole shares. For a tip at (140, 178) that
 * centre is at y = 116 and the top at y = 82.
 */
const pin = (x: number, y: number, fill = '#FFA05C>#FF6010') =>
  shape(
    `M${x} ${y}C${x - 12} ${y - 22} ${x - 34} ${y - 38} ${x - 34} ${y - 62}a34 34 0 0 1 68 0C${x + 34} ${y - 38} ${x + 12} ${y - 22} ${x} ${y}Z`,
    fill,
  ) + circle(x, y - 62, 14, '#FFFFFF');

const calendar =
  box(76, 82, 128, 132, 14, '#FFFFFF>#F5F7FB', 'stroke="#DFE4EE" stroke-width="2"') +
  shape('M76 118V96q0-14 14-14H190q14 0 14 14V118Z', '#FFA05C>#FF7A2E') +
  stroke('M108 72V92M172 72V92', '#B7C1D1', 8) +
  `<path d="M96 142H190M96 164H190M96 186H150" stroke="#DDE3EE" stroke-width="12" stroke-dasharray="14 12"/>`;

export const empty = {
  // The tilted sheet is painted before the bin and its lid, which then hide its lower part, so it
  // seems to be dropping in.
  emptyDelete: () =>
    scene(
      turn(-10, 120, 130, sheet(92, 62, 78, 92)),
      shape('M84 130H196L187 218q-1 12-13 12H106q-12 0-13-12Z', '#D5DCE8>#B3BED0'),
      box(74, 118, 132, 18, 9, '#C3CCDA>#AEBACC'),
      stroke('M120 154L123 208M140 154V208M160 154L157 208', '#FFFFFF', 6, 'stroke-opacity=".7"'),
    ),
  // The sheet comes first so that the carton hides its lower end. The two side flaps are one path
  // mirrored about x = 140: matching x values add up to 280, such as 42 and 238.
  emptyData: () =>
    scene(
      sheet(104, 66, 74, 90),
      shape('M66 136L92 112H188L214 136Z', '#E59A5E'),
      shape('M66 136H214L206 218q-1 14-15 14H89q-14 0-15-14Z', '#FFC48F>#FFA05C'),
      shape(
        'M66 136L42 156q-3 3 2 5L84 172L100 136ZM214 136L238 156q3 3-2 5L196 172L180 136Z',
        '#FFD9B5>#FFBD85',
      ),
      box(116, 186, 48, 20, 6, '#FFFFFF', 'fill-opacity=".55"'),
    ),
  // The badge's path is an open circle of radius 12 with an arrowhead at its start, the usual sign
  // for trying again.
  emptyLoadFailed: () =>
    scene(
      sheet(84, 66, 112, 148, 4),
      box(104, 82, 40, 16, 5, '#FFC29B'),
      sign('M184 200a12 12 0 1 0 4-9M184 186V193H191'),
    ),
  emptyNetAbnormal: () =>
    scene(
      cloud(62, 76, 2.7, '#D5DCE8>#B3BED0'),
      stroke('M104 124Q140 92 176 124M118 139Q140 120 162 139M132 152Q140 146 148 152', '#FFFFFF', 8),
      stroke('M140 182V208M110 222H170', '#C3CCDA', 8),
      sign(CROSS),
    ),
  // The shackle's legs end at 138, 2 units below the top edge of the lock's body. The body is
  // painted afterwards and covers those ends.
  emptyNoAuthority: () =>
    scene(
      shape('M140 62Q168 82 204 84V142Q204 196 140 226Q76 196 76 142V84Q112 82 140 62Z', '#D9E0EB>#B3BED0'),
      shape('M140 78Q164 94 190 97V142Q190 184 140 209Q90 184 90 142V97Q116 94 140 78Z', '#FFFFFF>#F1F4F9'),
      stroke('M122 138V122a18 18 0 0 1 36 0V138', '#FF8A45', 8),
      box(110, 136, 60, 46, 9, '#FFA05C>#FF6010'),
      stroke('M140 154V165', '#FFFFFF', 7),
    ),
  // Builds its badge by hand because `sign` can only stroke a path and the heart is filled. The
  // radii 30 and 25 and the centre copy those of `sign` and should follow any change there.
  emptyNoHouse: () =>
    scene(
      cottage(70, 84, 1.55),
      circle(196, 200, 30, '#FFFFFF'),
      circle(196, 200, 25, '#FF8A7A>#E64340'),
      shape('M196 214L183 201a8 8 0 0 1 13-10a8 8 0 0 1 13 10Z', '#FFFFFF'),
    ),
  emptyNoNews: () =>
    scene(
      shape(
        'M140 76a46 46 0 0 1 46 46C186 160 204 168 206 188q0 8-8 8H82q-8 0-8-8C76 168 94 160 94 122a46 46 0 0 1 46-46Z',
        '#FFC48F>#FF8A45',
      ),
      circle(140, 72, 10, '#FF8A45'),
      shape('M118 204H162a22 20 0 0 1-44 0Z', '#F07A30'),
      stroke('M112 126a28 28 0 0 1 16-25', '#FFFFFF', 6, 'stroke-opacity=".7"'),
      label(206, 92, 30, '#FFB98A', 'z'),
      label(226, 70, 22, '#FFCFAE', 'z'),
    ),
  emptyNoSubscribe: () => scene(calendar, sign('M196 186V201L205 207')),
  emptyNoUpload: () =>
    scene(
      turn(-8, 140, 140, box(76, 78, 128, 104, 12, '#E3E8F1')),
      box(70, 92, 140, 112, 12, '#FFFFFF', 'stroke="#DFE4EE" stroke-width="2"'),
      box(80, 102, 120, 92, 6, '#E6F0FF>#F6FAFF'),
      circle(108, 126, 10, '#FFC48F'),
      shape('M80 194V176L114 148L140 172L164 150L200 180V194Z', '#B3BED0>#D5DCE8'),
      sign('M196 212V190M186 199L196 189L206 199'),
    ),
  emptySearchNoData: () => scene(sheet(72, 64, 112, 150, 4), magnifier(172, 166)),
  // The curve's control point lies above its ends, and since y grows downwards in SVG, the mouth
  // turns down.
  emptySYSAbnormal: () =>
    scene(
      screen(
        circle(118, 130, 6, '#9FABBE'),
        circle(162, 130, 6, '#9FABBE'),
        stroke('M120 160Q140 146 160 160', '#9FABBE', 6),
      ),
      sign(ALERT),
    ),
  // The legs come before the board, which covers their upper ends. The stripes are 22 wide and
  // lean 20 to the left over the board's height of 36; the outer ones are trimmed to fit its
  // rounded ends.
  emptyUnderDevelopment: () =>
    scene(
      stroke('M92 232L104 132M188 232L176 132', '#B7C1D1', 9),
      box(62, 138, 156, 36, 8, '#FFA05C>#FF6010'),
      shape(
        'M82 138H104L84 174H62.5V168ZM126 138H148L128 174H106ZM170 138H192L172 174H150ZM213 140L194 174H210q8 0 8-8V146Q218 142 213 140Z',
        '#FFFFFF',
        'fill-opacity=".85"',
      ),
      box(70, 188, 140, 14, 6, '#D5DCE8'),
      shape('M100 122a40 40 0 0 1 80 0Z', '#FFD25E>#F5A623'),
      box(90, 118, 100, 12, 6, '#F0991A'),
      box(132, 78, 16, 38, 6, '#FFE08A'),
    ),
  // The row tops are 48 apart and a row is 42 high, which leaves gaps of 6. The lamp and line sit
  // at `y + 21`, the middle of the row, so at 157 for the second row, whose lamp alone is red. The
  // spread is needed because `scene` takes separate strings.
  systemErrorImage: () =>
    scene(
      ...[88, 136, 184].map(
        (y, row) =>
          box(74, y, 132, 42, 9, '#FFFFFF>#EDF1F7', 'stroke="#D5DCE8" stroke-width="2"') +
          circle(94, y + 21, 6, row === 1 ? '#E64340' : '#3CB298') +
          stroke(`M114 ${y + 21}H150`, '#D5DCE8', 7),
      ),
      sign(ALERT, '#FF8A7A>#E64340'),
    ),
  mapPathSearchEmpty: () => scene(map(pin(140, 178)), magnifier(188, 186)),
  // The grey pin spans 62 to 130 across and the orange one 144 to 212, so they stay clear of each
  // other.
  houseLocationEmpty: () => scene(map(pin(96, 166, GREY), pin(178, 186))),
  luckWheelHistoryEmpty: () =>
    scene(
      box(82, 136, 116, 92, 8, '#FF8A5C>#F4512C'),
      box(72, 112, 136, 32, 8, '#FFA05C>#FF6010'),
      box(128, 112, 24, 116, 0, '#FFD96B'),
      stroke(
        'M140 110C118 110 98 98 108 84S138 90 140 110C142 90 162 70 172 84S162 110 140 110',
        '#FFC93F',
        9,
      ),
    ),
  noPhotoPermissionImage: () =>
    scene(
      shape(
        'M112 96L122 80H158L168 96H196q14 0 14 14V196q0 14-14 14H84q-14 0-14-14V110q0-14 14-14Z',
        '#D5DCE8>#AEBACC',
      ),
      circle(140, 152, 38, '#FFFFFF'),
      circle(140, 152, 28, '#8F9DB3>#C3CCDA'),
      circle(131, 143, 8, '#FFFFFF', 'fill-opacity=".7"'),
      circle(190, 114, 6, '#FFA05C'),
      sign(CROSS, '#FF8A7A>#E64340'),
    ),
};

/**
 * Fits the ground, guide lines and caption to `w` and `h`, but the bars and the trend line keep a
 * fixed size around the centre. They need roughly 260 units of width, and a low canvas brings the
 * caption up into the bars. At a height of 400 the base line is at 292 and the caption at 368.
 */
export const emptyChart = (w: number, h: number) => {
  // Subtracting the height from 90 puts the foot of each bar at 90, just above the base line at
  // 92. Bars start 38 apart, the same step as the points of the trend line. For the fourth, `i` is
  // 3, which gives x = 6, a top at -50 and the highlight colour.
  const bars = [60, 104, 80, 140, 116, 164].map((height, i) =>
    box(-108 + i * 38, 90 - height, 22, height, 5, i === 3 ? '#FFC9A6>#FFE3D0' : '#DCE3EE>#EEF2F8'),
  );
  return drawing(
    w,
    h,
    box(0, 0, w, h, 12, '#FAFBFD'),
    stroke([0.2, 0.4, 0.6].map((part) => `M${w * 0.05} ${h * part}H${w * 0.95}`).join(''), '#EEF1F6', 2),
    `<g transform="translate(${w / 2} ${h * 0.5})">${bars.join('')}${stroke('M-130 92H130', '#CBD3E0', 4)}${stroke('M-96 10L-58 -30L-20 -8L18 -64L56 -44L94 -92', '#FFA05C', 4)}</g>`,
    label(w / 2, h * 0.92, 24, C.grey, '暂无数据'),
  );
};

/** Background shown while a photo loads or is missing. */
export const placeholder = (w: number, h: number, ground = '#F4F6FA>#EBEFF5', town = '#DDE3ED') =>
  drawing(
    w,
    h,
    box(0, 0, w, h, 0, ground),
    circle(w * 0.74, h * 0.3, h * 0.1, '#FFE3D0'),
    skyline(w * 0.08, h, w * 0.84, town, ground.slice(0, 7)),
  );
