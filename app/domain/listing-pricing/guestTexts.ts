import pluralize from 'pluralize';

type Party = { adults: number; children: number; pets: number; infants: number };

/** A listing may take just one guest more than the size before. */
const describeSize = (minGuests: number, maxGuests: number, range: string) =>
  minGuests === maxGuests ? pluralize('guest', maxGuests, true) : `${range} guests`;

export const getGuestString = (minGuests: number, maxGuests: number) =>
  describeSize(minGuests, maxGuests, `${minGuests === 1 ? 'Up' : minGuests} to ${maxGuests}`);

export function getGuestStringV2(minGuests?: number | null, maxGuests?: number | null) {
  if (minGuests == null || maxGuests == null) return undefined;
  return describeSize(minGuests, maxGuests, `${minGuests} to ${maxGuests}`);
}

/** The text for a size of party in the daily prices of the first generation. */
export const getDailyRange = ({ min_guests, max_guests }: { min_guests: number; max_guests: number }) =>
  describeSize(min_guests, max_guests, `${min_guests} - ${max_guests}`);

export const getTotalGuests = ({ adults, children, pets, infants }: Party) =>
  adults + children + pets + infants;
