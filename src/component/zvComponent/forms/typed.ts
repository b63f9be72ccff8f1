import { readAmount, readCode, readPhone } from '@/utils/normalizeInput';

interface Change {
  /** `head` and `tail` are the unchanged text before and after the inserted part. */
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
  /** Accepts input of this kind in any usual notation. Input longer than `maxLength` is refused, not cut. */
  reads?: 'amount' | 'phone' | 'code';
  /** Refuses text that doesn't match. The field can always be emptied. */
  pattern?: Pick<RegExp, 'test'>;
  maxLength?: number;
}

/** Spaces and Chinese characters. Not punctuation, or "2。01" would become "201". */
const FOREIGN = /[\s\p{Lo}\p{M}]/gu;
const HALF_CHARACTER = /[\uD800-\uDBFF]$/;

/** A phone number or similar code, without its spaces. */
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

/** The length without spaces, brackets and hyphens. */
const lengthOf = (text: string) => text.replace(/[\s()-]/g, '').length;

function settleNumber(before: string, typed: string, { reads, pattern, maxLength = Infinity }: TypingRules) {
  const isDeletion = !changeBetween(before, typed).inserted;
  const text = reads && !isDeletion ? readers[reads](typed) : typed;
  if (text === undefined || (text && pattern && !pattern.test(text))) return before;
  return lengthOf(text) > Math.max(maxLength, isDeletion ? lengthOf(before) : 0) ? before : text;
}

/**
 * Returns `typed`, corrected to fit the rules, or `before` if that's impossible. Without `reads`, only the
 * inserted part is corrected:
 * 1. cut to fit `maxLength`
 * 2. converted to half-width characters if `pattern` refuses the text
 * 3. freed of spaces and Chinese characters if `pattern` still refuses it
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
