/** Digits, signs and points as a Chinese keyboard gives them. */
const halfWidth = (text: string) =>
  text
    .replace(/[！-～]/g, (character) => String.fromCharCode(character.charCodeAt(0) - 0xfee0))
    .replace(/[。｡]/g, '.')
    .replaceAll('￥', '¥')
    .replaceAll('−', '-')
    // Copied numbers carry marks that nobody sees.
    .replace(/\p{Cf}/gu, '');

const GROUP_END = /(\d)[, ](?=\d{3}(?!\d))/g;

const bareAmount = (text: string) =>
  halfWidth(text)
    .trim()
    .replace(/^(-?)¥ ?/, '$1')
    .replace(/ ?元$/, '')
    .replace(GROUP_END, '$1');

/** The amount that a text means, as plain digits; nothing where it can't be read as one. */
export function readAmount(text: string): string | undefined {
  const amount = bareAmount(text).replace(/^(-?)\./, '$10.');
  return /^-?\d*\.?\d*$/.test(amount) ? amount : undefined;
}

/** Digits after a comma that may still become a group of three. Until then only what ends with the comma is known. */
export function readUnfinishedAmount(text: string): string | undefined {
  const [, amount, group] = /^(-?\d+),(\d{0,2})$/.exec(bareAmount(text)) ?? [];
  return group ? '' : amount;
}

/** A mobile number without country code and gaps. What is none keeps its form. */
export function readPhone(text: string): string {
  const plain = halfWidth(text);
  const [, mobile] = /^(?:\+?86|0086)?(1\d{10})$/.exec(plain.replace(/[\s()-]/g, '')) ?? [];
  return mobile ?? plain.replace(/^\s*(\+|00)86\s*/, '');
}

/** Digits and letters in their plain form. */
export const readCode = halfWidth;

/** A mobile number in its groups of 3, 4 and 4, or only its first or last digits. */
const PHONE_PART = /^(1[3-9]\d[\s-]?(\d{0,4}|\d{4}[\s-]?\d{0,4})|\d{4}[\s-]\d{4})$/;

/** What the user searches for. Numbers are found however they were typed or copied; all else keeps its form. */
export function normalizeKeyword(text: string): string {
  const number = readPhone(text).trim();
  if (PHONE_PART.test(number)) return number.replace(/[\s-]/g, '');
  return /^[A-Za-z]*\d[A-Za-z\d-]*$/.test(number) ? number : text.trim();
}
