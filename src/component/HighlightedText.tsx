import { Text } from 'react-native';
import { TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';

const colors = { theme: THEME_COLOR, link: TEXT_COLOR.TEXT_BLUE_VIII_COLOR };

interface HighlightedTextProps {
  text?: string | null;
  keyword: string;
  look?: keyof typeof colors;
  /** Highlights all occurrences, not only the first. */
  everywhere?: boolean;
}

/** Highlights `keyword` in a text, ignoring case and spaces around the keyword. */
export function HighlightedText({ text, keyword, look = 'theme', everywhere }: HighlightedTextProps) {
  if (!text) return null;
  const word = keyword.trim();
  const start = text.toLowerCase().indexOf(word.toLowerCase());
  if (!word || start < 0) return text;
  const end = start + word.length;
  const rest = text.slice(end);
  return (
    <>
      {text.slice(0, start)}
      <Text style={{ color: colors[look] }}>{text.slice(start, end)}</Text>
      {everywhere ? <HighlightedText text={rest} keyword={keyword} look={look} everywhere /> : rest}
    </>
  );
}
