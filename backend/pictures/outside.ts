/*
 * Draws an estate's buildings, or its garden, as markup to be placed inside an svg element. Both
 * exported functions make two generators: one from `look` alone, for the colours that different
 * views share, and one from `look` and `view` for the rest. They fill a Scene with distant shapes
 * before near ones, since later shapes cover earlier ones, and put the tree definition and the sky
 * ahead of it. The second generator is shared by the steps, so one draw more or less changes what
 * later steps get. The ids are fixed, so one document should hold only one such picture.
 */
import { Random } from '../random.ts';
import { darker, lighter, mix } from './colour.ts';
import { HEIGHT, type Place, Scene, WIDTH } from './Scene.ts';

/**
 * The third sky colour doubles as the haze that distant walls, roofs and lawn fade into. `leaves`
 * runs from the back layer of a tree's crown to the front one, and its first colour also gives the
 * trunk.
 */
interface Light {
  sky: [top: string, middle: string, low: string];
  sun: string;
  glass: string[];
  lawn: string;
  leaves: [string, string, string];
  water: string;
  /** How much darker walls and paths are than by day, from 0 to 1. */
  dusk: number;
}

/**
 * `lightOf` picks by position, so the order matters: entries 0 and 3 fill four of its six slots, 1
 * and 2 one each. For `look` 20 and `view` 1 the slot is 2, which gives entry 1; `view` 2 gives
 * slot 7 % 6 = 1 and so entry 3.
 */
const lights: Light[] = [
  {
    sky: ['#4b93d8', '#9cc9ee', '#eaf4fb'],
    sun: '#fffbe8',
    glass: ['#8db4d2', '#6f9dc2', '#b9d4e6'],
    lawn: '#86b35c',
    leaves: ['#3f7a3b', '#5a9a48', '#86bb5f'],
    water: '#7fb4d3',
    dusk: 0,
  },
  {
    sky: ['#6b8fc7', '#f3c6a0', '#ffe7c7'],
    sun: '#fff0c4',
    glass: ['#c9a48c', '#9fa3b8', '#f3cf9f'],
    lawn: '#8aa256',
    leaves: ['#50703a', '#7a8f45', '#b3a855'],
    water: '#c9a99a',
    dusk: 0.06,
  },
  {
    sky: ['#1d2f5c', '#5a5f97', '#e6a07f'],
    sun: '#ffc89a',
    glass: ['#ffd98a', '#3b4a74', '#ffe9b5'],
    lawn: '#3f5a46',
    leaves: ['#1f3a35', '#2f5140', '#47694a'],
    water: '#54608f',
    dusk: 0.42,
  },
  {
    sky: ['#8fb6cf', '#c7dde6', '#f5f7f4'],
    sun: '#ffffff',
    glass: ['#a3bcc7', '#86a3b1', '#cfdfe4'],
    lawn: '#9dbb7c',
    leaves: ['#4f8455', '#6fa36a', '#9cc486'],
    water: '#a5c4cf',
    dusk: 0,
  },
];

/** Mostly daylight, sometimes evening light. */
const lightOf = (look: number, view: number) =>
  lights[[0, 3, 1, 0, 3, 2][(Math.floor(look / 10) + (view - 1) * 5) % 6] ?? 0] as Light;

/**
 * Picked with the generator made from `look`, so changing the length or order of this list can
 * recolour existing estates.
 */
const walls = ['#f0e6d8', '#e9dccb', '#f4f1ec', '#d9c4ac', '#e5e6e8', '#cfb79f', '#dfe4e6', '#c98f6f'];
const accents = ['#8a6a50', '#5d6670', '#b98a5e', '#7c8288'];

/**
 * A box on the ground: `x` and `z` are its left front corner, `width` runs to the right and
 * `depth` away from the viewer.
 */
interface Tower {
  x: number;
  z: number;
  width: number;
  depth: number;
  floors: number;
  wall: string;
  accent: string;
}

/**
 * Height of one floor in scene units. Window tops at 2.65 and balcony rails at 1.05 are measured
 * from a floor's base and must stay below this.
 */
const STOREY = 3.1;
/** Buildings with at most this many floors have a pitched roof. */
const LOW = 3;

