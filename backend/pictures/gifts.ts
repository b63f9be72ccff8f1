/*
 * Draws the pictures for the points activity as SVG text: square product pictures and wide
 * banners. `gift` lays an icon from icons.ts over a coloured ground, while `festival` combines a
 * text with coins or a small wheel. Both depend on nothing but their arguments, so equal arguments
 * give equal pictures.
 */
import { type IconName, iconShapes } from './icons.ts';
import { svg } from './svg.ts';

/**
 * Each row holds the gradient's start, its end, which also tints the icon, and the colour of the
 * icon's lines and the shadow.
 */
const grounds = [
  ['#FFF1E3', '#FFC48C', '#E8590C'],
  ['#E6F4FF', '#9CD0FF', '#1C6FC4'],
  ['#FFEDED', '#FFB0A8', '#D63A2E'],
  ['#F0ECFF', '#C1B0FF', '#6A4BD0'],
  ['#FFF8DC', '#FFDC7A', '#B97A00'],
  ['#E6F8F0', '#9FE0C4', '#1F8A62'],
] as const;

/** Draws a product that can be bought with points. `name`: its icon. */
export function gift(name: IconName, number: number) {
  // Numbers wrap around the six grounds, so 8 takes the one at index 2. A value that yields no
  // index, such as a negative number, falls back to the first.
  const [light, deep, ink] = grounds[number % grounds.length] ?? grounds[0];
  // Scaling by 10 turns the icon's 24 units into 240 pixels, so shifting it by 180 centres it
  // across the 600 pixels.
  return svg(
    600,
    600,
    `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
<rect width="600" height="600" fill="url(#g)"/><circle cx="300" cy="262" r="196" fill="#fff" opacity=".5"/><circle cx="300" cy="262" r="152" fill="#fff" opacity=".72"/>
<ellipse cx="300" cy="506" rx="196" ry="36" fill="${ink}" opacity=".16"/><ellipse cx="300" cy="484" rx="176" ry="34" fill="#fff"/>
<g transform="translate(180 152) scale(10)" fill="${deep}" fill-opacity=".35" stroke="${ink}" stroke-width="1.15" stroke-linecap="round" stroke-linejoin="round">${iconShapes(name)}</g>
<g fill="#fff"><path d="M88 120l8 22 22 8-22 8-8 22-8-22-22-8 22-8z"/><path d="M508 356l6 16 16 6-16 6-6 16-6-16-16-6 16-6z"/></g>`,
  );
}

const signs = {
  banner: { height: 170, title: '注册领红包 积分兑黄金', text: '每日签到，好礼天天领 ›' },
  wheel: { height: 200, title: '幸运大转盘', text: '每天一次，最高可得200积分 ›' },
};

/**
 * The coin is drawn with a radius of 20 and then scaled, so `r` 40 doubles it. The darker disc
 * sits 2 units lower and shows as the coin's edge.
 */
const coin = (x: number, y: number, r: number) =>
  `<g transform="translate(${x} ${y}) scale(${r / 20})"><circle r="20" cy="2" fill="#E88A12"/><circle r="19" fill="#FFD046"/><circle r="14" fill="#FFE07A"/><path d="M0-9l2.7 6 6.3.7-4.700 4.300 1.300 6.400L0 5.200l-5.600 3.200 1.300-6.400L-9-2.300l6.300-.7z" fill="#E88A12"/></g>`;

/**
 * Eight sectors of 45 degrees run clockwise from the top, since x uses the sine and y the negated
 * cosine. They end at 0.88 of `r`, which leaves a golden rim: with `r` 82 the first goes from "0.0
 * -72.2" to "51.0 -51.0".
 */
const miniWheel = (x: number, y: number, r: number) =>
  `<g transform="translate(${x} ${y})"><circle r="${r}" fill="#FFD046"/>${Array.from(
    { length: 8 },
    (_, index) => {
      const [from, to] = [index, index + 1].map((step) => {
        const angle = (step * Math.PI) / 4;
        return `${(Math.sin(angle) * r * 0.88).toFixed(1)} ${(-Math.cos(angle) * r * 0.88).toFixed(1)}`;
      });
      return `<path d="M0 0L${from}A${r * 0.88} ${r * 0.88} 0 0 1 ${to}Z" fill="${index % 2 ? '#FFE0D1' : '#FE3E65'}"/>`;
    },
  ).join('')}<circle r="${r * 0.26}" fill="#FFD046"/><circle r="${r * 0.18}" fill="#E1301E"/></g>`;

/** A wide banner for the points activity. */
export function festival(kind: string) {
  // An unknown kind gets the banner's text and height, and also its coins, because only 'wheel'
  // selects the wheel below.
  const { height, title, text } = signs[kind as keyof typeof signs] ?? signs.banner;
  const middle = height / 2;
  return svg(
    750,
    height,
    `<defs><linearGradient id="f"><stop stop-color="#FF5A2A"/><stop offset="1" stop-color="#FFA63D"/></linearGradient></defs><rect width="750" height="${height}" fill="url(#f)"/>
<circle cx="640" cy="${middle}" r="150" fill="#fff" opacity=".12"/><circle cx="640" cy="${middle}" r="104" fill="#fff" opacity=".14"/>
${kind === 'wheel' ? miniWheel(628, middle, 82) : `${coin(590, middle + 18, 40)}${coin(668, middle - 18, 50)}`}${coin(510, middle - 40, 14)}${coin(716, middle + 56, 16)}
<text x="40" y="${middle + 2}" font-size="42" font-weight="bold" fill="#fff">${title}</text><text x="41" y="${middle + 46}" font-size="25" fill="#FFF1D6">${text}</text>`,
  );
}
