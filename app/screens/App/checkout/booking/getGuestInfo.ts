import pluralize from 'pluralize';
import type { GuestCounts } from '@/domain/bookings/guests/GuestsSelector';

/** "5 guests" and "2 adults, 3 children", or nothing for nobody. */
export function getGuestInfo({ adults = 0, children = 0, infants = 0, pets = 0 }: Partial<GuestCounts>) {
  const total = adults + children + infants + pets;
  if (total === 0) return undefined;
  const subtitle = Object.entries({ adult: adults, child: children, infant: infants, pet: pets })
    .flatMap(([word, count]) => (count ? pluralize(word, count, true) : []))
    .join(', ');
  return { total, subtitle };
}