/** Draws a side of a tower. `at` turns a distance along the side and a height into a point. */
function drawSide(
  scene: Scene,
  at: (along: number, height: number) => Place,
  length: number,
  { floors, wall, accent }: Tower,
  { light, shade, haze, random }: { light: Light; shade: number; haze: number; random: Random },
) {
  // Darkening comes before the haze, so a distant wall fades towards the sky colour even in
  // evening light.
  const tone = (colour: string) => mix(darker(colour, shade + light.dusk), light.sky[2], haze);
  // The corners go round the rectangle in order; swapping two would make the outline cross itself.
  const area = (from: number, to: number, low: number, high: number) => [
    at(from, low),
    at(to, low),
    at(to, high),
    at(from, high),
  ];
  const top = floors * STOREY;
  scene.surface(area(0, length, 0, top), tone(wall));

  // Bays are about 4.6 wide, stretched to fill the side exactly. A length of 25 gives 5 bays of 5,
  // and 11 gives 2 bays of 5.5.
  const bays = Math.max(2, Math.round(length / 4.6));
  const bay = length / bays;
  // One list per glass colour, so that panes of the same colour go to the scene in a single call.
  const panes: Place[][][] = light.glass.map(() => []);
  const rails: Place[][] = [];
  // Far away, each row of windows is drawn as one strip.
  const isFar = haze > 0.05;
  for (let floor = 0; floor < floors; floor++) {
    // Strips alternate between the first two glass colours by floor. They take no random numbers,
    // unlike the single panes below.
    if (isFar)
      panes[floor % 2]?.push(area(length * 0.06, length * 0.94, floor * STOREY + 1, floor * STOREY + 2.6));
    for (let column = 0; column < bays && !isFar; column++) {
      // Columns 1, 4, 7 and so on have balconies, so even the minimum of two bays includes one.
      const isBalcony = column % 3 === 1;
      // Balcony doors leave 6% of the bay free at each edge, windows 20%. With bays of 5, the
      // window in column 0 runs from 1 to 4 and the door in column 1 from 5.3 to 9.7.
      const left = column * bay + bay * (isBalcony ? 0.06 : 0.2);
      const right = (column + 1) * bay - bay * (isBalcony ? 0.06 : 0.2);
      const low = floor * STOREY + (isBalcony ? 0.25 : 0.9);
      // Uses one random number per pane, so the number of windows affects the trees and sky drawn
      // later.
      panes[Math.floor(random.next() * panes.length)]?.push(area(left, right, low, floor * STOREY + 2.65));
      if (isBalcony) rails.push(area(left - 0.1, right + 0.1, floor * STOREY, floor * STOREY + 1.05));
    }
  }
  // Glass gets half the shade and no `dusk`, so in evening light the windows stay bright against
  // the darkened walls.
  panes.forEach((areas, index) => {
    scene.surfaces(areas, mix(darker(light.glass[index] ?? wall, shade / 2), light.sky[2], haze));
  });
  // Rails come after the panes because they cover the lower part of the balcony doors, which shows
  // faintly through them.
  scene.surfaces(rails, tone(lighter(wall, 0.35)), 'fill-opacity=".85"');
  // The details below are left out on distant sides, where only the wall and the strips of windows
  // are drawn.
  if (isFar) return;
  const slabs = Array.from({ length: floors }, (_, floor) =>
    area(0, length, floor * STOREY - 0.18, floor * STOREY + 0.14),
  );
  scene.surfaces(slabs, tone(lighter(wall, 0.5)));
  // Tints the two lowest floors. It is translucent and drawn over the windows, so they remain
  // visible.
  scene.surface(area(0, length, 0, STOREY * 2), tone(accent), 'fill-opacity=".55"');
  scene.surface(area(0, length, top - 0.4, top + 1.3), tone(accent));
}

/**
 * Draws the one visible side, then the front, then a roof if the building is low. The front must
 * follow the side: when the eye stands between the two ends of the front, the side lies behind it.
 */
function drawTower(scene: Scene, tower: Tower, light: Light, eye: Place, random: Random) {
  const { x, z, width, depth } = tower;
  // No haze up to z = 60, then a steady rise to the limit of 0.6 at z = 258. A tower at z = 84
  // gets about 0.07, which is already above the limit for strips in `drawSide`.
  const haze = Math.min(0.6, Math.max(0, (z - 60) / 330));
  // From the left of the tower its left side is visible, otherwise the right one is taken. The
  // shades below depend on the same test, so that the two faces differ in brightness and their
  // shared edge shows.
  const sideX = eye[0] < x ? x : x + width;
  drawSide(scene, (along, height) => [sideX, height, z + along], depth, tower, {
    light,
    shade: eye[0] < x ? 0.04 : 0.3,
    haze,
    random,
  });
  drawSide(scene, (along, height) => [x + along, height, z], width, tower, {
    light,
    shade: eye[0] < x ? 0.24 : 0.05,
    haze,
    random,
  });
  if (tower.floors <= LOW)
    drawRoof(scene, tower, mix(darker(tower.accent, light.dusk), light.sky[2], haze), eye);
}

