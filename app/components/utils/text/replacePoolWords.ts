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

const ANY_POOL_WORD = new RegExp(`(?!swimsuit)(?:${Object.keys(POOL_WORDS).join('|')})`, 'gi');

/** The words of `wordForSpace`, which is what a screen calls. */
export function replacePoolWords(text: string, listingType?: ListingTypeName): string {
  return !listingType || listingType === ListingType.pool ? text : text.replace(ANY_POOL_WORD, reword);
}

function reword(word: string) {
  const key = word.charAt(0).toLowerCase() + word.slice(1);
  return inTheCaseOf(word, POOL_WORDS[key] ?? POOL_WORDS[word.toLowerCase()] ?? word);
}

/** `other` in capitals or with a capital, as `word` has them. */
export function inTheCaseOf(word: string, other: string) {
  if (word === word.toUpperCase()) return other.toUpperCase();
  const initial = word.charAt(0);
  return initial === initial.toUpperCase() ? other.charAt(0).toUpperCase() + other.slice(1) : other;
}
