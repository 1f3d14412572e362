import type { TitleSegment } from './InfoHighlightCard';

const MARKUP = /<\/?(p|strong|em)>/i;
const PARAGRAPHS = /<\/?p>/gi;
const HIGHLIGHTS = /<strong><em>(.*?)<\/em><\/strong>/gi;

/** Reads the server's marked-up sentence: what is both strong and emphasised is highlighted. */
export function parseDescriptionText(text?: string | null): string | TitleSegment[] {
  if (!text || !MARKUP.test(text)) return text ?? '';

  // Splitting by a group keeps what it caught: every second piece is a highlight.
  const segments = text
    .replace(PARAGRAPHS, '')
    .split(HIGHLIGHTS)
    .map((piece, index) => (index % 2 ? { text: piece, highlighted: true } : { text: piece }))
    .filter((segment) => 'highlighted' in segment || segment.text.trim());
  return segments.length > 0 ? segments : text;
}
