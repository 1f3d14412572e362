import type { ListingTypeName } from '@/core/enums/listing';
import { ANY_OTHER_AREA, AREA_WORDS, AREAS_ONE_IS_IN } from './listingTypeWords';

/** The area's word in a sentence: "court", or with its preposition "on court". */
export function formatListingTypeArena(type: ListingTypeName, options?: { withPreposition?: boolean }) {
  const word = AREA_WORDS[type ?? ''] ?? ANY_OTHER_AREA;
  if (!options?.withPreposition) return word;
  return `${AREAS_ONE_IS_IN.includes(word) ? 'in' : 'on'} ${word}`;
}
