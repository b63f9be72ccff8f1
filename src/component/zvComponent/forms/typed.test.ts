/*
 * Runs `settle` over a table of edits. Each row gives the test's name, the text before the edit,
 * the text after it, the rules and the text that should remain.
 */
import { settle, type TypingRules } from './typed';

/**
 * Doesn't match an empty text, so the row that empties a field relies on `settle` letting that
 * through. Without the `g` flag, `test` keeps no position between rows.
 */
const ROOM = /^[A-Za-z0-9]+$/;
/**
 * A point without decimals passes, or "1.5" could never be typed. `as const` keeps `reads` a
 * literal, as `TypingRules` demands.
 */
const AMOUNT = { reads: 'amount', pattern: /^\d+\.?\d{0,2}$/ } as const;

// In the row with "一二五六三四", "一二" and "三四" are unchanged and take 4 of the 5 places. That leaves
// room for one inserted character, so "五" stays and "六" goes.
test.each<[string, string, string, TypingRules, string]>([
  ['a refused character leaves the rest', '3', '3栋', { pattern: ROOM }, '3'],
  ['letters that became a character go with it', '3dong', '3栋', { pattern: ROOM }, '3'],
  ['digits among characters stay', '', '三期2单元', { pattern: ROOM }, '2'],
  ['a pasted number loses its blanks', '', '1 234 ', AMOUNT, '1234'],
  ['a wrong number is no other number', '5', '5-3', AMOUNT, '5'],
  ['a third decimal is refused', '1.23', '1.234', AMOUNT, '1.23'],
  ['a deletion that breaks the pattern is refused', '1.5', '.5', AMOUNT, '1.5'],
  ['a loaded text that breaks the pattern can be emptied', '三', '', { pattern: ROOM }, ''],
  ['full-width digits of a room', '', '２０１室', { pattern: ROOM }, '201'],
  ['a point in a room doesn’t join its digits', '', '2。01', { pattern: ROOM }, ''],
  ['a typed point', '123', '123。', AMOUNT, '123.'],
  ['an amount that is too long is refused whole', '', '1234567', { ...AMOUNT, maxLength: 6 }, ''],
  ['so is a phone number', '', '138000000012', { reads: 'phone', maxLength: 11 }, ''],
  [
    'a phone number loses its country code',
    '',
    '+86 138 0000 0001',
    { reads: 'phone', maxLength: 11 },
    '13800000001',
  ],
  [
    'it may be typed in groups',
    '138 1234 567',
    '138 1234 5678',
    { reads: 'phone', maxLength: 11 },
    '13812345678',
  ],
  [
    'also while it is incomplete',
    '138 1234 56',
    '138 1234 567',
    { reads: 'phone', maxLength: 11 },
    '138 1234 567',
  ],
  [
    'an account is read however it is written',
    '',
    '６２２８ 4803',
    { reads: 'code', maxLength: 32 },
    '62284803',
  ],
  ['what is too much is cut where it was typed', '一二三四', '一二五六三四', { maxLength: 5 }, '一二五三四'],
  ['a number in groups is cut without its blanks', '', '137 1234 5678', { maxLength: 11 }, '13712345678'],
  ['no half character stays', '一', '一😀', { maxLength: 2 }, '一'],
  ['a loaded text that is too long can be shortened', 'abcdef', 'abcde', { maxLength: 3 }, 'abcde'],
])('%s', (_, before, typed, rules, expected) => {
  expect(settle(before, typed, rules)).toBe(expected);
});
