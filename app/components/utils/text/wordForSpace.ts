import { ListingType, type ListingTypeName } from '@/core/enums/listing';
import { inTheCaseOf, replacePoolWords } from './replacePoolWords';

/** Phrases that would read wrong if each of their words was replaced. */
const PHRASES: readonly [RegExp, string][] = [
  [/\b(?:swim|pool) season\b/gi, 'season'],
  [/\bswim routine/gi, 'routine'],
  [/\bspace pool\b/gi, 'space'],
  [/\bpool gate\b/gi, 'gate'],
  [/\bprivate pool day/gi, 'private visit'],
  [/\bpool day/gi, 'visit'],
  [/\bswim\b/gi, 'visit'],
];

/**
 * Fits one of the app's own texts, which are written for pools, to another kind of space: "a swim every week" becomes
 * a visit to a court. Not for what people have written.
 */
export function wordForSpace(text: string, listingType: ListingTypeName): string {
  if (!listingType || listingType === ListingType.pool) return text;
  const phrased = PHRASES.reduce(
    (former, [phrase, other]) => former.replace(phrase, (found) => inTheCaseOf(found, other)),
    text,
  );
  return replacePoolWords(phrased, listingType);
}