/**
 * Draws the gable at the visible end and the front slope; the back slope is left out. The ridge
 * runs along x above the middle of the depth. With 3 floors the walls end at 9.3, the eaves are at
 * 9.7 and the ridge is at 13.1.
 */
function drawRoof(scene: Scene, { x, z, width, depth, floors }: Tower, colour: string, eye: Place) {
  const eaves = floors * STOREY + 0.4;
  const ridge = eaves + 3.4;
  const [left, right, front, back] = [x - 0.7, x + width + 0.7, z - 0.9, z + depth + 0.9];
  const gable = eye[0] < x ? left : right;
  const middle = z + depth / 2;
  scene.surface(
    [
      [gable, eaves, front],
      [gable, eaves, back],
      [gable, ridge, middle],
    ],
    lighter(colour, 0.35),
  );
  scene.surface(
    [
      [left, eaves, front],
      [right, eaves, front],
      [right, ridge, middle],
      [left, ridge, middle],
    ],
    colour,
  );
}

/** A tree, lit from the upper left. Has few shapes, because each picture repeats it over 20 times. */
function tree(leaves: Light['leaves']) {
  // A constant seed gives the same tree shape in each picture; only the colours change.
  const random = new Random(5);
  const clumps = leaves.map((colour, layer) => {
    // The three layers have 11, 9 and 7 circles, joined into one path per layer to keep the markup
    // small.
    const circles = Array.from({ length: 11 - layer * 2 }, () => {
      const angle = random.between(0, 2 * Math.PI);
      // The square root spreads the centres evenly over the disc; without it they would crowd
      // around the middle.
      const reach = Math.sqrt(random.next()) * (36 - layer * 6);
      const radius = random.whole(11 - layer * 2, 18 - layer * 4);
      // The path begins at the leftmost point of the circle, hence the subtracted radius. Each
      // layer moves 5 to the left and 9 up, which puts the lighter leaves on the lit side.
      const x = Math.round(50 - layer * 5 + Math.cos(angle) * reach) - radius;
      const y = Math.round(58 - layer * 9 + Math.sin(angle) * reach * 0.95);
      return `M${x} ${y}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0`;
    });
    return `<path fill="${colour}" d="${circles.join('')}"/>`;
  });
  return `<defs><g id="tree"><ellipse cx="56" cy="137" rx="42" ry="6" fill-opacity=".18"/>
<path d="M46 138L49 80h4l3 58z" fill="${darker(leaves[0], 0.4)}"/><circle cx="50" cy="60" r="30" fill="${leaves[0]}"/>${clumps.join('')}</g></defs>`;
}

/**
 * The returned markup must come before the scene, as it would otherwise cover it. The sky is 460
 * high, which is more than the lowest horizon used here, 430, so the ground overlaps its lower
 * edge.
 */
function drawSky({ sky, sun, dusk }: Light, random: Random) {
  const cloud = () => {
    const [x, y, size] = [random.between(0, WIDTH), random.between(30, 230), random.between(60, 170)];
    return [0, 1]
      .map(
        (part) =>
          `<ellipse cx="${x + part * size * 0.45}" cy="${y - (part % 2) * size * 0.12}" rx="${size * 0.6}" ry="${size * 0.16}" fill="url(#cloud)"/>`,
      )
      .join('');
  };
  return `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset=".6" stop-color="${sky[1]}"/><stop offset="1" stop-color="${sky[2]}"/></linearGradient>
<radialGradient id="cloud"><stop stop-color="#fff" stop-opacity="${0.75 - dusk}"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
<radialGradient id="sun"><stop stop-color="${sun}" stop-opacity=".95"/><stop offset="1" stop-color="${sun}" stop-opacity="0"/></radialGradient></defs>
<rect width="${WIDTH}" height="460" fill="url(#sky)"/><circle cx="${random.between(60, 260)}" cy="${random.between(150, 300)}" r="230" fill="url(#sun)"/>${cloud()}${cloud()}${cloud()}`;
}

