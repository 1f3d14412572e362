import { DEFAULT_GUEST_COUNTS } from '@/domain/search/categories/categoriesConstants';

export type GuestCounts = typeof DEFAULT_GUEST_COUNTS;

/** The party that a search is for, whether it names one or not. */
export const getGuestCounts = ({
  adults,
  children,
  infants,
  pets,
}: Partial<GuestCounts> = {}): GuestCounts => ({
  adults: adults ?? DEFAULT_GUEST_COUNTS.adults,
  children: children ?? DEFAULT_GUEST_COUNTS.children,
  infants: infants ?? DEFAULT_GUEST_COUNTS.infants,
  pets: pets ?? DEFAULT_GUEST_COUNTS.pets,
});
