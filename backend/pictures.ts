import { festival, gift } from './pictures/gifts.ts';
import { icon } from './pictures/icons.ts';
import { bedroom, kitchen, livingRoom } from './pictures/inside.ts';
import { estatePicture, gardenPicture } from './pictures/outside.ts';
import { floorPlan, paper, permit, sitePlan } from './pictures/plans.ts';
import {
  avatar,
  banner,
  greeting,
  portrait,
  poster,
  posterBackground,
  strip,
  tile,
  topic,
} from './pictures/signs.ts';
import { svg } from './pictures/svg.ts';

type Scenery = (look: number, view: number) => string;

const photo = (scenery: Scenery) => (look: number, view: number) => svg(800, 600, scenery(look, view));

/** Pictures are drawn, not stored. The values in their URL choose the variant. */
const drawings = {
  estate: photo(estatePicture),
  garden: photo(gardenPicture),
  living: photo(livingRoom),
  bedroom: photo(bedroom),
  kitchen: photo(kitchen),
  plan: floorPlan,
  site: sitePlan,
  permit,
  paper,
  banner,
  tile,
  topic,
  strip,
  poster,
  greeting,
  background: posterBackground,
  avatar,
  portrait,
  icon,
  gift,
  festival,
};

export type PictureKind = keyof typeof drawings;

/** Path of a picture. Responses prefix it with this backend's origin. */
export const picture = <Kind extends PictureKind>(
  kind: Kind,
  ...values: Parameters<(typeof drawings)[Kind]>
) => `/img/pictures/${kind}/${values.join('-')}.svg`;

const drawn = new Map<string, string>();

/** Draws the picture at a URL path; undefined if there is none. */
export function draw(path: string) {
  const [, kind = '', values = ''] = /^\/img\/pictures\/(\w+)\/([\w-]+)\.svg$/.exec(path) ?? [];
  if (!Object.hasOwn(drawings, kind)) return undefined;
  let text = drawn.get(path);
  if (!text) {
    const given = values.split('-').map((value) => (/^\d+$/.test(value) ? Number(value) : value));
    text = (drawings[kind as PictureKind] as (...values: (number | string)[]) => string)(...given);
    drawn.set(path, text);
  }
  return text;
}
