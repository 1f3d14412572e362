const SHORTEST_LINE = 10;

/** Keeps a short last word from standing alone on the last line of a text. */
export function joinLastWords(text: string) {
  const start = text.lastIndexOf(' ', text.length - SHORTEST_LINE - 1) + 1;
  return text.slice(0, start) + text.slice(start).replaceAll(' ', '\u00a0');
}
