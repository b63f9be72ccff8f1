/** Converts full-width characters of Chinese keyboards to their usual form. */
const halfWidth = (text: string) =>
  text
    .replace(/[！-～]/g, (character) => String.fromCharCode(character.charCodeAt(0) - 0xfee0))
    .replace(/[。｡]/g, '.')
    .replaceAll('￥', '¥')
    .replaceAll('−', '-')
    // Copied numbers may contain invisible characters.
    .replace(/\p{Cf}/gu, '');

const GROUP_END = /(\d)[, ](?=\d{3}(?!\d))/g;

const bareAmount = (text: string) =>
  halfWidth(text)
    .trim()
    .replace(/^(-?)¥ ?/, '$1')
    .replace(/ ?(元|㎡|平方米)$/, '')
    .replace(GROUP_END, '$1');

/** Returns the text's amount in plain digits, or undefined if the text isn't an amount. */
export function readAmount(text: string): string | undefined {
  const amount = bareAmount(text)
    .replace(/^(-?)0+(?=\d)/, '$1')
    .replace(/^(-?)\./, '$10.');
  return /^-?\d*\.?\d*$/.test(amount) ? amount : undefined;
}

/**
 * Reads an amount that is still being typed. "1," gives "1". "1,2" gives "", as it isn't clear yet. "05", as in
 * "105" while its first digit is replaced, gives "5".
 */
export function readUnfinishedAmount(text: string): string | undefined {
  const bare = bareAmount(text);
  if (/^-?(0\d|\.)/.test(bare)) return readAmount(text);
  const [, amount, group] = /^(-?\d+),(\d{0,2})$/.exec(bare) ?? [];
  return group ? '' : amount;
}

/** Removes the country code 86 from a phone number. Removes separators only from mobile numbers. */
export function readPhone(text: string): string {
  const plain = halfWidth(text);
  const [, mobile] = /^(?:\+?86|0086)?(1\d{10})$/.exec(plain.replace(/[\s()-]/g, '')) ?? [];
  return mobile ?? plain.replace(/^\s*(\+|00)86\s*/, '');
}

export const readCode = halfWidth;

/** A mobile number, its beginning, or its last eight digits: "138 1234 5678", "138 12", "1234 5678". */
const PHONE_PART = /^(1[3-9]\d[\s-]?(\d{0,4}|\d{4}[\s-]?\d{0,4})|\d{4}[\s-]\d{4})$/;

/**
 * Normalizes a keyword, so that numbers are found however they were typed or copied. Other texts are only
 * trimmed.
 */
export function normalizeKeyword(text: string): string {
  const number = readPhone(text).trim();
  if (PHONE_PART.test(number)) return number.replace(/[\s-]/g, '');
  return /^[A-Za-z]*\d[A-Za-z\d-]*$/.test(number) ? number : text.trim();
}
