/*
 * Puts guest counts into words, from an object or from separate arguments.
 */
import pluralize from 'pluralize';

type Count = number | null;

export type LooseGuestCounts = { adults?: Count; children?: Count; infants?: Count; pets?: Count };

/** "2 adults, 1 child". Empty for nobody. */
export function getGuestsText({ adults, children, infants, pets }: LooseGuestCounts): string {
  // The order of these keys is the order of the words. Missing, zero and negative counts drop out;
  // `true` puts the number before the word.
  return Object.entries({ adult: adults, child: children, infant: infants, pet: pets })
    .flatMap(([word, count]) => (count && count > 0 ? pluralize(word, count, true) : []))
    .join(', ');
}

export const formGuestText = (adults?: Count, children?: Count, infants?: Count, pets?: Count) =>
  getGuestsText({ adults, children, infants, pets });
