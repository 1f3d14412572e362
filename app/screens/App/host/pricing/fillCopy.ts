import type { TextSegment } from '@/domain/hosting/SegmentedText';

/** A text of the copy tables in which each {{name}} is a segment that stands out. */
export const fillCopy = (text: string, parts: Record<string, TextSegment>): TextSegment[] =>
  text
    .split(/\{\{(\w+)\}\}/)
    .map((piece, index) => (index % 2 ? parts[piece] : undefined) ?? { text: piece })
    .filter((segment) => segment.text);
