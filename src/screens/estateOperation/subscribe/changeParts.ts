import { TEXT_COLOR } from '@/utils/ThemeTokens';

interface Part {
  text: string;
  color?: string;
}

const BRACKETED = /(【.+?】)/;
const COLON = /(：)/;
const NEW_VALUE = '#F5A623';

/** Splits a log line to highlight the texts in 【】, or without 【】 every second text between colons. */
export function changeParts(line: string): Part[] {
  if (line.includes('【'))
    return line.split(BRACKETED).map((text, position) => ({
      text,
      color: position % 2 ? TEXT_COLOR.TEXT_BLUE_VII_COLOR : undefined,
    }));
  return line
    .split(COLON)
    .map((text, position) => ({ text, color: position % 4 === 2 ? NEW_VALUE : undefined }));
}
