import { matchLiterally } from './matchLiterally';

type TextSegment = { text: string; isMatch: boolean };

/** Splits a text around the first match of a search. Each matched letter is a segment of its own. */
export function getFormattedMatches(text: string, search: string): TextSegment[] {
  const found = text && search ? matchLiterally(search).exec(text) : null;
  if (!found) return [{ text, isMatch: false }];

  const [match] = found;
  const before = text.slice(0, found.index);
  const after = text.slice(found.index + match.length);
  return [
    ...(before ? [{ text: before, isMatch: false }] : []),
    ...Array.from(match, (letter) => ({ text: letter, isMatch: true })),
    ...(after ? [{ text: after, isMatch: false }] : []),
  ];
}
