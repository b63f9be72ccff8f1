import { TEXT_COLOR } from '@/utils/ThemeTokens';

interface Part {
  text: string;
  color?: string;
}

const BRACKETED = /(【.+?】)/;
const NEW_VALUE = '#F5A623';

/** Splits a log line to highlight the texts in 【】. Without 【】, highlights the text after the colon. */
export function changeParts(line: string): Part[] {
  if (line.includes('【'))
    return line.split(BRACKETED).map((text, position) => ({
      text,
      color: position % 2 ? TEXT_COLOR.TEXT_BLUE_VII_COLOR : undefined,
    }));
  if (!line.includes('：')) return [{ text: line }];
  return line
    .split('：')
    .map((text, position) => (position % 2 ? { text, color: NEW_VALUE } : { text: `${text}：` }));
}
