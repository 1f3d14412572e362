import { findCut } from '../text/findCut';

export type CollapsedLines = { firstLine: string; secondLine: string };

const FALLBACK_LINE = 36;
/** Letters that make room for the "...See..." behind the second line; one more where widths are a guess. */
const SUFFIX = 9;
const FALLBACK_SUFFIX = 10;

const withoutLast = (line: string, letters: number) =>
  line.slice(0, findCut(line, Math.max(0, line.length - letters))).trimEnd();

export function splitAtWordBoundary(text: string, limit: number): { head: string; rest: string } {
  if (text.length <= limit) return { head: text, rest: '' };
  const space = text.lastIndexOf(' ', limit);
  const cut = space > 0 ? space : findCut(text, limit);
  return { head: text.slice(0, cut).trimEnd(), rest: text.slice(cut).trimStart() };
}

/** None for a text that takes no more than two lines. */
export function buildCollapsedLinesFromLayout(lines: readonly string[]): CollapsedLines | undefined {
  const [first = '', second = ''] = lines;
  if (lines.length <= 2) return undefined;
  // The phone gives a line break to the line that it ends.
  return { firstLine: first.trimEnd(), secondLine: withoutLast(second, SUFFIX) };
}

export function buildFallbackCollapsedLines(text: string): CollapsedLines {
  const { head, rest } = splitAtWordBoundary(text.replace(/\s*\n\s*/g, ' '), FALLBACK_LINE);
  return {
    firstLine: head,
    secondLine: withoutLast(splitAtWordBoundary(rest, FALLBACK_LINE).head, FALLBACK_SUFFIX),
  };
}
