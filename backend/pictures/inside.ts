/*
 * Draws a living room, a bedroom and a kitchen as SVG markup in perspective. `start` derives the
 * style and an empty room from `look` and `view`, the room functions add a window, furniture and
 * lamps, and `finish` puts the gradients and the shaded corners around the scene. `Scene` paints
 * in call order and doesn't sort by distance, so whatever should cover something else has to be
 * drawn after it. The window and the lamps refer to gradients by id that only `finish` defines.
 */
import { Random } from '../random.ts';
import { darker, lighter, mix } from './colour.ts';
import { HEIGHT, type Place, Scene, WIDTH } from './Scene.ts';

/**
 * Colours must have the form "#rrggbb", because `darker`, `lighter` and `mix` read the digits by
 * position.
 */
interface Style {
  wall: string;
  floor: string;
  wood: string;
  fabric: string;
  accent: string;
}

const styles: Style[] = [
  { wall: '#ece6dc', floor: '#c9a67c', wood: '#a77c50', fabric: '#8e9aa6', accent: '#d98d4e' },
  { wall: '#e7ebec', floor: '#b59775', wood: '#7d5b3f', fabric: '#d9cfc0', accent: '#4f7f86' },
  { wall: '#f0ebe4', floor: '#dcc6a4', wood: '#c59d6a', fabric: '#a8b59a', accent: '#b9654a' },
  { wall: '#dfe1e4', floor: '#a9a29a', wood: '#5d5750', fabric: '#64707f', accent: '#d6b25e' },
];

/**
 * In metres. The furniture below has fixed coordinates chosen for this size, so it doesn't move
 * along when these values change.
 */
const ROOM = { width: 6, height: 2.9, depth: 6.5 };

/** Walls, floor and ceiling. The viewer stands at the open end. */
function emptyRoom(style: Style, random: Random) {
  // The viewer stands within 0.7 m of the room's middle at x 3. The random values are drawn in a
  // fixed order, so another call before or between these would change the existing pictures.
  const eye: Place = [random.between(2.3, 3.7), 1.45, -1.1];
  const scene = new Scene({ eye, turn: random.between(-0.08, 0.08), zoom: 520, horizon: 290 });
  const { width, height, depth } = ROOM;
  // The near edge lies 0.2 m in front of the eye, so the surfaces run beyond the picture's
  // borders.
  const near = -0.9;
  // At the near edge the floor reaches 4 m past both side walls. The walls are drawn later and
  // cover what sticks out.
  scene.surface(
    [
      [-4, 0, near],
      [width + 4, 0, near],
      [width, 0, depth],
      [0, 0, depth],
    ],
    style.floor,
  );
  // Sixteen seams, each 12 mm wide and 0.375 m apart. They run away from the viewer and therefore
  // converge in the picture.
  const planks = Array.from({ length: 16 }, (_, index): Place[] => {
    const x = (index / 16) * width;
    return [
      [x, 0, near],
      [x + 0.012, 0, near],
      [x + 0.012, 0, depth],
      [x, 0, depth],
    ];
  });
  scene.surfaces(planks, darker(style.floor, 0.25), 'fill-opacity=".5"');
  scene.surface(
    [
      [0, height, near],
      [width, height, near],
      [width, height, depth],
      [0, height, depth],
    ],
    '#fbfaf8',
  );
  scene.surface(
    [
      [0, 0, near],
      [0, height, near],
      [0, height, depth],
      [0, 0, depth],
    ],
    darker(style.wall, 0.08),
  );
  scene.surface(
    [
      [width, 0, near],
      [width, height, near],
      [width, height, depth],
      [width, 0, depth],
    ],
    darker(style.wall, 0.03),
  );
  scene.surface(
    [
      [0, 0, depth],
      [width, 0, depth],
      [width, height, depth],
      [0, height, depth],
    ],
    style.wall,
  );
  return scene;
}

/**
 * Draws a window in the back wall between `from` and `to`, with its sill at `low`, then the
 * curtains and the light on the floor. The view and trees come first so that the frame and
 * curtains cover them.
 */
