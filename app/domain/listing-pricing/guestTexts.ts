import pluralize from 'pluralize';

type Party = { adults: number; children: number; pets: number; infants: number };

export const getGuestString = (minGuests: number, maxGuests: number) =>
  `${minGuests === 1 ? 'Up' : minGuests} to ${maxGuests} guests`;

export function getGuestStringV2(minGuests?: number | null, maxGuests?: number | null) {
  if (minGuests == null || maxGuests == null) return undefined;
  // Where a listing takes just one guest more than the size before.
  if (minGuests === maxGuests) return pluralize('guest', maxGuests, true);
  return `${minGuests} to ${maxGuests} guests`;
}

export const getTotalGuests = ({ adults, children, pets, infants }: Party) =>
  adults + children + pets + infants;
