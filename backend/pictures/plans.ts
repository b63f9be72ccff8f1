/*
 * Draws floor plans, site plans and specimen papers as complete SVG documents. `floorPlan` turns
 * the shares in `layouts` into widths and places the rooms from left to right; `room` then adds
 * the floor colour, furniture and label, which depend on the room's name. `sitePlan` arranges
 * numbered buildings over random trees, while `permit` and `paper` differ only in the title and
 * note they pass to `document`.
 */
import { Random } from '../random.ts';
import { svg } from './svg.ts';

/**
 * The width is a share of the row, not a length. In a plan 520 wide, shares of 3.4 and 2.8 become
 * about 285 and 235.
 */
type Room = [name: string, width: number];

/** Floor plans by number of bedrooms and studies: rows of rooms, from north to south. */
const layouts: Record<number, Room[][]> = {
  1: [
    [
      ['厨房', 2.4],
      ['卫生间', 2],
      ['玄关', 1.6],
    ],
    [
      ['客厅', 3.4],
      ['卧室', 2.8],
    ],
  ],
  2: [
    [
      ['厨房', 2.4],
      ['卫生间', 2],
      ['次卧', 3],
    ],
    [
      ['客餐厅', 4.2],
      ['主卧', 3.4],
    ],
  ],
  3: [
    [
      ['次卧', 3],
      ['厨房', 2.4],
      ['卫生间', 2],
      ['次卧', 3],
    ],
    [
      ['主卧', 3.8],
      ['客餐厅', 5],
    ],
  ],
  4: [
    [
      ['次卧', 3],
      ['厨房', 2.6],
      ['卫生间', 1.9],
      ['次卧', 3],
    ],
    [
      ['主卧', 3.6],
      ['客餐厅', 4.8],
      ['次卧', 3],
    ],
  ],
  5: [
    [
      ['次卧', 3],
      ['厨房', 2.6],
      ['餐厅', 2.8],
      ['卫生间', 2],
      ['次卧', 3],
    ],
    [
      ['主卧', 3.8],
      ['客厅', 4.8],
      ['书房', 2.4],
      ['次卧', 3],
    ],
  ],
  6: [
    [
      ['次卧', 3],
      ['卫生间', 2],
      ['厨房', 2.8],
      ['次卧', 3],
      ['次卧', 3],
    ],
    [
      ['主卧', 3.8],
      ['客厅', 5],
      ['书房', 2.4],
      ['次卧', 3],
    ],
  ],
};

/**
 * The first match wins, so the pattern that fits any name must stay last. Living and dining rooms
 * and the hall get their colour from it.
 */
const floors: [names: RegExp, colour: string][] = [
  [/卧|书房/, '#f0ddc0'],
  [/厨房|卫生间/, '#dfe8ec'],
  [/阳台/, '#dcebd3'],
  [/./, '#f7efe2'],
];

/**
 * `more` takes further attributes and is inserted unchanged. Coordinates are rounded to one
 * decimal to keep the markup short.
 */
const rect = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${x.toFixed(1)}" y="${y.toFixed(1)}" width="${width.toFixed(1)}" height="${height.toFixed(1)}" fill="${fill}" ${more}/>`;

/**
 * Chooses furniture by a character in the name and returns an empty string where none matches, as
 * for a study or a balcony. The area passed in should already lie inside the walls.
 */
function furniture(name: string, x: number, y: number, width: number, height: number) {
  const line = 'stroke="#b39b7c" stroke-width="1.5" rx="4"';
  const [middle, size] = [x + width / 2, Math.min(width, height)];
  if (/卧/.test(name)) {
    // The bed is half as wide as the room's shorter side. Its pillows end 3 on either side of the
    // middle, and the blanket starts at 45% of the bed's width and adds 65%, which ends exactly at
    // the bed's foot, 110%.
    const bed = size * 0.5;
    return (
      rect(middle - bed / 2, y + 8, bed, bed * 1.1, '#fff', line) +
      rect(middle - bed / 2 + 5, y + 13, bed / 2 - 8, bed * 0.24, '#e7dccb', 'rx="3"') +
      rect(middle + 3, y + 13, bed / 2 - 8, bed * 0.24, '#e7dccb', 'rx="3"') +
      rect(middle - bed / 2, y + 8 + bed * 0.45, bed, bed * 0.65, '#c8d3dc', line)
    );
  }
  // This one character covers both the living room and the combined living and dining room.
  if (/客/.test(name)) {
    return (
      rect(x + 10, y + height * 0.5, width * 0.1, height * 0.38, '#c2cdd6', line) +
      rect(x + width * 0.2, y + height * 0.6, width * 0.13, height * 0.2, '#fff', line) +
      rect(x + width * 0.6, y + 14, width * 0.26, height * 0.2, '#fff', line)
    );
  }
  if (/厨/.test(name)) return rect(x + 6, y + 6, width - 12, height * 0.2, '#fff', line);
  if (/卫/.test(name)) {
    return `${rect(x + 8, y + 8, width * 0.36, height * 0.3, '#fff', line)}<ellipse cx="${x + width - 20}" cy="${y + 26}" rx="10" ry="13" fill="#fff" stroke="#a9b8bf"/>`;
  }
  return '';
}

/**
 * The wall's stroke of 7 is centred on the outline, so 3.5 of it lies inside the room; the inset
 * of 4 keeps furniture off it.
 */
function room(name: string, x: number, y: number, width: number, height: number) {
  const colour = floors.find(([names]) => names.test(name))?.[1] ?? '#fff';
  return `${rect(x, y, width, height, colour, 'stroke="#3d4148" stroke-width="7"')}${furniture(name, x + 4, y + 4, width - 8, height - 8)}
<text x="${x + width / 2}" y="${y + height - 16}" font-size="17" text-anchor="middle" fill="#4a4f57">${name}</text>`;
}