function windowAt(scene: Scene, from: number, to: number, low: number) {
  const z = ROOM.depth;
  const area = (left: number, right: number, bottom: number, top: number): Place[] => [
    [left, bottom, z],
    [right, bottom, z],
    [right, top, z],
    [left, top, z],
  ];
  scene.surface(area(from, to, low, 2.55), 'url(#view)');
  // Only the trees' positions follow the perspective; their radii are 16 or 25 pixels in any
  // window.
  const trees = [0.08, 0.3, 0.5, 0.78].map((share, index) => {
    const x = from + (to - from) * share;
    const [left, ground] = scene.project([x, low + 0.35, z]);
    return `<circle cx="${left}" cy="${ground}" r="${16 + (index % 2) * 9}" fill="${index % 2 ? '#8fbb76' : '#6fa35f'}"/>`;
  });
  scene.add(`<g opacity=".8">${trees.join('')}</g>`);
  // Dividing by 3 puts bars at both ends and two between them, which makes three panes. From 1.2
  // to 4.9 they stand at about 1.2, 2.43, 3.67 and 4.9.
  const bars = [0, 1, 2, 3].map((index) => {
    const x = from + ((to - from) * index) / 3;
    return area(x - 0.025, x + 0.025, low, 2.55);
  });
  scene.surfaces([...bars, area(from, to, low - 0.04, low + 0.02), area(from, to, 2.52, 2.58)], '#f7f7f5');
  // Each curtain hangs 0.35 m outside the window and covers 0.12 m of it.
  for (const [left, right] of [
    [from - 0.35, from + 0.12],
    [to - 0.12, to + 0.35],
  ] as const) {
    scene.surface(area(left, right, 0.02, 2.7), '#e4dccf');
    const folds = [0.25, 0.5, 0.75].map((share) => {
      const x = left + (right - left) * share;
      return area(x, x + 0.035, 0.02, 2.7);
    });
    scene.surfaces(folds, '#cfc4b3');
  }
  // The light falls from the window towards the viewer, shifted 0.5 m to the right. Rugs drawn
  // afterwards cover it, since the small height has no say in what ends up on top.
  scene.surface(
    [
      [from, 0.005, z],
      [to, 0.005, z],
      [to + 0.5, 0.005, 2.2],
      [from + 0.5, 0.005, 2.2],
    ],
    '#fff',
    'fill-opacity=".16"',
  );
}

/**
 * Takes the place and size of a piece of furniture but ignores its heights. Call it before drawing
 * the piece, otherwise the shadow would darken the piece itself.
 */
function shadow(scene: Scene, [x, , z]: Place, [width, , depth]: Place) {
  scene.surface(
    [
      [x - 0.1, 0.01, z - 0.12],
      [x + width + 0.12, 0.01, z - 0.12],
      [x + width + 0.12, 0.01, z + depth],
      [x - 0.1, 0.01, z + depth],
    ],
    '#2b2018',
    'fill-opacity=".22"',
  );
}

/**
 * The pot has to stand on the floor: the leaves start at the fixed height of 0.4 m, whatever
 * `place` says about y.
 */
function plant(scene: Scene, place: Place) {
  scene.block(place, [0.34, 0.4, 0.34], '#e9e4dc', 2);
  const [x, y] = scene.project([place[0] + 0.17, 0.4, place[2] + 0.1]);
  // Roughly the length of one metre in pixels at the plant's distance, from the heights 0.4 and
  // 1.4. The leaves scale with it, so a plant further away gets smaller.
  const size = y - scene.project([place[0], 1.4, place[2]])[1];
  const leaves = Array.from({ length: 9 }, (_, index) => {
    // Nine leaves fan out from -80 to 80 degrees around the pot's top; the one at index 4 stands
    // upright.
    const angle = -80 + index * 20;
    return `<ellipse cx="${x}" cy="${y - size * 0.5}" rx="${size * 0.09}" ry="${size * 0.5}" transform="rotate(${angle} ${x} ${y})" fill="${index % 2 ? '#5f8f5a' : '#457a4a'}"/>`;
  });
  scene.add(leaves.join(''));
}

/**
 * The place is that of the shade, and the cord runs from there up to the ceiling. Vertical lines
 * stay vertical in `Scene`, so one x serves both ends. Glow and shade have fixed pixel sizes.
 */
function lamp(scene: Scene, [x, y, z]: Place, colour: string) {
  const [left, top] = scene.project([x, ROOM.height, z]);
  const bottom = scene.project([x, y, z])[1];
  scene.add(
    `<path d="M${left} ${top}V${bottom}" stroke="#555" stroke-width="1.5"/><circle cx="${left}" cy="${bottom}" r="58" fill="url(#glow)"/><path d="M${left - 26} ${bottom + 14}q26 -46 52 0z" fill="${colour}"/>`,
  );
}

