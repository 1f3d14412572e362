/*
 * Replaces a listing's discounts by weekday with those in a JSON text. Every entry is read and
 * checked before the listing is assigned, so a refusal leaves the old discounts in place.
 */
import { refuse } from '../context';
import type { Listing, Weekday } from '../data/Listing';
import { MOST_PERCENT } from './promotionChoices';

type DiscountDay = { day_number: number; discount_percentage: number | string };

function readDays(text: string): DiscountDay[] {
  try {
    const days = JSON.parse(text);
    // A null entry would break the destructuring later, so it is refused here like text that
    // cannot be parsed.
    if (Array.isArray(days) && days.every(Boolean)) return days;
  } catch {}
  return refuse('The discounts must be a list of days.');
}

/** The days that are not named have none. */
export function saveDiscountDays(listing: Listing, text: string): void {
  const percentages = readDays(text).map(({ day_number: day, discount_percentage }) => {
    // Percentages may come as text: "20" becomes 20.
    const percent = Number(discount_percentage);
    if (!(Number.isInteger(day) && day >= 1 && day <= 7)) refuse('A week has the days 1 to 7.');
    if (!(Number.isInteger(percent) && percent >= 0 && percent <= MOST_PERCENT))
      refuse(`A discount can be ${MOST_PERCENT}% at most.`);
    return [day as Weekday, percent] as const;
  });
  listing.dayDiscounts = Object.fromEntries(percentages);
}