/** Draws trees from far to near, so that near ones cover others. */
function drawTrees(scene: Scene, places: [x: number, z: number, height: number][]) {
  for (const [x, z, height] of places.toSorted((a, b) => b[1] - a[1])) {
    // A tree's height in the picture is the distance between its projected foot and its projected
    // top, so trees shrink as z grows.
    const [left, ground] = scene.project([x, 0, z]);
    scene.add(treeAt(left, ground, ground - scene.project([x, height, z])[1]));
  }
}

/** `tree` is 140 high and stands at x = 50. */
function treeAt(x: number, ground: number, height: number) {
  // Scaling also moves the trunk's x of 50, so the shift has to allow for it. At x = 40 and height
  // 280 the scale is 2 and the shift is 40 - 100 = -60.
  const scale = height / 140;
  return `<use href="#tree" transform="translate(${(x - 50 * scale).toFixed(1)} ${(ground - height).toFixed(1)}) scale(${scale.toFixed(3)})"/>`;
}

/**
 * An estate's buildings. `look` sets their form and colours, `view` the camera's position. The time of day
 * depends on both. If `look` ends in 1, the houses are low.
 */
export function estatePicture(look: number, view: number) {
  // `style` must not depend on `view`, or the same estate would change colour and height between
  // pictures. The order of its picks counts too: `gardenPicture` also takes the wall first and the
  // accent second, and so gets the same colours.
  const style = new Random(look);
  const random = new Random(look * 31 + view);
  const light = lightOf(look, view);
  const wall = style.pick(walls);
  const accent = style.pick(accents);
  const isLow = look % 10 === 1;
  const floors = isLow ? LOW : style.pick([11, 16, 18, 24, 28]);

  const isHigh = view % 3 === 0;
  // Every third view looks from higher up. The camera moves back as the towers grow, to keep them
  // in the picture: z is -57.6 for 11 floors and -118.8 for 28.
  const eye: Place = [
    random.between(-14, 10),
    isHigh ? (isLow ? 16 : 34) : 5,
    isLow ? -22 : -18 - floors * 3.6,
  ];
  // A higher horizon in the raised view leaves more room for the ground.
  const horizon = isHigh ? 260 : 430;
  const scene = new Scene({ eye, turn: random.between(-0.16, 0.2), zoom: 560, horizon });

  const block = (x: number, z: number, width: number, storeys: number): Tower => ({
    x,
    z,
    width,
    depth: isLow ? 11 : 16,
    floors: storeys,
    wall,
    accent,
  });
  // Low houses stand in pairs on both sides of the path, 26 apart in depth and further out with
  // each pair: the first two are at x = -24 and 14. The five background towers are 62 apart and
  // shift by at most 8, so their 24-wide fronts keep a gap of at least 22.
  const towers = isLow
    ? [0, 1, 2, 3, 4, 5, 6, 7].map((index) =>
        block(index % 2 === 0 ? -24 - index * 3 : 11 + index * 3, 10 + Math.floor(index / 2) * 26, 14, LOW),
      )
    : [
        block(-46, 36, 27, floors + 2),
        block(22, 14, 25, floors),
        block(-22, 84, 28, floors + 1),
        ...[0, 1, 2, 3, 4].map((index) =>
          block(
            -150 + index * 62 + random.between(-8, 8),
            random.between(140, 230),
            24,
            random.whole(16, 32),
          ),
        ),
      ];
  // Gives the height in the picture of the ground at depth z. The lawn is two rectangles: a hazy
  // one from z = 400, then a clear one over it from z = 60 downwards.
  const ground = (z: number) => scene.project([eye[0], 0, z])[1];
  scene.add(
    `<rect y="${ground(400)}" width="${WIDTH}" height="${HEIGHT}" fill="${mix(light.lawn, light.sky[2], 0.35)}"/><rect y="${ground(60)}" width="${WIDTH}" height="${HEIGHT}" fill="${light.lawn}"/>`,
  );
  // Far towers first, so that nearer ones cover them.
  for (const tower of towers.sort((a, b) => b.z - a.z)) {
    drawTower(scene, tower, light, eye, random);
  }
  // The path starts 9 in front of the camera, because a point level with it or behind it has no
  // sensible projection.
  const near = eye[2] + 9;
  scene.surface(
    [
      [-5, 0, near],
      [6, 0, near],
      [9, 0, 60],
      [5, 0, 60],
    ],
    mix('#e8e0d2', '#2d3550', light.dusk),
  );
  scene.surface(
    [
      [-200, 0, 5],
      [200, 0, 5],
      [200, 0, 11],
      [-200, 0, 11],
    ],
    mix('#d8d2c6', '#2d3550', light.dusk),
  );
  // Seven pairs of trees line the path. At x = -9 or less and 11 or more they stay clear of it, as
  // it lies between -5 and 9.
  const alongWay = Array.from({ length: 7 }, (_, index): [number, number, number][] => {
    const z = near + 10 + index * 11;
    return [
      [-9 - random.between(0, 3), z, random.between(5, 8)],
      [11 + random.between(0, 3), z, random.between(5, 8)],
    ];
  }).flat();
  const scattered = Array.from({ length: 9 }, (): [number, number, number] => [
    random.between(-70, 70),
    random.between(0, 12),
    random.between(4, 9),
  ]);
  // Both lists go into one call because the trees are sorted only within a call.
  drawTrees(scene, [...alongWay, ...scattered]);
  return `${tree(light.leaves)}${drawSky(light, random)}${scene}`;
}