function painting(scene: Scene, style: Style, from: number, to: number) {
  const z = ROOM.depth - 0.02;
  const area = (inset: number, fill: string) =>
    scene.surface(
      [
        [from + inset, 1.35 + inset, z],
        [to - inset, 1.35 + inset, z],
        [to - inset, 2.2 - inset, z],
        [from + inset, 2.2 - inset, z],
      ],
      fill,
    );
  // The canvas is laid over the full wooden area, 0.05 m smaller on each side, and what remains
  // visible is the frame.
  area(0, style.wood);
  area(0.05, '#fbf8f2');
  const [x, y] = scene.project([(from + to) / 2, 1.75, z]);
  scene.add(
    `<circle cx="${x + 6}" cy="${y - 8}" r="13" fill="${style.accent}"/><path d="M${x - 26} ${y + 20}q18 -30 34 -8q10 -12 20 8z" fill="${darker(style.fabric, 0.15)}"/>`,
  );
}

/**
 * Inserting `scene` into the text calls its `toString`, so all shapes must have been added by now.
 * The corner shading comes last and lies over the whole room. The result still lacks the svg
 * element, which `photo` in pictures.ts adds.
 */
const finish = (
  scene: Scene,
) => `<defs><linearGradient id="view" x2="0" y2="1"><stop stop-color="#a9d3f2"/><stop offset=".7" stop-color="#eef7fb"/><stop offset="1" stop-color="#b7d59b"/></linearGradient>
<radialGradient id="glow"><stop stop-color="#fff1c9" stop-opacity=".9"/><stop offset="1" stop-color="#fff1c9" stop-opacity="0"/></radialGradient>
<radialGradient id="corners" r=".75"><stop offset=".55" stop-opacity="0"/><stop offset="1" stop-opacity=".28"/></radialGradient></defs>
${scene}<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#corners)"/>`;

const start = (look: number, view: number) => {
  const random = new Random(look * 13 + view);
  // Ten consecutive looks share a style, and each further view moves on by one: look 23 with view
  // 1 gives 2 + 1, the style at index 3. Both values have to be whole and not negative to hit an
  // entry.
  const style = styles[(Math.floor(look / 10) + view) % styles.length] as Style;
  return { random, style, scene: emptyRoom(style, random) };
};

export function livingRoom(look: number, view: number) {
  const { random, style, scene } = start(look, view);
  const { accent, fabric, wood } = style;
  windowAt(scene, 1.2, 4.9, 0.12);
  plant(scene, [5.3, 0, 5.7]);
  scene.surface(
    [
      [1, 0.012, 1.6],
      [4.7, 0.012, 1.6],
      [4.7, 0.012, 4.6],
      [1, 0.012, 4.6],
    ],
    lighter(fabric, 0.55),
  );
  scene.surface(
    [
      [1.12, 0.014, 1.72],
      [4.58, 0.014, 1.72],
      [4.58, 0.014, 4.48],
      [1.12, 0.014, 4.48],
    ],
    lighter(fabric, 0.7),
  );

  // This draws from the same random sequence as the room, after the eye and the turn.
  const sofa = random.chance(0.5) ? 1.55 : 1.9;
  shadow(scene, [sofa, 0, 4.1], [2.5, 0, 0.95]);
  // The sofa is built from back to front: backrest, seat, arms, cushions. Each arm overlaps the
  // seat by 0.04 m, so no gap shows between them.
  scene.block([sofa, 0.55, 4.85], [2.5, 0.42, 0.2], darker(fabric, 0.06), 5);
  scene.block([sofa, 0.1, 4.1], [2.5, 0.36, 0.9], fabric, 5);
  for (const side of [sofa - 0.16, sofa + 2.46])
    scene.block([side, 0.1, 4.1], [0.2, 0.52, 0.9], darker(fabric, 0.1), 5);
  scene.block([sofa + 0.15, 0.5, 4.62], [0.48, 0.4, 0.14], accent, 6);
  scene.block([sofa + 1.85, 0.5, 4.62], [0.48, 0.4, 0.14], lighter(accent, 0.5), 6);

  shadow(scene, [2.25, 0, 2.5], [1.2, 0, 0.7]);
  scene.block([2.35, 0, 2.6], [1, 0.28, 0.5], darker(wood, 0.3), 1);
  // The table top starts at 0.28, exactly the height of the base, and carries the small block at
  // 0.35.
  scene.block([2.2, 0.28, 2.5], [1.3, 0.07, 0.72], wood, 2);
  scene.block([2.7, 0.35, 2.75], [0.2, 0.18, 0.2], accent, 3);
  scene.block([0, 0, 1.4], [0.42, 0.5, 2.6], wood, 1);
  scene.block([0.02, 0.75, 1.9], [0.05, 0.95, 1.6], '#23262b', 1);
  lamp(scene, [3, 2.25, 3], accent);
  return finish(scene);
}