export function floorPlan(look: number, rooms: number, area: number) {
  // For a number of rooms without a layout, the result still has the compass and the area but no
  // rooms.
  const rows = layouts[rooms] ?? [];
  const mirrored = look % 2 === 1;
  const width = rooms > 3 ? 640 : 520;
  const left = (800 - width) / 2;
  // One height per row. A third row in a layout would get height 0 until a value is added here.
  const heights = [170, 220];
  const drawn = rows.map((row, index) => {
    // Each row is divided by its own total, so rows with different sums still end at the same
    // outer wall.
    const total = row.reduce((sum, [, share]) => sum + share, 0);
    const top = 60 + heights.slice(0, index).reduce((sum, height) => sum + height, 0);
    let x = left;
    // `toReversed` copies the row. Reversing in place would alter the shared layout and flip later
    // plans. The callback moves `x` along, so the rooms must be handled in the order they are
    // drawn.
    return (mirrored ? row.toReversed() : row)
      .map(([name, share]) => {
        const size = (share / total) * width;
        const height = heights[index] ?? 0;
        // A living room gets a balcony below it. In each layout it is in the last row, so the
        // balcony hangs outside the plan, from y = 450 to 512, above the caption at 572.
        const balcony = /客/.test(name) ? room('阳台', x, top + height, size, 62) : '';
        const markup = balcony + room(name, x, top, size, height);
        x += size;
        return markup;
      })
      .join('');
  });
  return svg(
    800,
    600,
    `<rect width="800" height="600" fill="#fff"/>${drawn.join('')}<g transform="translate(742 70)" fill="#ff6010"><path d="M0 -26L9 8L0 2L-9 8Z"/><text y="30" font-size="16" text-anchor="middle">北</text></g>
<text x="400" y="572" font-size="20" text-anchor="middle" fill="#333">建筑面积约${area}m²</text>`,
  );
}

export function sitePlan(look: number) {
  const random = new Random(look * 3);
  const tree = () =>
    `<circle cx="${random.whole(10, 790)}" cy="${random.whole(10, 590)}" r="${random.whole(7, 15)}" fill="${random.pick(['#7fae68', '#94c07c', '#69995a'])}"/>`;
  // Places nine buildings in a grid of three columns. Index 4 is at x = 320, y = 255 and carries
  // the number 5.
  const building = (index: number) => {
    const x = 130 + (index % 3) * 190;
    const y = 110 + Math.floor(index / 3) * 145;
    return `${rect(x + 7, y + 8, 140, 58, '#000', 'opacity=".15" rx="3"')}${rect(x, y, 140, 58, '#f6ead9', 'stroke="#c49a6c" stroke-width="2" rx="3"')}
<path d="M${x + 46} ${y}v58M${x + 94} ${y}v58" stroke="#d9bd98"/><text x="${x + 70}" y="${y + 36}" font-size="20" text-anchor="middle" fill="#7a5632">${index + 1}号楼</text>`;
  };
  // The 120 trees are painted first, and the estate's ground then covers those that fall within
  // it. The buildings come last, over the pond.
  return svg(
    800,
    600,
    `<rect width="800" height="600" fill="#cfe3bd"/>${Array.from({ length: 120 }, tree).join('')}
<rect x="70" y="55" width="660" height="490" rx="60" fill="#b9d6a2" stroke="#ece7de" stroke-width="30"/><path d="M400 545V600M70 300H0" stroke="#ece7de" stroke-width="34"/>
<path d="M330 210q70 -34 140 6t110 26q-40 40 -120 18t-130 -50z" fill="#9fcfe6"/>${Array.from({ length: 9 }, (_, index) => building(index)).join('')}`,
  );
}

/** A pre-sale permit. */
export const permit = (number: number, page: number) =>
  document('商品房预售许可证', `${number}号楼 · 第${page}页 · 样张`);

/**
 * `paper` counts kinds from 1, so the order here is part of its interface. An unknown kind gives
 * an empty title.
 */
const papers = ['居民身份证', '营业执照', '开户许可证', '合作分销合同'];

/** An identity card, a licence or a contract. */
export const paper = (kind: number, number: number) =>
  document(papers[kind - 1] ?? '', `编号 ${number} · 样张`);

/**
 * Hides the browser's global of the same name within this module. Both callers mark the note as a
 * specimen with 样张.
 */
function document(title: string, note: string) {
  // Bars stand in for text. Every third one is short, like the end of a paragraph.
  const lines = Array.from(
    { length: 9 },
    (_, index) =>
      `<path d="M90 ${250 + index * 46}H${index % 3 === 2 ? 390 : 510}" stroke="#b9ac97" stroke-width="${index % 2 ? 7 : 4}"/>`,
  );
  return svg(
    600,
    800,
    `<rect width="600" height="800" fill="#fbf5e6"/><rect x="26" y="26" width="548" height="748" fill="none" stroke="#b33a2b" stroke-width="8"/><rect x="40" y="40" width="520" height="720" fill="none" stroke="#b33a2b" stroke-width="2"/>
<text x="300" y="135" font-size="38" font-weight="bold" text-anchor="middle" fill="#8f2519">${title}</text><text x="300" y="185" font-size="20" text-anchor="middle" fill="#6b5a45">${note}</text>${lines.join('')}
<g fill="none" stroke="#d4412f" opacity=".8"><circle cx="440" cy="640" r="66" stroke-width="6"/><path fill="#d4412f" d="M440 605l10 24h26l-21 16 8 26-23-16-23 16 8-26-21-16h26z"/></g>`,
  );
}
