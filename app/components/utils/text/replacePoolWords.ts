import { ListingType, type ListingTypeName } from '@/core/enums/listing';

/** What pool copy says of other spaces. Earlier entries win where two begin alike. */
const POOL_WORDS: Readonly<Record<string, string>> = {
  'pool and space': 'space',
  'pool area': 'space',
  pool: 'space',
  swimmer: 'guest',
  swimming: 'visiting',
  swims: 'visits',
  dips: 'visits',
  multiDip: 'multiBook',
  multidip: 'multibook',
};

const ANY_POOL_WORD = new RegExp(Object.keys(POOL_WORDS).join('|'), 'gi');

/** Rewords pool copy for a listing that is something else. */
export function replacePoolWords(text: string, listingType?: ListingTypeName): string {
  return !listingType || listingType === ListingType.pool ? text : text.replace(ANY_POOL_WORD, reword);
}

function reword(word: string) {
  const initial = word.charAt(0);
  const other = POOL_WORDS[initial.toLowerCase() + word.slice(1)] ?? POOL_WORDS[word.toLowerCase()] ?? word;
  if (word === word.toUpperCase()) return other.toUpperCase();
  return initial === initial.toUpperCase() ? other.charAt(0).toUpperCase() + other.slice(1) : other;
}