export function bedroom(look: number, view: number) {
  const { style, scene } = start(look, view);
  const { accent, fabric, wood } = style;
  windowAt(scene, 4, 5.6, 0.8);
  painting(scene, style, 1.6, 2.9);
  scene.surface(
    [
      [0.7, 0.012, 2],
      [4, 0.012, 2],
      [4, 0.012, 5.4],
      [0.7, 0.012, 5.4],
    ],
    lighter(fabric, 0.6),
  );
  for (const side of [0.55, 3.4]) {
    // The bedside tables precede the bed, whose nearer parts may then cover them.
    scene.block([side, 0, 5.85], [0.5, 0.48, 0.5], wood, 2);
    const [x, y] = scene.project([side + 0.25, 0.95, 6]);
    scene.add(
      `<circle cx="${x}" cy="${y}" r="52" fill="url(#glow)"/><path d="M${x - 13} ${y + 10}l5 -22h16l5 22z" fill="#fff4d8"/>`,
    );
  }
  scene.block([1.1, 0.1, 6.2], [2.25, 1.05, 0.12], wood, 4);
  shadow(scene, [1.15, 0, 4], [2.1, 0, 2.2]);
  scene.block([1.15, 0.08, 4], [2.1, 0.22, 2.2], darker(wood, 0.1), 2);
  // The bedding is layered upwards from here. The blanket drawn later is 0.06 m wider than the
  // mattress on both sides, so it seems to hang over the edge.
  scene.block([1.18, 0.3, 4.02], [2.04, 0.26, 2.15], '#f8f6f2', 7);
  for (const side of [1.3, 2.28]) scene.block([side, 0.58, 5.75], [0.82, 0.17, 0.38], '#ffffff', 8);
  scene.block([1.12, 0.36, 3.96], [2.16, 0.24, 1.25], fabric, 7);
  scene.block([1.1, 0.38, 3.95], [2.2, 0.24, 0.5], accent, 6);
  lamp(scene, [2.9, 2.35, 3.2], lighter(accent, 0.5));
  return finish(scene);
}

export function kitchen(look: number, view: number) {
  const { style, scene } = start(look, view);
  const { accent, wall, wood } = style;
  // Cupboard fronts lie 45% of the way from the wood's colour to the wall's.
  const front = mix(wood, wall, 0.45);
  windowAt(scene, 2.3, 4.2, 1.15);
  scene.block([0, 0, 5.9], [6, 0.85, 0.6], front, 1);
  scene.block([0, 0.85, 5.85], [6, 0.05, 0.65], '#f2f0ec', 1);
  // The wall cupboards leave the window free: the left one ends at 1.8 and the right one begins at
  // 4.65, while the curtains span 1.95 to 4.55.
  for (const x of [0.1, 4.65]) scene.block([x, 1.6, 6.15], [1.7, 0.9, 0.35], front, 1);
  scene.block([5.2, 0, 4.4], [0.8, 2, 0.8], '#b9bec4', 3);
  scene.block([2.9, 0.9, 6.05], [0.35, 0.26, 0.2], accent, 4);
  shadow(scene, [1.5, 0, 2.7], [2.8, 0, 1]);
  scene.block([1.6, 0, 2.8], [2.6, 0.86, 0.8], wood, 1);
  // The top rests on the 0.86 m high base and ends at 0.92, where the next block stands.
  scene.block([1.5, 0.86, 2.7], [2.8, 0.06, 1], '#f7f5f1', 2);
  scene.block([2.1, 0.92, 3], [0.4, 0.12, 0.3], accent, 5);
  plant(scene, [0.25, 0, 3.6]);
  // The lamps come last because they hang in front of the window and the cupboards.
  for (const x of [2.2, 3.5]) lamp(scene, [x, 2, 3.1], accent);
  return finish(scene);
}
