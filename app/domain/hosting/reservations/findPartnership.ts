import type { Partnership } from '@/domain/partnerships/Partnership';
import type { ListedReservation } from './hostBookings';

/** The programme to which a booking's listing belongs. */
export const findPartnership = (
  partnerships: readonly Partnership[],
  { poolPrivate: { listingType } }: ListedReservation,
) => partnerships.find(({ listingTypeId }) => listingTypeId === Number(listingType?.id));
