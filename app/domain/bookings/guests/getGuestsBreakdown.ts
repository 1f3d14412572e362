/*
 * Writes a party's total, then the kinds that make it up in brackets.
 */
import pluralize from 'pluralize';

/** "5 guests (2 adults, 2 children, 1 infant)" */
export function getGuestsBreakdown(adults: number, children: number, infants: number, pets: number) {
  // Adults are listed even at 0; another kind at 0 adds nothing.
  const parts = [
    pluralize('adult', adults, true),
    ...Object.entries({ child: children, infant: infants, pet: pets }).flatMap(([word, count]) =>
      count ? pluralize(word, count, true) : [],
    ),
  ];
  return `${pluralize('guest', adults + children + infants + pets, true)} (${parts.join(', ')})`;
}
