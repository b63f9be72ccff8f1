import { readAmount, readCode, readPhone } from '@/utils/normalizeInput';

interface Change {
  /** What stands before and after the new part. */
  head: string;
  tail: string;
  inserted: string;
}

export function changeBetween(before: string, after: string): Change {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start += 1;
  let end = 0;
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end += 1;
  const to = after.length - end;
  return { head: after.slice(0, start), tail: after.slice(to), inserted: after.slice(start, to) };
}

export interface TypingRules {
  /** What the text means. Numbers are read however they are written, and refused rather than shortened. */
  reads?: 'amount' | 'phone' | 'code';
  /** A text that doesn't match it is refused. Emptying is always possible. */
  pattern?: Pick<RegExp, 'test'>;
  maxLength?: number;
}

/** Blanks and Chinese characters. Points and commas stay: without its point, "2。01" would become 201. */
const FOREIGN = /[\s\p{Lo}\p{M}]/gu;
const HALF_CHARACTER = /[\uD800-\uDBFF]$/;

/** A phone number or the like. It may be written in groups. */
const CODE = /^\d[\dA-Za-z]*$/;

function cutTo(inserted: string, room: number) {
  if (inserted.length <= room) return inserted;
  const together = inserted.replace(/\s/g, '');
  return (CODE.test(together) ? together : inserted).slice(0, room).replace(HALF_CHARACTER, '');
}

const readers = {
  amount: readAmount,
  phone: readPhone,
  code: (text: string) => readCode(text).replace(/\s/g, ''),
};

/** Numbers may be typed in groups. */
const lengthOf = (text: string) => text.replace(/[\s()-]/g, '').length;

function settleNumber(before: string, typed: string, { reads, pattern, maxLength = Infinity }: TypingRules) {
  const isDeletion = !changeBetween(before, typed).inserted;
  const text = reads && !isDeletion ? readers[reads](typed) : typed;
  if (text === undefined || (text && pattern && !pattern.test(text))) return before;
  return lengthOf(text) > Math.max(maxLength, isDeletion ? lengthOf(before) : 0) ? before : text;
}

/**
 * What a field holds after the user has changed `before` to `typed`. What is too much is cut off the new part. Where a
 * pattern refuses the new part, it is tried without its Chinese characters and blanks.
 */
export function settle(before: string, typed: string, rules: TypingRules) {
  if (rules.reads) return settleNumber(before, typed, rules);
  const { pattern, maxLength = Infinity } = rules;
  const { head, tail, inserted } = changeBetween(before, typed);
  const fitting = cutTo(inserted, Math.max(0, maxLength - head.length - tail.length));
  return (
    [fitting, readCode(fitting), readCode(fitting).replace(FOREIGN, '')]
      .map((part) => head + part + tail)
      .find((text) => !text || !pattern || pattern.test(text)) ?? before
  );
}
