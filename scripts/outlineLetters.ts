/**
 * Adds the outlines of letters to `letters.ts`: `node scripts/outlineLetters.ts 新房`. Needs the font Noto
 * Sans CJK. Pictures need outlines, because phones render texts in SVGs in a wrong font or not at all.
 */
import { writeFileSync } from 'node:fs';
import { getDocument, OPS } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { chromium } from 'playwright-core';
import { letters } from '../src/component/zvComponent/images/letters.ts';
import { findChromium } from './chromium.ts';

/** Converts thousandths of a letter's size to hundredths. */
const coarse = (number: number) => Math.round(number / 10);

/** The commands of an outline, and how many numbers follow each. */
const commands: Record<number, [name: string, numbers: number]> = {
  [OPS.moveTo]: ['m', 2],
  [OPS.lineTo]: ['l', 2],
  [OPS.curveTo]: ['c', 6],
  [OPS.curveTo2]: ['c', 4],
  [OPS.curveTo3]: ['c', 4],
  [OPS.closePath]: ['z', 0],
};

/** Returns an SVG path with relative coordinates. */
function pathOf([operators, numbers]: [operators: number[], numbers: number[]]) {
  let path = '';
  let next = 0;
  let point = [0, 0];
  let start = point;
  for (const operator of operators) {
    const [name, count] = commands[operator] ?? ['', 0];
    const points = numbers.slice(next, next + count).map(coarse);
    next += count;
    // `curveTo2` omits the control point at its start, `curveTo3` the one at its end.
    if (operator === OPS.curveTo2) points.unshift(...point);
    if (operator === OPS.curveTo3) points.push(...points.slice(2));
    path += name + points.map((number, index) => number - (point[index % 2] ?? 0)).join(' ');
    point = name === 'z' ? start : points.slice(-2);
    if (name === 'm') start = point;
  }
  return path.replaceAll(' -', '-');
}

interface PrintedFont {
  charProcOperatorList: Record<string, { fnArray: number[]; argsArray: unknown[] }>;
}

/** Prints the letters to a PDF, which contains their outlines. */
async function print(text: string) {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  await page.setContent(`<pre style="font: bold 40px 'Noto Sans CJK SC'">${text}</pre>`);
  const data = new Uint8Array(await page.pdf());
  await browser.close();
  return getDocument({ data, disableFontFace: true, fontExtraProperties: true }).promise;
}

const wanted = [...new Set([...Object.keys(letters), ...process.argv.slice(2).join('')])].sort();
const lines: string[] = [];
const sheets = await print(wanted.join('\n'));
for (let number = 1; number <= sheets.numPages; number++) {
  const sheet = await sheets.getPage(number);
  const { fnArray, argsArray } = await sheet.getOperatorList();
  let font: PrintedFont | undefined;
  for (const [index, operator] of fnArray.entries()) {
    if (operator === OPS.setFont) font = sheet.commonObjs.get(argsArray[index][0]);
    if (operator !== OPS.showText) continue;
    for (const { width, operatorListId } of argsArray[index][0]) {
      const { fnArray: steps = [], argsArray: drawn = [] } = font?.charProcOperatorList[operatorListId] ?? {};
      const outline = drawn[steps.indexOf(OPS.constructPath)] as Parameters<typeof pathOf>[0] | undefined;
      const letter = [coarse(width), outline ? pathOf(outline) : ''];
      lines.push(`  ${JSON.stringify(wanted[lines.length])}: ${JSON.stringify(letter)},\n`);
    }
  }
}
if (lines.length !== wanted.length) throw new Error('The font lacks some of these letters');

writeFileSync(
  new URL('../src/component/zvComponent/images/letters.ts', import.meta.url),
  `/**
 * How wide each letter is and its outline, in hundredths of its size. \`scripts/outlineLetters.ts\` adds others.
 * The outlines are those of Noto Sans CJK SC Bold, © Adobe, under the SIL Open Font License 1.1.
 */
// biome-ignore format: one line for each letter
export const letters: Record<string, [width: number, outline: string]> = {
${lines.join('')}};
`,
);
