import { sumGuests } from '@/components/utils/sumGuests';
import { getGuestsText, type LooseGuestCounts } from '@/components/utils/text/getGuestsText';

/** How many, and "2 adults, 3 children". Nothing for nobody. */
export function getGuestInfo(counts: LooseGuestCounts) {
  const total = sumGuests(counts);
  return total > 0 ? { total, subtitle: getGuestsText(counts) } : undefined;
}
