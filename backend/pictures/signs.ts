/*
 * Builds the app's promotional pictures and its faces as SVG documents of fixed size. Most signs
 * have the same layers: an outside picture cropped by `photo`, a rectangle filled with the
 * gradient from `shade` to keep text readable, and the text on top. Small numbers select the
 * scene, wording and theme colour, so the same arguments lead to the same sign. `person` needs no
 * outside picture and draws a face from a seeded generator.
 */
import { Random } from '../random.ts';
import { darker, lighter } from './colour.ts';
import { estatePicture, gardenPicture } from './outside.ts';
import { escapeText, svg } from './svg.ts';

/**
 * Also the shirt colours in `person`, so a change here alters the faces as well as the signs.
 */
const themes = ['#ff6010', '#2f7fd6', '#2e9d7c', '#d0524f', '#7a5bc7'];
/**
 * Wraps around, so 7 gives the third colour. A negative number finds no entry and gets the first
 * colour as a fallback.
 */
const themeOf = (number: number) => themes[number % themes.length] ?? '#ff6010';

/** A photograph as part of another picture, cropped to fill the given area. */
const photo = (markup: string, x: number, y: number, width: number, height: number) =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 800 600" preserveAspectRatio="xMidYMid slice">${markup}</svg>`;

/**
 * `y` is the baseline of the text. The text is escaped here, but `more` is inserted as attributes.
 */