/** The garden of an estate: a pond with the buildings behind it. */
export function gardenPicture(look: number, view: number) {
  // Same seed and order of picks as in `estatePicture`, so that the garden's buildings match the
  // estate's colours.
  const style = new Random(look);
  const random = new Random(look * 57 + view);
  const light = lightOf(look, view + 1);
  const wall = style.pick(walls);
  const accent = style.pick(accents);
  const eye: Place = [random.between(-6, 6), 3.2, -30];
  const scene = new Scene({ eye, turn: random.between(-0.12, 0.12), zoom: 520, horizon: 330 });
  // These buildings stand apart from each other in x, so they need no sorting. At z = 140 and
  // beyond they are hazy enough for strips of windows.
  for (const [x, z] of [
    [-70, 150],
    [-18, 170],
    [40, 140],
  ] as const) {
    const floors = random.whole(11, 24);
    drawTower(scene, { x, z, width: 30, depth: 14, floors, wall, accent }, light, eye, random);
  }
  const shore = Array.from({ length: 15 }, (): [number, number, number] => [
    random.between(-60, 60),
    random.between(45, 70),
    random.between(6, 13),
  ]);
  drawTrees(scene, shore);
  // Height of the waterline in the picture. The reflection maps y to 744 - y, so the lawn's edge
  // at 355 appears at 389. The clip path hides whatever part of the mirrored group falls above the
  // water.
  const water = 372;
  // Stones grow and spread out towards the viewer: widths run from 40 to 148, and the y positions
  // from 410 to about 568.
  const stones = Array.from({ length: 7 }, (_, index) => {
    const size = 20 + index * 9;
    return `<ellipse cx="${300 + Math.sin(index) * 34 + index * 12}" cy="${410 + index * index * 4.4}" rx="${size}" ry="${size * 0.26}" fill="${mix('#d9d4ca', '#2d3550', light.dusk)}"/>`;
  }).join('');
  // These trees are 280 high with their feet at 710 or lower, beyond the bottom of an 800 by 600
  // picture, so only the crowns show. The gap in the middle keeps the pond in view.
  const bushes = [-60, 30, 130, 590, 690, 790]
    .map((x) => treeAt(x + 100, random.whole(710, 780), 280))
    .join('');
  return `${tree(light.leaves)}<defs><clipPath id="pond"><rect y="${water}" width="${WIDTH}" height="${HEIGHT}"/></clipPath>
<linearGradient id="depth" x2="0" y2="1"><stop stop-color="${light.water}" stop-opacity=".45"/><stop offset="1" stop-color="${darker(light.water, 0.35)}" stop-opacity=".95"/></linearGradient></defs>
${drawSky(light, random)}<g id="shore">${scene}<rect y="355" width="${WIDTH}" height="18" fill="${light.lawn}"/></g>
<g clip-path="url(#pond)"><rect y="${water}" width="${WIDTH}" height="${HEIGHT}" fill="${light.sky[1]}"/><use href="#shore" transform="translate(0 ${water * 2}) scale(1 -1)" opacity=".6"/>
<rect y="${water}" width="${WIDTH}" height="${HEIGHT - water}" fill="url(#depth)"/></g>${stones}${bushes}`;
}
