/*
 * Describes the grey placeholders of loading pages as plain data, without rendering anything.
 * Small builders make the shapes: `line` and `block` give single ones, `group` nests them, and
 * `section`, `card` and `sheet` put a white background behind them. The functions in `skeletons`
 * combine these into trees of `Piece`, using the counts they are given or their own defaults.
 * Sizes that pass through `scaleSize` are design units, while bar heights and `GAP` are plain
 * points.
 */
import type { DimensionValue, ViewStyle } from 'react-native';
import { windowInsets } from '@/platform/windowInsets';
import { Device } from '@/utils/Device';
import { deviceHeight, pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/utils/ThemeTokens';

/** A grey shape, or a group of them. */
export interface Piece {
  style: ViewStyle;
  /**
   * Missing for a single shape, which ends the nesting.
   */
  parts?: Piece[];
}

/**
 * How often the repeated parts appear. Null or a missing count selects the skeleton's default, but
 * 0 is kept and draws none.
 */
export interface SkeletonCounts {
  titleNum?: number | null;
  fenceNum?: number | null;
  messageNum?: number | null;
  listNum?: number | null;
}

const GREY = BACKGROUND_COLOR.BACKGROUND_GRAY_II_COLOR;
const GAP = 8;

/** A bar, `width` per cent wide and `height` points high. */
const line = (width: number, height: number): Piece => ({
  style: { width: `${width}%`, height, borderRadius: 3, backgroundColor: GREY },
});
/**
 * The height comes first, then one width per bar: `lines(12, 80, 100, 40)` gives three bars, each
 * 12 points high and 80, 100 and 40 per cent wide.
 */
const lines = (height: number, ...widths: number[]) => widths.map((width) => line(width, height));

/**
 * `style` comes last, so it can replace the size and the colour as well.
 */
const block = (width: DimensionValue, height: DimensionValue, style?: ViewStyle): Piece => ({
  style: { width, height, backgroundColor: GREY, ...style },
});
/** A box, sized in design units. */
const box = (width: number, height: number, style?: ViewStyle) =>
  block(scaleSize(width), scaleSize(height), { borderRadius: scaleSize(8), ...style });

/**
 * `style` can override the gap. Pieces that must touch or that bring their own margins pass `gap:
 * 0`.
 */
const group = (style: ViewStyle, ...parts: Piece[]): Piece => ({ style: { gap: GAP, ...style }, parts });
const row = (...parts: Piece[]) => group({ flexDirection: 'row', alignItems: 'center' }, ...parts);
/** Spreads the pieces over the width of a row. */
const spread = (...parts: Piece[]) =>
  group({ flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' }, ...parts);
const section = (style: ViewStyle, ...parts: Piece[]) =>
  group(
    { padding: scaleSize(24), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR, ...style },
    ...parts,
  );
/**
 * The caller's style wins over the side margins and the corners, and then over the padding and
 * background of `section`.
 */
const card = (style: ViewStyle, ...parts: Piece[]) =>
  section({ marginHorizontal: scaleSize(24), borderRadius: scaleSize(16), ...style }, ...parts);
/** A white background, since grey shapes wouldn't show on a grey page. */
const sheet = (parts: Piece[]) => [
  group({ gap: 0, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR }, ...parts),
];
/**
 * Named after where the piece lies: `below(32)` leaves 32 units over it, and `above(32)` leaves
 * them under it. Being plain styles, they can be spread into others.
 */
const below = (units: number): ViewStyle => ({ marginTop: scaleSize(units) });
const above = (units: number): ViewStyle => ({ marginBottom: scaleSize(units) });
const space = (units: number): Piece => ({ style: { height: scaleSize(units) - 2 * GAP } });

/**
 * Passes the index, which `cell` rows use to tell the middle cell from the outer ones. A count of
 * 0 gives no pieces.
 */
const times = (count: number, piece: (index: number) => Piece) =>
  Array.from({ length: count }, (_, i) => piece(i));

const title = () => group({}, line(60, 20), line(90, 14));
const fence = () => group({ flex: 1 }, line(70, 16), line(40, 12));
const message = (style: ViewStyle = {}) => group(style, ...lines(12, 80, 100, 40));

/**
 * Takes the default number of fences first and returns the skeleton function, so two pages can
 * share one layout. A given `fenceNum` overrides that default. The fences share a single row in
 * equal widths.
 */
const photoPage =
  (fences: number) =>
  ({ titleNum, fenceNum, messageNum }: SkeletonCounts) => [
    block('100%', 'auto', { aspectRatio: 4 / 3 }),
    section(
      below(32),
      ...times(titleNum ?? 1, title),
      group({ flexDirection: 'row', ...below(40) }, ...times(fenceNum ?? fences, fence)),
      ...times(messageNum ?? 5, () => message(below(40))),
    ),
  ];

/**
 * Like `photoPage`, takes the default first: `singleLines(15)` draws 15 rows unless `listNum` says
 * otherwise.
 */
const singleLines =
  (count: number) =>
  ({ listNum }: SkeletonCounts) =>
    sheet(times(listNum ?? count, () => group({ padding: scaleSize(12) }, line(80, 12))));

/**
 * An inner cell has no side borders, since those of its neighbours already draw the lines between
 * them. In a row of three, `i !== 1` makes the first and the last cell outer.
 */
const cell = (isOuter: boolean, ...parts: Piece[]) =>
  group(
    {
      flex: 1,
      padding: scaleSize(16),
      borderColor: LINE_COLOR.LINE_EEEEEE,
      borderWidth: pixelRatio(1),
      ...(!isOuter && { borderLeftWidth: 0, borderRightWidth: 0 }),
    },
    ...parts,
  );
/**
 * Without a gap the cells touch and look like a table.
 */
const cells = (...parts: Piece[]) => group({ flexDirection: 'row', gap: 0 }, ...parts);

/** The skeletons by name, each shaped like the pages that show it while loading. */
export const skeletons = {
  renderCityList: ({ listNum }) => times(listNum ?? 10, () => card(below(24), ...lines(18, 80, 60))),
  renderParameterDetail: () => [
    section({ flexDirection: 'row' }, ...lines(18, 60, 35)),
    section(below(16), ...lines(15, 80, 60, 70, 80, 70, 60, 80, 70)),
    section(below(16), space(28), ...lines(15, 80, 60, 70), space(28), ...lines(15, 70, 80, 70)),
  ],
  // `flex-end` moves the last two short bars to the right edge, one below the other.
  renderCustomerList: ({ listNum }) =>
    times(listNum ?? 5, () =>
      section(
        above(24),
        line(40, 20),
        ...lines(12, 80, 80, 80),
        group({ alignItems: 'flex-end' }, ...lines(12, 10, 10)),
      ),
    ),
  renderCustomerDetail: () => [
    section(
      {},
      line(40, 20),
      ...lines(15, 20, 40, 40),
      spread(...lines(15, 40, 40)),
      ...lines(15, 80, 80, 80),
    ),
    section(
      below(16),
      spread(...lines(24, 20, 20, 20)),
      ...lines(15, 40, 60),
      ...times(6, () => spread(...lines(15, 40, 40))),
      ...lines(15, 40, 60),
    ),
  ],
  renderStateMentList: ({ listNum }) =>
    times(listNum ?? 5, () => card(above(24), line(40, 15), ...lines(12, 80, 80, 80))),
  // The card ends in a table of two rows with three cells, each holding two bars of half its
  // width.
  renderStateMentDetail: () => [
    section({ flexDirection: 'row' }, ...lines(18, 10, 80)),
    section({}, ...lines(15, 80, 60, 70, 80)),
    card(
      below(24),
      ...lines(12, 45, 60, 50, 60),
      spread(...lines(12, 40, 35)),
      ...lines(12, 60, 60),
      ...times(2, () => cells(...times(3, (i) => cell(i !== 1, ...lines(10, 50, 50))))),
    ),
  ],
  renderCreateStateMentList: ({ listNum }) =>
    times(listNum ?? 5, () =>
      card(
        above(24),
        spread(...lines(12, 60, 20)),
        cells(...times(2, (i) => cell(i !== 1, line(60, 10), row(...lines(10, 20, 40))))),
        ...lines(12, 80, 60, 80, 70, 80, 60),
      ),
    ),
  details: photoPage(3),
  houseDetail: photoPage(1),
  // Without a `listNum`, iOS devices for which `isiOSX_pro` is false get three rows, and the
  // others four. `paddingVertical` overrides `padding` above and below, so the row has 35 units
  // there and 24 at the sides.
  list: ({ listNum }) =>
    sheet(
      times(listNum ?? (Device.isiOS && !Device.isiOSX_pro ? 3 : 4), () =>
        group(
          // As high as an estate's card, so that nothing jumps when the cards arrive.
          {
            flexDirection: 'row',
            gap: scaleSize(24),
            padding: scaleSize(24),
            paddingVertical: scaleSize(35),
          },
          box(210, 210),
          group({ flex: 1, justifyContent: 'center' }, line(60, 20), ...lines(12, 40, 80, 80, 24)),
        ),
      ),
    ),
  message: ({ messageNum }) => times(messageNum ?? 3, () => section(above(16), message())),
  // The bar at the top is higher by the top inset, so it also fills the strip that the inset
  // reserves.
  page: ({ messageNum }) => [
    block('100%', scaleSize(88) + windowInsets.top),
    ...times(messageNum ?? 6, () => message({ marginHorizontal: scaleSize(24), ...below(30) })),
  ],
  // `above(48)` must follow `margin`: it replaces only the bottom margin, while the other sides
  // keep 24 units.
  estateOperationList: ({ listNum }) =>
    sheet(
      times(listNum ?? 3, () =>
        group({ margin: scaleSize(24), ...above(48) }, line(40, 20), ...lines(12, 90, 90, 90, 70, 70, 70)),
      ),
    ),
  estateOperationDetail: () => [
    block('100%', scaleSize(96)),
    section({}, line(20, 20), ...lines(12, 55, 60, 65, 30, 70, 20, 30, 50, 20)),
    section(
      {},
      line(20, 20),
      ...lines(12, 30, 50, 20, 55, 50, 15),
      group({ flexDirection: 'row', gap: scaleSize(24) }, ...times(3, () => box(156, 156))),
      line(15, 12),
      group({ flexDirection: 'row', gap: scaleSize(24) }, ...times(2, () => box(156, 156))),
    ),
  ],
  // The tall bar on the left takes the screen's height less 580 units. `Math.max` keeps it from
  // becoming negative on a low screen.
  estateProgressInfo: () => [
    section(
      {},
      line(20, 20),
      group(
        { flexDirection: 'row', gap: scaleSize(24) },
        block(scaleSize(20), Math.max(0, deviceHeight - scaleSize(580)), { borderRadius: scaleSize(10) }),
        group({ flex: 1 }, ...times(10, () => group(above(50), box(400, 20), box(500, 20)))),
      ),
    ),
  ],
  // The gap is 0 because the small centred box brings its own margins of 30 units above and below.
  messageList: () =>
    sheet(
      times(4, () =>
        group(
          { gap: 0, marginHorizontal: scaleSize(24) },
          box(300, 20, { alignSelf: 'center', marginVertical: scaleSize(30) }),
          block('100%', scaleSize(250), { borderRadius: scaleSize(16) }),
        ),
      ),
    ),
  // A radius of 48 is half of 96, which makes the first box a circle.
  messageNotice: () =>
    sheet(
      times(7, () =>
        group(
          { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24), padding: scaleSize(24) },
          box(96, 96, { borderRadius: scaleSize(48) }),
          group({ flex: 1 }, box(150, 35), block('95%', scaleSize(30), { borderRadius: scaleSize(8) })),
        ),
      ),
    ),
  singleLine: singleLines(15),
  search: singleLines(20),
  operateDetail: () => [
    group({ alignItems: 'center', gap: scaleSize(48) }, block('100%', scaleSize(375)), box(380, 64)),
  ],
  tableSearchContent: ({ listNum }) =>
    times(listNum ?? 5, () =>
      group({ marginTop: scaleSize(24), marginLeft: scaleSize(24) }, line(scaleSize(160), scaleSize(40))),
    ),
  // Two tiles fit in a row, as 40% twice leaves room for the gap while a third would exceed 100%.
  // `flexGrow` then widens them to fill the row, so six tiles make three rows. The height follows
  // from the width: a tile 150 points wide is 200 high.
  publicityPosterList: () => [
    block('100%', scaleSize(84), above(24)),
    group(
      { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(16), marginHorizontal: scaleSize(24) },
      ...times(6, () =>
        block('auto', 'auto', {
          flexBasis: '40%',
          flexGrow: 1,
          aspectRatio: 3 / 4,
          borderRadius: scaleSize(16),
        }),
      ),
    ),
  ],
} satisfies Record<string, (counts: SkeletonCounts) => Piece[]>;