const title = (x: number, y: number, size: number, text: string, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="bold" fill="#fff" ${more}>${escapeText(text)}</text>`;

/**
 * Only defines the gradient; the caller must paint a shape with `url(#id)`. It runs from left to
 * right unless `direction` turns it, and spans the shape it fills, so the colour is gone at that
 * shape's far edge.
 */
const shade = (id: string, colour: string, direction = '', start = 0.92) =>
  `<defs><linearGradient id="${id}" ${direction}><stop stop-color="${colour}" stop-opacity="${start}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient></defs>`;

const bannerTexts = [
  ['安心置业', '好房源，当面看得见'],
  ['周末看房', '提前报备，专人接待'],
  ['带看有奖', '有效带看，当月结算'],
];

/**
 * Number 1 shows the second pair of texts over the buildings, and 2 the third pair over the
 * garden; 3 wraps around to the first pair. The veil ends at 560, which leaves the right of the
 * photograph clear.
 */
export function banner(number: number) {
  const [first = '', second = ''] = bannerTexts[number % bannerTexts.length] ?? [];
  return svg(
    750,
    364,
    `${photo(number % 2 ? estatePicture(number * 10, 2) : gardenPicture(number * 10, 2), 0, 0, 750, 364)}${shade('veil', darker(themeOf(number - 1), 0.25))}
<rect width="560" height="364" fill="url(#veil)"/>${title(48, 226, 54, first)}<text x="50" y="274" font-size="26" fill="#fff">${second}</text>`,
  );
}

/**
 * Shared by `tile` and `topic`, which count from 1. A number past the end leaves the title empty.
 */
const topicTexts = ['湖景臻选', '地铁沿线', '首付友好', '改善大四房'];

/**
 * The veil begins fully opaque in the background's own colour and overlaps the photograph's left
 * edge at 350, so the two blend without a seam. `look` ends in 0 here, which rules out the low
 * houses.
 */
export function tile(number: number) {
  const colour = themeOf(number - 1);
  return svg(
    702,
    334,
    `<rect width="702" height="334" fill="${lighter(colour, 0.82)}"/>${photo(estatePicture(number * 10 + 40, 1), 350, 0, 352, 334)}${shade('veil', lighter(colour, 0.82), '', 1)}
<rect x="348" width="240" height="334" fill="url(#veil)"/><text x="40" y="152" font-size="64" font-weight="bold" fill="${darker(colour, 0.3)}">${topicTexts[number - 1] ?? ''}</text><text x="42" y="222" font-size="48" fill="${darker(colour, 0.3)}">立即查看 ›</text>`,
  );
}

/**
 * Uses the same `look` as `tile` does for this number, so the garden belongs to the estate shown
 * there.
 */
export const topic = (number: number) =>
  svg(
    750,
    375,
    `${photo(gardenPicture(number * 10 + 40, 1), 0, 0, 750, 375)}${shade('veil', darker(themeOf(number - 1), 0.4))}<rect width="600" height="375" fill="url(#veil)"/>${title(44, 190, 56, topicTexts[number - 1] ?? '')}`,
  );

/** The low, wide banner that links to an estate's poster. */
export const strip = (look: number) =>
  svg(
    702,
    167,
    `${photo(estatePicture(look, 2), 0, 0, 702, 167)}${shade('veil', darker(themeOf(Math.floor(look / 10)), 0.3))}<rect width="480" height="167" fill="url(#veil)"/>${title(32, 78, 36, '本周推荐楼盘')}<text x="33" y="118" font-size="22" fill="#fff">一键生成专属海报 ›</text>`,
  );

/**
 * `kind` 0 gives the first title and view 1; other kinds give the second title and the view after
 * their number. Filling 900 by 1200 doubles the 800 by 600 photograph, so only its middle 450
 * units of width are visible.
 */
export const poster = (look: number, kind: number) =>
  svg(
    900,
    1200,
    `${photo(estatePicture(look, kind + 1), 0, 0, 900, 1200)}${shade('veil', darker(themeOf(Math.floor(look / 10)), 0.45), 'x2="0" y2="1"')}
<rect width="900" height="620" fill="url(#veil)"/>${title(450, 200, 104, kind ? '臻席加推' : '本周推荐', 'text-anchor="middle"')}<text x="450" y="272" font-size="40" letter-spacing="10" text-anchor="middle" fill="#fff">理想生活  从家开始</text>`,
  );

const greetingTexts = ['到访有礼', '早安', '周末看房去', '春和景明', '买房小知识'];

/**
 * `number` sets the view and the theme colour and is also part of `look`, so greetings in one
 * category differ in scene as well as colour.
 */
export const greeting = (category: number, number: number) =>
  svg(
    900,
    1200,
    `${photo(gardenPicture(category * 10 + number, number), 0, 0, 900, 1200)}<rect x="90" y="130" width="720" height="330" rx="28" fill="#fff" opacity=".88"/>
<text x="450" y="290" font-size="92" font-weight="bold" text-anchor="middle" fill="${darker(themeOf(number), 0.2)}">${greetingTexts[category - 1] ?? ''}</text><text x="450" y="380" font-size="38" text-anchor="middle" fill="#666">愿你我都有归处</text>`,
  );

/**
 * Numbered from 1 by position. `photo` is a function so that a picture is drawn when it is
 * requested, not when the module loads.
 */
const invitations = [
  { title: '理想的家', text: '正在这里等你', colour: '#f0692b', photo: () => estatePicture(20, 1) },
  { title: '好房推荐', text: '值得专程去看一次', colour: '#2f7fd6', photo: () => estatePicture(30, 1) },
  { title: '住进风景里', text: '推窗见绿，下楼是湖', colour: '#2e9d7c', photo: () => gardenPicture(30, 1) },
  { title: '诚邀品鉴', text: '样板间实景开放', colour: '#7a5bc7', photo: () => estatePicture(50, 1) },
];

/** Backgrounds for agents' own posters: a picture for the upper part and a colour for the rest. */
export const posterBackgrounds = invitations.map(({ colour }, index) => ({
  number: index + 1,
  colour: lighter(colour, 0.88),
}));

/** On the poster, a card covers the bottom quarter of this picture. */
export function posterBackground(number: number) {
  // An unknown number gives an empty string instead of a document, so callers have to allow for
  // that.
  const invitation = invitations[number - 1];
  if (!invitation) return '';
  const { title: first, text, colour, photo: view } = invitation;
  // Must be the same tint as in `posterBackgrounds`. The lower gradient ends in it, so the picture
  // runs into the rest of the poster without an edge.
  const ground = lighter(colour, 0.88);
  return svg(
    1124,
    924,
    `${photo(view(), 0, 0, 1124, 924)}${shade('veil', colour, 'x2="0" y2="1"')}<rect width="1124" height="700" fill="url(#veil)"/>
<defs><linearGradient id="end" x2="0" y2="1"><stop offset=".6" stop-color="${ground}" stop-opacity="0"/><stop offset="1" stop-color="${ground}"/></linearGradient></defs><rect width="1124" height="924" fill="url(#end)"/>
${title(562, 290, 136, first, 'text-anchor="middle" letter-spacing="14"')}<text x="562" y="390" font-size="48" letter-spacing="12" text-anchor="middle" fill="#fff">${text}</text>`,
  );
}

const skins = ['#f3cfb3', '#eec3a2', '#f7dcc6'];
const hairs = ['#2c2522', '#3d2f27', '#1f1f25'];

/** `avatar` is square; `portrait` shows the same person in 3:4, with room above the head. */
export const avatar = (number: number) => person(number, 0);
export const portrait = (number: number) => person(number, 67);

/**
 * `above` adds height but uses no random numbers, so both formats draw the same person. Numbers
 * that differ by 10007 share a face. With 67 extra the picture is 200 by 267, close to 3:4.
 */
function person(number: number, above: number) {
  const random = new Random(number % 10_007);
  const [skin, hair, shirt] = [random.pick(skins), random.pick(hairs), random.pick(themes)];
  const isLong = random.chance(0.5);
  // Long hair is painted before the shoulders and face, so that it falls behind them; the fringe
  // comes after the face.
  return svg(
    200,
    200 + above,
    `<rect width="200" height="${200 + above}" fill="${lighter(shirt, 0.75)}"/><g transform="translate(0 ${above})">${isLong ? `<path d="M54 88q-6 70 6 84h80q12 -14 6 -84z" fill="${hair}"/>` : ''}
<path d="M28 200q6 -50 52 -56h40q46 6 52 56z" fill="${darker(shirt, 0.15)}"/><path d="M80 144l20 26 20 -26v-22H80z" fill="${darker(skin, 0.06)}"/><path d="M78 142l22 30 -14 14zM122 142l-22 30 14 14z" fill="#fff"/>
<ellipse cx="100" cy="92" rx="37" ry="43" fill="${skin}"/><path d="M60 92q-4 -54 40 -56t40 56q-6 -24 -18 -32q-26 14 -50 4q-8 8 -12 28z" fill="${hair}"/>
<g fill="#2b2b30"><circle cx="86" cy="94" r="3.6"/><circle cx="114" cy="94" r="3.6"/></g><path d="M88 114q12 9 24 0" fill="none" stroke="#b3583f" stroke-width="3.4" stroke-linecap="round"/></g>`,
  );
}
