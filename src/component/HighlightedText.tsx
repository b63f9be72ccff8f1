import { Text } from 'react-native';
import { THEME_COLOR } from '@/utils/ThemeTokens';

/** A text in which the first occurrence of `keyword` stands out, in whatever letters it is written. */
export function HighlightedText({ text, keyword }: { text?: string | null; keyword: string }) {
  if (!text) return null;
  const start = text.toLowerCase().indexOf(keyword.toLowerCase());
  if (!keyword || start < 0) return text;
  const end = start + keyword.length;
  return (
    <>
      {text.slice(0, start)}
      <Text style={{ color: THEME_COLOR }}>{text.slice(start, end)}</Text>
      {text.slice(end)}
    </>
  );
}
