interface Piece {
  text: string;
  look?: 'name' | 'value';
}

/** Splits a log line at its names in 【】. A line without 【 is split into labels and values instead. */
export function logPieces(text: string): Piece[] {
  if (text.includes('【')) {
    // The brackets in the pattern make `split` keep the names: "【a】b" becomes ["", "【a】", "b"].
    return text
      .split(/(【[^】]*】)/)
      .map((part, position): Piece => (position % 2 ? { text: part, look: 'name' } : { text: part }))
      .filter((piece) => piece.text);
  }
  const parts = text.split('：');
  return parts
    .map((part, position): Piece => {
      if (position % 2) return { text: part, look: 'value' };
      return { text: `${position ? '：' : ''}${part}${position < parts.length - 1 ? '：' : ''}` };
    })
    .filter((piece) => piece.text);
}
