/** Measures texts as a phone does. */
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Phone } from './phones.ts';

/** A piece of text in one style. */
export interface Run {
  text: string;
  fontSize: number;
  isBold: boolean;
  letterSpacing: number;
  lineHeight?: number;
}

type Os = Phone['os'];

/** Widths of characters in em. Those for iOS come from a font that is as wide as the iPhone's. */
const widths: Record<Os, Record<'regular' | 'bold', Record<string, number>>> = JSON.parse(
  readFileSync(resolve('phoneTests/layout/widths.json'), 'utf8'),
);

/** The height of a line without a `lineHeight`, in em. */
const lineHeights = {
  android: { chinese: 1.448, latin: 1.327 },
  ios: { chinese: 1.4, latin: 1.193 },
};

interface Sign {
  sign: string;
  width: number;
  height: number;
}

const isChinese = (sign: string) => sign >= '\u2e80';

const signsOf = (runs: Run[], os: Os): Sign[] =>
  runs.flatMap(({ text, fontSize, isBold, letterSpacing, lineHeight }) =>
    Array.from(text, (sign) => {
      const em = isChinese(sign) ? 1 : (widths[os][isBold ? 'bold' : 'regular'][sign] ?? 1);
      const height = lineHeight ?? fontSize * lineHeights[os][isChinese(sign) ? 'chinese' : 'latin'];
      return { sign, height, width: sign === '\n' ? 0 : em * fontSize + letterSpacing };
    }),
  );

const NEVER_FIRST = '，。、；：！？）】》」』”’…·%,.!?:;)]}';
const NEVER_LAST = '（【《「『“‘([{';

function mayBreakBetween(before = '', after = '') {
  if (NEVER_FIRST.includes(after) || NEVER_LAST.includes(before)) return false;
  return before === ' ' || before === '-' || isChinese(before) || isChinese(after);
}

function breakLines(signs: Sign[], room: number) {
  let line: Sign[] = [];
  let width = 0;
  const lines = [line];
  const startLine = (start: Sign[]) => {
    lines.push(start);
    line = start;
    width = widthOf(start);
  };
  for (const next of signs) {
    if (line.at(-1)?.sign === '\n') startLine([]);
    if (next.sign !== ' ' && line.length > 0 && width + next.width > room + 0.01) {
      let end = line.length;
      while (end > 0 && !mayBreakBetween(line[end - 1]?.sign, (line[end] ?? next).sign)) end--;
      // A word that is too long for one line may break anywhere.
      startLine(line.splice(end || line.length));
    }
    line.push(next);
    width += next.width;
  }
  return lines;
}

const widthOf = (line: Sign[]) => line.reduce((sum, { width }) => sum + width, 0);
const seenWidthOf = (line: Sign[]) =>
  widthOf(line.slice(0, line.findLastIndex(({ sign }) => sign.trim()) + 1));

export function measureText(runs: Run[], room: number, os: Os, maxLines = Number.POSITIVE_INFINITY) {
  const signs = signsOf(runs, os);
  const all = breakLines(signs, room);
  const shown = all.slice(0, maxLines || undefined);
  const isCut = shown.length < all.length;
  return {
    width: isCut ? room : Math.max(...shown.map(seenWidthOf)),
    height: shown.reduce((sum, line) => sum + Math.max(0, ...line.map(({ height }) => height)), 0),
    lines: shown.map((line) => line.map(({ sign }) => sign).join('')),
    isCut,
    /** The width without automatic line breaks. */
    wanted: Math.max(...breakLines(signs, Number.POSITIVE_INFINITY).map(seenWidthOf)),
  };
}
