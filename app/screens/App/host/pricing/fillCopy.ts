import type { TextSegment } from '@/domain/hosting/SegmentedText';

/** Splits a text into segments, and replaces each {{name}} with the segment of that name. */
export const fillCopy = (text: string, parts: Record<string, TextSegment>): TextSegment[] =>
  text
    .split(/\{\{(\w+)\}\}/)
    .map((piece, index) => (index % 2 ? parts[piece] : undefined) ?? { text: piece })
    .filter((segment) => segment.text);
